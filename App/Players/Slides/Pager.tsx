import { type ReactNode, useLayoutEffect, useState } from 'react';
import { Animated, Easing, PanResponder, StyleSheet, View } from 'react-native';

import { useLatest } from 'App/Components/hooks/useLatest';
import { nativeDriver } from 'App/Components/hooks/usePresence';
import { isMotionReduced } from 'App/Components/hooks/useReducedMotion';
import { Locales } from 'App/Platform/Locales';

import { getPages, getSwipeStep, toPage } from './deckRules';

const TURN_MS = 220;
const SWIPE_START = 10;
/** Beyond the first and the last page the deck follows the finger only a little. */
const RESISTANCE = 0.25;

interface PagerProps {
  count: number;
  page: number;
  /** Whether the page slides in when it changes, or is there at once. */
  isAnimated: boolean;
  width: number;
  /** Asked when a finger moves: on an enlarged page it moves the picture instead. */
  maySwipe: () => boolean;
  onSwipe: (page: number) => void;
  renderPage: (page: number) => ReactNode;
}

/** Pages that lie further on are to the right, unless the client is read from there. */
const getForward = () => (Locales.isRightToLeft() ? -1 : 1);

const slideTo = (place: Animated.Value, page: number) =>
  Animated.timing(place, {
    toValue: page,
    duration: isMotionReduced() ? 0 : TURN_MS,
    easing: Easing.out(Easing.cubic),
    useNativeDriver: nativeDriver,
  }).start();

const createSwipe = (place: Animated.Value, latest: { current: PagerProps }) => {
  const toShare = (distance: number) => (-distance * getForward()) / latest.current.width;
  return PanResponder.create({
    onMoveShouldSetPanResponderCapture: (_, { dx, dy, numberActiveTouches }) =>
      numberActiveTouches === 1 && Math.abs(dx) > Math.max(SWIPE_START, Math.abs(dy)) && latest.current.maySwipe(),
    onPanResponderMove(_, { dx }) {
      const { page, count } = latest.current;
      const wanted = page + toShare(dx);
      const within = Math.max(0, Math.min(wanted, count - 1));
      place.setValue(within + (wanted - within) * RESISTANCE);
    },
    onPanResponderTerminationRequest: () => false,
    onPanResponderRelease(_, { dx, vx }) {
      const { page, count, onSwipe } = latest.current;
      const next = toPage(page + getSwipeStep(toShare(dx), -vx * getForward()), count);
      if (next === page) slideTo(place, page);
      else onSwipe(next);
    },
    onPanResponderTerminate: () => slideTo(place, latest.current.page),
  });
};

/** Shows one page, and holds only that and its two neighbours, however many there are. */
export const Pager = (props: PagerProps) => {
  const { count, page, isAnimated, width, renderPage } = props;
  const latest = useLatest(props);
  // In pages, so that a turned screen needs no correction.
  const [place] = useState(() => new Animated.Value(page));
  const [swipe] = useState(() => createSwipe(place, latest));
  useLayoutEffect(() => (isAnimated ? slideTo(place, page) : place.setValue(page)), [place, page, isAnimated]);

  const toOffset = (index: number) =>
    place.interpolate({ inputRange: [index - 1, index], outputRange: [width * getForward(), 0] });
  return (
    <View style={styles.fill} {...swipe.panHandlers}>
      {getPages(page - 1, page + 1, count).map((index) => (
        <Animated.View
          key={index}
          testID="slides-page"
          aria-hidden={index !== page}
          style={[StyleSheet.absoluteFill, { transform: [{ translateX: toOffset(index) }] }]}
        >
          {renderPage(index)}
        </Animated.View>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
