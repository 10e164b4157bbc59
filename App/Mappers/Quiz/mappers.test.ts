import { expect, test } from 'vitest';

import type { RawQuestion } from './answer';
import { toAcknowledge, toPlayParams } from './mappers';
import type { QuestionUserStatus } from './records';
import { toTrackAction } from './requests';

const additional_info = { answers: [{ id_answer: 1 }, { id_answer: 2 }] };
const toPage = (...questions: Partial<RawQuestion>[]) =>
  toAcknowledge({
    questions: questions.map((raw) => Object.assign({ question: 7, type: 'choice', additional_info }, raw)),
  }).questions ?? [];

test.each<[string, object, QuestionUserStatus | undefined, object?]>([
  ['choice', { answer: false }, { type: 'choice', answer: '' }, { answer: {} }],
  ['choice_multiple', { answers: { 1: false, 2: false } }, undefined],
  ['text_entry', {}, { type: 'text_entry', answer: '' }, { answer: '' }],
  ['extended_text', {}, { type: 'extended_text', answer: '' }, { answers: {} }],
  ['inline_choice', { answer: '0' }, { type: 'inline_choice', answer: '' }],
  ['associate', { answers: { 1: '0', 2: '0' } }, { type: 'associate', answers: { 1: '-1', 2: '' } }],
  ['upload', { answer: false }, { type: 'upload', answer: '' }],
  ['fill_in_the_blank', { answers: {} }, undefined],
])('how an untouched and an emptied "%s" are sent', (type, untouched, userStatus, emptied = untouched) => {
  const page = toPage({ question: 6, type: 'title' }, { type });
  const stray = { id: '99', userStatus: { type: 'choice', answer: '1' } } as const;
  expect(toTrackAction({ action: 'next', page, questions: [stray] })).toEqual({
    action: 'next',
    questions: { 7: { user_status: untouched } },
  });
  if (!userStatus) return;
  expect(toTrackAction({ action: 'next', page, questions: [{ id: '7', userStatus }] })).toEqual({
    action: 'next',
    questions: { 7: { user_status: emptied } },
  });
});

test.each<[string, Partial<RawQuestion>, object]>([
  ['the id 0 is no answer', { user_status: { id_answer: 0 } }, { userStatus: undefined }],
  [
    'a wrong choice',
    { user_status: { id_answer: 2, is_correct: false } },
    { userStatus: { answer: '2' }, userStatusReview: { isCorrect: false } },
  ],
  [
    'points are told even when there are none',
    { feedback: { correct_answer: 1, user_score: '0.0' } },
    { feedback: { userScore: '0.0' } },
  ],
  [
    'markup written as entities stays text',
    { additional_info: { answers: [{ text: '<b>a</b> &lt;i&gt;' }], associations: [{ id: null }] } },
    { additionalInfo: { answers: [{ id: '', text: 'a <i>' }], associations: [{ id: '-1' }] } },
  ],
  [
    'an empty map comes as a list',
    {
      type: 'fill_in_the_blank',
      user_status: { id_answers: [] },
      feedback: { correct_answers: { '[answ 1]': 'a,b' } },
    },
    { userStatus: { answers: {} }, feedback: { correctAnswers: { '[answ 1]': ['a', 'b'] } } },
  ],
])('%s', (_case, raw, expected) => {
  expect(toPage(raw)).toMatchObject([expected]);
});

test('a page of unknown kinds is an empty page, not a missing one', () => {
  expect(toAcknowledge({ questions: [{ question: 1, type: 'hotspot' }] }).questions).toEqual([]);
  expect(toAcknowledge({}).questions).toBeUndefined();
});

test('settings that are missing take their defaults, but the settings themselves must be there', () => {
  expect(
    toPlayParams({ settings: { order_type: 2 }, user_status: { time_consumed: '75', score: null } }),
  ).toMatchObject({
    options: { pagesCount: 1, allowAnswerEdit: true, orderType: 'SEQUENCE', timeOption: 'NONE', maxAttempts: 0 },
    userStatus: { status: 'NOT_SUBMITTED', timeConsumed: 75, score: undefined },
  });
  expect(() => toPlayParams({ user_status: {} })).toThrow('settings');
});
