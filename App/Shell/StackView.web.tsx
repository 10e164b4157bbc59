import type { NativeStackView } from '@react-navigation/native-stack';
import { type ComponentProps, type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { focusScreen, screenProperties } from 'App/Components/Accessibility/focusScreen.web';
import { isMotionReduced } from 'App/Components/hooks/useReducedMotion.web';
import { Locales } from 'App/Platform/Locales';

type StackViewProps = Pick<ComponentProps<typeof NativeStackView>, 'state' | 'descriptors'>;

const ENTRANCE = '0.22s';

const enterFrom = (transform: string) =>
  ({
    animationKeyframes: { '0%': { opacity: 0, transform }, '100%': { opacity: 1, transform: 'none' } },
    animationDuration: ENTRANCE,
    animationTimingFunction: 'ease-out',
  }) as ViewStyle;

/** A screen that a start has put below another is drawn when the learner comes to it. */
const Screen = ({ isOnTop, render }: { isOnTop: boolean; render: () => ReactNode }) => {
  const [wasOnTop, setWasOnTop] = useState(isOnTop);
  if (isOnTop && !wasOnTop) setWasOnTop(true);
  return (isOnTop || wasOnTop) && render();
};

/** Until a screen has arrived, a press on it is the second one on what has opened it. One that is returned to is there. */
const Shield = ({ isOnTop }: { isOnTop: boolean }) => {
  const [isNew, setIsNew] = useState(isOnTop);
  if (!isOnTop && isNew) setIsNew(false);
  return isNew && <View aria-hidden style={styles.shield} />;
};

/** The browser's stack: only the top screen shows; the ones below keep their state. */
export const StackView = ({ state, descriptors }: StackViewProps) => {
  const topKey = state.routes[state.index]?.key;
  useEffect(focusScreen, [topKey]);
  const fromTheSide = Locales.isRightToLeft() ? styles.fromTheLeft : styles.fromTheRight;
  return (
    <>
      {state.routes.map(({ key }, index) => {
        const descriptor = descriptors[key];
        const animation = descriptor?.options.animation;
        const slidesIn = index > 0 && animation !== 'none' && !isMotionReduced();
        return (
          <View
            key={key}
            {...screenProperties}
            style={[
              styles.screen,
              slidesIn && (animation === 'slide_from_bottom' ? styles.fromBelow : fromTheSide),
              index !== state.index && styles.hidden,
            ]}
          >
            {descriptor && <Screen isOnTop={index === state.index} render={descriptor.render} />}
            {slidesIn && <Shield isOnTop={index === state.index} />}
          </View>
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
  shield: {
    ...StyleSheet.absoluteFill,
    visibility: 'hidden',
    animationKeyframes: { '0%': { visibility: 'visible' }, '100%': { visibility: 'visible' } },
    animationDuration: ENTRANCE,
  } as ViewStyle,
});
