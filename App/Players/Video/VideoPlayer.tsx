import { useState } from 'react';

import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { MediaFrame } from '../shared/MediaFrame';
import { type PlayerChrome, PlayerFrame } from '../shared/PlayerFrame';
import { PlayerFailure } from '../shared/PlayerNotice';
import { toVideoDescription } from './playback';
import { useFullscreen } from './useFullscreen';
import { useRecovery } from './useRecovery';
import { Video, type VideoProps } from './Video';

type PassedOn = 'captions' | 'thumbnail' | 'isAudio' | 'slideEnabled' | 'onLoad' | 'onProgress' | 'onEnd';

interface VideoPlayerProps extends PlayerChrome, Pick<VideoProps, PassedOn> {
  source: string | undefined;
  /** Seconds; read once. */
  bookmark?: number;
  /** May hold HTML. */
  description?: string;
  /** Has the source renewed before another try. */
  prepareTry?: (tryAgain: () => void) => void;
}

/** A video or a sound on a screen of its own. The toolbar shows while it doesn't play. */
export const VideoPlayer = ({
  title,
  onClose,
  headerActions,
  source,
  bookmark,
  description,
  prepareTry,
  ...video
}: VideoPlayerProps) => {
  const chrome = { title, onClose, headerActions };
  const [paused, setPaused] = useState(true);
  const recovery = useRecovery(bookmark);
  const fullscreen = useFullscreen();

  if (!source || recovery.hasFailed) {
    const tryAgain = () => {
      setPaused(true);
      recovery.tryAgain();
    };
    return (
      <PlayerFrame {...chrome}>
        <PlayerFailure onTryAgain={prepareTry ? () => prepareTry(tryAgain) : source ? tryAgain : undefined} />
      </PlayerFrame>
    );
  }
  return (
    <MediaFrame {...chrome} showsToolbar={paused}>
      <Video
        {...video}
        {...fullscreen}
        source={{ uri: source }}
        title={title}
        description={toVideoDescription(description)}
        initialPosition={recovery.initialPosition}
        playbackEnabled={RemoteConfig.isBackgroundAudioEnabled()}
        onPlayPause={setPaused}
        onLoad={(progress) => {
          setPaused(false);
          video.onLoad?.(progress);
        }}
        onProgress={(progress) => {
          recovery.onProgress(progress);
          video.onProgress?.(progress);
        }}
        onEnd={(progress) => {
          setPaused(true);
          video.onEnd?.(progress);
        }}
        onError={recovery.onError}
      />
    </MediaFrame>
  );
};
