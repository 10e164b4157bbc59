import type { CommentItem } from 'App/Mappers/Comments/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import type { ThreadChange } from '../Comments/changes';
import { requestAction, storeAction } from '../core/action';

export const GET_ANSWERS_REQUEST = 'GET_ANSWERS_REQUEST';
export const GET_ANSWERS_SUCCESS = 'GET_ANSWERS_SUCCESS';
export const GET_ANSWERS_CANCEL = 'GET_ANSWERS_CANCEL';
export const CHANGE_ANSWERS_REQUEST = 'CHANGE_ANSWERS_REQUEST';
export const CHANGE_ANSWERS_FAILURE = 'CHANGE_ANSWERS_FAILURE';

// `screenKey` tells the screens apart: several may lie on top of each other, even for the same question.

export const getAnswers = (
  payload: { screenKey: string; questionId: string; sorting: string },
  callbacks?: ActionCallbacks,
) => requestAction(GET_ANSWERS_REQUEST, payload, callbacks);
export const getAnswersSuccess = (payload: { screenKey: string; questionId: string; answers: CommentItem[] }) =>
  storeAction(GET_ANSWERS_SUCCESS, payload);
export const getAnswersCancel = (screenKey: string) => storeAction(GET_ANSWERS_CANCEL, { screenKey });

export const changeAnswers = (screenKey: string, change: ThreadChange, callbacks?: ActionCallbacks) =>
  requestAction(CHANGE_ANSWERS_REQUEST, { screenKey, change }, callbacks);
export const changeAnswersFailure = (screenKey: string, changeId: string) =>
  storeAction(CHANGE_ANSWERS_FAILURE, { screenKey, changeId });
