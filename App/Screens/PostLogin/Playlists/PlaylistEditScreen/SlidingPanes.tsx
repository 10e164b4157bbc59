import { type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';

import { nativeDriver } from 'App/Components/hooks/usePresence';
import { isMotionReduced } from 'App/Components/hooks/useReducedMotion';
import { Locales } from 'App/Platform/Locales';

const SLIDE_MS = 250;

/** Shows the child at `index`. The one before it slides out as it slides in, and is then dropped. */
export const SlidingPanes = ({ index, children }: { index: number; children: readonly ReactNode[] }) => {
  const { width } = useWindowDimensions();
  const [slide, setSlide] = useState<{ from?: number; to: number }>({ to: index });
  if (slide.to !== index) setSlide({ from: slide.to, to: index });
  const { from, to } = slide;

  const progress = useMemo(() => new Animated.Value(slide.from === undefined ? 1 : 0), [slide]);
  useEffect(() => {
    if (from === undefined) return undefined;
    const animation = Animated.timing(progress, {
      toValue: 1,
      duration: isMotionReduced() ? 0 : SLIDE_MS,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: nativeDriver,
    });
    animation.start(({ finished }) => finished && setSlide({ to }));
    return () => animation.stop();
  }, [progress, from, to]);

  const distance = to > (from ?? to) === Locales.isRightToLeft() ? -width : width;
  const between = (start: number, end: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [start, end] });
  const coming = { opacity: progress, transform: [{ translateX: between(distance, 0) }] };
  const going = { opacity: between(1, 0), transform: [{ translateX: between(0, -distance) }] };

  return (
    <View role="tabpanel" style={styles.frame}>
      {(from === undefined ? [to] : [from, to]).map((place) => (
        <Animated.View
          key={place}
          aria-hidden={place === from}
          style={[StyleSheet.absoluteFill, place === to ? coming : going]}
        >
          {children[place]}
        </Animated.View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
