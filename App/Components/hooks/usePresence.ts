import { useEffect, useEffectEvent, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

import { isMotionReduced } from './useReducedMotion';

/** Browsers have no driver of their own and would warn about it. */
export const nativeDriver = Platform.OS !== 'web';

/** What an ease-out has done after one frame: an entering view shows in the frame of the press, not in the next. */
const FIRST_FRAME = 0.1;

/**
 * Runs from 0 to 1 while `visible` and back to 0 afterwards. `present` stays true until the way back is over, so that
 * the view can be left out after its exit; `onGone` is called then. It jumps for readers whom motion disturbs.
 */
export const usePresence = (visible: boolean, enterMs: number, exitMs: number, onGone?: () => void) => {
  const [progress] = useState(() => new Animated.Value(FIRST_FRAME));
  const [present, setPresent] = useState(visible);
  if (visible && !present) setPresent(true);
  const leave = useEffectEvent(() => {
    setPresent(false);
    progress.setValue(FIRST_FRAME);
    onGone?.();
  });

  useEffect(() => {
    if (!present) return undefined;
    const animation = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: isMotionReduced() ? 0 : visible ? enterMs : exitMs,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver: nativeDriver,
    });
    animation.start(({ finished }) => {
      if (finished && !visible) leave();
    });
    return () => animation.stop();
  }, [progress, visible, present, enterMs, exitMs]);

  return { progress, present };
};
