import { useEffect, useId } from 'react';

import { KeepAwake } from 'App/Platform/KeepAwake';
import { useLeave } from 'App/Skeleton/useLeave';

/** Keeps the display on while a player is open, and gives the way out. */
export const usePlayerScreen = () => {
  const owner = useId();
  useEffect(() => {
    KeepAwake.activate(owner);
    return () => KeepAwake.deactivate(owner);
  }, [owner]);
  return useLeave();
};
