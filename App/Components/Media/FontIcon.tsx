import { glyphs } from 'App/Theme/glyphs';
import { iconFontFamily } from 'App/Theme/iconFont';
import type { GlyphName } from 'App/Theme/Icons';

import { GlyphText, type GlyphTextProps } from '../Text/GlyphText';

export interface FontIconProps extends Omit<GlyphTextProps, 'character' | 'fontFamily'> {
  /** Name of a glyph, drawn as given. */
  name: GlyphName;
}

export const FontIcon = ({ name, ...look }: FontIconProps) => (
  <GlyphText character={glyphs[name]} fontFamily={iconFontFamily} {...look} />
);
