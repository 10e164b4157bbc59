import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const followedChannelsTaskRows = [
  taskRow({
    on: Actions.FOLLOW_CHANNELS_REQUEST,
    run: notBuiltYet<typeof Actions.followChannels>(({ uidPage, uidWidget }) =>
      Actions.followChannelsFailure({ uidPage, uidWidget }),
    ),
    mode: 'every',
  }),
  taskRow({
    on: Actions.UNFOLLOW_CHANNELS_REQUEST,
    run: notBuiltYet<typeof Actions.unfollowChannels>(({ uidPage, uidWidget }) =>
      Actions.unfollowChannelsFailure({ uidPage, uidWidget }),
    ),
    mode: 'every',
  }),
  taskRow({
    on: Actions.CHANGE_CHANNEL_NOTIFICATION_REQUEST,
    run: notBuiltYet<typeof Actions.changeChannelNotification>(({ uidPage, uidWidget }) =>
      Actions.changeChannelNotificationFailure({ uidPage, uidWidget }),
    ),
    mode: 'every',
  }),
];
