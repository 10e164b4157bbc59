import { readServiceVideo } from 'App/Utils/Urls/VideoServices';

import type { AssetPlayerProps } from '../shared/AssetPlayer';
import { EmbeddedVideoPlayer } from './EmbeddedVideoPlayer';

/** A shared link to a video, or a webinar's recording at one of the three services. */
export const AssetEmbeddedVideo = ({ item, title, onClose }: AssetPlayerProps) => (
  <EmbeddedVideoPlayer {...readServiceVideo(item.type, item.sources?.[0]?.uri)} title={title} onClose={onClose} />
);
