import { useEffect, useState } from 'react';
import { Animated } from 'react-native';

import type { GlideProps } from './Glide.types';

const useGliding = (toValue: number, duration: number) => {
  const [value] = useState(() => new Animated.Value(toValue));
  useEffect(() => {
    const animation = Animated.timing(value, { toValue, duration, useNativeDriver: true });
    animation.start();
    return () => animation.stop();
  }, [value, toValue, duration]);
  return value;
};

export const Glide = ({ opacity = 1, translateX = 0, translateY = 0, duration, style, ...props }: GlideProps) => {
  const gliding = {
    opacity: useGliding(opacity, duration),
    transform: [{ translateX: useGliding(translateX, duration) }, { translateY: useGliding(translateY, duration) }],
  };
  return <Animated.View {...props} style={[style, gliding]} />;
};
