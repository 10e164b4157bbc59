import { useRef, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import type { AnyRequest } from 'App/Store/core/action';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { useSend } from './useSend';

/**
 * For what a screen shows: `const [load, status] = useLoad(getPlaylist)`, with `status` for a `LoadState`. It is that of
 * the newest request, `loading` before the first, and `failed` after every end but a success. When a lost connection is back,
 * it loads again.
 */
export const useLoad = <Args extends unknown[]>(create: (...args: Args) => AnyRequest) => {
  const send = useSend();
  const [status, setStatus] = useState<LoadStatus>('loading');
  const newest = useRef<AnyRequest>(undefined);

  const load = useSteady(function load(...args: Args): void {
    const action = create(...args);
    newest.current = action;
    setStatus('loading');
    send(action, {
      onOutcome: (hasSucceeded) => {
        if (newest.current === action) setStatus(hasSucceeded ? 'ready' : 'failed');
      },
      onReconnect: () => {
        if (newest.current === action) load(...args);
      },
    });
  });
  return [load, status] as const;
};
