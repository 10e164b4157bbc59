import type { ReactElement, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProgress {
  /** Seconds. */
  position: number;
  duration: number;
  buffered: number;
}

export interface VideoPlayerHandle {
  play: () => void;
  pause: () => void;
  /** Seconds from the start. */
  seekTo: (position: number) => void;
  enterFullscreen: () => void;
  exitFullscreen: () => void;
}

export interface VideoTrack {
  id: string;
  label: string;
  language: string;
}

/** Plays video and audio. `isPlaying` and `rate` are followed while it plays. */
export interface VideoPlayerProps {
  ref?: Ref<VideoPlayerHandle>;
  source: { uri: string; headers?: Record<string, string> };
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  isPlaying?: boolean;
  isMuted?: boolean;
  isLooping?: boolean;
  rate?: number;
  startPosition?: number;
  hasControls?: boolean;
  playsInBackground?: boolean;
  fit?: 'contain' | 'cover';
  /** `null` switches subtitles off. */
  subtitleTrackId?: string | null;
  /** Seconds between two calls of `onProgress`; 1 by default. */
  progressInterval?: number;
  onReady?: (facts: { duration: number; subtitleTracks: VideoTrack[] }) => void;
  onProgress?: (progress: VideoProgress) => void;
  onPlayingChange?: (isPlaying: boolean) => void;
  onBufferingChange?: (isBuffering: boolean) => void;
  onFullscreenChange?: (isFullscreen: boolean) => void;
  onEnd?: () => void;
  onError?: (description: string) => void;
}

export type VideoPlayer = (props: VideoPlayerProps) => ReactElement;
