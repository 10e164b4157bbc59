import type { RootState } from '../rootReducer';
import type { ChannelNames } from './actions';

const noChannels: Readonly<ChannelNames> = Object.freeze({});

const getSlice = (state: RootState) => state.followedChannelsReducer;
const getEntry = (state: RootState, uidWidget: string) => getSlice(state)[uidWidget];

export const FollowedChannelsReducerSelectors = {
  getSlice,
  getFollowedChannelsUUID: (state: RootState, uidWidget: string) =>
    getEntry(state, uidWidget)?.followChannelsUUID ?? '',
  isSendingRequest: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sendingRequest ?? false,
  getChannelsToFollow: (state: RootState, uidWidget: string) =>
    getEntry(state, uidWidget)?.channelsToFollow ?? noChannels,
  getChannelsToUnfollow: (state: RootState, uidWidget: string) =>
    getEntry(state, uidWidget)?.channelsToUnfollow ?? noChannels,
};
