import { Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

export interface FontIconProps {
  /** Name of a glyph, drawn as given. */
  name: string;
  size?: number;
  color?: string;
  style?: StyleProp<TextStyle>;
  accessibilityLabel?: string;
}

export const FontIcon = ({ size = 24, color, style, accessibilityLabel }: FontIconProps) => (
  <Text
    allowFontScaling={false}
    aria-hidden={!accessibilityLabel}
    aria-label={accessibilityLabel}
    testID={accessibilityLabel}
    style={[{ width: size, height: size, fontSize: size, lineHeight: size, color: color ?? ColorsHelper.get('color_icon_neutral') }, style]}
  />
);
