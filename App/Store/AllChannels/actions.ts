import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** What the store reads of a channel; the mapper of channels brings the other fields. */
export interface Channel {
  id: string;
  /** The cards of its row. */
  subItems: { id: string }[];
}

export interface ChannelPage {
  totalPageCount: number;
  totalCount: number;
  items: Channel[];
}

interface AllChannelsRequest extends WidgetRequest {
  /** Ask again, in one request, for every page that is loaded. */
  refreshPages: boolean;
  /** The page wanted, or with `refreshPages` the number of pages loaded. */
  currentPage: number;
  pageSize: number;
  itemsForChannel: number;
  filter?: WidgetFilter;
  onlyFollowedChannels: boolean;
  displayMode: string;
  sort?: Partial<SortValue>;
}

interface AllChannelsAnswer extends WidgetRequest {
  refreshPages: boolean;
  allChannels: ChannelPage;
  currentPage: number;
  totalPageCount: number;
  totalCount: number;
  filter?: WidgetFilter;
}

export const getAllChannelsFromWidget = ({ callbacks, ...payload }: WithCallbacks<AllChannelsRequest, ChannelPage>) =>
  requestAction(Types.FETCH_ALL_CHANNELS_FROM_WIDGET_REQUEST, payload, callbacks);
export const getAllChannelsFromWidgetSuccess = (payload: AllChannelsAnswer) =>
  storeAction(Types.FETCH_ALL_CHANNELS_FROM_WIDGET_SUCCESS, payload);
export const getAllChannelsFromWidgetFailure = (
  uidPage: string,
  uidWidget: string,
  refresh: WidgetRequest['refresh'],
) => storeAction(Types.FETCH_ALL_CHANNELS_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getAllChannelsFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_ALL_CHANNELS_FROM_WIDGET_CANCEL, { uidPage, uidWidget });
