import { useEffect } from 'react';

import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { Channel } from 'App/Mappers/Channels/records';
import { type CustomHeaderAction, eventBus } from 'App/Navigation/EventBus';
import { getLevelIcon, useFollowing } from 'App/Pages/Curation/useFollowing';
import { Icons } from 'App/Theme/Icons';

import { useWidgetEvents } from '../shared/useWidgetEvents';

const FOLLOW = 'FOLLOW_HEADER_ACTION_ID';
const UNFOLLOWING = 'UNFOLLOWING_HEADER_ACTION_ID';

const toButtons = (channel: Channel | undefined, hasLevels: boolean, disabled: boolean): CustomHeaderAction[] => {
  if (channel?.followedStatus === 'unfollowed')
    return [{ id: FOLLOW, icon: Icons.get('plus'), label: t('app5813.Follow'), hasRightIcon: false, disabled }];
  if (channel?.followedStatus !== 'followed') return [];
  const icon = hasLevels ? getLevelIcon(channel.notification) : undefined;
  return [{ id: UNFOLLOWING, icon, label: t('app5813.Following'), hasRightIcon: true, disabled }];
};

interface Input {
  uidPage: string;
  channel: Channel | undefined;
  isLoading: boolean;
  reload: () => void;
}

/** Puts the channel's button for following into the page's header, where the page takes one. */
export const useFollowButton = ({ uidPage, channel, isLoading, reload }: Input) => {
  const tell = useTell();
  const { isEnabled, hasLevels, busyIds, follow, unfollow, offerChoices } = useFollowing((message, release) => {
    reload();
    release();
    tell(message);
  });

  const isBusy = isLoading || busyIds.size > 0;
  useEffect(() => {
    if (!isEnabled) return;
    const newCustomHeaderActions = toButtons(channel, hasLevels, isBusy);
    eventBus.emit(uidPage, { action: 'UPDATE_CUSTOM_HEADER_ACTIONS', newCustomHeaderActions });
  }, [uidPage, isEnabled, channel, hasLevels, isBusy]);

  useWidgetEvents(uidPage, {
    onHeaderAction: (id) => {
      if (channel && id === FOLLOW) follow([channel]);
      if (channel && id === UNFOLLOWING) offerChoices(channel, unfollow);
    },
  });
};
