import type { QuestionsPage } from 'App/Mappers/Questions/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { QuestionsFilter } from 'App/Utils/Filters/QuestionsFilter';

import { requestAction, storeAction } from '../core/action';
import { widgetActions } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface QuestionsQuery {
  /** The one channel of a widget that is tied to it; it wins over the filter's. */
  channelId?: string;
  filter: QuestionsFilter;
}

export interface QuestionList extends QuestionsPage {
  /** The last page that is loaded, from 1. */
  currentPage: number;
  hasMore: boolean;
  /** Questions that are being deleted. They keep their place in case that fails. */
  leavingIds: string[];
}

export const questionsActions = widgetActions<QuestionsQuery, QuestionList>('GET_QUESTIONS_FROM_WIDGET');

export const followQuestionFromWidget = (
  uidPage: string,
  uidWidget: string,
  questionId: string,
  callbacks?: ActionCallbacks,
) => requestAction(Types.FOLLOW_QUESTION_FROM_WIDGET_REQUEST, { uidPage, uidWidget, questionId }, callbacks);
export const followQuestionFromWidgetFailure = (uidPage: string, uidWidget: string, questionId: string) =>
  storeAction(Types.FOLLOW_QUESTION_FROM_WIDGET_FAILURE, { uidPage, uidWidget, questionId });
export const unfollowQuestionFromWidget = (
  uidPage: string,
  uidWidget: string,
  questionId: string,
  callbacks?: ActionCallbacks,
) => requestAction(Types.UNFOLLOW_QUESTION_FROM_WIDGET_REQUEST, { uidPage, uidWidget, questionId }, callbacks);
export const unfollowQuestionFromWidgetFailure = (uidPage: string, uidWidget: string, questionId: string) =>
  storeAction(Types.UNFOLLOW_QUESTION_FROM_WIDGET_FAILURE, { uidPage, uidWidget, questionId });
export const deleteQuestionFromWidget = (uidWidget: string, questionId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.DELETE_QUESTION_FROM_WIDGET_REQUEST, { uidWidget, questionId }, callbacks);
export const deleteQuestionFromWidgetSuccess = (uidWidget: string, questionId: string) =>
  storeAction(Types.DELETE_QUESTION_FROM_WIDGET_SUCCESS, { uidWidget, questionId });
export const deleteQuestionFromWidgetFailure = (uidWidget: string, questionId: string) =>
  storeAction(Types.DELETE_QUESTION_FROM_WIDGET_FAILURE, { uidWidget, questionId });
