import { expect, test } from 'vitest';

import { type RawSurveyQuestion, toSurveyPages } from 'App/Mappers/LearningObject/surveys';

import { getMissingAnswers, mergeUserStatusWithCurrentTrack, type SurveyAnswer, toTicks } from './answers';

const additional_info = {
  answers: [{ id_answer: null }, { id_answer: 5 }],
  questions: [{ id_scale_item: 1 }, { id_scale_item: 2 }],
  scale: [{ id_scale_item: 9 }],
};
const toPages = (...questions: Partial<RawSurveyQuestion>[]) =>
  toSurveyPages([
    questions.map((raw, id_question) =>
      Object.assign({ id_question, type: 'choice', is_mandatory: true, additional_info }, raw),
    ),
  ]);

test.each<[string, Partial<RawSurveyQuestion>, SurveyAnswer | undefined, boolean]>([
  ['nothing at all', {}, undefined, true],
  ['an answer of an earlier visit', { user_status: { id_answer: 5 } }, undefined, false],
  ['ticks that were taken back', { type: 'choice_multiple', user_status: { id_answers: [5] } }, toTicks([]), true],
  ['the empty option', { type: 'inline_choice' }, { answer: 'null' }, true],
  ['blanks over a stored text', { type: 'extended_text', user_status: { answer: 'a' } }, { answer: '  ' }, true],
  ['the word "null"', { type: 'extended_text' }, { answer: 'null' }, false],
  ['half a scale', { type: 'likert_scale' }, { answers: { 1: '9' } }, true],
  ['a whole stored scale', { type: 'likert_scale', user_status: { answers: { 1: 9, 2: 9 } } }, undefined, false],
  ['a title', { type: 'title' }, undefined, false],
  ['an unknown kind', { type: 'ranking' }, undefined, false],
  ['a choice without options', { additional_info: null }, undefined, false],
])('a mandatory question with %s', (_case, raw, given, isMissing) => {
  expect(getMissingAnswers(toPages(raw)[0], given ? { 0: given } : {})).toEqual(isMissing ? ['0'] : []);
});

test('a submission lays this visit’s answers over the stored ones', () => {
  const pages = toPages(
    { user_status: { id_answer: 5 } },
    { type: 'choice_multiple', user_status: { id_answers: [5] } },
    { type: 'extended_text' },
    { type: 'likert_scale' },
    { type: 'inline_choice' },
    { type: 'title' },
  );
  expect(mergeUserStatusWithCurrentTrack(pages, { 1: toTicks([]) })).toEqual({
    0: { answer: '5' },
    1: { multi_choice: true, answers: {} },
    2: { free_text: true },
    3: {},
  });
});
