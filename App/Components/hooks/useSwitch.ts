import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { nativeDriver } from './usePresence';
import { isMotionReduced } from './useReducedMotion';

/** 1 while `on`, else 0, with a way between them when it changes; what is first drawn stands still. Heights need `useNativeDriver` false. */
export const useSwitch = (on: boolean, ms: number, useNativeDriver = nativeDriver) => {
  const [progress] = useState(() => new Animated.Value(on ? 1 : 0));
  const last = useRef(on);
  useEffect(() => {
    if (last.current === on) return undefined;
    last.current = on;
    const animation = Animated.timing(progress, {
      toValue: on ? 1 : 0,
      duration: isMotionReduced() ? 0 : ms,
      easing: Easing.out(Easing.cubic),
      useNativeDriver,
    });
    animation.start();
    return () => animation.stop();
  }, [progress, on, ms, useNativeDriver]);
  return progress;
};
