import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import { afterNextFrame } from 'App/Utils/afterNextFrame';

export const LOADER_HOLD = 500;
export const LOADER_FADE = 300;

/** `returning` lasts one frame: the loader is there again, unseen, and fades in from that. */
export type LoaderPhase = 'shown' | 'leaving' | 'gone' | 'returning';

/**
 * The loader is up from the first frame and covers the screens while the start-up tasks run. `startLottieAnimation`
 * shows it again later; `onGone` is called whenever it has gone.
 */
export const useStartUpLoader = (onGone: () => void) => {
  const [phase, setPhase] = useState<LoaderPhase>('shown');
  const leave = useEffectEvent(() => {
    onGone();
    setPhase('gone');
  });

  useEffect(() => {
    if (phase === 'returning') afterNextFrame(() => setPhase((now) => (now === 'returning' ? 'shown' : now)));
    if (phase !== 'leaving') return undefined;
    const timer = setTimeout(() => leave(), LOADER_HOLD + LOADER_FADE);
    return () => clearTimeout(timer);
  }, [phase]);

  const startLottieAnimation = useCallback(() => setPhase((now) => (now === 'gone' ? 'returning' : 'shown')), []);
  const stopLottieAnimation = useCallback(() => setPhase((now) => (now === 'gone' ? now : 'leaving')), []);

  return { phase, startLottieAnimation, stopLottieAnimation };
};
