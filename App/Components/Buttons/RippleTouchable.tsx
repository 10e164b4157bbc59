import type { ReactNode, Ref } from 'react';
import { Platform, Pressable, StyleSheet, View } from 'react-native';
import type { PressableProps, StyleProp, ViewStyle } from 'react-native';

import { ColorsHelper } from 'App/Theme/ColorsHelper';

import { controlProperties } from '../shared/accessibilityProperties';
import { pressKeys } from './pressKeys';

type AriaState = Pick<
  PressableProps,
  'aria-checked' | 'aria-selected' | 'aria-expanded' | 'aria-busy' | 'role' | 'hitSlop' | 'onLayout'
>;

export interface RippleTouchableProps extends AriaState {
  /** Gets no event: a handler whose inputs are optional would take it for one of them. */
  onPress?: () => void;
  onPressIn?: () => void;
  onPressOut?: () => void;
  onLongPress?: () => void;
  disabled?: boolean;
  /** "dark": a dark tint, for light grounds; anything else: a light one. */
  theme?: string;
  rippleOpacity?: number;
  style?: StyleProp<ViewStyle>;
  accessibilityLabel?: string;
  /** What screen readers say when it differs from the label. */
  spokenLabel?: string;
  accessible?: boolean;
  ref?: Ref<View>;
  children?: ReactNode;
}

interface PressState {
  pressed: boolean;
  /** Known in browsers only. */
  hovered?: boolean;
}

const isAndroid = Platform.OS === 'android';

/** The touch area of every control: answers a press with the platform's ripple, or with a tint where there is none. */
export const RippleTouchable = ({
  onPress,
  onLongPress,
  disabled = false,
  theme = 'dark',
  rippleOpacity = 0.1,
  style,
  accessibilityLabel,
  spokenLabel,
  accessible = true,
  role = 'button',
  children,
  ...rest
}: RippleTouchableProps) => {
  const tint = ColorsHelper.get(theme === 'dark' ? 'color_interaction_hover_dark' : 'color_typography_negative');
  const content = ({ pressed, hovered }: PressState) => (
    <>
      {children}
      {!isAndroid && !disabled && (pressed || hovered) && (
        <View
          aria-hidden
          style={[
            styles.tint,
            {
              backgroundColor: tint,
              opacity: pressed ? rippleOpacity : rippleOpacity / 2,
              borderRadius: StyleSheet.flatten(style)?.borderRadius,
            },
          ]}
        />
      )}
    </>
  );
  return (
    <Pressable
      {...rest}
      {...controlProperties(accessibilityLabel, spokenLabel)}
      {...(accessible ? pressKeys(role, disabled ? undefined : onPress) : { tabIndex: -1 as const })}
      accessible={accessible}
      role={accessible ? role : undefined}
      disabled={disabled}
      aria-disabled={disabled || undefined}
      onPress={onPress && (() => onPress())}
      onLongPress={onLongPress && (() => onLongPress())}
      android_ripple={isAndroid ? { color: ColorsHelper.withAlpha(tint, rippleOpacity), foreground: true } : undefined}
      style={isAndroid ? [style, styles.clipped] : style}
    >
      {content}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  tint: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  clipped: { overflow: 'hidden' },
});
