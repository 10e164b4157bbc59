import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

const listeners = new Set<() => void>();
/** Not known until somebody asks: the loader of the start does. */
let isReduced: boolean | undefined;

const keep = (wish: boolean) => {
  isReduced = wish;
  for (const listener of listeners) listener();
};

/** Whether the reader has told the device that motion disturbs them, for an animation that starts now. */
export const isMotionReduced = (): boolean => {
  if (isReduced === undefined) {
    isReduced = false;
    AccessibilityInfo.addEventListener('reduceMotionChanged', keep);
    void AccessibilityInfo.isReduceMotionEnabled().then(keep);
  }
  return isReduced;
};

const listen = (onChange: () => void) => {
  listeners.add(onChange);
  return () => listeners.delete(onChange);
};

export const useReducedMotion = (): boolean => useSyncExternalStore(listen, isMotionReduced);
