import { useState } from 'react';

import * as ChannelFollowApi from 'App/Api/ChannelFollowApi';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { t, type TranslationKey } from 'App/I18n/i18n';
import type { Channel } from 'App/Mappers/Channels/records';
import type { ChannelNotification } from 'App/Mappers/Session/records';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import type { AnyRequest } from 'App/Store/core/action';
import { platformCall } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { type GlyphName, Icons } from 'App/Theme/Icons';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import { ActionType } from 'App/Utils/Overlays/ActionType';
import type { ActionSheetItem } from 'App/Utils/Overlays/Overlays.types';

import { useAct } from './useAct';

export type NamedChannel = Pick<Channel, 'id' | 'name'>;

interface Level {
  id: string;
  notification: ChannelNotification;
  icon: GlyphName;
  title: TranslationKey;
  description?: TranslationKey;
}

const levels: readonly Level[] = [
  {
    id: 'all_notifications',
    notification: 'push',
    icon: 'notifications-active',
    title: 'standard.All Notifications',
    description: 'mobile.Be notified for every content added',
  },
  {
    id: 'digest',
    notification: 'digest',
    icon: 'notifications',
    title: 'mobilerebranding.Digest',
    description: 'mobile.Receive a summary notification of new content in your followed channels',
  },
  { id: 'none', notification: 'none', icon: 'notifications-off', title: 'standard.None' },
];

export const getLevelIcon = (current: ChannelNotification): GlyphName =>
  Icons.get(levels.find(({ notification }) => notification === current)?.icon ?? 'notifications-off');

const followChannels = platformCall(ChannelFollowApi.followChannels);
const unfollowChannels = platformCall(ChannelFollowApi.unfollowChannels);
const changeChannelNotification = platformCall(ChannelFollowApi.changeChannelNotification);

const none: ReadonlySet<string> = new Set();

/**
 * Following channels, leaving them, and the sheet of notification levels. After a change, `onChanged` loads the channels
 * again, tells the message, and releases their buttons.
 */
export const useFollowing = (onChanged: (message: string, release: () => void) => void) => {
  const act = useAct();
  const { openActionSheet } = useActionSheetContext();
  const toggles = useAppSelector(AppConfigReducerSelectors.getFeatureToggles);
  const allowed = useAppSelector(SessionReducerSelectors.getFollowChannelNotifications);
  const hasLevels = useAppSelector(SessionReducerSelectors.getActivedFollowChannelNotifications).length > 0;
  const [busyIds, setBusyIds] = useState(none);

  const hold = (ids: readonly string[]) => setBusyIds((busy) => new Set([...busy, ...ids]));
  const change = (ids: readonly string[], message: string, toAction: (callbacks: ActionCallbacks) => AnyRequest) => {
    const release = () => setBusyIds((busy) => new Set([...busy].filter((id) => !ids.includes(id))));
    hold(ids);
    act(toAction({ onSuccess: () => onChanged(message, release) }), (hasSucceeded) => {
      if (!hasSucceeded) release();
    });
  };

  const follow = (channels: readonly NamedChannel[]) => {
    const [first] = channels;
    if (!first) return;
    const ids = channels.map(({ id }) => id);
    const message =
      channels.length > 1
        ? t('mobile.You are now following all the selected channels')
        : t('mobile.You are now following {{channel_name}}', { channel_name: first.name });
    change(ids, message, (callbacks) => followChannels({ channelsId: ids }, callbacks));
  };

  const unfollow = ({ id, name }: NamedChannel) =>
    change([id], t('mobile.You are no longer following {{channel_name}}', { channel_name: name }), (callbacks) =>
      unfollowChannels({ channelsId: [id] }, callbacks),
    );

  const toLevelEntry = (channel: Channel, { id, notification, icon, title, description }: Level): ActionSheetItem => ({
    id: `action:${id}`,
    type: ActionType.FULL_ACTION,
    icon: Icons.get(icon),
    title: t(title),
    description: description && t(description),
    selected: channel.notification === notification,
    onPress: () => {
      const message = t('app5813.Notifications for {{channelName}} are set to {{notificationName}}', {
        channelName: channel.name,
        notificationName: t(title),
      });
      change([channel.id], message, (callbacks) =>
        changeChannelNotification({ channelId: channel.id, notification }, callbacks),
      );
    },
  });

  /** The press on "Following". Where there is no level to choose, it means leaving. */
  const offerChoices = (channel: Channel, leave: (channel: NamedChannel) => void) => {
    if (!hasLevels) return leave(channel);
    openActionSheet([
      ...levels
        .filter(({ notification }) => allowed.includes(notification))
        .map((level) => toLevelEntry(channel, level)),
      { id: 'action::separator', type: ActionType.SEPARATOR },
      {
        id: 'action:unfollow',
        type: ActionType.FULL_ACTION,
        icon: Icons.get('cancel'),
        title: t('app5813.Unfollow'),
        onPress: () => leave(channel),
      },
    ]);
  };

  return {
    isEnabled: RemoteConfig.get('FOLLOWED_CHANNELS_ENABLED', { toggles }),
    hasLevels,
    /** The channels whose change is on its way. */
    busyIds,
    hold,
    follow,
    unfollow,
    offerChoices,
  };
};
