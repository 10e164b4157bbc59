import { useEffect, useMemo, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';

import { nativeDriver } from 'App/Components/hooks/usePresence';

/** How far the page scrolls while the bars fade in. */
const FADE_DISTANCE = 8;
/** So far before the bars, the texts on the picture begin to give way to them. */
const TEXTS_DISTANCE = 140;

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export interface Collapse {
  /** The offset at which the tabs reach the header bar. */
  start: number;
  offset: Animated.Value;
  /** Of the solid header bar and the pinned tabs. */
  opacity: Animated.AnimatedInterpolation<number>;
  onScroll: ScrollHandler;
}

/** Browsers draw an animated view anew for each value, so they get only the offsets that change something. */
const followInBrowser = (offset: Animated.Value, start: number): ScrollHandler => {
  let last: number | undefined;
  return ({ nativeEvent }) => {
    const y = nativeEvent.contentOffset.y;
    const next = y <= start - TEXTS_DISTANCE ? 0 : Math.min(y, start + FADE_DISTANCE);
    if (next !== last) offset.setValue(next);
    last = next;
  };
};

/** Ties the bars to the scrolling without any state: the layout and its owner are not drawn again for it. */
export const useCollapse = (start: number): Collapse => {
  const [offset] = useState(() => new Animated.Value(0));
  return useMemo(
    () => ({
      start,
      offset,
      opacity: offset.interpolate({
        inputRange: [start, start + FADE_DISTANCE],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
      onScroll: nativeDriver
        ? Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: true })
        : followInBrowser(offset, start),
    }),
    [offset, start],
  );
};

/** Whether the bars have begun to show. */
export const useIsCollapsed = ({ start, offset }: Collapse) => {
  const [isCollapsed, setIsCollapsed] = useState(false);
  useEffect(() => {
    const listener = offset.addListener(({ value }) => setIsCollapsed(value > start));
    return () => offset.removeListener(listener);
  }, [offset, start]);
  return isCollapsed;
};
