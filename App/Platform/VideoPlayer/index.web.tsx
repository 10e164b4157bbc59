import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import type { VideoPlayerProps } from './types';

export type { VideoPlayerHandle, VideoPlayerProps, VideoProgress, VideoTrack } from './types';

const getTrackId = ({ id, label, language }: TextTrack) => id || `${language}/${label}`;

const getBufferedPosition = ({ buffered }: HTMLVideoElement) =>
  buffered.length ? buffered.end(buffered.length - 1) : 0;

/** Browsers refuse to play until the learner has touched the page; the controls then show a play button. */
const play = (video: HTMLVideoElement | null) => void video?.play().catch(() => undefined);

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
  const element = useRef<HTMLVideoElement>(null);
  const reportedAt = useRef(0);

  useImperativeHandle(ref, () => ({
    play: () => play(element.current),
    pause: () => element.current?.pause(),
    seekTo(position) {
      if (element.current) element.current.currentTime = position;
    },
    enterFullscreen: () => void element.current?.requestFullscreen?.(),
    exitFullscreen: () => void document.exitFullscreen?.(),
  }));

  useEffect(() => {
    if (element.current) element.current.playbackRate = rate;
  }, [rate]);
  useEffect(() => {
    if (isPlaying) play(element.current);
    else element.current?.pause();
  }, [isPlaying]);
  useEffect(() => {
    if (subtitleTrackId === undefined) return;
    for (const track of Array.from(element.current?.textTracks ?? [])) {
      track.mode = getTrackId(track) === subtitleTrackId ? 'showing' : 'disabled';
    }
  }, [subtitleTrackId]);

  const reportFullscreen = useEffectEvent(() => onFullscreenChange?.(document.fullscreenElement === element.current));
  useEffect(() => {
    // React has no property for it.
    const video = element.current;
    video?.addEventListener('fullscreenchange', reportFullscreen);
    return () => video?.removeEventListener('fullscreenchange', reportFullscreen);
  }, []);

  const handleReady = ({ currentTarget: video }: { currentTarget: HTMLVideoElement }) => {
    if (startPosition) video.currentTime = startPosition;
    video.playbackRate = rate;
    const subtitleTracks = Array.from(video.textTracks, (track) => ({
      id: getTrackId(track),
      label: track.label,
      language: track.language,
    }));
    onReady?.({ duration: video.duration, subtitleTracks });
  };
  const handleTime = ({ currentTarget: video }: { currentTarget: HTMLVideoElement }) => {
    if (Math.abs(video.currentTime - reportedAt.current) < progressInterval) return;
    reportedAt.current = video.currentTime;
    onProgress?.({ position: video.currentTime, duration: video.duration, buffered: getBufferedPosition(video) });
  };

  return (
    <View style={[styles.container, style]}>
      <video
        ref={element}
        src={source.uri}
        aria-label={accessibilityLabel}
        style={{ width: '100%', height: '100%', objectFit: fit }}
        controls={hasControls}
        muted={isMuted}
        loop={isLooping}
        playsInline
        onLoadedMetadata={handleReady}
        onTimeUpdate={handleTime}
        onPlay={() => onPlayingChange?.(true)}
        onPause={() => onPlayingChange?.(false)}
        onWaiting={() => onBufferingChange?.(true)}
        onPlaying={() => onBufferingChange?.(false)}
        onEnded={() => onEnd?.()}
        onError={({ currentTarget }) => onError?.(currentTarget.error?.message ?? '')}
      />
    </View>
  );
};

const styles = StyleSheet.create({ container: { overflow: 'hidden', backgroundColor: '#000' } });
