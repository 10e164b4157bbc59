import { useCallback, useRef, useState } from 'react';
import { Animated } from 'react-native';

import { nativeDriver } from 'App/Components/usePresence';

const HOLD = 500;
const FADE = 300;

/**
 * The loader is up from the first frame and covers the screens while the start-up tasks run. `startLottieAnimation`
 * shows it again later; `onGone` is called whenever it has gone.
 */
export const useStartUpLoader = (onGone: () => void) => {
  const [state, setState] = useState<'shown' | 'leaving' | 'gone'>('shown');
  const [opacity] = useState(() => new Animated.Value(1));
  const exit = useRef<Animated.CompositeAnimation>(undefined);

  const startLottieAnimation = useCallback(() => {
    exit.current?.stop();
    exit.current = undefined;
    setState('shown');
    Animated.timing(opacity, { toValue: 1, duration: FADE, useNativeDriver: nativeDriver }).start();
  }, [opacity]);

  const stopLottieAnimation = useCallback(() => {
    if (exit.current) return;
    setState('leaving');
    exit.current = Animated.sequence([
      Animated.delay(HOLD),
      Animated.timing(opacity, { toValue: 0, duration: FADE, useNativeDriver: nativeDriver }),
    ]);
    exit.current.start(({ finished }) => {
      if (!finished) return;
      onGone();
      setState('gone');
    });
  }, [opacity, onGone]);

  return { state, opacity, startLottieAnimation, stopLottieAnimation };
};
