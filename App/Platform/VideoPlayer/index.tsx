import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';

import type { VideoPlayerProps } from './types';

export type { VideoPlayerHandle, VideoProgress } from './types';

const PROGRESS_SECONDS = 0.25;
/** The native player also stops for a moment when it seeks or waits for data. That is no pause. */
const PAUSE_MS = 300;

export const VideoPlayer = ({
  ref,
  uri,
  style,
  isPlaying,
  playsInBackground = false,
  title,
  thumbnail,
  onReady,
  onProgress,
  onPlayingChange,
  onBufferingChange,
  onEnd,
  onError,
}: VideoPlayerProps) => {
  // Any change of the source, even of its title, would make a new native player.
  const [source] = useState({ uri, metadata: { title, artwork: thumbnail || undefined } });
  const player = useVideoPlayer(source, (created) => {
    created.timeUpdateEventInterval = PROGRESS_SECONDS;
  });
  const hasBeenReady = useRef(false);
  const pauseCheck = useRef<ReturnType<typeof setTimeout>>(undefined);
  const getProgress = () => ({ currentPosition: player.currentTime || 0, duration: player.duration || 0 });

  useImperativeHandle(ref, () => ({
    seekTo(seconds) {
      player.currentTime = seconds;
    },
  }));

  useEffect(() => {
    Object.assign(player, {
      staysActiveInBackground: playsInBackground,
      showNowPlayingNotification: playsInBackground,
    } satisfies Partial<typeof player>);
  }, [player, playsInBackground]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
    return () => clearTimeout(pauseCheck.current);
  }, [player, isPlaying]);

  const followStatus = useEffectEvent((status: typeof player.status) => {
    if (status === 'error') return onError?.();
    onBufferingChange?.(status === 'loading');
    if (status !== 'readyToPlay' || hasBeenReady.current) return;
    hasBeenReady.current = true;
    onReady?.(getProgress().duration);
  });
  useEffect(() => {
    const subscription = player.addListener('statusChange', ({ status }) => followStatus(status));
    // A stored file may be ready before anybody listens.
    followStatus(player.status);
    return () => subscription.remove();
  }, [player]);

  useEventListener(player, 'timeUpdate', () => {
    if (player.playing) onProgress?.(getProgress());
  });
  useEventListener(player, 'playToEnd', () => {
    // Android also ends a player that has nothing to play.
    if (hasBeenReady.current && player.status !== 'error') onEnd?.(getProgress());
  });
  useEventListener(player, 'playingChange', () => {
    clearTimeout(pauseCheck.current);
    if (player.playing) return onPlayingChange?.(true);
    pauseCheck.current = setTimeout(() => {
      if (!player.playing && player.status === 'readyToPlay') onPlayingChange?.(false);
    }, PAUSE_MS);
  });

  return <VideoView player={player} style={style} nativeControls={false} contentFit="contain" />;
};
