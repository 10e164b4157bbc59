import { pickFile } from '../shared/webFilePicker';
import type { Camera as Contract, MediaKind } from './types';

const accepted: Record<MediaKind, string> = { photo: 'image/*', video: 'video/*' };

const allKinds: MediaKind[] = ['photo', 'video'];

export const Camera: Contract = {
  take: (kind) => pickFile({ accept: accepted[kind], capture: true }),
  pickFromGallery: ({ kinds = allKinds } = {}) => pickFile({ accept: kinds.map((kind) => accepted[kind]).join(',') }),
  // What the browser gave us came from the learner's files.
  saveToGallery: async () => undefined,
};
