import { useSteady } from 'App/Components/hooks/useSteady';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { useSend } from 'App/Requests/useSend';
import type { AnyRequest } from 'App/Store/core/action';

/** `useRequest` for a list: requests about several of its items may run side by side, and each tells how it ended. */
export const useAct = () => {
  const send = useSend();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  return useSteady((action: AnyRequest, onOutcome: (hasSucceeded: boolean) => void = () => undefined) =>
    send(action, { onOutcome, onUnheardError: showGenericErrorSnackbar }),
  );
};
