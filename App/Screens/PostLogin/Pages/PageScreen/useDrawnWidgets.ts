import { useDeferredValue, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';

import type { PlacedWidget } from './PageWidget';

/** As many as a phone's screen usually has room for. */
const FIRST_WIDGETS = 3;

/**
 * At a start the loader waits for requests that must not queue behind what nobody sees: until it has gone, a page draws
 * only the widgets that fill the screen.
 */
export const useDrawnWidgets = (widgets: readonly PlacedWidget[]) => {
  const { height } = useWindowDimensions();
  const isStarting = useAppSelector(AppConfigReducerSelectors.isInitialLottieVisible);
  const areAllDrawn = useDeferredValue(!isStarting);
  const [count, setCount] = useState(FIRST_WIDGETS);
  return {
    drawnWidgets: areAllDrawn ? widgets : widgets.slice(0, count),
    onContentSizeChange: (_width: number, contentHeight: number) => {
      if (!areAllDrawn && contentHeight < height && count < widgets.length) setCount(count + 1);
    },
  };
};
