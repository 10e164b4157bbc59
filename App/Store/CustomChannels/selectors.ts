import type { Channel } from '../AllChannels/actions';
import { none } from '../core/none';
import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.customChannelsReducer;
const getEntry = (state: RootState, uidWidget: string) => getSlice(state)[uidWidget];

export const CustomChannelsReducerSelectors = {
  getSlice,
  getChannels: (state: RootState, uidWidget: string): readonly Channel[] =>
    getEntry(state, uidWidget)?.channels ?? none,
  getChannelsUUID: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.channelsUUID ?? '',
  getFilters: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.filter,
  getSort: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sort,
  /** A widget counts as loading until its first request is stored. */
  getSendingRequest: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sendingRequest ?? true,
};
