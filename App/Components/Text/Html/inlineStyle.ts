import type { TextStyle } from 'react-native';

import { getOpacity, mix, reads, toGrounds, toHex, toRgb, WHITE } from 'App/Theme/colorMath';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { GRAPHIC_CONTRAST } from 'App/Theme/palette';

import { toTextSide } from '../textSides';

/** A CSS length in points; nothing for one that depends on the screen. */
const toPoints = (value: string, fontSize: number): number | undefined => {
  const [, number = '', unit = 'px'] = /^(-?\d*\.?\d+)(px|pt|em|rem|%)?$/i.exec(value.trim()) ?? [];
  const amount = Number.parseFloat(number);
  if (Number.isNaN(amount)) return undefined;
  const factors: Readonly<Record<string, number>> = { px: 1, pt: 4 / 3, em: fontSize, rem: 16, '%': fontSize / 100 };
  return amount * (factors[unit.toLowerCase()] ?? 1);
};

const readDeclarations = (style: string): Map<string, string> =>
  new Map(
    style.split(';').map((declaration): [string, string] => {
      const colon = declaration.indexOf(':');
      return [
        declaration.slice(0, colon).trim().toLowerCase(),
        declaration
          .slice(colon + 1)
          .replace(/!important/i, '')
          .trim(),
      ];
    }),
  );

const oneOf = <Word extends string>(value: string | undefined, allowed: readonly Word[]): Word | undefined =>
  allowed.find((word) => word === value?.toLowerCase());

const WEIGHTS = ['normal', 'bold', '100', '200', '300', '400', '500', '600', '700', '800', '900'] as const;

/** Whether a colour stands out from what is behind it. */
export const isReadable = (color: string, ground: string): boolean =>
  reads(toRgb(color) ?? WHITE, toGrounds(toRgb(ground) ?? WHITE), GRAPHIC_CONTRAST);

/** The colour behind a text, which may be faint, or stand among other words: "#036 none repeat". */
const readGround = (background: string, ground: string): string | undefined => {
  // The address of a picture may have a colour's name in it.
  const words = background.replace(/url\([^)]*\)?/gi, '').match(/(?:rgb|hsl)a?\([^)]*\)|#[\da-f]+|[a-z]+/gi);
  const color = words?.find((word) => getOpacity(word) > 0);
  const rgb = toRgb(color ?? '');
  return color && rgb && toHex(mix(toRgb(ground) ?? WHITE, rgb, getOpacity(color)));
};

export interface ReadStyle {
  text: TextStyle;
  /** The colour behind it. */
  ground?: string;
}

/** Texts pasted from an office program have tiny and huge letters. */
const clampSize = (size: number) => Math.min(40, Math.max(11, size));

/**
 * What a text may say of its own looks: colours that read on their ground, weight, slant, size, lines and alignment.
 * Family and line height stay the client's own; places and widths were meant for another screen.
 */
export const readInlineStyle = (style: string, ground: string, fontSize: number): ReadStyle => {
  if (!style) return { text: {} };
  const declarations = readDeclarations(style);
  const ownGround = readGround(declarations.get('background-color') ?? declarations.get('background') ?? '', ground);
  const color = toRgb(declarations.get('color') ?? '');
  const size = toPoints(declarations.get('font-size') ?? '', fontSize);
  const text: TextStyle = {};
  if (color && isReadable(toHex(color), ownGround ?? ground)) text.color = toHex(color);
  else if (ownGround) text.color = ColorsHelper.readableOn(ownGround);
  if (size) {
    text.fontSize = clampSize(size);
    text.lineHeight = Math.round(text.fontSize * 1.4);
  }
  const weight = oneOf(declarations.get('font-weight'), WEIGHTS);
  if (weight) text.fontWeight = weight;
  const slant = oneOf(declarations.get('font-style'), ['normal', 'italic']);
  if (slant) text.fontStyle = slant;
  const line = oneOf(declarations.get('text-decoration') ?? declarations.get('text-decoration-line'), [
    'none',
    'underline',
    'line-through',
  ]);
  if (line) text.textDecorationLine = line;
  const align = oneOf(declarations.get('text-align'), ['left', 'right', 'center', 'justify']);
  if (align) text.textAlign = align === 'left' || align === 'right' ? toTextSide(align) : align;
  return { text, ground: ownGround };
};
