import { Camera } from 'App/Platform/Camera';

import { decodeText } from '../Urls/UrlHelpers';

export const bytesToMB = (bytes: number): number => bytes / 1_048_576;

const afterLast = (text: string, separator: string): string => text.slice(text.lastIndexOf(separator) + 1);

/** The whole name when it has no extension. */
export const getFileExtension = (name: string): string => afterLast(name, '.');

export const getFileExtensionFromUrl = (url: string): string =>
  getFileExtension(afterLast(url, '/').replace(/[?#].*$/s, ''));

export const getFileNameFromUrl = (url: string): string => decodeText(afterLast(url, '/'));

/** A photo that can't be kept in the gallery as well is no failure of what the learner does. */
export const saveToCameraRoll = async (path: string): Promise<void> => {
  try {
    await Camera.saveToGallery(path);
  } catch {
    // Nothing to do: the photo itself is at hand.
  }
};
