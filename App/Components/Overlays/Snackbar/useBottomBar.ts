import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useSnackbarContext } from './context';

/** Gives the `onLayout` of a bar at the bottom of a screen, which no message may cover while the screen is in view. */
export const useBottomBar = () => {
  const { keepClearOf } = useSnackbarContext();
  const isFocused = useIsFocused();
  const [height, setHeight] = useState(0);
  useEffect(() => (isFocused && height > 0 ? keepClearOf(height) : undefined), [keepClearOf, isFocused, height]);
  return useCallback(({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height), []);
};
