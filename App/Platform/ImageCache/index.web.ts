/*
 * Loads pictures into unattached `Image` objects for the browser to cache; without `Image` it does
 * nothing.
 */
import type { ImageCache as Contract } from './types';

export const ImageCache: Contract = {
  preload(addresses) {
    if (typeof Image === 'undefined') return;
    for (const address of addresses) new Image().src = address;
  },
};
