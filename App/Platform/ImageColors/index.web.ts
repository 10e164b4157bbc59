/*
 * Finds a picture's average colour by drawing it onto a tiny canvas and averaging the pixels, four
 * bytes each, weighted by their opacity.
 */
import { createCanvas, loadImage } from '../shared/webMedia';
import { createImageColors, toHexColor } from './averageColors';

/** The browser has averaged most of the picture by drawing it this small. */
const SIDE = 16;

export const ImageColors = createImageColors(async (uri) => {
  const { context } = createCanvas(SIDE, SIDE);
  context.drawImage(await loadImage(uri), 0, 0, SIDE, SIDE);
  const { data } = context.getImageData(0, 0, SIDE, SIDE);
  const sums = [0, 0, 0];
  let opacity = 0;
  for (let index = 0; index < data.length; index += 4) {
    const alpha = data[index + 3] ?? 0;
    opacity += alpha;
    // Red 200 at alpha 255 beside red 0 at alpha 0 gives 200, not 100.
    for (const channel of [0, 1, 2]) sums[channel] = (sums[channel] ?? 0) + (data[index + channel] ?? 0) * alpha;
  }
  // A wholly transparent picture would lead to a division by zero.
  if (opacity === 0) throw new Error('The picture is empty');
  return toHexColor(sums.map((sum) => sum / opacity));
});
