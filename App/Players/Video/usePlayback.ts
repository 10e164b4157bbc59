import { useRef, useState } from 'react';

import { useOwnCopy } from 'App/Components/hooks/useOwnCopy';
import type { VideoPlayerHandle, VideoProgress } from 'App/Platform/VideoPlayer';

import { isJumpAhead, toStartPosition } from './playback';

export interface PlaybackProps {
  /** Seconds; read when the video has loaded. */
  initialPosition?: number;
  /** It starts like this, and follows each change. In between the learner decides. */
  paused?: boolean;
  /** False keeps the learner from skipping ahead; the replay button works all the same. */
  slideEnabled?: boolean;
  onLoad?: (progress: VideoProgress) => void;
  onProgress?: (progress: VideoProgress) => void;
  onEnd?: (progress: VideoProgress) => void;
  /** The learner or the system has paused or resumed it. The end is told by `onEnd` alone. */
  onPlayPause?: (paused: boolean) => void;
}

const REPLAY_SECONDS = 10;

/** Where a video stands and what moves it: `native` goes to the device's player, the rest to the controls. */
export const usePlayback = ({ initialPosition = 0, slideEnabled = true, ...host }: PlaybackProps) => {
  const player = useRef<VideoPlayerHandle>(null);
  const movedAt = useRef(0);
  const [paused, setPaused] = useOwnCopy(host.paused ?? false);
  const [progress, setProgress] = useState<VideoProgress>();
  const [isBuffering, setIsBuffering] = useState(false);
  const [hasEnded, setHasEnded] = useState(false);
  /** Where the learner's finger holds the slider. */
  const [heldAt, setHeldAt] = useState<number>();
  const { currentPosition = 0, duration = 0 } = progress ?? {};
  const isSliding = heldAt !== undefined;

  const moveTo = (next: VideoProgress) => {
    movedAt.current = Date.now();
    setProgress(next);
    setHasEnded(false);
  };
  const seek = (seconds: number) => {
    if (!progress) return;
    player.current?.seekTo(seconds);
    moveTo({ currentPosition: seconds, duration });
  };
  // The lock screen has a slider of its own, which cannot be switched off.
  const isForbidden = (next: VideoProgress) =>
    !slideEnabled && isJumpAhead(next.currentPosition - currentPosition, Date.now() - movedAt.current);
  const changePaused = (next: boolean) => {
    if (next === paused) return;
    movedAt.current = Date.now();
    setPaused(next);
    host.onPlayPause?.(next);
  };

  const native = {
    ref: player,
    isPlaying: !!progress && !paused && !isSliding,
    onReady(length: number) {
      const start = toStartPosition({ currentPosition: initialPosition, duration: length });
      if (start) player.current?.seekTo(start);
      moveTo({ currentPosition: start, duration: length });
      host.onLoad?.({ currentPosition: start, duration: length });
    },
    onProgress(next: VideoProgress) {
      if (!progress || hasEnded) return;
      if (isForbidden(next)) return seek(currentPosition);
      moveTo(next);
      host.onProgress?.(next);
    },
    onEnd(last: VideoProgress) {
      if (isForbidden(last)) return seek(currentPosition);
      setProgress({ ...last, currentPosition: last.duration });
      setHasEnded(true);
      setPaused(true);
      host.onEnd?.(last);
    },
    onPlayingChange(isPlaying: boolean) {
      if (isSliding) return;
      if (isPlaying) setHasEnded(false);
      changePaused(!isPlaying);
    },
    onBufferingChange: setIsBuffering,
  };

  return {
    native,
    paused: paused || isSliding,
    isWaiting: !progress || (isBuffering && !paused),
    hasEnded,
    duration,
    currentPosition: heldAt ?? currentPosition,
    canSlide: slideEnabled && duration > 0,
    playPause: () => changePaused(!paused),
    replay() {
      seek(Math.max(currentPosition - REPLAY_SECONDS, 0));
      if (hasEnded) changePaused(false);
    },
    playAgain() {
      seek(0);
      changePaused(false);
    },
    startSliding: () => setHeldAt(currentPosition),
    slide: (seconds: number) => setHeldAt((held) => (held === undefined ? held : seconds)),
    endSliding(seconds: number) {
      setHeldAt(undefined);
      // A browser asked to play from the very end would begin anew.
      seek(Math.min(seconds, Math.max(duration - 0.1, 0)));
    },
  };
};

export type Playback = ReturnType<typeof usePlayback>;
