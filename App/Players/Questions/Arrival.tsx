import { type PropsWithChildren, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';

import { focusScreen } from 'App/Components/Accessibility/focusScreen';
import { nativeDriver } from 'App/Components/hooks/usePresence';

/** Fades every view but the first in, and catches the keyboard, whose button has gone with the view before. */
export const Arrival = ({ view, children }: PropsWithChildren<{ view: string | number }>) => {
  const [opacity] = useState(() => new Animated.Value(1));
  const last = useRef(view);
  useLayoutEffect(() => {
    if (last.current === view) return;
    last.current = view;
    focusScreen();
    opacity.setValue(0);
    const easing = Easing.in(Easing.ease);
    Animated.timing(opacity, { toValue: 1, duration: 250, easing, useNativeDriver: nativeDriver }).start();
  }, [view, opacity]);
  return <Animated.View style={[styles.fill, { opacity }]}>{children}</Animated.View>;
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
