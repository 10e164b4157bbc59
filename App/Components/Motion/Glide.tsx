import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import { isMotionReduced } from '../hooks/useReducedMotion';
import type { GlideProps } from './Glide.types';

const useGliding = (toValue: number, { duration, delay }: { duration: number; delay: number }) => {
  const [value] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const animation = Animated.timing(value, {
      toValue,
      duration: isMotionReduced() ? 0 : duration,
      delay,
      useNativeDriver: true,
    });
    animation.start();
    return () => animation.stop();
  }, [value, toValue, duration, delay]);
  return value;
};

export const Glide = ({
  opacity = 1,
  translateX = 0,
  translateY = 0,
  duration,
  delay = 0,
  style,
  ...props
}: GlideProps) => {
  const timing = { duration, delay };
  const gliding = {
    opacity: useGliding(opacity, timing),
    transform: [{ translateX: useGliding(translateX, timing) }, { translateY: useGliding(translateY, timing) }],
  };
  return <Animated.View {...props} style={[style, gliding]} />;
};
