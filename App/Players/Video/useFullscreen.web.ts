import { useEffect, useSyncExternalStore } from 'react';

import { Orientation } from 'App/Platform/Orientation';

import type { FullscreenOptions } from './useFullscreen.types';

const subscribe = (onChange: () => void) => {
  document.addEventListener('fullscreenchange', onChange);
  return () => document.removeEventListener('fullscreenchange', onChange);
};
const isFullscreen = () => !!document.fullscreenElement;
const ignoreRefusal = () => undefined;

const enter = () =>
  void document.documentElement.requestFullscreen?.().then(Orientation.lockToLandscapeLeft, ignoreRefusal);
const leave = () => {
  if (isFullscreen()) document.exitFullscreen().catch(ignoreRefusal);
};

/** A window cannot be turned, so the button gives the whole client the browser's full screen. */
export const useFullscreen = ({ isActive = true }: FullscreenOptions = {}) => {
  const fullscreen = useSyncExternalStore(subscribe, isFullscreen) && isActive;
  useEffect(() => (isActive ? leave : undefined), [isActive]);
  return { fullscreen, onFullscreen: fullscreen ? leave : enter };
};
