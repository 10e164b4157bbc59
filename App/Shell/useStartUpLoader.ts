import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { afterNextFrame } from 'App/Utils/Basics/afterNextFrame';
import { look } from 'App/Utils/Basics/look';

/** Its work done, the loader stays for a moment, and then fades. */
export const LOADER_HOLD = 500;
export const LOADER_FADE = 300;

/** In their order. `returning`: for one frame it is back unseen, to fade in from there. */
export type LoaderPhase = 'shown' | 'leaving' | 'gone' | 'returning';

interface Loader {
  phase: LoaderPhase;
  /** That of the texts and colours when the loader came. */
  revision: number;
  /** Grows when they have changed below it: the screens are drawn anew there, where nobody types, and never else. */
  drawing: number;
}

const withPhase =
  (getNext: (phase: LoaderPhase) => LoaderPhase) =>
  (loader: Loader): Loader => {
    const phase = getNext(loader.phase);
    if (phase === loader.phase) return loader;
    const isCovered = loader.phase === 'shown';
    const hasChanged = isCovered && loader.revision !== look.revision;
    return {
      phase,
      revision: isCovered ? loader.revision : look.revision,
      drawing: loader.drawing + (hasChanged ? 1 : 0),
    };
  };

const stop = withPhase((phase) => {
  if (phase === 'returning') return 'gone';
  return phase === 'shown' ? 'leaving' : phase;
});

/**
 * The loader is up from the first frame and covers the screens while the start-up tasks run. `startLottieAnimation`
 * shows it again later; `onGone` is called whenever it has faded out.
 */
export const useStartUpLoader = (onGone: () => void) => {
  const [{ phase, drawing }, setLoader] = useState<Loader>(() => ({
    phase: 'shown',
    revision: look.revision,
    drawing: 0,
  }));
  // The time counts from the call: at a start, much else is drawn before the new phase.
  const stoppedAt = useRef(0);

  const end = useEffectEvent(() => {
    // Unless it has been called back meanwhile.
    setLoader(withPhase((now) => (now === 'leaving' ? 'gone' : now)));
    // What else is drawn then doesn't hold it up.
    afterNextFrame(onGone);
  });

  useEffect(() => {
    if (phase === 'returning')
      afterNextFrame(() => setLoader(withPhase((now) => (now === 'returning' ? 'shown' : now))));
    if (phase !== 'leaving') return undefined;
    const timer = setTimeout(() => end(), stoppedAt.current + LOADER_HOLD + LOADER_FADE - performance.now());
    return () => clearTimeout(timer);
  }, [phase]);

  const startLottieAnimation = useCallback(
    () => setLoader(withPhase((now) => (now === 'gone' ? 'returning' : 'shown'))),
    [],
  );
  const stopLottieAnimation = useCallback(() => {
    stoppedAt.current = performance.now();
    setLoader(stop);
  }, []);

  return { phase, drawing, startLottieAnimation, stopLottieAnimation };
};
