import { View, type ViewStyle } from 'react-native';

import { isMotionReduced } from '../hooks/useReducedMotion';
import type { GlideProps } from './Glide.types';

// The browser's own transition goes on while scripts are busy, and the first screen needs no `Animated` for it.
export const Glide = ({
  opacity = 1,
  translateX = 0,
  translateY = 0,
  duration,
  delay = 0,
  style,
  ...props
}: GlideProps) => {
  const gliding = {
    opacity,
    transform: `translate(${translateX}px, ${translateY}px)`,
    transitionProperty: 'opacity, transform',
    transitionDuration: `${isMotionReduced() ? 0 : duration}ms`,
    transitionDelay: `${delay}ms`,
  };
  return <View {...props} style={[style, gliding as ViewStyle]} />;
};
