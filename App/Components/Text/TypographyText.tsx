import type { ReactNode } from 'react';
import { Platform, Text } from 'react-native';
import type { StyleProp, TextProps, TextStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Typographies } from 'App/Theme/Typographies';
import type { TypographyName } from 'App/Theme/Typographies';

import { headingProperties } from '../Accessibility/properties';
import { pressKeys } from '../Buttons/pressKeys';

export interface TypographyTextProps extends Pick<
  TextProps,
  | 'numberOfLines'
  | 'ellipsizeMode'
  | 'maxFontSizeMultiplier'
  | 'onLayout'
  | 'role'
  | 'aria-hidden'
  | 'aria-live'
  | 'selectable'
  | 'id'
> {
  typography?: TypographyName;
  /** Of a heading: 1 for the title of the screen, 2 (when absent) for its sections, 3 within those. */
  'aria-level'?: 1 | 2 | 3;
  /** `negative` and `accent_negative` are for dark grounds. */
  color?: 'primary' | 'secondary' | 'accent' | 'error' | 'success' | 'alert' | 'negative' | 'accent_negative';
  onPress?: () => void;
  style?: StyleProp<TextStyle>;
  testID?: string;
  leftIcon?: ReactNode;
  children?: ReactNode;
}

/** Bars keep their height, so their texts grow only a little with the reader's text size. */
export const MAX_BAR_FONT_SCALE = 1.2;

// Browsers would put each text on the side where its own language begins; phones keep all on the side of the client's.
// And they would keep it as wide as its longest word, whatever that pushes out of sight.
const asOnPhones: object | undefined = Platform.select({ web: { textAlign: 'start', minWidth: 0 } });

/** A title that is blank, or not known yet, is no heading. */
const getRole = (role: TextProps['role'], level: number, text: ReactNode) => {
  if (role !== 'heading') return { role };
  return (typeof text === 'string' ? text.trim() : text) ? headingProperties(level) : undefined;
};

/** A text in a named typography. Texts nested in it run on in the line. */
export const TypographyText = ({
  typography = 'body',
  color = 'primary',
  style,
  testID,
  leftIcon,
  children,
  onPress,
  role,
  'aria-live': live,
  'aria-level': level = 2,
  ...rest
}: TypographyTextProps) => (
  <Text
    {...rest}
    {...pressKeys(role ?? 'link', onPress)}
    // The one name that Android too knows it by on a text.
    accessibilityLiveRegion={live === 'off' ? 'none' : live}
    android_hyphenationFrequency="normal"
    onPress={onPress && (() => onPress())}
    {...getRole(role ?? (onPress ? 'link' : undefined), level, children)}
    testID={testID}
    style={[asOnPhones, { color: ColorsHelper.get(`color_typography_${color}`) }, Typographies[typography], style]}
  >
    {leftIcon}
    {leftIcon ? ' ' : null}
    {children}
  </Text>
);
