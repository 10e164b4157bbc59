import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest, takeListRequest } from '../core/widgetEntries';
import * as Actions from './actions';

export interface MyChannelEntry {
  myChannel: Actions.MyAssetItem[];
  /** New with every answer: the key of the list that shows the assets. */
  myChannelUUID: string;
  filter?: WidgetFilter | undefined;
  sort?: Partial<SortValue>;
  sendingRequest: boolean;
}

/** By `uidWidget`. */
export type MyChannelState = Record<string, MyChannelEntry>;

const emptyEntry = () => ({ myChannel: [], myChannelUUID: generateUUID() });

export const myChannelReducer = featureReducer<MyChannelState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_MY_CHANNEL_FROM_WIDGET_REQUEST, (state, { payload }) => {
    const entry = state[payload.uidWidget];
    state[payload.uidWidget] = { ...(entry ?? emptyEntry()), ...takeListRequest(entry, payload) };
  });
  on(Actions.FETCH_USER_ASSETS_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...(state[payload.uidWidget] ?? emptyEntry()), sendingRequest: true };
  });
  on(Actions.FETCH_MY_CHANNEL_FROM_WIDGET_SUCCESS, (state, { payload: { uidWidget, myChannel, filter } }) => {
    const entry = state[uidWidget];
    if (entry) state[uidWidget] = { ...entry, myChannel, filter, myChannelUUID: generateUUID(), sendingRequest: false };
  });
  on(Actions.FETCH_USER_ASSETS_SUCCESS, (state, { payload: { uidWidget, data } }) => {
    const entry = state[uidWidget];
    if (entry) state[uidWidget] = { ...entry, myChannel: data, myChannelUUID: generateUUID(), sendingRequest: false };
  });
  on([Actions.FETCH_MY_CHANNEL_FROM_WIDGET_FAILURE, Actions.FETCH_USER_ASSETS_FAILURE], endWidgetRequest);
  on([Actions.FETCH_MY_CHANNEL_FROM_WIDGET_CANCEL, Actions.FETCH_USER_ASSETS_CANCEL], dropWidgetEntry);
  on(CLEAN_UP_REDUCERS, () => ({}));
});
