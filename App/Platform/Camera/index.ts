import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type MediaType,
} from 'expo-image-picker';
import { Asset, requestPermissionsAsync } from 'expo-media-library';

import type { Camera as Contract, MediaKind, PickedMedia } from './types';

const mediaTypes: Record<MediaKind, MediaType> = { photo: 'images', video: 'videos' };

const toPickedMedia = ({
  uri,
  fileName,
  mimeType,
  fileSize,
  type,
  width,
  height,
  duration,
}: ImagePickerAsset): PickedMedia => {
  const isVideo = type === 'video';
  return {
    uri,
    name: fileName ?? uri.slice(uri.lastIndexOf('/') + 1),
    mimeType: mimeType ?? (isVideo ? 'video/mp4' : 'image/jpeg'),
    size: fileSize ?? 0,
    kind: isVideo ? 'video' : 'photo',
    width,
    height,
    ...(isVideo && { duration: (duration ?? 0) / 1000 }),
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
  async take(kind, { isCropped, quality } = {}) {
    const { assets } = await launchCameraAsync(toOptions([kind], isCropped, quality));
    return (assets ?? []).map(toPickedMedia);
  },
  async pickFromGallery({ kinds = allKinds, isMultiple = false, isCropped } = {}) {
    const { assets } = await launchImageLibraryAsync({
      ...toOptions(kinds, isCropped),
      allowsMultipleSelection: isMultiple,
    });
    return (assets ?? []).map(toPickedMedia);
  },
  async saveToGallery(uri) {
    const mayOnlyAdd = true;
    await requestPermissionsAsync(mayOnlyAdd);
    await Asset.create(uri);
  },
};
