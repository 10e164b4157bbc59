import { useSyncExternalStore } from 'react';

const getWish = () => window.matchMedia('(prefers-reduced-motion: reduce)');

const listen = (onChange: () => void) => {
  const wish = getWish();
  wish.addEventListener('change', onChange);
  return () => wish.removeEventListener('change', onChange);
};

/** Whether the reader has told the browser that motion disturbs them, for an animation that starts now. */
export const isMotionReduced = (): boolean => getWish().matches;

export const useReducedMotion = (): boolean => useSyncExternalStore(listen, isMotionReduced);
