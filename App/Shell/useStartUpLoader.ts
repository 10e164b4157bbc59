import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { afterNextFrame } from 'App/Utils/Basics/afterNextFrame';

/** Its work done, the loader stays for a moment, and then fades. */
export const LOADER_HOLD = 500;
export const LOADER_FADE = 300;

/** In their order. `returning`: for one frame it is back unseen, to fade in from there. */
export type LoaderPhase = 'shown' | 'leaving' | 'gone' | 'returning';

const toStopped = (phase: LoaderPhase): LoaderPhase => {
  if (phase === 'returning') return 'gone';
  return phase === 'shown' ? 'leaving' : phase;
};

/**
 * The loader is up from the first frame and covers the screens while the start-up tasks run. `startLottieAnimation`
 * shows it again later; `onGone` is called whenever it has faded out.
 */
export const useStartUpLoader = (onGone: () => void) => {
  const [phase, setPhase] = useState<LoaderPhase>('shown');
  // The time counts from the call: at a start, much else is drawn before the new phase.
  const stoppedAt = useRef(0);

  const end = useEffectEvent(() => {
    // Unless it has been called back meanwhile.
    setPhase((now) => (now === 'leaving' ? 'gone' : now));
    // What else is drawn then doesn't hold it up.
    afterNextFrame(onGone);
  });

  useEffect(() => {
    if (phase === 'returning') afterNextFrame(() => setPhase((now) => (now === 'returning' ? 'shown' : now)));
    if (phase !== 'leaving') return undefined;
    const timer = setTimeout(() => end(), stoppedAt.current + LOADER_HOLD + LOADER_FADE - performance.now());
    return () => clearTimeout(timer);
  }, [phase]);

  const startLottieAnimation = useCallback(() => setPhase((now) => (now === 'gone' ? 'returning' : 'shown')), []);
  const stopLottieAnimation = useCallback(() => {
    stoppedAt.current = performance.now();
    setPhase(toStopped);
  }, []);

  return { phase, startLottieAnimation, stopLottieAnimation };
};
