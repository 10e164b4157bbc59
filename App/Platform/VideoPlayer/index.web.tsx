import { useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import { useViewableUri } from '../Files/useViewableUri';
import type { VideoPlayerProps } from './types';

export type { VideoPlayerHandle, VideoProgress } from './types';

const VIDEO_STYLE = { position: 'absolute', width: '100%', height: '100%', objectFit: 'contain' } as const;

const getProgress = ({ currentTime, duration }: HTMLVideoElement) => ({
  currentPosition: currentTime,
  duration: Number.isFinite(duration) ? duration : 0,
});

const needsStreamReader = (video: HTMLVideoElement, address: string) =>
  /^[^?#]*\.m3u8(?:[?#]|$)/i.test(address) && !video.canPlayType('application/vnd.apple.mpegurl');

/** Feeds the element until `signal` is aborted. */
const readStream = async (video: HTMLVideoElement, address: string, signal: AbortSignal, onError: () => void) => {
  const { default: Hls } = await import('hls.js');
  if (signal.aborted) return;
  if (!Hls.isSupported()) return onError();
  const stream = new Hls();
  stream.on(Hls.Events.ERROR, (_, { fatal }) => fatal && onError());
  stream.loadSource(address);
  stream.attachMedia(video);
  signal.addEventListener('abort', () => stream.destroy());
};

export const VideoPlayer = ({
  ref,
  uri,
  style,
  isPlaying,
  onReady,
  onProgress,
  onPlayingChange,
  onBufferingChange,
  onEnd,
  onError,
}: VideoPlayerProps) => {
  const element = useRef<HTMLVideoElement>(null);
  const address = useViewableUri(uri, onError);

  useImperativeHandle(ref, () => ({
    seekTo(seconds) {
      if (element.current) element.current.currentTime = seconds;
    },
  }));

  const fail = useEffectEvent(() => onError?.());
  useEffect(() => {
    const video = element.current;
    if (!video || !address) return undefined;
    const end = new AbortController();
    if (needsStreamReader(video, address)) readStream(video, address, end.signal, () => fail()).catch(() => fail());
    else video.src = address;
    return () => {
      end.abort();
      // An element that has left the page would go on fetching.
      video.removeAttribute('src');
      video.load();
    };
  }, [address]);

  // Browsers refuse to play until the learner has touched the page.
  const reportRefusal = useEffectEvent((error: Error) => error.name === 'NotAllowedError' && onPlayingChange?.(false));
  useEffect(() => {
    if (isPlaying) element.current?.play().catch((error: Error) => reportRefusal(error));
    else element.current?.pause();
  }, [isPlaying]);

  return (
    <View aria-hidden style={style}>
      <video
        ref={element}
        style={VIDEO_STYLE}
        playsInline
        preload="auto"
        onLoadedMetadata={({ currentTarget }) => onReady?.(getProgress(currentTarget).duration)}
        onTimeUpdate={({ currentTarget: video }) => !video.paused && !video.seeking && onProgress?.(getProgress(video))}
        // These two come late: the next order may have been given by then.
        onPlay={({ currentTarget }) => onPlayingChange?.(!currentTarget.paused)}
        onPause={({ currentTarget }) => !currentTarget.ended && onPlayingChange?.(!currentTarget.paused)}
        onWaiting={() => onBufferingChange?.(true)}
        onCanPlay={() => onBufferingChange?.(false)}
        onPlaying={() => onBufferingChange?.(false)}
        onEnded={({ currentTarget }) => onEnd?.(getProgress(currentTarget))}
        onError={() => onError?.()}
      />
    </View>
  );
};
