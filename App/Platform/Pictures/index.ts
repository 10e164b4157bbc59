import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { createVideoPlayer, type VideoPlayer } from 'expo-video';
import { Image } from 'react-native';

import { getScaledDimensions } from './getScaledDimensions';
import type { Pictures as Contract } from './types';

const DEFAULT_QUALITY = 0.8;

/** iOS finds no picture before the video is there. */
const waitUntilLoaded = (player: VideoPlayer) =>
  new Promise<void>((resolve, reject) => {
    player.addListener('sourceLoad', () => resolve());
    player.addListener('statusChange', ({ error }) => error && reject(new Error(error.message)));
  });

export const Pictures: Contract = {
  getSize: (uri) => Image.getSize(uri),
  async edit(uri, { crop, fitInto: limit, resize, quality = DEFAULT_QUALITY }) {
    const context = ImageManipulator.manipulate(uri);
    if (crop) context.crop({ originX: crop.x, originY: crop.y, width: crop.width, height: crop.height });
    if (limit) context.resize(getScaledDimensions(crop ?? (await Image.getSize(uri)), limit.width, limit.height));
    if (resize) context.resize(resize);
    return (await context.renderAsync()).saveAsync({ format: SaveFormat.JPEG, compress: quality });
  },
  async getVideoThumbnail(videoUri, position = 0) {
    const player = createVideoPlayer(videoUri);
    try {
      await waitUntilLoaded(player);
      const [thumbnail] = await player.generateThumbnailsAsync(position);
      if (!thumbnail) throw new Error('The video holds no picture there');
      return await (await ImageManipulator.manipulate(thumbnail).renderAsync()).saveAsync({ format: SaveFormat.JPEG });
    } finally {
      player.release();
    }
  },
};
