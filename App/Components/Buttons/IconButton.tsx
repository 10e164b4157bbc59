import { StyleSheet } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';
import type { GlyphName } from 'App/Theme/Icons';

import { getGlyphName } from '../Accessibility/glyphNames';
import { FontIcon } from '../Media/FontIcon';
import { RippleTouchable } from './RippleTouchable';

export const SIZES = { xxs: 12, xs: 16, sm: 20, md: 24, lg: 32, xl: 40, xxl: 56, xxxl: 72 } as const;

export interface IconButtonProps {
  name: GlyphName;
  size?: keyof typeof SIZES;
  /** "dark": a dark icon, for light grounds; anything else: a light one. */
  theme?: string;
  color?: string;
  disabled?: boolean;
  staysReachable?: boolean;
  onPress?: () => void;
  onLongPress?: () => void;
  testID?: string;
  /** What screen readers say; the usual glyphs have a name of their own. */
  accessibilityLabel?: string;
}

export const IconButton = ({
  name,
  size = 'md',
  theme = 'dark',
  color,
  disabled = false,
  staysReachable,
  onPress,
  onLongPress,
  testID,
  accessibilityLabel,
}: IconButtonProps) => {
  const circle = SIZES[size] + 16;
  return (
    <RippleTouchable
      testID={testID ?? name}
      accessibilityLabel={accessibilityLabel ?? getGlyphName(name)}
      disabled={disabled}
      staysReachable={staysReachable}
      onPress={onPress}
      onLongPress={onLongPress}
      theme={theme}
      // Small circles still answer within 44 points.
      hitSlop={Math.max(0, (44 - circle) / 2)}
      style={[styles.circle, { width: circle, height: circle, borderRadius: circle / 2 }, disabled && styles.disabled]}
    >
      <FontIcon
        name={name}
        size={SIZES[size]}
        color={color ?? ColorsHelper.get(theme === 'dark' ? 'color_icon_neutral' : 'color_icon_negative')}
      />
    </RippleTouchable>
  );
};

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
  disabled: { opacity: 0.5 },
});
