import type { CommentItem } from 'App/Mappers/Comments/records';
import { ANSWERS_SORTING_NEW_TO_OLD } from 'App/Utils/Constants/filters';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { addAnswer, createAnswer, deleteAnswer, editParamsAnswer } from '../Comments/thread';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

/** The answers of the one question that is on show. */
export interface AnswersState {
  sendingRequest: boolean;
  /** A best answer is being marked or unmarked. */
  sendingRequestMark: boolean;
  question?: CommentItem;
}

const initialState: AnswersState = { sendingRequest: false, sendingRequestMark: false };

/** The texts hold seconds of equal length, so they order like the numbers. An answer without a date counts as the oldest. */
export const sortAnswers = (a: CommentItem, b: CommentItem, sorting: string) => {
  const isAfter = a.createdAtTimestamp > b.createdAtTimestamp;
  return isAfter === (sorting === ANSWERS_SORTING_NEW_TO_OLD) ? -1 : 1;
};

const sorted = (answers: CommentItem[], sorting: string) => [...answers].sort((a, b) => sortAnswers(a, b, sorting));

export const answersReducer = featureReducer<AnswersState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.GET_ANSWERS_REQUEST, (state, { payload }) => {
    state.sendingRequest = true;
    state.question ??= payload.question;
  });
  on(Actions.GET_ANSWERS_SUCCESS, (state, { payload: { answers, sorting } }) => {
    state.sendingRequest = false;
    if (state.question) state.question.subItems = sorted(answers, sorting);
  });
  on([Actions.GET_ANSWERS_FAILURE, Actions.REPLY_QUESTION_SUCCESS], (state) => {
    state.sendingRequest = false;
  });
  on(Actions.SORT_ANSWERS_REQUEST, ({ question }, { payload }) => {
    if (question) question.subItems = sorted(question.subItems, payload.sorting);
  });
  on([Actions.GET_ANSWERS_CANCEL, CLEAN_UP_REDUCERS], () => initialState);

  // What the learner does shows at once; the next fetch replaces the answers.
  on(Actions.REPLY_QUESTION_REQUEST, (state, { payload: { text, user, answerId, sorting } }) => {
    const { question } = state;
    if (!question) return;
    const newItem = createAnswer(text, user);
    if (answerId) question.subItems = addAnswer({ items: question.subItems, newItem, parentId: answerId });
    else if (sorting === ANSWERS_SORTING_NEW_TO_OLD) question.subItems.unshift(newItem);
    else question.subItems.push(newItem);
    state.sendingRequest = false;
  });
  on(Actions.EDIT_ANSWER_REQUEST, ({ question }, { payload: { answerId, type, text, mentions } }) => {
    if (question) question.subItems = editParamsAnswer(question.subItems, answerId, type, { title: text, mentions });
  });
  on(Actions.DELETE_ANSWER_REQUEST, ({ question }, { payload: { answerId, type } }) => {
    if (question) question.subItems = deleteAnswer(question.subItems, answerId, type);
  });

  on(
    [Actions.MARK_BEST_ANSWER_FROM_ANSWER_SCREEN_REQUEST, Actions.UNMARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_REQUEST],
    (state, { payload }) => {
      const answer = state.question?.subItems.find(({ id }) => id === payload.answerId);
      if (answer) answer.isTheBest = !answer.isTheBest;
      state.sendingRequestMark = true;
    },
  );
  on(
    [
      Actions.MARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_SUCCESS,
      Actions.MARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_FAILURE,
      Actions.UNMARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_SUCCESS,
      Actions.UNMARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_FAILURE,
    ],
    (state) => {
      state.sendingRequestMark = false;
    },
  );
});
