import { useEffect, useState } from 'react';
import type { PropsWithChildren } from 'react';
import { Animated, Easing } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';

/** Placeholders in it breathe softly while their content loads. */
export const Shimmer = ({ style, children }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => {
  const [breath] = useState(() => new Animated.Value(1));
  useEffect(() => {
    const to = (toValue: number) =>
      Animated.timing(breath, { toValue, duration: 800, easing: Easing.inOut(Easing.quad), useNativeDriver: true });
    const animation = Animated.loop(Animated.sequence([to(0.45), to(1)]));
    animation.start();
    return () => animation.stop();
  }, [breath]);
  return (
    <Animated.View {...loadingProperties()} style={[style, { opacity: breath }]}>
      {children}
    </Animated.View>
  );
};
