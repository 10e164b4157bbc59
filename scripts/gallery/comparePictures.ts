import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import type { Page } from 'playwright-core';

interface Folders {
  latestFolder: string;
  acceptedFolder: string;
  /** Gets the latest pictures with what changed in red. */
  changesFolder: string;
}

/** Edges of curves are drawn a little differently from time to time; a pale ground that changes counts. */
const TOLERANCE = 4;
const FEW_PIXELS = 40;
/** Vector animations keep a time of their own and are caught some milliseconds apart. */
const ANIMATION_TOLERANCE = 48;

interface Comparison {
  pictures: string[];
  tolerance: number;
  fewPixels: number;
}

/** Runs in the browser, which reads pictures without a package. Resolves to a picture of the changes, or to nothing. */
const markChanges = async ({ pictures, tolerance, fewPixels }: Comparison) => {
  const [latest, accepted] = await Promise.all(
    pictures.map(async (data) => {
      const picture = new Image();
      picture.src = `data:image/png;base64,${data}`;
      await picture.decode();
      const canvas = document.createElement('canvas');
      canvas.width = picture.width;
      canvas.height = picture.height;
      const drawing = canvas.getContext('2d', { willReadFrequently: true });
      if (!drawing) throw new Error('This browser cannot draw');
      drawing.drawImage(picture, 0, 0);
      return { canvas, drawing, pixels: drawing.getImageData(0, 0, canvas.width, canvas.height) };
    }),
  );
  if (!latest || !accepted) return undefined;
  const { canvas, drawing, pixels } = latest;
  const isResized = canvas.width !== accepted.canvas.width || canvas.height !== accepted.canvas.height;
  let changes = 0;
  for (let y = 0; y < canvas.height; y += 1) {
    for (let x = 0; x < canvas.width; x += 1) {
      const place = (y * canvas.width + x) * 4;
      const old = (y * accepted.canvas.width + x) * 4;
      if (
        ![0, 1, 2].some(
          (channel) =>
            Math.abs((pixels.data[place + channel] ?? 0) - (accepted.pixels.data[old + channel] ?? 0)) > tolerance,
        )
      )
        continue;
      changes += 1;
      pixels.data.set([255, 0, 60, 255], place);
    }
  }
  if (!isResized && changes <= fewPixels) return undefined;
  drawing.putImageData(pixels, 0, 0);
  return canvas.toDataURL('image/png').split(',')[1];
};

/** Names of the pictures that look different from the accepted ones; new pictures have nothing to differ from. */
export const comparePictures = async (
  page: Page,
  files: readonly string[],
  { latestFolder, acceptedFolder, changesFolder }: Folders,
): Promise<string[]> => {
  const changed: string[] = [];
  for (const name of files.filter((file) => existsSync(join(acceptedFolder, file)))) {
    const [latest, accepted] = [latestFolder, acceptedFolder].map((folder) =>
      readFileSync(join(folder, name)).toString('base64'),
    );
    if (latest === undefined || accepted === undefined || latest === accepted) continue;
    const changes = await page.evaluate(markChanges, {
      pictures: [latest, accepted],
      tolerance: name.includes('Lottie') ? ANIMATION_TOLERANCE : TOLERANCE,
      fewPixels: FEW_PIXELS,
    });
    if (!changes) continue;
    mkdirSync(changesFolder, { recursive: true });
    writeFileSync(join(changesFolder, name), Buffer.from(changes, 'base64'));
    changed.push(name.replace('.png', ''));
  }
  return changed;
};
