import type { PictureSize } from '../Pictures/types';

/** The size shrunk to fit, never enlarged, in its own proportions. */
export const fitInto = ({ width, height }: PictureSize, limit: PictureSize | undefined): PictureSize => {
  const scale = limit ? Math.min(1, limit.width / width, limit.height / height) : 1;
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
};
