import type { ReactNode } from 'react';
import { Animated } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { usePresence } from '../hooks/usePresence';

interface ZoomVisibilityViewProps {
  visible: boolean;
  /** Size from which the child grows, as a share of its own. */
  zoom?: number;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Its child grows into view and shrinks out of it; hidden, it takes no presses. */
export const ZoomVisibilityView = ({ visible, zoom = 0.6, style, children }: ZoomVisibilityViewProps) => {
  const { progress, present } = usePresence(visible, 200, 150);
  if (!present) return null;
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [zoom, 1] });
  return (
    <Animated.View
      style={[style, { opacity: progress, transform: [{ scale }], pointerEvents: visible ? 'auto' : 'none' }]}
    >
      {children}
    </Animated.View>
  );
};
