import { call, put, select } from 'typed-redux-saga';

import { fetchCommentItemAnswers } from 'App/Api/CommentItemApi';
import { fetchQuestionAnswers } from 'App/Api/QuestionsApi';
import { CommentItemType } from 'App/Mappers/Comments/records';

import { sendChange } from '../Comments/sendChange';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { SessionReducerSelectors } from '../Session/selectors';
import * as Actions from './actions';

const getAnswersSaga = platformTask<ActionOf<typeof Actions.getAnswers>>({
  *run({ payload: { screenKey, questionId: id, sorting } }, session) {
    const mentionsEnabled = yield* select(SessionReducerSelectors.areMentionsEnabled);
    const { items } = (yield* select(SessionReducerSelectors.areSubanswersEnabled))
      ? yield* call(fetchCommentItemAnswers, session, { id, type: CommentItemType.QUESTION, mentionsEnabled })
      : yield* call(fetchQuestionAnswers, session, { id, sorting, mentionsEnabled });
    yield* put(Actions.getAnswersSuccess({ screenKey, questionId: id, answers: items }));
  },
  skipNetworkError: true,
});

const changeAnswersSaga = platformTask<ActionOf<typeof Actions.changeAnswers>>({
  *run({ payload: { change } }, session) {
    if (change.kind === 'add') throw new Error('The answers of a question take no new thread');
    yield* call(sendChange, session, change);
  },
  failure: ({ payload }) => Actions.changeAnswersFailure(payload.screenKey, payload.change.id),
  skipNetworkError: true,
});

export const answersTaskRows = [
  taskRow({
    on: Actions.GET_ANSWERS_REQUEST,
    run: getAnswersSaga,
    latestBy: ({ payload }) => payload.screenKey,
    cancelOn: Actions.GET_ANSWERS_CANCEL,
  }),
  taskRow({ on: Actions.CHANGE_ANSWERS_REQUEST, run: changeAnswersSaga, mode: 'every' }),
];
