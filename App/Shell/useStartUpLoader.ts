import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { afterNextFrame } from 'App/Utils/Basics/afterNextFrame';

const HOLD = 500;
export const LOADER_FADE = 300;

/** In their order. `holding`: its work is done, but it stays a moment. `returning`: for one frame it is back unseen, to fade in from there. */
export type LoaderPhase = 'shown' | 'holding' | 'fading' | 'gone' | 'returning';

const toStopped = (phase: LoaderPhase): LoaderPhase => {
  if (phase === 'returning') return 'gone';
  return phase === 'shown' ? 'holding' : phase;
};

/**
 * The loader is up from the first frame and covers the screens while the start-up tasks run. `startLottieAnimation`
 * shows it again later; `onGone` is called whenever it has faded out.
 */
export const useStartUpLoader = (onGone: () => void) => {
  const [phase, setPhase] = useState<LoaderPhase>('shown');
  // The hold counts from the call: at a start, much else is drawn before the new phase.
  const stoppedAt = useRef(0);

  const moveOn = useEffectEvent(() => {
    if (phase === 'fading') onGone();
    const next = phase === 'holding' ? 'fading' : 'gone';
    // Unless it has been called back meanwhile.
    setPhase((now) => (now === phase ? next : now));
  });

  useEffect(() => {
    if (phase === 'returning') afterNextFrame(() => setPhase((now) => (now === 'returning' ? 'shown' : now)));
    if (phase !== 'holding' && phase !== 'fading') return undefined;
    const timer = setTimeout(
      () => moveOn(),
      phase === 'holding' ? stoppedAt.current + HOLD - performance.now() : LOADER_FADE,
    );
    return () => clearTimeout(timer);
  }, [phase]);

  const startLottieAnimation = useCallback(() => setPhase((now) => (now === 'gone' ? 'returning' : 'shown')), []);
  const stopLottieAnimation = useCallback(() => {
    stoppedAt.current = performance.now();
    setPhase(toStopped);
  }, []);

  return { phase, startLottieAnimation, stopLottieAnimation };
};
