import { useEffect, useState } from 'react';
import type { PropsWithChildren } from 'react';
import { Animated, Easing } from 'react-native';

/** Turns its child round without end. */
export const Spin = ({ children }: PropsWithChildren) => {
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const animation = Animated.loop(
      Animated.timing(turn, { toValue: 1, duration: 900, easing: Easing.linear, useNativeDriver: true }),
    );
    animation.start();
    return () => animation.stop();
  }, [turn]);
  return (
    <Animated.View
      style={{ transform: [{ rotate: turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] }) }] }}
    >
      {children}
    </Animated.View>
  );
};
