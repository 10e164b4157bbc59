import { useEffect, useMemo, useState } from 'react';
import { Dimensions, Platform, useWindowDimensions } from 'react-native';

import { getCardFontScale } from 'App/Pages/Cards/cardMetrics';
import { Orientation } from 'App/Platform/Orientation';
import type { OrientationName } from 'App/Platform/Orientation/types';

import { getLayoutParams } from './layoutParams';
import type { LayoutParams, Size } from './layoutParams';

const isPortrait = (orientation: string): boolean =>
  orientation === 'PORTRAIT' || orientation === 'PORTRAIT-UPSIDEDOWN';

const isSameSize = (one: Size, other: Size) =>
  Math.min(one.width, one.height) === Math.min(other.width, other.height) &&
  Math.max(one.width, one.height) === Math.max(other.width, other.height);

/**
 * While an iPhone or iPad is being turned, the window may still have its old proportions: its height is then the width to be.
 * A window that shares the screen with another app keeps its own proportions, however the device is held.
 */
export const getEffectiveWidth = (window: Size, screen: Size, orientation: OrientationName | undefined): number => {
  const isTurning =
    orientation !== undefined && isPortrait(orientation) !== window.height > window.width && isSameSize(window, screen);
  return isTurning ? window.height : window.width;
};

const useOrientationOnIOS = () => {
  const [orientation, setOrientation] = useState<OrientationName>();
  useEffect(() => {
    if (Platform.OS !== 'ios') return undefined;
    let isGone = false;
    const stop = Orientation.addListener(setOrientation);
    void Orientation.getCurrent().then((current) => {
      if (!isGone) setOrientation((known) => known ?? current);
    });
    return () => {
      isGone = true;
      stop();
    };
  }, []);
  return orientation;
};

/** The measures for the window as it is now. */
export const useLayoutParams = (): LayoutParams => {
  const window = useWindowDimensions();
  const width = getEffectiveWidth(window, Dimensions.get('screen'), useOrientationOnIOS());
  const textScale = getCardFontScale(window.fontScale);
  return useMemo(() => getLayoutParams(width, textScale), [width, textScale]);
};
