import { createSelector } from '@reduxjs/toolkit';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';
import type { Channel } from './actions';

const getSlice = (state: RootState) => state.allChannelsReducer;
const getWidgetSliceByIds = (state: RootState, uidWidget: string) => getSlice(state)[uidWidget];
const getChannels = (state: RootState, uidWidget: string): readonly Channel[] =>
  getWidgetSliceByIds(state, uidWidget)?.channels ?? none;

export const AllChannelsReducerSelectors = {
  getSlice,
  getWidgetSliceByIds,
  getChannels,
  /** The cards of all channels; one that stands in several is listed once, at its first place. */
  getUniqueCards: createSelector([getChannels], (channels) => {
    const cards = new Map<string, Channel['subItems'][number]>();
    for (const card of channels.flatMap(({ subItems }) => subItems)) if (!cards.has(card.id)) cards.set(card.id, card);
    return [...cards.values()];
  }),
  getChannelsUUID: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.channelsUUID ?? '',
  getFilter: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.filter,
  getSort: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.sort,
  getSendingRequest: (state: RootState, uidWidget: string) =>
    getWidgetSliceByIds(state, uidWidget)?.sendingRequest ?? false,
  getCurrentPage: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.currentPage ?? 1,
  getTotalPageCount: (state: RootState, uidWidget: string) =>
    getWidgetSliceByIds(state, uidWidget)?.totalPageCount ?? 0,
  getTotalCount: (state: RootState, uidWidget: string) => getWidgetSliceByIds(state, uidWidget)?.totalCount ?? 0,
};
