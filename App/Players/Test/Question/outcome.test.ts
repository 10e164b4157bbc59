import { expect, test } from 'vitest';

import type { RawQuestion } from 'App/Mappers/Quiz/answer';
import { toQuestion } from 'App/Mappers/Quiz/questions';

import { getAnswerStatus } from './outcome';

type Raw = Omit<RawQuestion, 'question'>;

const ticks = (id_answers: number[], user_score = '0'): Raw => ({
  type: 'choice_multiple',
  user_status: { id_answers },
  feedback: { correct_answers: [1, 2], user_score },
});
const parts = (type: string, is_correct: Record<string, boolean>): Raw => ({
  type,
  user_status: { id_answers: { a: 1, b: 2, c: 3 }, is_correct },
  feedback: { correct_answers: { a: 1, b: 2, c: 3 } },
});

test.each<[Raw, string | undefined, boolean?]>([
  [{ type: 'choice', user_status: { id_answer: 1, is_correct: true } }, 'CORRECT'],
  [{ type: 'text_entry', user_status: { answer: 'a', is_correct: false } }, 'ERROR'],
  [{ type: 'choice' }, 'ERROR'],
  [ticks([1, 2]), 'CORRECT'],
  [ticks([1]), 'PARTIALLY_CORRECT'],
  [ticks([1, 2, 3]), 'PARTIALLY_CORRECT'],
  [ticks([3]), 'ERROR'],
  [ticks([3], '0.5'), 'CORRECT'],
  [parts('fill_in_the_blank', { a: true, b: false, c: false }), 'PARTIALLY_CORRECT'],
  [parts('fill_in_the_blank', { a: true, b: true }), 'CORRECT'],
  [parts('associate', { a: false, b: false, c: false }), 'ERROR'],
  [parts('associate', { a: true, b: true, c: true }), 'CORRECT'],
  [{ type: 'extended_text', feedback: { user_score: '0.0' } }, 'ERROR'],
  [{ type: 'upload', feedback: { user_score: '2' } }, 'WAITING', false],
  // The platform keeps its correction back.
  [{ type: 'inline_choice', user_status: { id_answer: 1 } }, undefined],
  [{ ...ticks([1, 2]), feedback: null }, undefined],
  [{ ...parts('associate', {}), feedback: null }, undefined],
])('%j is %s', (raw, expected, isEvaluated = true) => {
  const question = toQuestion({ question: 1, ...raw });
  expect(question && getAnswerStatus(question, isEvaluated)).toBe(expected);
});
