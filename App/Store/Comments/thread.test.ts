import { expect, test } from 'vitest';

import type { CommentItem, CommentItemType } from 'App/Mappers/Comments/records';

import { addAnswer, createAnswer, deleteAnswer, editParamsAnswer } from './thread';

const item = (id: string, type: CommentItemType, subItems: CommentItem[] = []): CommentItem => ({
  ...createAnswer(id, { id: '7', fullname: 'Ann Lee', avatarUrl: '' }),
  id,
  type,
  subItems,
});

// Ids are unique only within a kind.
const thread = [
  item('1', 'question', [item('2', 'answers', [item('3', 'answers')]), item('1', 'answers')]),
  item('2', 'comments'),
];

interface Outline {
  [id: string]: Outline;
}
const outline = (items: CommentItem[]): Outline =>
  Object.fromEntries(items.map(({ id, type, subItems }) => [`${id} ${type}`, outline(subItems)]));

test('a discussion changes at any depth, and the tree before stays as it was', () => {
  const before = structuredClone(thread);

  expect(outline(addAnswer({ items: thread, newItem: item('new', 'answers'), parentId: '3' }))).toEqual({
    '1 question': { '2 answers': { '3 answers': { 'new answers': {} } }, '1 answers': {} },
    '2 comments': {},
  });
  expect(outline(deleteAnswer(thread, '2', 'answers'))).toEqual({
    '1 question': { '1 answers': {} },
    '2 comments': {},
  });

  const edited = editParamsAnswer(thread, '2', 'answers', { title: 'Better' });
  expect(edited[0]?.subItems[0]).toMatchObject({ title: 'Better', subItems: [{ id: '3' }] });
  expect(edited[1]?.title).toBe('2');

  expect(thread).toEqual(before);
});
