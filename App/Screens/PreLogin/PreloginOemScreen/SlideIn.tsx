import { type PropsWithChildren, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, type ViewStyle } from 'react-native';

import { nativeDriver } from 'App/Components/hooks/usePresence';
import { isMotionReduced } from 'App/Components/hooks/useReducedMotion';

const DISTANCE = 64;

/** Brings its content in from below, once. */
export const SlideIn = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = Animated.timing(progress, {
      toValue: 1,
      delay: 50,
      duration: isMotionReduced() ? 0 : 500,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: nativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [progress]);
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [DISTANCE, 0] });
  return <Animated.View style={[style, { opacity: progress, transform: [{ translateY }] }]}>{children}</Animated.View>;
};
