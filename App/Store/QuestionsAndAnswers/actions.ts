import type { CommentItem } from 'App/Mappers/Comments/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface FilterOption {
  value: string;
  label: string;
  selected: boolean;
}

/** The choices of the widget's side sheet; none before the first one. */
export interface QuestionsFilter {
  showFilter?: FilterOption[];
  typeFilter?: FilterOption[];
  channelFilter?: FilterOption[];
}

interface QuestionsRequest extends WidgetRequest {
  loadMore: boolean;
  /** A filter has changed. */
  reset: boolean;
  /** The one channel of a widget that is tied to it. */
  channelId?: string;
}

interface QuestionsAnswer extends WidgetRequest {
  questions: CommentItem[];
  totalNumber: number;
  currentPage: number;
  reset: boolean;
}

export const getQuestionsFromWidget = (payload: QuestionsRequest, callbacks?: ActionCallbacks) =>
  requestAction(Types.GET_QUESTIONS_FROM_WIDGET_REQUEST, payload, callbacks);
export const getQuestionsFromWidgetSuccess = (payload: QuestionsAnswer) =>
  storeAction(Types.GET_QUESTIONS_FROM_WIDGET_SUCCESS, payload);
export const getQuestionsFromWidgetFailure = (uidPage: string, uidWidget: string, refresh: WidgetRequest['refresh']) =>
  storeAction(Types.GET_QUESTIONS_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getQuestionsFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.GET_QUESTIONS_FROM_WIDGET_CANCEL, { uidPage, uidWidget });
export const setFilterFromWidget = (uidPage: string, uidWidget: string, filter: QuestionsFilter) =>
  storeAction(Types.SET_FILTER_FROM_WIDGET_REQUEST, { uidPage, uidWidget, filter });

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
export const deleteQuestionFromWidgetFailure = () => storeAction(Types.DELETE_QUESTION_FROM_WIDGET_FAILURE);

/** The channels of the channel filter. */
export const getChannelsFromWidget = (
  uidPage: string,
  uidWidget: string,
  callbacks?: ActionCallbacks<FilterOption[]>,
) => requestAction(Types.GET_CHANNELS_FROM_Q_AND_A_WIDGET_REQUEST, { uidPage, uidWidget }, callbacks);
export const getChannelsFromWidgetFailure = () => storeAction(Types.GET_CHANNELS_FROM_Q_AND_A_WIDGET_FAILURE);
