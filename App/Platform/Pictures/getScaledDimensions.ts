import type { PictureSize } from './types';

/** The size shrunk to fit, never enlarged, in its own proportions. */
export const getScaledDimensions = (
  { width, height }: PictureSize,
  maxWidth = Infinity,
  maxHeight = Infinity,
): PictureSize => {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
};
