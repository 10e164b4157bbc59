import { generateUUID } from 'App/Utils/Basics/TextHelpers';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface FollowedChannelsEntry {
  /** New with every change of a queue: part of the key of the list that shows the channels. */
  followChannelsUUID?: string;
  /** A change of notifications runs. */
  sendingRequest: boolean;
  channelsToFollow?: Actions.ChannelNames;
  channelsToUnfollow?: Actions.ChannelNames;
}

/** By `uidWidget`: the channels that are still to be followed or left. */
export type FollowedChannelsState = Record<string, FollowedChannelsEntry>;

type Queues = Pick<FollowedChannelsEntry, 'channelsToFollow' | 'channelsToUnfollow'>;

const setQueue = (state: FollowedChannelsState, uidWidget: string, queue: Queues) => {
  state[uidWidget] = { ...state[uidWidget], ...queue, followChannelsUUID: generateUUID(), sendingRequest: false };
};

const setSendingRequest = (state: FollowedChannelsState, uidWidget: string, sendingRequest: boolean) => {
  state[uidWidget] = { ...state[uidWidget], sendingRequest };
};

export const followedChannelsReducer = featureReducer<FollowedChannelsState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.ADD_TO_FOLLOW_CHANNELS_QUEUE, (state, { payload: { uidWidget, channel } }) => {
    setQueue(state, uidWidget, {
      channelsToFollow: { ...state[uidWidget]?.channelsToFollow, [channel.id]: channel.title },
    });
  });
  on(Actions.CLEAR_FOLLOW_CHANNELS_QUEUE, (state, { payload }) =>
    setQueue(state, payload.uidWidget, { channelsToFollow: {} }),
  );
  on(Actions.ADD_TO_UNFOLLOW_CHANNELS_QUEUE, (state, { payload: { uidWidget, channel } }) => {
    setQueue(state, uidWidget, {
      channelsToUnfollow: { ...state[uidWidget]?.channelsToUnfollow, [channel.id]: channel.name },
    });
  });
  on(Actions.CLEAR_UNFOLLOW_CHANNELS_QUEUE, (state, { payload }) =>
    setQueue(state, payload.uidWidget, { channelsToUnfollow: {} }),
  );

  on(Actions.CHANGE_CHANNEL_NOTIFICATION_REQUEST, (state, { payload }) =>
    setSendingRequest(state, payload.uidWidget, true),
  );
  on([Actions.CHANGE_CHANNEL_NOTIFICATION_SUCCESS, Actions.CHANGE_CHANNEL_NOTIFICATION_FAILURE], (state, { payload }) =>
    setSendingRequest(state, payload.uidWidget, false),
  );
});
