import { Locales } from 'App/Platform/Locales';
import { glyphs } from 'App/Theme/glyphs';
import { iconFontFamily } from 'App/Theme/iconFont';
import type { GlyphName } from 'App/Theme/Icons';

import { GlyphText, type GlyphTextProps } from '../Text/GlyphText';

export interface FontIconProps extends Omit<GlyphTextProps, 'character' | 'fontFamily'> {
  /** Name of a glyph, drawn as given. */
  name: GlyphName;
}

/** They point where reading goes. `Icons.get` turns arrows and chevrons round, which have a glyph for either way. */
const turning = new Set<GlyphName>(['send', 'sign-out']);
const turned = { transform: [{ scaleX: -1 }] };

export const FontIcon = ({ name, style, ...look }: FontIconProps) => (
  <GlyphText
    character={glyphs[name]}
    fontFamily={iconFontFamily}
    {...look}
    style={turning.has(name) && Locales.isRightToLeft() ? [turned, style] : style}
  />
);
