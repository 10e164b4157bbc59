import { useRef, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import type { AnyRequest } from 'App/Store/core/action';

import { useSend } from './useSend';

/**
 * For what the learner does: `const [save, isSaving] = useRequest(editPlaylist)`. `save` takes what the creator takes,
 * and is ignored while a request of its own is under way. That always ends, also with a lost connection or maintenance.
 * A failure shows the generic error, unless there is an `onError`. `onDone` follows a success even when the screen is gone.
 */
export const useRequest = <Args extends unknown[]>(
  create: (...args: Args) => AnyRequest,
  { onDone }: { onDone?: () => void } = {},
) => {
  const send = useSend();
  const { showGenericErrorSnackbar, hideError } = useSnackbarContext();
  const [isBusy, setIsBusy] = useState(false);
  // A second press can come before the screen is drawn again.
  const isUnderWay = useRef(false);
  const hasFailed = useRef(false);
  const setUnderWay = (value: boolean) => {
    isUnderWay.current = value;
    setIsBusy(value);
  };

  const request = useSteady((...args: Args) => {
    if (isUnderWay.current) return;
    const action = create(...args);
    setUnderWay(true);
    if (hasFailed.current) hideError();
    const onOutcome = (hasSucceeded: boolean) => {
      hasFailed.current = !hasSucceeded;
      setUnderWay(false);
      if (hasSucceeded) onDone?.();
    };
    send(action, { onOutcome, onUnheardError: showGenericErrorSnackbar });
  });
  return [request, isBusy] as const;
};
