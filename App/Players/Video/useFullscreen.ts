import { useEffect } from 'react';
import { useWindowDimensions } from 'react-native';

import { Orientation } from 'App/Platform/Orientation';
import type { OrientationName } from 'App/Platform/Orientation/types';

import type { FullscreenOptions } from './useFullscreen.types';

const lockTo = (side: OrientationName) => {
  if (side === 'LANDSCAPE-LEFT') Orientation.lockToLandscapeLeft();
  else if (side === 'LANDSCAPE-RIGHT') Orientation.lockToLandscapeRight();
  else Orientation.lockToPortrait();
};

/**
 * A video is in full screen while the screen lies on its side. The screen follows the device, and the video's button
 * turns it however the device is held. Whatever comes next sets its own lock.
 */
export const useFullscreen = ({ isActive = true, beginsUpright = false }: FullscreenOptions = {}) => {
  const { width, height } = useWindowDimensions();
  const fullscreen = isActive && width > height;
  useEffect(() => {
    if (!isActive) return undefined;
    // The first report tells how the device is held, not that it was turned.
    let isIgnored = beginsUpright;
    return Orientation.addDeviceListener((side) => {
      if (!isIgnored) lockTo(side);
      isIgnored = false;
    });
  }, [isActive, beginsUpright]);
  return { fullscreen, onFullscreen: () => lockTo(fullscreen ? 'PORTRAIT' : 'LANDSCAPE-LEFT') };
};
