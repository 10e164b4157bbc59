import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import type { GlideProps } from './Glide.types';

const useGliding = (toValue: number, duration: number, delay: number) => {
  const [value] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const animation = Animated.timing(value, { toValue, duration, delay, useNativeDriver: true });
    animation.start();
    return () => animation.stop();
  }, [value, toValue, duration, delay]);
  return value;
};

export const Glide = ({ opacity = 1, translateX = 0, duration, delay = 0, style, ...props }: GlideProps) => {
  const gliding = { opacity: useGliding(opacity, duration, delay), transform: [{ translateX: useGliding(translateX, duration, delay) }] };
  return <Animated.View {...props} style={[style, gliding]} />;
};
