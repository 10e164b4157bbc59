import { useEvent, useEventListener } from 'expo';
import { useVideoPlayer, type VideoPlayer as NativePlayer, VideoView } from 'expo-video';
import { useEffect, useImperativeHandle, useRef } from 'react';

import type { VideoPlayerProps } from './types';

export type { VideoPlayerHandle, VideoPlayerProps, VideoProgress, VideoTrack } from './types';

const getTrackId = ({ id, label, language }: { id?: string; label: string; language: string }) =>
  id ?? `${language}/${label}`;

/** On iOS a rate is also the order to play, so a paused video gets it later. Answers the function that calls it off. */
const setRateWhenPlaying = (player: NativePlayer, rate: number) => {
  if (player.playbackRate === rate) return undefined;
  const apply = () => {
    if (!player.playing) return;
    waiting.remove();
    player.playbackRate = rate;
  };
  const waiting = player.addListener('playingChange', apply);
  apply();
  return () => waiting.remove();
};

export const VideoPlayer = ({
  ref,
  source,
  style,
  accessibilityLabel,
  isPlaying = false,
  isMuted = false,
  isLooping = false,
  rate = 1,
  startPosition = 0,
  hasControls = true,
  playsInBackground = false,
  fit = 'contain',
  subtitleTrackId,
  progressInterval = 1,
  onReady,
  onProgress,
  onPlayingChange,
  onBufferingChange,
  onFullscreenChange,
  onEnd,
  onError,
}: VideoPlayerProps) => {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(source, (created) => {
    created.currentTime = startPosition;
    created.preservesPitch = true;
  });
  const { availableSubtitleTracks: tracks } = useEvent(player, 'availableSubtitleTracksChange', {
    availableSubtitleTracks: player.availableSubtitleTracks,
  });

  useImperativeHandle(ref, () => ({
    play: () => player.play(),
    pause: () => player.pause(),
    seekTo(position) {
      player.currentTime = position;
    },
    enterFullscreen: () => void view.current?.enterFullscreen(),
    exitFullscreen: () => void view.current?.exitFullscreen(),
  }));

  useEffect(() => {
    Object.assign(player, {
      muted: isMuted,
      loop: isLooping,
      staysActiveInBackground: playsInBackground,
      timeUpdateEventInterval: progressInterval,
    } satisfies Partial<typeof player>);
  }, [player, isMuted, isLooping, playsInBackground, progressInterval]);
  useEffect(() => setRateWhenPlaying(player, rate), [player, rate]);
  useEffect(() => {
    if (isPlaying) player.play();
    else player.pause();
  }, [player, isPlaying]);
  useEffect(() => {
    if (subtitleTrackId === undefined) return;
    const subtitleTrack = tracks.find((track) => getTrackId(track) === subtitleTrackId) ?? null;
    Object.assign(player, { subtitleTrack } satisfies Partial<typeof player>);
  }, [player, tracks, subtitleTrackId]);

  useEventListener(player, 'sourceLoad', ({ duration, availableSubtitleTracks }) =>
    onReady?.({
      duration,
      subtitleTracks: availableSubtitleTracks.map((track) => ({
        id: getTrackId(track),
        label: track.label,
        language: track.language,
      })),
    }),
  );
  useEventListener(player, 'timeUpdate', ({ currentTime, bufferedPosition }) =>
    onProgress?.({ position: currentTime, duration: player.duration, buffered: bufferedPosition }),
  );
  useEventListener(player, 'playingChange', (change) => onPlayingChange?.(change.isPlaying));
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status, error }) => {
    onBufferingChange?.(status === 'loading');
    if (error) onError?.(error.message);
  });

  return (
    <VideoView
      ref={view}
      player={player}
      style={style}
      accessibilityLabel={accessibilityLabel}
      nativeControls={hasControls}
      contentFit={fit}
      onFullscreenEnter={() => onFullscreenChange?.(true)}
      onFullscreenExit={() => onFullscreenChange?.(false)}
    />
  );
};
