import type { ChannelNotification } from 'App/Mappers/Session/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import type { WidgetReference } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Channel id to the channel's name. */
export type ChannelNames = Record<string, string>;

interface ChannelSetting {
  id: string;
  title: string;
  notification?: ChannelNotification;
}

// The queues gather the channels that are picked in quick succession.

export const addToFollowChannelsQueue = (payload: WidgetReference & { channel: { id: string; title: string } }) =>
  storeAction(Types.ADD_TO_FOLLOW_CHANNELS_QUEUE, payload);
export const clearFollowChannelsQueue = (payload: WidgetReference) =>
  storeAction(Types.CLEAR_FOLLOW_CHANNELS_QUEUE, payload);
export const addToUnfollowChannelsQueue = (payload: WidgetReference & { channel: { id: string; name: string } }) =>
  storeAction(Types.ADD_TO_UNFOLLOW_CHANNELS_QUEUE, payload);
export const clearUnfollowChannelsQueue = (payload: WidgetReference) =>
  storeAction(Types.CLEAR_UNFOLLOW_CHANNELS_QUEUE, payload);

export const followChannels = (
  payload: WidgetReference & { channels: ChannelNames },
  callbacks?: ActionCallbacks<ChannelNames>,
) => requestAction(Types.FOLLOW_CHANNELS_REQUEST, payload, callbacks);
export const followChannelsFailure = (payload: WidgetReference) => storeAction(Types.FOLLOW_CHANNELS_FAILURE, payload);
export const unfollowChannels = (
  payload: WidgetReference & { channels: ChannelNames },
  callbacks?: ActionCallbacks<ChannelNames>,
) => requestAction(Types.UNFOLLOW_CHANNELS_REQUEST, payload, callbacks);
export const unfollowChannelsFailure = (payload: WidgetReference) =>
  storeAction(Types.UNFOLLOW_CHANNELS_FAILURE, payload);

export const changeChannelNotification = (
  payload: WidgetReference & { channel: ChannelSetting },
  callbacks?: ActionCallbacks<ChannelSetting>,
) => requestAction(Types.CHANGE_CHANNEL_NOTIFICATION_REQUEST, payload, callbacks);
export const changeChannelNotificationSuccess = (payload: WidgetReference) =>
  storeAction(Types.CHANGE_CHANNEL_NOTIFICATION_SUCCESS, payload);
export const changeChannelNotificationFailure = (payload: WidgetReference) =>
  storeAction(Types.CHANGE_CHANNEL_NOTIFICATION_FAILURE, payload);
