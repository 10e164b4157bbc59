import { Image } from 'react-native';

import { getPlaceholderImage } from 'App/Theme/placeholderImages';
import { DEFAULT_PUBLIC_SERVER_FOLDER_PATH } from 'App/Utils/Constants/catalogs';
import { buildUrlWithDomain, buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

interface Size {
  width: number;
  height: number;
}

/** Pictures that come with the platform are paths on it; all others are addresses. */
const getThumbnailImageUrl = (path: string, domain: string): string =>
  path.startsWith(DEFAULT_PUBLIC_SERVER_FOLDER_PATH) ? buildUrlWithDomain(path, domain) : buildUrlWithProtocol(path);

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

export const ThumbnailHelper = { getThumbnailImageUrl, getPlaceholderImage, getDimensions, getScaledDimensions };
