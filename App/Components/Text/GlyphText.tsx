import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

export interface GlyphTextProps {
  character: string;
  fontFamily: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
  /** For a glyph that tells something by itself; screen readers pass by all others. */
  spokenLabel?: string;
}

/** One character of an icon font in a square box. */
export const GlyphText = ({
  character,
  fontFamily,
  size = 24,
  color,
  style,
  accessibilityLabel,
  spokenLabel,
}: GlyphTextProps) => (
  <Text
    allowFontScaling={false}
    role={spokenLabel ? 'img' : undefined}
    aria-hidden={!spokenLabel}
    aria-label={spokenLabel}
    testID={accessibilityLabel}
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
