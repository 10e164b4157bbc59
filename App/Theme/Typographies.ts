import { Platform, type TextStyle } from 'react-native';

// The phone's own face: nothing to load, and texts look at home beside the system's.
const fontFamily = Platform.select({
  web: 'system-ui, -apple-system, "Segoe UI", Roboto, "Helvetica Neue", "Noto Sans", Arial, sans-serif',
});

const style = (
  fontSize: number,
  lineHeight: number,
  fontWeight: TextStyle['fontWeight'],
  more?: TextStyle,
): TextStyle => ({
  fontFamily,
  fontSize,
  lineHeight,
  fontWeight,
  ...more,
});

/** Every text of the client is drawn in one of these. Sizes grow with the reader's own text size. */
export const Typographies = {
  /** Name of the product, a figure that stands alone. */
  title_01: style(32, 40, '700', { letterSpacing: -0.4 }),
  /** Values, result messages, titles of sections. */
  title_02: style(24, 32, '700', { letterSpacing: -0.2 }),
  /** Dialogs, empty states, widgets. */
  title_03: style(20, 28, '700'),
  /** Headings within a section. */
  title_04: style(17, 24, '600'),
  /** Rows, cards, tabs, labels. */
  title_05: style(15, 20, '600'),
  /** Second lines, counts. */
  subtitle: style(13, 18, '400'),
  body: style(15, 22, '400'),
  body_semibold: style(15, 22, '600'),
  link_01: style(15, 22, '600'),
  /** Kind of a card's content. */
  link_02: style(13, 18, '500'),
  /** Badges. */
  caption_02: style(11, 16, '700', { letterSpacing: 0.3 }),
  /** A price that no longer holds. */
  line_through: style(13, 18, '400', { textDecorationLine: 'line-through' }),
  button: style(15, 20, '600'),
  button_uppercase: style(14, 20, '600', { textTransform: 'uppercase', letterSpacing: 0.4 }),
} as const satisfies Record<string, TextStyle>;

export type TypographyName = keyof typeof Typographies;
