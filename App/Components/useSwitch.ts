import { useEffect, useRef, useState } from 'react';
import { Animated, Easing } from 'react-native';

import { nativeDriver } from './usePresence';

/** 1 while `on`, else 0, with a way between them when it changes; what is first drawn stands still. */
export const useSwitch = (on: boolean, ms: number) => {
  const [progress] = useState(() => new Animated.Value(on ? 1 : 0));
  const last = useRef(on);
  useEffect(() => {
    if (last.current === on) return undefined;
    last.current = on;
    const animation = Animated.timing(progress, { toValue: on ? 1 : 0, duration: ms, easing: Easing.out(Easing.cubic), useNativeDriver: nativeDriver });
    animation.start();
    return () => animation.stop();
  }, [progress, on, ms]);
  return progress;
};
