import {
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
  type MediaType,
} from 'expo-image-picker';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

import type { PickedFile } from '../Documents/types';
import type { Camera as Contract, MediaKind } from './types';

const mediaTypes: Record<MediaKind, MediaType> = { photo: 'images', video: 'videos' };

const toPickedFile = ({ assets }: ImagePickerResult): PickedFile | undefined => {
  const picked = assets?.[0];
  if (!picked) return undefined;
  const { uri, fileName, mimeType, type } = picked;
  return {
    uri,
    name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    mimeType: mimeType ?? (type === 'video' ? 'video/mp4' : 'image/jpeg'),
  };
};

const toOptions = (kinds: MediaKind[], isCropped = false, quality = 0.8): ImagePickerOptions => ({
  mediaTypes: kinds.map((kind) => mediaTypes[kind]),
  allowsEditing: isCropped,
  aspect: [1, 1],
  quality,
});

const allKinds: MediaKind[] = ['photo', 'video'];

export const Camera: Contract = {
  take: async (kind, { isCropped, quality } = {}) =>
    toPickedFile(await launchCameraAsync(toOptions([kind], isCropped, quality))),
  pickFromGallery: async ({ kinds = allKinds, isCropped } = {}) =>
    toPickedFile(await launchImageLibraryAsync(toOptions(kinds, isCropped))),
  async saveToGallery(uri) {
    const mayOnlyAdd = true;
    await requestPermissionsAsync(mayOnlyAdd);
    await Asset.create(uri);
  },
};
