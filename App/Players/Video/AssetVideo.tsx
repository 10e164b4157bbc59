import type { AssetPlayerProps } from '../shared/AssetPlayer';
import { VideoPlayer } from './VideoPlayer';

/** A shared video or sound, or a webinar's recording. */
export const AssetVideo = ({ item, title, onClose }: AssetPlayerProps) => {
  const isAudio = item.type === 'audio';
  const uri = (isAudio ? item.sources?.find((source) => source.uri) : item.sources?.[0])?.uri;
  return (
    <VideoPlayer
      title={title}
      onClose={onClose}
      source={uri}
      description={item.info}
      thumbnail={item.thumbnail}
      isAudio={isAudio}
    />
  );
};
