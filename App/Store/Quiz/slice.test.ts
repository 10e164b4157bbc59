import { expect, test } from 'vitest';

import type { StoreAction } from '../core/action';
import { resetReducer } from '../LearningObject/actions';
import * as Actions from './actions';
import { quizReducer, type QuizState } from './slice';

const run = (...actions: StoreAction[]) => actions.reduce<QuizState | undefined>(quizReducer, undefined) as QuizState;
const play = (status: string) => Actions.quizPlaySuccess({ options: {}, userStatus: { status, timeConsumed: 300 } });
const started = [play('NOT_SUBMITTED'), Actions.quizStart('1'), Actions.quizStartSuccess([{}])];

test.each([
  [
    'a new attempt, with the time back at 0',
    [...started],
    { status: 'IN_PROGRESS', userStatus: { timeConsumed: 0 }, questions: [{}] },
  ],
  ['a test that was submitted before', [play('SUBMITTED')], { status: 'COMPLETED', questions: [] }],
  [
    'two pages',
    [...started, Actions.quizNextPageSuccess([], 4), Actions.quizNextPageSuccess([], 0)],
    { expiredQuestions: [4, 0] },
  ],
  [
    'a page that could not be saved',
    [...started, Actions.quizNextPageFailure('lost')],
    { status: 'IN_PROGRESS', questions: [{}], error: 'lost' },
  ],
  [
    'saves for later that failed',
    [...started, Actions.quizSubmitPartialFailure(''), Actions.quizSubmitPartialFailure('')],
    { errorCounter: 2 },
  ],
  [
    'a success after that',
    [...started, Actions.quizSubmitPartialFailure(''), Actions.quizPrevPageSuccess([])],
    { errorCounter: 0, error: undefined },
  ],
  ['leaving, even when the platform refuses it', [...started, Actions.quizLeaveFailure('')], { status: 'INITIAL' }],
  ['the closed player', [...started, resetReducer()], { status: 'UNKNOWN', questions: [] }],
])('%s', (_case, actions: StoreAction[], expected) => {
  expect(run(...actions)).toMatchObject(expected);
});
