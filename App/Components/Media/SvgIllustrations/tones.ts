import { createContext, useContext } from 'react';

import { BLACK, WHITE, isDark, mix, toHex, toRgb, type Rgb } from 'App/Theme/colorMath';
import { ColorsHelper } from 'App/Theme/ColorsHelper';

/** The few colours of all illustrations: everything but people, paper and ink comes from the accent. */
export interface Tones {
  accent: string;
  deep: string;
  /** Solid lighter steps of the accent. */
  mid: string;
  pale: string;
  /** Lets the ground through: the soft shape behind a scene. */
  veil: string;
  paper: string;
  shade: string;
  line: string;
  ink: string;
}

const DARK_INK: Rgb = [43, 53, 80];
const LIGHT_INK: Rgb = [104, 117, 150];

/** Clothes, frames and fine lines: dark, and lighter on dark screens. */
export const getInk = (): string =>
  toHex(isDark(toRgb(ColorsHelper.get('color_layout_surface')) ?? WHITE) ? LIGHT_INK : DARK_INK);

export const makeTones = (accentColor: string): Tones => {
  const accent = toRgb(accentColor) ?? BLACK;
  return {
    accent: toHex(accent),
    deep: toHex(mix(accent, DARK_INK, 0.45)),
    mid: toHex(mix(accent, WHITE, 0.5)),
    pale: toHex(mix(accent, WHITE, 0.8)),
    veil: ColorsHelper.withAlpha(accentColor, 0.12),
    paper: '#ffffff',
    shade: toHex(mix(WHITE, accent, 0.07)),
    line: toHex(mix(mix(WHITE, DARK_INK, 0.16), accent, 0.08)),
    ink: getInk(),
  };
};

export const TonesContext = createContext<Tones | null>(null);

export const useTones = (): Tones => {
  const tones = useContext(TonesContext);
  if (!tones) throw new Error('Parts of illustrations are drawn inside an illustration');
  return tones;
};
