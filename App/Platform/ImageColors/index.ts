import { Image } from 'expo-image';

import { createImageColors, toHexColor } from './averageColors';

/** A thumbhash begins with the picture's mean: lightness, yellow against blue and red against green, 6 bits each. */
const toAverageColor = (thumbhash: string) => {
  const [first = 0, second = 0, third = 0] = Array.from(atob(thumbhash), (character) => character.charCodeAt(0));
  const bits = first + second * 256 + third * 65_536;
  const lightness = (bits % 64) / 63;
  const yellowBlue = ((bits >> 6) % 64) / 31.5 - 1;
  const redGreen = ((bits >> 12) % 64) / 31.5 - 1;
  const blue = lightness - (2 / 3) * yellowBlue;
  const red = (3 * lightness - blue + redGreen) / 2;
  return toHexColor([red, red - redGreen, blue].map((channel) => channel * 255));
};

/** A thumbhash looks at no more than this. */
const SIDE = 100;

export const ImageColors = createImageColors(async (uri) => {
  // Given an address that it cannot load, the hashing on iOS never answers.
  const picture = await Image.loadAsync(uri, { maxWidth: SIDE, maxHeight: SIDE });
  try {
    return toAverageColor(await Image.generateThumbhashAsync(picture));
  } finally {
    picture.release();
  }
});
