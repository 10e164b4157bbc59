import type { CommentItem, CommentItemType, CommentOwner, Mention } from 'App/Mappers/Comments/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

interface QuestionReply {
  questionId: string;
  /** Set when the reply answers an answer. */
  answerId?: string;
  text: string;
  mentions: Mention[];
  user: CommentOwner;
  sorting: string;
}

export const getAnswers = (question: CommentItem, sorting: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_ANSWERS_REQUEST, { question, sorting }, callbacks);
export const getAnswersSuccess = (answers: CommentItem[], sorting: string) =>
  storeAction(Types.GET_ANSWERS_SUCCESS, { answers, sorting });
export const getAnswersFailure = () => storeAction(Types.GET_ANSWERS_FAILURE);
export const getAnswersCancel = () => storeAction(Types.GET_ANSWERS_CANCEL);
export const sortAnswers = (sorting: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.SORT_ANSWERS_REQUEST, { sorting }, callbacks);

export const replyQuestion = (payload: QuestionReply, callbacks?: ActionCallbacks) =>
  requestAction(Types.REPLY_QUESTION_REQUEST, payload, callbacks);
export const replyQuestionSuccess = () => storeAction(Types.REPLY_QUESTION_SUCCESS);
export const replyQuestionFailure = () => storeAction(Types.REPLY_QUESTION_FAILURE);
export const editAnswerRequest = (
  payload: { answerId: string; type: CommentItemType; text: string; mentions: Mention[] },
  callbacks?: ActionCallbacks,
) => requestAction(Types.EDIT_ANSWER_REQUEST, payload, callbacks);
export const editAnswerFailure = () => storeAction(Types.EDIT_ANSWER_FAILURE);
export const editAnswerCancel = () => storeAction(Types.EDIT_ANSWER_CANCEL);
export const deleteAnswerRequest = (
  payload: { answerId: string; type: CommentItemType },
  callbacks?: ActionCallbacks,
) => requestAction(Types.DELETE_ANSWER_REQUEST, payload, callbacks);
export const deleteAnswerFailure = () => storeAction(Types.DELETE_ANSWER_FAILURE);
export const deleteAnswerCancel = () => storeAction(Types.DELETE_ANSWER_CANCEL);

export const likeAnswer = (answerId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.LIKE_ANSWER_REQUEST, { answerId }, callbacks);
export const likeAnswerFailure = () => storeAction(Types.LIKE_ANSWER_FAILURE);
export const dislikeAnswer = (answerId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.DISLIKE_ANSWER_REQUEST, { answerId }, callbacks);
export const dislikeAnswerFailure = () => storeAction(Types.DISLIKE_ANSWER_FAILURE);

export const markBestAnswer = (answerId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.MARK_BEST_ANSWER_FROM_ANSWER_SCREEN_REQUEST, { answerId }, callbacks);
export const markBestAnswerSuccess = (answerId?: string) =>
  storeAction(Types.MARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_SUCCESS, { answerId });
export const markBestAnswerFailure = () => storeAction(Types.MARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_FAILURE);
export const unmarkBestAnswer = (answerId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.UNMARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_REQUEST, { answerId }, callbacks);
export const unmarkBestAnswerSuccess = (answerId?: string) =>
  storeAction(Types.UNMARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_SUCCESS, { answerId });
export const unmarkBestAnswerFailure = () => storeAction(Types.UNMARK_BEST_ANSWER_FROM_ANSWERS_SCREEN_FAILURE);
