import { useEffect, useState } from 'react';
import { Animated, Easing, Platform } from 'react-native';

export const useNativeDriver = Platform.OS !== 'web';

/**
 * Runs from 0 to 1 while `visible` and back to 0 afterwards. `present` stays true until the way back is over, so that
 * the view can be left out after its exit; `onGone` is called then.
 */
export const usePresence = (visible: boolean, enterMs: number, exitMs: number, onGone?: () => void) => {
  const [progress] = useState(() => new Animated.Value(visible && enterMs === 0 ? 1 : 0));
  const [present, setPresent] = useState(visible);
  if (visible && !present) setPresent(true);

  useEffect(() => {
    if (!present) return undefined;
    const animation = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: visible ? enterMs : exitMs,
      easing: visible ? Easing.out(Easing.cubic) : Easing.in(Easing.quad),
      useNativeDriver,
    });
    animation.start(({ finished }) => {
      if (!finished || visible) return;
      setPresent(false);
      onGone?.();
    });
    return () => animation.stop();
    // A new `onGone` must not start the animation again.
    // oxlint-disable-next-line react-hooks/exhaustive-deps
  }, [visible, present]);

  return { progress, present };
};
