import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

export interface GlyphTextProps {
  character: string;
  fontFamily: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
  /** For a glyph that tells something by itself; screen readers pass by all others. */
  accessibilityLabel?: string;
}

/** One character of an icon font in a square box. */
export const GlyphText = ({
  character,
  fontFamily,
  size = 24,
  color,
  style,
  testID,
  accessibilityLabel,
}: GlyphTextProps) => (
  <Text
    allowFontScaling={false}
    role={accessibilityLabel ? 'img' : undefined}
    aria-hidden={!accessibilityLabel}
    aria-label={accessibilityLabel}
    testID={testID}
    style={[
      {
        fontFamily,
        width: size,
        height: size,
        fontSize: size,
        lineHeight: size,
        color: color ?? ColorsHelper.get('color_icon_neutral'),
      },
      style,
    ]}
  >
    {character}
  </Text>
);
