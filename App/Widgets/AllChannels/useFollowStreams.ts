import { useEffect, useMemo, useRef } from 'react';

import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { useSteady } from 'App/Components/hooks/useSteady';
import { useConfirm } from 'App/Components/Overlays/ModalDialog/useConfirm';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { Channel } from 'App/Mappers/Channels/records';
import { type NamedChannel, useFollowing } from 'App/Pages/Curation/useFollowing';
import type { StreamData } from 'App/Pages/Layouts/LayoutModels.types';

import { useWidgetEvents } from '../shared/useWidgetEvents';

/** Presses on "Follow" that come closer together than this are one request. */
const FOLLOW_PAUSE_MS = 1500;

interface Input {
  uidPage: string;
  channels: readonly Channel[];
  /** One for each channel, in their order. */
  streams: readonly StreamData[];
  isLoading: boolean;
  loadAgain: (onEnd: () => void) => void;
}

/** Gives the rows of channels their buttons for following. */
export const useFollowStreams = ({ uidPage, channels, streams, isLoading, loadAgain }: Input) => {
  const tell = useTell();
  const confirm = useConfirm();
  const { isEnabled, hasLevels, busyIds, ...following } = useFollowing((message, release) =>
    loadAgain(() => {
      release();
      tell(message);
    }),
  );

  const queue = useRef<Record<string, NamedChannel>>({});
  const sendQueue = useSteady(() => {
    following.follow(Object.values(queue.current));
    queue.current = {};
  });
  const afterPause = useDelayedCall(sendQueue, FOLLOW_PAUSE_MS);
  useWidgetEvents(uidPage, { onBlur: sendQueue });
  useEffect(() => sendQueue, [sendQueue]);

  const onPressFollow = useSteady((id: string, name: string) => {
    queue.current[id] = { id, name };
    following.hold([id]);
    afterPause.call();
  });
  const askToUnfollow = (channel: NamedChannel) =>
    confirm({
      title: t('mobile.Unfollow Channel'),
      content: t(
        'mobile.If you unfollow the selected channel, it will be removed from your followed channels, Do you want to proceed?',
      ),
      label: t('app5813.Unfollow'),
      cancelLabel: t('standard._CANCEL'),
      action: () => following.unfollow(channel),
    });
  const onPressUnfollowing = useSteady((id: string) => {
    const channel = channels.find((candidate) => candidate.id === id);
    if (channel) following.offerChoices(channel, askToUnfollow);
  });

  // Both states of each row are made once, so that a press draws no other row again.
  const rows = useMemo(
    () =>
      streams.map((stream, place) => {
        const { icon, followedStatus, notification } = channels[place] ?? {};
        const follow = { icon, followedStatus, notification: hasLevels ? notification : undefined };
        const idle: StreamData = { ...stream, ...follow, onPressFollow, onPressUnfollowing };
        return { idle, busy: { ...idle, disabled: true } };
      }),
    [streams, channels, hasLevels, onPressFollow, onPressUnfollowing],
  );
  return {
    isFollowable: isEnabled,
    streams: useMemo(
      () => rows.map(({ idle, busy }) => (isLoading || busyIds.has(idle.id) ? busy : idle)),
      [rows, isLoading, busyIds],
    ),
  };
};
