import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';

import { loadingProperties } from 'App/Components/Accessibility/properties';
import { Ring, SpinnerRing } from 'App/Components/Feedback/Spinner';
import { ElevationStyles } from 'App/Components/shared/ElevationStyles';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { Radius } from 'App/Theme/Metrics';

import type { PullToRefreshProps } from './types';

const SIZE = 40;
/** How far the sign comes down, and how far it has to for a refresh. */
const REACH = 72;

/** What phones have built in: the list, drawn down at its top, shows a sign that turns until the refresh is over. */
export const PullToRefresh = ({ refreshing, onRefresh, style, children }: PullToRefreshProps) => {
  const area = useRef<View>(null);
  const [pull] = useState(() => new Animated.Value(0));
  const settle = (toValue: number) => Animated.timing(pull, { toValue, duration: 200, useNativeDriver: false }).start();
  const release = useEffectEvent((distance: number) => {
    // It comes down again as soon as a refresh is under way.
    settle(refreshing ? REACH : 0);
    if (distance >= REACH) onRefresh();
  });
  const follow = useEffectEvent((isRefreshing: boolean) => settle(isRefreshing ? REACH : 0));
  useEffect(() => follow(refreshing), [refreshing]);

  useEffect(() => {
    // In the browser a view is an element.
    const element = area.current as unknown as HTMLElement | null;
    if (!element) return undefined;
    let start: number | undefined;
    let distance = 0;
    const isAtTop = (target: EventTarget | null) => {
      for (
        let node = target instanceof Element ? target : null;
        node && node !== element.parentElement;
        node = node.parentElement
      ) {
        if (node.scrollTop > 0) return false;
      }
      return true;
    };
    const onStart = ({ touches, target }: TouchEvent) => {
      start = touches.length === 1 && isAtTop(target) ? touches[0]?.clientY : undefined;
      distance = 0;
    };
    const onMove = (event: TouchEvent) => {
      if (start === undefined) return;
      distance = Math.max(0, Math.min(((event.touches[0]?.clientY ?? start) - start) / 2, REACH * 1.3));
      // A finger that goes up first scrolls the page; any other pulls, and the browser must leave it to us.
      if (distance === 0) start = undefined;
      else if (event.cancelable) event.preventDefault();
      pull.setValue(distance);
    };
    const onEnd = () => {
      if (distance > 0) release(distance);
      start = undefined;
    };
    const listening = new AbortController();
    const options = { passive: true, signal: listening.signal };
    element.addEventListener('touchstart', onStart, options);
    element.addEventListener('touchmove', onMove, { ...options, passive: false });
    element.addEventListener('touchend', onEnd, options);
    element.addEventListener('touchcancel', onEnd, options);
    // Else the browser would load the whole client anew.
    if (element.firstElementChild instanceof HTMLElement)
      element.firstElementChild.style.overscrollBehaviorY = 'contain';
    return () => listening.abort();
  }, [pull]);

  // What turns unseen keeps the browser drawing all the time.
  const Sign = refreshing ? SpinnerRing : Ring;
  return (
    <View ref={area} style={[style, styles.area]}>
      {children}
      <Animated.View
        {...loadingProperties()}
        aria-hidden={!refreshing}
        style={[
          styles.sign,
          ElevationStyles.get(2),
          {
            backgroundColor: ColorsHelper.get('color_layout_surface'),
            transform: [{ translateY: Animated.subtract(pull, SIZE + 8) }],
          },
        ]}
      >
        <Sign size={20} thickness={3} color={ColorsHelper.get('color_accent_primary')} />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  sign: {
    position: 'absolute',
    top: 0,
    alignSelf: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: Radius.radius_pill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
