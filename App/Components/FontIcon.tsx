import { StyleSheet, Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { glyphs } from 'App/Theme/glyphs';
import { iconFontFamily } from 'App/Theme/iconFont';

export interface FontIconProps {
  /** Name of a glyph, drawn as given. */
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

const characters: Readonly<Record<string, string | undefined>> = glyphs;

/** A glyph of the icon font. Without a label it is decoration, which screen readers pass over. */
export const FontIcon = ({ name, size = 24, color, style, accessibilityLabel }: FontIconProps) => (
  <Text
    allowFontScaling={false}
    role="img"
    aria-hidden={!accessibilityLabel}
    aria-label={accessibilityLabel}
    testID={accessibilityLabel}
    style={[styles.glyph, { width: size, height: size, fontSize: size, lineHeight: size, color: color ?? ColorsHelper.get('color_icon_neutral') }, style]}
  >
    {characters[name] ?? glyphs.document}
  </Text>
);

const styles = StyleSheet.create({ glyph: { fontFamily: iconFontFamily, textAlign: 'center', userSelect: 'none', flexShrink: 0 } });
