import { Platform } from 'react-native';
import type { TextStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';
import type { HtmlElement } from 'App/Utils/Basics/Html/parseHtml';

import { toTextSide } from '../textSides';
import { isReadable, readInlineStyle } from './inlineStyle';
import type { ReadStyle } from './inlineStyle';

/** What a text inherits from the elements around it. */
export interface Surroundings {
  style: TextStyle;
  ground: string;
  href?: string;
  headingLevel?: number;
}

/** The type scale of pasted headings is the client's own. */
const headings = {
  h1: 'title_02',
  h2: 'title_03',
  h3: 'title_04',
  h4: 'title_05',
  h5: 'title_05',
  h6: 'title_05',
} as const;

const MONOSPACE: TextStyle = { fontFamily: Platform.OS === 'ios' ? 'Menlo' : 'monospace' };
const BOLD: TextStyle = { fontWeight: '700' };
const ITALIC: TextStyle = { fontStyle: 'italic' };
const UNDERLINED: TextStyle = { textDecorationLine: 'underline' };
const STRUCK: TextStyle = { textDecorationLine: 'line-through' };

const plainStyles: Readonly<Record<string, TextStyle | undefined>> = {
  b: BOLD,
  strong: BOLD,
  th: BOLD,
  dt: BOLD,
  legend: BOLD,
  summary: BOLD,
  i: ITALIC,
  em: ITALIC,
  cite: ITALIC,
  dfn: ITALIC,
  var: ITALIC,
  u: UNDERLINED,
  ins: UNDERLINED,
  s: STRUCK,
  strike: STRUCK,
  del: STRUCK,
  code: MONOSPACE,
  kbd: MONOSPACE,
  samp: MONOSPACE,
  tt: MONOSPACE,
  pre: MONOSPACE,
  small: { fontSize: 13 },
  sub: { fontSize: 11 },
  sup: { fontSize: 11 },
  center: { textAlign: 'center' },
};

export const isHeading = (name: string): name is keyof typeof headings => Object.hasOwn(headings, name);

export const getElementStyle = ({ name, attributes }: HtmlElement, { ground, style }: Surroundings): ReadStyle => {
  const { color, bgcolor, style: written } = attributes;
  const looks = [color && `color:${color}`, bgcolor && `background:${bgcolor}`, written].filter(Boolean).join(';');
  const own = readInlineStyle(looks, ground, style.fontSize ?? 15);
  const align = attributes.align?.toLowerCase();
  const text: TextStyle = { ...plainStyles[name] };
  if (isHeading(name)) Object.assign(text, Typographies[headings[name]]);
  // Code is read from the left in every language.
  if (name === 'pre') text.textAlign = toTextSide('left');
  if (align === 'center') text.textAlign = align;
  else if (align === 'right' || align === 'left') text.textAlign = toTextSide(align);
  // A link in the colour of the text around it would be no link, unless it has a ground of its own.
  if (name === 'a' && attributes.href) {
    const accent = ColorsHelper.get('color_typography_accent');
    if (!own.ground) own.text.color = isReadable(accent, ground) ? accent : ColorsHelper.readableOn(ground);
    Object.assign(text, UNDERLINED);
  }
  if (name === 'mark') Object.assign(text, { backgroundColor: ColorsHelper.get('color_semantic_alert_soft') });
  if (name === 'mention')
    Object.assign(text, UNDERLINED, { color: ColorsHelper.get('color_accent_secondary'), fontWeight: '600' });
  return { text: { ...text, ...own.text }, ground: own.ground };
};

/** What stands in an element of this style inherits it. */
export const inherit = (around: Surroundings, { text, ground = around.ground }: ReadStyle): Surroundings => ({
  ...around,
  style: { ...around.style, ...text },
  ground,
});

export const enter = (element: HtmlElement, around: Surroundings): Surroundings =>
  inherit(around, getElementStyle(element, around));
