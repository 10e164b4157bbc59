import { Image } from 'react-native';

import { getPlaceholderImage } from 'App/Theme/placeholderImages';

interface Size {
  width: number;
  height: number;
}

/** Answers nothing for a picture that can't be measured. */
const getDimensions = (uri: string): Promise<Size | undefined> =>
  new Promise((resolve) => {
    Image.getSize(
      uri,
      (width, height) => resolve({ width, height }),
      () => resolve(undefined),
    );
  });

/** Shrinks to fit, in proportion; never enlarges. */
const getScaledDimensions = ({ width, height }: Size, maxWidth: number, maxHeight: number): Size => {
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  return { width: width * scale, height: height * scale };
};

export const ThumbnailHelper = { getPlaceholderImage, getDimensions, getScaledDimensions };
