import { call } from 'typed-redux-saga';

import * as ChannelFollowApi from 'App/Api/ChannelFollowApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

const followChannelsSagas = platformTask<ActionOf<typeof Actions.followChannels>>({
  *run({ payload }, session) {
    yield* call(ChannelFollowApi.followChannels, session, payload);
  },
});

const unfollowChannelSagas = platformTask<ActionOf<typeof Actions.unfollowChannels>>({
  *run({ payload }, session) {
    yield* call(ChannelFollowApi.unfollowChannels, session, payload);
  },
});

const changeChannelNotificationSagas = platformTask<ActionOf<typeof Actions.changeChannelNotification>>({
  *run({ payload }, session) {
    yield* call(ChannelFollowApi.changeChannelNotification, session, payload);
  },
});

export const followedChannelsTaskRows = [
  taskRow({ on: Actions.FOLLOW_CHANNELS_REQUEST, run: followChannelsSagas, mode: 'every' }),
  taskRow({ on: Actions.UNFOLLOW_CHANNELS_REQUEST, run: unfollowChannelSagas, mode: 'every' }),
  taskRow({ on: Actions.CHANGE_CHANNEL_NOTIFICATION_REQUEST, run: changeChannelNotificationSagas, mode: 'every' }),
];
