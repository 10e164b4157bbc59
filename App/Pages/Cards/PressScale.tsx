import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { useSwitch } from 'App/Components/hooks/useSwitch';

interface PressScaleProps {
  pressed: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Gives way a little under the finger. */
export const PressScale = ({ pressed, style, children }: PressScaleProps) => {
  const progress = useSwitch(pressed, 200);
  return (
    <Animated.View
      style={[style, { transform: [{ scale: progress.interpolate({ inputRange: [0, 1], outputRange: [1, 0.98] }) }] }]}
    >
      {children}
    </Animated.View>
  );
};
