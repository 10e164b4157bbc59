import { useState } from 'react';

import { useLatest } from './useLatest';

/** Calls `run` once there has been no call for `delay` milliseconds, even when the component is gone by then. */
export const useDelayedCall = <Args extends unknown[]>(run: (...args: Args) => void, delay: number) => {
  const latest = useLatest(run);
  const [delayed] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = () => clearTimeout(timer);
    const call = (...args: Args) => {
      cancel();
      timer = setTimeout(() => latest.current(...args), delay);
    };
    return { call, cancel };
  });
  return delayed;
};
