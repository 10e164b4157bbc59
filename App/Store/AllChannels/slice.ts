import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest, takeListRequest } from '../core/widgetEntries';
import * as Actions from './actions';

export interface AllChannelsEntry {
  channels: Actions.Channel[];
  /** New with every answer: the key of the list that shows the channels. */
  channelsUUID: string;
  filter?: WidgetFilter | undefined;
  sort: Partial<SortValue>;
  sendingRequest: boolean;
  currentPage?: number;
  totalPageCount?: number;
  totalCount?: number;
}

/** By `uidWidget`. */
export type AllChannelsState = Record<string, AllChannelsEntry>;

export const allChannelsReducer = featureReducer<AllChannelsState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_ALL_CHANNELS_FROM_WIDGET_REQUEST, (state, { payload }) => {
    const entry = state[payload.uidWidget];
    state[payload.uidWidget] = {
      ...(entry ?? { channels: [], channelsUUID: generateUUID() }),
      ...takeListRequest(entry, payload),
    };
  });
  on(Actions.FETCH_ALL_CHANNELS_FROM_WIDGET_SUCCESS, (state, { payload }) => {
    const entry = state[payload.uidWidget];
    if (!entry) return;
    const { items } = payload.allChannels;
    // One larger first page has replaced all pages; the widget goes on counting in the pages that it loads.
    const { currentPage, totalPageCount } = payload.refreshPages ? entry : {};
    entry.channels = payload.currentPage === 1 ? items : [...entry.channels, ...items];
    entry.channelsUUID = generateUUID();
    entry.filter = payload.filter;
    entry.sendingRequest = false;
    entry.currentPage = currentPage || payload.currentPage;
    entry.totalPageCount = totalPageCount || payload.totalPageCount;
    entry.totalCount = payload.totalCount;
  });
  on(Actions.FETCH_ALL_CHANNELS_FROM_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_ALL_CHANNELS_FROM_WIDGET_CANCEL, dropWidgetEntry);
  on(CLEAN_UP_REDUCERS, () => ({}));
});
