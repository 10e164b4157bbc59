import { useCallback, useEffect, useRef } from 'react';

import type { AnyRequest } from 'App/Store/core/action';
import { useAppDispatch } from 'App/Store/hooks';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

interface Listeners {
  /** Called once, before the action's own callbacks. */
  onOutcome: (hasSucceeded: boolean) => void;
  /** For a failure that the action's own `onError` doesn't hear of. */
  onUnheardError?: ((failure: TaskFailure) => void) | undefined;
  onReconnect?: (() => void) | undefined;
}

/**
 * Dispatches a request and tells how it ended, however it does. The action's own callbacks belong to the component: they
 * stay silent once it is gone, when they would navigate from somebody else's screen.
 */
export const useSend = () => {
  const dispatch = useAppDispatch();
  const isMounted = useRef(true);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);

  return useCallback(
    (action: AnyRequest, { onOutcome, onUnheardError, onReconnect }: Listeners) => {
      const getOwnCallbacks = () => (isMounted.current ? action.callbacks : undefined);
      let hasEnded = false;
      const end = (hasSucceeded: boolean) => {
        if (hasEnded) return;
        hasEnded = true;
        onOutcome(hasSucceeded);
      };
      const followed: AnyRequest = {
        ...action,
        callbacks: {
          ...action.callbacks,
          onSuccess: (result) => {
            end(true);
            getOwnCallbacks()?.onSuccess?.(result);
          },
          onError: (failure) => {
            end(false);
            (getOwnCallbacks()?.onError ?? onUnheardError)?.(failure);
          },
          ...(onReconnect && { onReconnect: () => isMounted.current && onReconnect() }),
          onMaintenance: () => getOwnCallbacks()?.onMaintenance?.(),
        },
        onEnd: () => end(false),
      };
      dispatch(followed);
    },
    [dispatch],
  );
};
