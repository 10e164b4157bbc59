import { Animated, StyleSheet, Text, View } from 'react-native';

import { SpinnerRing } from 'App/Components/Feedback/Spinner';
import { usePresence } from 'App/Components/hooks/usePresence';
import { FontIcon } from 'App/Components/Media/FontIcon';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import type { GlyphName } from 'App/Theme/Icons';
import { Radius, TOUCH_TARGET } from 'App/Theme/Metrics';
import { Typographies } from 'App/Theme/Typographies';
import { capitalize } from 'App/Utils/Basics/TextHelpers';

import { RippleTouchable, type RippleTouchableProps } from '../RippleTouchable';
import { getButtonLook } from './buttonLooks';
import type { ButtonKind, ButtonTheme } from './buttonLooks';

export interface ButtonProps {
  label: string;
  onPress?: () => void;
  theme?: ButtonTheme;
  disabled?: boolean;
  loading?: boolean;
  fullWidth?: boolean;
  /** "uppercase", "none", or anything else for a capital first letter. */
  textStyle?: string;
  icon?: GlyphName;
  hasRightIcon?: boolean;
  testID?: string;
  /** For one of many alike: its label, and what it is about. */
  accessibilityLabel?: string;
  /** In place of the theme's own colour. */
  labelColor?: string;
  /** For the theme "userChoice". */
  backgroundColor?: string;
}

const getText = (label: string, textStyle: string | undefined) =>
  textStyle === 'uppercase' || textStyle === 'none' ? label : capitalize(label);

export const BaseButton = ({
  kind,
  label,
  onPress,
  onPressIn,
  theme = 'primary',
  disabled = false,
  loading = false,
  fullWidth = false,
  textStyle,
  icon,
  hasRightIcon = false,
  testID,
  accessibilityLabel,
  labelColor,
  backgroundColor,
}: ButtonProps & Pick<RippleTouchableProps, 'onPressIn'> & { kind: ButtonKind }) => {
  const { progress, present } = usePresence(loading, 100, 100);
  const look = getButtonLook(kind, theme, labelColor, backgroundColor);
  const text = getText(label, textStyle);
  const isChip = kind === 'outlinedChip' || kind === 'filledChip';
  const inactive = disabled || loading;
  const glyph = icon ? <FontIcon name={icon} size={20} color={look.label} /> : null;
  const button = (
    <RippleTouchable
      testID={testID}
      accessibilityLabel={accessibilityLabel ?? text}
      aria-busy={loading || undefined}
      disabled={inactive}
      staysReachable={loading}
      hitSlop={isChip ? 4 : undefined}
      onPress={onPress}
      onPressIn={onPressIn}
      theme={look.ground && kind === 'raised' && theme !== 'secondary' ? 'light' : 'dark'}
      style={[
        styles.button,
        isChip && styles.chip,
        kind === 'text' && styles.text,
        look.ground ? { backgroundColor: look.ground } : null,
        look.border ? { borderWidth: 1, borderColor: look.border } : null,
        kind === 'raised' && !inactive && theme !== 'secondary' && ElevationStyles.get(1),
        inactive && styles.inactive,
      ]}
    >
      <Animated.View
        style={[
          styles.content,
          present && { opacity: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0] }) },
        ]}
      >
        {!hasRightIcon && glyph}
        <Text
          numberOfLines={3}
          style={[
            Typographies[textStyle === 'uppercase' ? 'button_uppercase' : 'button'],
            styles.label,
            { color: look.label },
          ]}
        >
          {text}
        </Text>
        {hasRightIcon && glyph}
      </Animated.View>
      {present && (
        <Animated.View style={[styles.spinner, { opacity: progress }]}>
          <SpinnerRing size={22} thickness={2} color={look.label} />
        </Animated.View>
      )}
    </RippleTouchable>
  );
  // In a column the row keeps the button as wide as its label; in a row it leaves the alignment to the parent.
  return fullWidth ? button : <View style={styles.ownWidth}>{button}</View>;
};

const styles = StyleSheet.create({
  button: {
    flexShrink: 1,
    minHeight: 48,
    borderRadius: Radius.radius_default,
    paddingHorizontal: 20,
    paddingVertical: 8,
    justifyContent: 'center',
  },
  text: { minHeight: TOUCH_TARGET, paddingHorizontal: 12 },
  chip: { minHeight: 36, borderRadius: Radius.radius_pill, paddingHorizontal: 14, paddingVertical: 6 },
  ownWidth: { flexDirection: 'row', maxWidth: '100%', pointerEvents: 'box-none' },
  inactive: { opacity: 0.5 },
  content: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  label: { textAlign: 'center', flexShrink: 1 },
  spinner: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
});
