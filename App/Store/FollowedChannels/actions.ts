import type { ChannelNotification } from 'App/Mappers/Session/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

// No slice hears of these: the widget that asked loads its channels again.

export const followChannels = (channelsId: readonly string[], callbacks?: ActionCallbacks) =>
  requestAction(Types.FOLLOW_CHANNELS_REQUEST, { channelsId }, callbacks);
export const unfollowChannels = (channelsId: readonly string[], callbacks?: ActionCallbacks) =>
  requestAction(Types.UNFOLLOW_CHANNELS_REQUEST, { channelsId }, callbacks);
export const changeChannelNotification = (
  channelId: string,
  notification: ChannelNotification,
  callbacks?: ActionCallbacks,
) => requestAction(Types.CHANGE_CHANNEL_NOTIFICATION_REQUEST, { channelId, notification }, callbacks);
