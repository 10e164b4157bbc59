import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

interface PressScaleProps {
  pressed: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

// The browser animates by itself: an animation of ours in each of hundreds of cards would cost more than the card.
const transition = {
  transitionProperty: 'transform',
  transitionDuration: '200ms',
  transitionTimingFunction: 'ease-out',
};

const styles = StyleSheet.create({
  surface: transition as ViewStyle,
  pressed: { transform: [{ scale: 0.98 }] },
});

export const PressScale = ({ pressed, style, children }: PressScaleProps) => (
  <View style={[style, styles.surface, pressed && styles.pressed]}>{children}</View>
);
