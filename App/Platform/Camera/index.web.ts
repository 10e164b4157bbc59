import { pickFiles, toPickedFile } from '../shared/webFilePicker';
import { loadImage, loadVideo } from '../shared/webMedia';
import type { Camera as Contract, MediaKind, PickedMedia } from './types';

const accepted: Record<MediaKind, string> = { photo: 'image/*', video: 'video/*' };

const toPickedMedia = async (file: File): Promise<PickedMedia> => {
  const picked = toPickedFile(file);
  if (file.type.startsWith('video/')) {
    const { videoWidth, videoHeight, duration } = await loadVideo(picked.uri);
    return { ...picked, kind: 'video', width: videoWidth, height: videoHeight, duration };
  }
  const { naturalWidth, naturalHeight } = await loadImage(picked.uri);
  return { ...picked, kind: 'photo', width: naturalWidth, height: naturalHeight };
};

const pick = async (kinds: MediaKind[], options: { isMultiple?: boolean; capture?: boolean }) => {
  const files = await pickFiles({ accept: kinds.map((kind) => accepted[kind]).join(','), ...options });
  return Promise.all(files.map(toPickedMedia));
};

const allKinds: MediaKind[] = ['photo', 'video'];

export const Camera: Contract = {
  take: (kind) => pick([kind], { capture: true }),
  pickFromGallery: ({ kinds = allKinds, isMultiple } = {}) => pick(kinds, { isMultiple }),
  // What the browser gave us came from the learner's files.
  saveToGallery: async () => undefined,
};
