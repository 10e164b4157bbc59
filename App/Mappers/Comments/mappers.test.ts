import { expect, test } from 'vitest';

import { toAllQuestionsResponse } from '../Questions/mappers';
import type { RawAnswer, RawThread } from './answer';
import {
  toCommentItemGeneric,
  toCommentItemQuestion,
  toCommentItemQuestionAnswers,
  toCommentItemQuestions,
} from './mappers';

const post = (id: number, more?: Partial<RawThread & RawAnswer>) => ({ id, title: 'Why?', owner: { id: 7 }, ...more });

test('a bare record takes the defaults, and one without an owner is refused by name', () => {
  const owner = { id: 7, full_name: ' Ann &amp; Bob ', avatar: '//cdn.example/a.png' };
  expect(toCommentItemGeneric(post(1, { owner }))).toMatchObject({
    id: '1',
    type: 'question',
    canReply: false,
    likes: 0,
    createdAt: '',
    createdAtTimestamp: '',
    subItems: [],
    owner: { id: '7', fullname: 'Ann & Bob', avatarUrl: 'https://cdn.example/a.png' },
  });
  expect(toCommentItemGeneric(post(1, { type: 2, metadata: {} }))).toMatchObject({
    type: 'comments',
    createdAt: 'a few seconds ago',
  });
  expect(() => toCommentItemGeneric(post(1, { owner: undefined }))).toThrow('"owner"');
  expect(toCommentItemQuestions({})).toBeUndefined();
  expect(() => toAllQuestionsResponse({})).toThrow('"items"');
});

test('answers keep the head of their thread at every depth, and only the first level takes replies', () => {
  const items = [post(2, { sub_items: [post(3)] }), post(4, { subanswers: [], sub_items: [post(5)] })];
  expect(toCommentItemQuestionAnswers({ items }, true, '1').items).toMatchObject([
    { canReply: true, level: 1, subItems: [{ id: '3', parentId: '1', level: 2, canReply: false, isTheBest: false }] },
    { subItems: [] },
  ]);
});

test.each([
  ['channel', { channel_id: 4, name: 'R&amp;D' }, { id: 4, type: 'CHANNEL' }],
  ['coach_share', { id: 9, title: 'R&amp;D' }, { id: 9, type: 'ASSET' }],
  [
    'learning_object',
    { title: 'R&amp;D', url: 'https://acme2.example:8443/course/12/lo/345' },
    { id: '12', subId: '345', type: 'LEARNING_OBJECT' },
  ],
  ['learning_object', { title: 'R&amp;D', url: '/nowhere' }, undefined],
])('a question related to a %s leads there', (related_kind, related, link) => {
  const question = toCommentItemQuestion(post(1, { related, metadata: { is_related: true, related_kind } }));
  expect([question.relatedContent, question.relatedLink]).toEqual(['R&D', link]);
});
