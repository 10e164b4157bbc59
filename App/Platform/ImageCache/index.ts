/*
 * Prefetches pictures with expo-image without waiting; failures are swallowed.
 */
import { Image } from 'expo-image';

import type { ImageCache as Contract } from './types';

export const ImageCache: Contract = {
  preload: (addresses) => void Image.prefetch([...addresses]).catch(() => false),
};
