import { createCanvas, loadImage, loadVideo, toJpeg } from '../shared/webMedia';
import { getScaledDimensions } from './getScaledDimensions';
import type { Pictures as Contract } from './types';

const DEFAULT_QUALITY = 0.8;

export const Pictures: Contract = {
  async getSize(uri) {
    const { naturalWidth, naturalHeight } = await loadImage(uri);
    return { width: naturalWidth, height: naturalHeight };
  },
  async edit(uri, { crop, fitInto: limit, resize, quality = DEFAULT_QUALITY }) {
    const image = await loadImage(uri);
    const area = crop ?? { x: 0, y: 0, width: image.naturalWidth, height: image.naturalHeight };
    const { width, height } = resize ?? getScaledDimensions(area, limit?.width, limit?.height);
    const { canvas, context } = createCanvas(width, height);
    context.drawImage(image, area.x, area.y, area.width, area.height, 0, 0, width, height);
    return toJpeg(canvas, quality);
  },
  async getVideoThumbnail(videoUri, position) {
    const video = await loadVideo(videoUri, position);
    const { canvas, context } = createCanvas(video.videoWidth, video.videoHeight);
    context.drawImage(video, 0, 0);
    return toJpeg(canvas, DEFAULT_QUALITY);
  },
};
