import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useSnackbarContext } from './context';

/** As `useIsFocused`, but also outside of a screen, where the gallery draws. */
const useIsInView = () => {
  const navigation = useContext(NavigationContext);
  const subscribe = useCallback(
    (onChange: () => void) => {
      const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)];
      return () => stops.forEach((stop) => stop?.());
    },
    [navigation],
  );
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
};

/**
 * Gives the `onLayout` of a bar at the bottom of a screen, which no message may cover while the screen is in view.
 * `roomBelow` is what lies between the bar and the window's lower edge.
 */
export const useBottomBar = (roomBelow = 0) => {
  const { keepClearOf } = useSnackbarContext();
  const isInView = useIsInView();
  const [height, setHeight] = useState(0);
  useEffect(
    () => (isInView && height > 0 ? keepClearOf(height + roomBelow) : undefined),
    [keepClearOf, isInView, height, roomBelow],
  );
  return useCallback(({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height), []);
};
