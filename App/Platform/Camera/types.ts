import type { PickedFile } from '../Documents/types';

export type MediaKind = 'photo' | 'video';

/** Each answers nothing when the learner takes or picks nothing. `isCropped` lets them cut a square out of a photo. */
export interface Camera {
  /** `quality` of a photo: 0 to 1, 0.8 by default. */
  take: (kind: MediaKind, options?: { isCropped?: boolean; quality?: number }) => Promise<PickedFile | undefined>;
  /** Of both kinds by default. */
  pickFromGallery: (options?: { kinds?: MediaKind[]; isCropped?: boolean }) => Promise<PickedFile | undefined>;
  saveToGallery: (uri: string) => Promise<void>;
}
