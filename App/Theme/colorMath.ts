import { processColor } from 'react-native';

/** Red, green, blue from 0 to 255. */
export type Rgb = readonly [number, number, number];

export const WHITE: Rgb = [255, 255, 255];
export const BLACK: Rgb = [0, 0, 0];

/** Any CSS colour text as its channels; nothing when the text is no colour. Opacity is dropped. */
export const toRgb = (color: string): Rgb | undefined => {
  const argb = processColor(color.trim());
  return typeof argb === 'number' ? [(argb >>> 16) & 255, (argb >>> 8) & 255, argb & 255] : undefined;
};

export const toHex = (rgb: Rgb): string => `#${rgb.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;

/** `amount` 0 gives `from`, 1 gives `to`. */
export const mix = (from: Rgb, to: Rgb, amount: number): Rgb => {
  const channel = (index: 0 | 1 | 2): number => Math.round(from[index] + (to[index] - from[index]) * amount);
  return [channel(0), channel(1), channel(2)];
};

const toLinear = (channel: number): number => {
  const value = channel / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
};

const luminance = ([red, green, blue]: Rgb): number => 0.2126 * toLinear(red) + 0.7152 * toLinear(green) + 0.0722 * toLinear(blue);

/** The contrast ratio of WCAG 2, from 1 to 21. */
export const contrast = (one: Rgb, other: Rgb): number => {
  const [a, b] = [luminance(one) + 0.05, luminance(other) + 0.05];
  return a > b ? a / b : b / a;
};

export const isDark = (ground: Rgb): boolean => contrast(WHITE, ground) > contrast(BLACK, ground);

const lowestContrast = (color: Rgb, grounds: readonly Rgb[]): number => Math.min(...grounds.map((ground) => contrast(color, ground)));

export const reads = (color: Rgb, grounds: readonly Rgb[], ratio: number): boolean => lowestContrast(color, grounds) >= ratio;

/** `color` as it is when it reads on every ground, else its nearest shade (towards black or white) that does. */
export const shadeThatReads = (color: Rgb, grounds: readonly Rgb[], ratio: number): Rgb => {
  const end = lowestContrast(WHITE, grounds) > lowestContrast(BLACK, grounds) ? WHITE : BLACK;
  for (let amount = 0; amount < 1; amount += 0.04) {
    const shade = mix(color, end, amount);
    if (reads(shade, grounds, ratio)) return shade;
  }
  return end;
};
