import { expect, test } from 'vitest';

import type { CommentItem, CommentItemType } from 'App/Mappers/Comments/records';
import { createUnconfirmedItem } from 'App/Store/Comments/changes';

import { canBeMarkedBest } from '../shared/itemRules';
import { toThreadRows, withNewGroups, type CollapsedGroups } from './threadRows';

const person = (id: string) => ({ id, fullname: id, avatarUrl: '' });
const item = (type: CommentItemType, id: string, author: string, level: number, ...subItems: CommentItem[]) => ({
  ...createUnconfirmedItem(type, { text: '', mentions: [] }, person(author)),
  id,
  level,
  subItems,
});
const answer = (id: string) => item('answers', id, 'bob', 1);

test('a group of several replies first shows its last, and one that grows later hides nothing', () => {
  const first = [
    item('question', '1', 'ann', 0, answer('1'), answer('2'), answer('3')),
    item('comments', '1', 'ann', 0, answer('4')),
  ];
  const later = [first[0]!, item('comments', '1', 'ann', 0, answer('5'), answer('4'))];
  const collapsed = [first, later].reduce<CollapsedGroups>(withNewGroups, new Map());
  expect(toThreadRows(later, collapsed, undefined)).toMatchObject([
    { key: 'question-1', depth: 0 },
    { kind: 'more', hiddenCount: 2 },
    { key: 'answers-3', depth: 1 },
    { key: 'comments-1', depth: 0 },
    { key: 'answers-5' },
    { key: 'answers-4' },
  ]);
});

test('only who asked can mark, and only a direct answer of somebody else', () => {
  const deep = item('answers', '3', 'bob', 2);
  const threads = [
    item('question', '1', 'ann', 0, item('answers', '1', 'bob', 1, deep), item('answers', '2', 'ann', 1)),
    item('comments', '2', 'ann', 0, answer('4')),
    item('question', '3', 'bob', 0, item('answers', '5', 'cleo', 1)),
  ];
  const markable = toThreadRows(threads, new Map(), undefined).filter(
    (row) => row.kind === 'item' && canBeMarkedBest(row.item, person('ann'), row.parentOwner),
  );
  expect(markable.map(({ key }) => key)).toEqual(['answers-1']);
});
