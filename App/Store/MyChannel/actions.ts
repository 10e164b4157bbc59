import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** The card of an asset or playlist; the mapper of assets names the fields. */
export type MyAssetItem = object;

interface MyChannelRequest extends WidgetRequest {
  page: number;
  pageSize: number;
  filter?: WidgetFilter;
  sort?: Partial<SortValue>;
}

// The learner's own channel

export const getMyChannelFromWidget = ({ callbacks, ...payload }: WithCallbacks<MyChannelRequest, MyAssetItem[]>) =>
  requestAction(Types.FETCH_MY_CHANNEL_FROM_WIDGET_REQUEST, payload, callbacks);
export const getMyChannelFromWidgetSuccess = (
  payload: WidgetRequest & { myChannel: MyAssetItem[]; filter?: WidgetFilter },
) => storeAction(Types.FETCH_MY_CHANNEL_FROM_WIDGET_SUCCESS, payload);
export const getMyChannelFromWidgetFailure = (uidPage: string, uidWidget: string, refresh: WidgetRequest['refresh']) =>
  storeAction(Types.FETCH_MY_CHANNEL_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getMyChannelFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_MY_CHANNEL_FROM_WIDGET_CANCEL, { uidPage, uidWidget });

// Another user's channel; the callbacks travel in the payload, and `onSuccess` receives the user's name.

export const getUserAssets = (payload: WithCallbacks<WidgetRequest & { userUUID: string }, string>) =>
  storeAction(Types.FETCH_USER_ASSETS_REQUEST, payload);
export const getUserAssetsSuccess = (payload: WidgetRequest & { data: MyAssetItem[]; userUUID: string }) =>
  storeAction(Types.FETCH_USER_ASSETS_SUCCESS, payload);
export const getUserAssetsFailure = (uidPage: string, uidWidget: string, refresh: WidgetRequest['refresh']) =>
  storeAction(Types.FETCH_USER_ASSETS_FAILURE, { uidPage, uidWidget, refresh });
export const getUserAssetsCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_USER_ASSETS_CANCEL, { uidPage, uidWidget });
