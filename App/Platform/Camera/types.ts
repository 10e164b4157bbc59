import type { PickedFile } from '../Documents/types';

export type MediaKind = 'photo' | 'video';

export interface PickedMedia extends PickedFile {
  kind: MediaKind;
  width: number;
  height: number;
  /** Seconds; absent for photos. */
  duration?: number;
}

export interface GalleryOptions {
  kinds?: MediaKind[];
  isMultiple?: boolean;
  /** Lets the learner cut a square out of a photo. */
  isCropped?: boolean;
}

/** Each answers an empty list when the learner takes or picks nothing. */
export interface Camera {
  /** `quality` of a photo: 0 to 1, 0.8 by default. */
  take: (kind: MediaKind, options?: { isCropped?: boolean; quality?: number }) => Promise<PickedMedia[]>;
  pickFromGallery: (options?: GalleryOptions) => Promise<PickedMedia[]>;
  saveToGallery: (uri: string) => Promise<void>;
}
