import { useCallback } from 'react';

import { useLatest } from './useLatest';

/** A handler that stays the same function and always calls the newest one: handing it on draws nothing again. */
export const useSteady = <Args extends unknown[]>(
  handler: ((...args: Args) => void) | undefined,
): ((...args: Args) => void) => {
  const latest = useLatest(handler);
  return useCallback((...args: Args) => latest.current?.(...args), [latest]);
};
