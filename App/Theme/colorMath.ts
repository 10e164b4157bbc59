import { processColor } from 'react-native';

/** Red, green, blue: whole numbers from 0 to 255. */
export type Rgb = readonly [number, number, number];

export const WHITE: Rgb = [255, 255, 255];
export const BLACK: Rgb = [0, 0, 0];

/** Any CSS colour text as its channels; nothing when the text is no colour. Opacity is dropped. */
export const toRgb = (color: string): Rgb | undefined => {
  const argb = processColor(color.trim());
  return typeof argb === 'number' ? [(argb >>> 16) & 255, (argb >>> 8) & 255, argb & 255] : undefined;
};

/** From 0 for what can't be seen, or is no colour, to 1. */
export const getOpacity = (color: string): number => {
  const argb = processColor(color.trim());
  return typeof argb === 'number' ? (argb >>> 24) / 255 : 0;
};

export const toHex = (rgb: Rgb): string => `#${rgb.map((channel) => channel.toString(16).padStart(2, '0')).join('')}`;

/** `amount` 0 gives `from`, 1 gives `to`. */
export const mix = (from: Rgb, to: Rgb, amount: number): Rgb => {
  const channel = (index: 0 | 1 | 2): number => Math.round(from[index] + (to[index] - from[index]) * amount);
  return [channel(0), channel(1), channel(2)];
};

/** Light of each channel value; a palette asks for it thousands of times. */
const light = Array.from({ length: 256 }, (_, channel) => {
  const value = channel / 255;
  return value <= 0.04045 ? value / 12.92 : ((value + 0.055) / 1.055) ** 2.4;
});

const luminance = ([red, green, blue]: Rgb): number =>
  0.2126 * (light[red] ?? 0) + 0.7152 * (light[green] ?? 0) + 0.0722 * (light[blue] ?? 0);

/** The contrast ratio of WCAG 2, from 1 to 21. */
export const contrast = (one: Rgb, other: Rgb): number => {
  const [a, b] = [luminance(one) + 0.05, luminance(other) + 0.05];
  return a > b ? a / b : b / a;
};

export const isDark = (ground: Rgb): boolean => contrast(WHITE, ground) > contrast(BLACK, ground);

/** Whatever stands out from both the darkest and the lightest of some grounds, and not between them, reads on all of them. */
export interface Grounds {
  darkest: number;
  lightest: number;
}

export const toGrounds = (...colors: readonly Rgb[]): Grounds => {
  const lights = colors.map(luminance);
  return { darkest: Math.min(...lights), lightest: Math.max(...lights) };
};

const standsOut = (color: Rgb, { darkest, lightest }: Grounds): number => {
  const own = luminance(color);
  if (own > lightest) return (own + 0.05) / (lightest + 0.05);
  return own < darkest ? (darkest + 0.05) / (own + 0.05) : 1;
};

export const reads = (color: Rgb, grounds: Grounds, ratio: number): boolean => standsOut(color, grounds) >= ratio;

/** The same hue at any lightness from 0 (black) to 1 (white). A pale colour gains strength as it darkens, a near-grey stays grey. */
const shadesOf = (color: Rgb): { lightness: number; at: (lightness: number) => Rgb } => {
  const [highest, lowest] = [Math.max(...color) / 255, Math.min(...color) / 255];
  const lightness = (highest + lowest) / 2;
  const chroma = highest - lowest;
  if (chroma === 0) return { lightness, at: (value) => mix(BLACK, WHITE, value) };
  const saturation = (chroma / (1 - Math.abs(2 * lightness - 1))) * Math.min(1, chroma * 3);
  // Where each channel lies between the lowest and the highest holds the hue.
  const places = color.map((channel) => (channel / 255 - lowest) / chroma);
  return {
    lightness,
    at: (value) => {
      const spread = (1 - Math.abs(2 * value - 1)) * saturation;
      const channel = (index: number): number => Math.round((value - spread / 2 + spread * (places[index] ?? 0)) * 255);
      return [channel(0), channel(1), channel(2)];
    },
  };
};

/** `color` as it is when it reads on every ground, else the nearest lightness of its hue that does. */
export const shadeThatReads = (color: Rgb, grounds: Grounds, ratio: number): Rgb => {
  if (reads(color, grounds, ratio)) return color;
  const end = standsOut(WHITE, grounds) > standsOut(BLACK, grounds) ? 1 : 0;
  const { lightness, at } = shadesOf(color);
  for (let step = 1; step < 32; step += 1) {
    const shade = at(lightness + ((end - lightness) * step) / 32);
    if (reads(shade, grounds, ratio)) return shade;
  }
  return end ? WHITE : BLACK;
};
