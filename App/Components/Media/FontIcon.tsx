import type { StyleProp, TextStyle } from 'react-native';

import { glyphs } from 'App/Theme/glyphs';
import { iconFontFamily } from 'App/Theme/iconFont';
import type { GlyphName } from 'App/Theme/Icons';

import { GlyphText } from '../Text/GlyphText';

export interface FontIconProps {
  /** Name of a glyph, drawn as given. */
  name: GlyphName;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

export const FontIcon = ({ name, ...look }: FontIconProps) => (
  <GlyphText character={glyphs[name]} fontFamily={iconFontFamily} {...look} />
);
