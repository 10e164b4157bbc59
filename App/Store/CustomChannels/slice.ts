import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import type { Channel } from '../AllChannels/actions';
import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest, takeListRequest } from '../core/widgetEntries';
import * as Actions from './actions';

export interface CustomChannelsEntry {
  channels: Channel[];
  /** New with every answer: the key of the list that shows the channels. */
  channelsUUID: string;
  filter?: WidgetFilter | undefined;
  sort: Partial<SortValue>;
  sendingRequest: boolean;
}

/** By `uidWidget`. */
export type CustomChannelsState = Record<string, CustomChannelsEntry>;

export const customChannelsReducer = featureReducer<CustomChannelsState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_REQUEST, (state, { payload }) => {
    const entry = state[payload.uidWidget];
    state[payload.uidWidget] = {
      ...(entry ?? { channels: [], channelsUUID: generateUUID() }),
      ...takeListRequest(entry, payload),
    };
  });
  on(Actions.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_SUCCESS, (state, { payload }) => {
    if (!state[payload.uidWidget]) return;
    const { channels, sort, filter } = payload;
    state[payload.uidWidget] = { channels, sort, filter, channelsUUID: generateUUID(), sendingRequest: false };
  });
  on(Actions.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_CANCEL, dropWidgetEntry);
  on(CLEAN_UP_REDUCERS, () => ({}));
});
