import { useEffect, useEffectEvent } from 'react';

/** Runs once, when the player mounts. */
export const useOnOpen = (run: () => void) => {
  const runNow = useEffectEvent(run);
  useEffect(() => {
    runNow();
  }, []);
};
