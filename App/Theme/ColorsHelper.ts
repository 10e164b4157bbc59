import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import { look } from 'App/Utils/Basics/look';

import { BLACK, WHITE, contrast, isDark, shadeThatReads, toGrounds, toHex, toRgb } from './colorMath';
import { builtInBrand, makePalette, type BrandColors } from './palette';

export type { BrandColors } from './palette';
export type ColorToken = keyof ReturnType<typeof makePalette>;

let brand = builtInBrand;
let palette: Record<ColorToken, string> | undefined;
const channels = new Map<string, string>();

/** Colours are read at every render, never kept at module load: a platform brings its own. */
export const ColorsHelper = {
  get: (token: ColorToken): string => (palette ??= makePalette(builtInBrand))[token],

  /** `color` with the opacity `alpha`, from 0 to 1. */
  withAlpha: (color: string, alpha: number): string => {
    let text = channels.get(color);
    if (text === undefined) {
      text = (toRgb(color) ?? BLACK).join(', ');
      channels.set(color, text);
    }
    return `rgba(${text}, ${alpha})`;
  },

  /** White or black, whichever reads better: for text on a ground that comes from data. */
  readableOn: (ground: string): string => toHex(isDark(toRgb(ground) ?? WHITE) ? WHITE : BLACK),

  /** Icons read with less contrast than text, so they stay white, as brands have them, for as long as that will do. */
  iconOn: (ground: string): string => toHex(contrast(WHITE, toRgb(ground) ?? WHITE) >= 3 ? WHITE : BLACK),

  /** `color`, or the nearest shade of it in which a graphic can be made out on `ground`. */
  graphicOn: (ground: string, color: string): string =>
    toHex(shadeThatReads(toRgb(color) ?? BLACK, toGrounds(toRgb(ground) ?? WHITE), 3)),

  build: (brandColors: BrandColors): void => {
    if (palette && isDeepEqual(brandColors, brand)) return;
    brand = brandColors;
    palette = makePalette(brandColors);
    look.revision += 1;
  },
};
