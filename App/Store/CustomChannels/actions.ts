import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import type { Channel } from '../AllChannels/actions';
import { requestAction, storeAction } from '../core/action';
import type { WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

interface CustomChannelsRequest extends WidgetRequest {
  /** Several: these channels with their cards; one: its cards; none: the list of channels. */
  customChannelIds: string[];
  page: number;
  pageSize: number;
  itemsForChannel: number;
  filter?: WidgetFilter;
  sort?: Partial<SortValue>;
  includeExternalContent: boolean;
}

interface CustomChannelsAnswer extends WidgetRequest {
  channels: Channel[];
  sort: Partial<SortValue>;
  filter?: WidgetFilter;
}

export const getCustomChannelsFromWidget = ({
  callbacks,
  ...payload
}: WithCallbacks<CustomChannelsRequest, Channel[]>) =>
  requestAction(Types.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_REQUEST, payload, callbacks);
export const getCustomChannelsFromWidgetSuccess = (payload: CustomChannelsAnswer) =>
  storeAction(Types.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_SUCCESS, payload);
export const getCustomChannelsFromWidgetFailure = (
  uidPage: string,
  uidWidget: string,
  refresh: WidgetRequest['refresh'],
) => storeAction(Types.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getCustomChannelsFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_CANCEL, { uidPage, uidWidget });
