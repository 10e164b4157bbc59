import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** What the store reads of an activity; the mapper of the stream brings the other fields. */
export type ActivityItem =
  | { flowType: 'asset'; assetId: string; player?: AssetPlayer }
  | { flowType: 'question'; questionId: string; followed: boolean }
  | { flowType: 'enrollment'; enrollmentId: string };

export interface AssetPlayer {
  /** The id of the asset. */
  id: string;
}

interface ActivityGroup {
  count: number;
  currentPage: number;
  lastId: number;
}

/** Where the next page begins; sent back to the platform as it came. */
export interface ActivityPaging {
  asset: ActivityGroup;
  question: ActivityGroup;
  enrollment: ActivityGroup & { idUser: number };
}

export interface ActivityPage {
  items: ActivityItem[];
  extraData: ActivityPaging;
}

interface ActivityRequest extends WidgetRequest {
  extraData?: ActivityPaging;
  loadMoreRequest: boolean;
}

export const getActivityStreamFromWidget = ({ callbacks, ...payload }: WithCallbacks<ActivityRequest>) =>
  requestAction(Types.FETCH_ACTIVITY_STREAM_FROM_WIDGET_REQUEST, payload, callbacks);
export const getActivityStreamFromWidgetSuccess = (
  payload: WidgetRequest & { activityStream: ActivityPage; extraData: ActivityPaging },
) => storeAction(Types.FETCH_ACTIVITY_STREAM_FROM_WIDGET_SUCCESS, payload);
export const getActivityStreamFromWidgetFailure = (
  uidPage: string,
  uidWidget: string,
  refresh: WidgetRequest['refresh'],
) => storeAction(Types.FETCH_ACTIVITY_STREAM_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getActivityStreamFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_ACTIVITY_STREAM_FROM_WIDGET_CANCEL, { uidPage, uidWidget });
export const updateActivityStreamAssetPlayersInfo = (uidPage: string, uidWidget: string, playersInfo: AssetPlayer[]) =>
  storeAction(Types.UPDATE_ACTIVITY_STREAM_ASSET_PLAYERS_INFO, { uidPage, uidWidget, playersInfo });

// The tasks of the questions-and-answers widget carry these out, and answer with that widget's actions.

export const followQuestionFromWidget = (
  uidPage: string,
  uidWidget: string,
  questionId: string,
  callbacks?: ActionCallbacks,
) =>
  requestAction(
    Types.FOLLOW_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST,
    { uidPage, uidWidget, questionId },
    callbacks,
  );
export const unfollowQuestionFromWidget = (
  uidPage: string,
  uidWidget: string,
  questionId: string,
  callbacks?: ActionCallbacks,
) =>
  requestAction(
    Types.UNFOLLOW_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST,
    { uidPage, uidWidget, questionId },
    callbacks,
  );
export const deleteQuestionFromWidget = (uidWidget: string, questionId: string, callbacks?: ActionCallbacks) =>
  requestAction(Types.DELETE_QUESTION_FROM_ACTIVITY_STREAM_WIDGET_REQUEST, { uidWidget, questionId }, callbacks);
