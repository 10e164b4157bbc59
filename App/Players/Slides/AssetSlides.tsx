import type { AssetPlayerProps } from '../shared/AssetPlayer';
import { AuthoringPlayer } from './AuthoringPlayer';

/** The pages of a shared document, or the photos of a post or a place. */
export const AssetSlides = ({ item, title, initialItemIndex, onClose }: AssetPlayerProps) => {
  const sources = !item.sources?.length && item.image ? [{ uri: item.image }] : (item.sources ?? []);
  return (
    <AuthoringPlayer
      title={title}
      onClose={onClose}
      sources={sources}
      bookmark={initialItemIndex}
      hideThumbnails={item.hideThumbnails}
    />
  );
};
