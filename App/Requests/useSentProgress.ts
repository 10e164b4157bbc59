import { useEffect, useEffectEvent } from 'react';

import { eventBus, SYNCHRONISATION } from 'App/Navigation/EventBus';

/** Tells when the platform has got what was learnt offline: what the page shows of it is then out of date. */
export const useSentProgress = (onSent: () => void) => {
  const sent = useEffectEvent(onSent);
  useEffect(() => {
    const listener = eventBus.addListener(SYNCHRONISATION, () => sent());
    return () => listener.remove();
  }, []);
};
