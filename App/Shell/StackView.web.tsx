import type { NativeStackView } from '@react-navigation/native-stack';
import { type ComponentProps, type ReactNode, useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { focusScreen, screenProperties } from 'App/Components/Accessibility/focusScreen.web';
import { isMotionReduced } from 'App/Components/hooks/useReducedMotion.web';
import { Locales } from 'App/Platform/Locales';

type StackViewProps = Pick<ComponentProps<typeof NativeStackView>, 'state' | 'descriptors'>;

const enterFrom = (transform: string) =>
  ({
    animationKeyframes: { '0%': { opacity: 0, transform }, '100%': { opacity: 1, transform: 'none' } },
    animationDuration: '0.22s',
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

interface ScreenProps {
  isOnTop: boolean;
  entrance: ViewStyle | false;
  render: (() => ReactNode) | undefined;
}

/**
 * It slides in once: when the learner returns to it, it is there. One that a start has put below another is drawn when she comes
 * to it.
 */
const Screen = ({ isOnTop, entrance, render }: ScreenProps) => {
  const [isNew, setIsNew] = useState(isOnTop);
  const [wasOnTop, setWasOnTop] = useState(isOnTop);
  if (isNew && !isOnTop) setIsNew(false);
  if (isOnTop && !wasOnTop) setWasOnTop(true);
  return (
    <View {...screenProperties} style={[styles.screen, isNew && entrance, !isOnTop && styles.hidden]}>
      {(isOnTop || wasOnTop) && render?.()}
    </View>
  );
};

/** How close in time and place the two are. Whoever goes back several screens presses more slowly. */
const DOUBLE_PRESS = { ms: 250, points: 40 };

/** The second press of a double press is lost when the first has led to another screen, on or back. */
const useWholePresses = (topKey: string | undefined) => {
  const last = useRef({ topKey, time: -Infinity, x: 0, y: 0 });
  useEffect(() => {
    const onClick = (event: PointerEvent) => {
      const { timeStamp: time, clientX: x, clientY: y, detail: presses, pointerType } = event;
      // Keys have no place.
      if (presses === 0) return;
      const before = last.current;
      last.current = { topKey, time, x, y };
      const isClose =
        time < before.time + DOUBLE_PRESS.ms && Math.hypot(x - before.x, y - before.y) < DOUBLE_PRESS.points;
      // Browsers count those of a mouse, but not those of every finger.
      const isSecond = isClose && (presses > 1 || pointerType !== 'mouse');
      if (isSecond && before.topKey !== topKey) event.stopPropagation();
    };
    document.addEventListener('click', onClick, true);
    return () => document.removeEventListener('click', onClick, true);
  }, [topKey]);
};

/** The browser's stack: only the top screen shows; the ones below keep their state. */
export const StackView = ({ state, descriptors }: StackViewProps) => {
  const topKey = state.routes[state.index]?.key;
  useEffect(focusScreen, [topKey]);
  useWholePresses(topKey);
  const fromTheSide = Locales.isRightToLeft() ? styles.fromTheLeft : styles.fromTheRight;
  return (
    <>
      {state.routes.map(({ key }, index) => {
        const descriptor = descriptors[key];
        const animation = descriptor?.options.animation;
        const slidesIn = index > 0 && animation !== 'none' && !isMotionReduced();
        return (
          <Screen
            key={key}
            isOnTop={index === state.index}
            entrance={slidesIn && (animation === 'slide_from_bottom' ? styles.fromBelow : fromTheSide)}
            render={descriptor?.render}
          />
        );
      })}
    </>
  );
};

const styles = StyleSheet.create({
  screen: StyleSheet.absoluteFill,
  fromTheRight: enterFrom('translateX(32px)'),
  fromTheLeft: enterFrom('translateX(-32px)'),
  fromBelow: enterFrom('translateY(48px)'),
  hidden: { display: 'none' },
});
