import { requestAction, storeAction } from '../core/action';
import type { WidgetReference, WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface ActivityOverview {
  courseEnrollments: { notStarted: number; inProgress: number; completed: number };
  invitations: number;
  newContributions: number;
}

export const getActivityOverviewFromWidget = ({
  callbacks,
  ...payload
}: WithCallbacks<WidgetRequest & { social: boolean }>) =>
  requestAction(Types.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_REQUEST, payload, callbacks);
export const getActivityOverviewFromWidgetSuccess = (payload: WidgetRequest & { response: ActivityOverview }) =>
  storeAction(Types.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_SUCCESS, payload);
export const getActivityOverviewFromWidgetFailure = ({ uidPage, uidWidget, refresh }: WidgetRequest) =>
  storeAction(Types.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getActivityOverviewFromWidgetCancel = (payload: WidgetReference) =>
  storeAction(Types.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_CANCEL, payload);

export const getInvitationsChannelStatus = ({ callbacks, ...payload }: WithCallbacks<WidgetRequest>) =>
  requestAction(Types.GET_INVITATIONS_CHANNEL_STATUS_REQUEST, payload, callbacks);
export const getInvitationsChannelStatusSuccess = (payload: WidgetRequest & { invitationsChannelEnabled: boolean }) =>
  storeAction(Types.GET_INVITATIONS_CHANNEL_STATUS_SUCCESS, payload);
export const getInvitationsChannelStatusFailure = ({ uidPage, uidWidget, refresh }: WidgetRequest) =>
  storeAction(Types.GET_INVITATIONS_CHANNEL_STATUS_FAILURE, { uidPage, uidWidget, refresh });
