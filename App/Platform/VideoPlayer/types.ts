import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** In seconds. The duration is 0 while it is not known, and for a live stream. */
export interface VideoProgress {
  currentPosition: number;
  duration: number;
}

export interface VideoPlayerHandle {
  seekTo: (seconds: number) => void;
}

/** Plays a file or an HLS stream, video or audio, without controls. Another `uri` needs a player of its own. */
export interface VideoPlayerProps {
  ref?: Ref<VideoPlayerHandle>;
  /** An address or a stored file. */
  uri: string;
  style?: StyleProp<ViewStyle>;
  isPlaying: boolean;
  /** A phone plays on when the app is left, and shows `title` and `thumbnail` with its own controls. */
  playsInBackground?: boolean;
  title?: string;
  thumbnail?: string;
  /** Once; from now on it can seek. */
  onReady?: (duration: number) => void;
  /** About four times a second while it plays. */
  onProgress?: (progress: VideoProgress) => void;
  /** Also for what the system does: a call, the lock screen's controls, a browser that wants a press first. */
  onPlayingChange?: (isPlaying: boolean) => void;
  onBufferingChange?: (isBuffering: boolean) => void;
  onEnd?: (progress: VideoProgress) => void;
  onError?: () => void;
}
