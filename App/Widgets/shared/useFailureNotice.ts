import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { showErrorAlert } from 'App/Utils/Overlays/Alerts';

/** Tells a refusal in the platform's own words. Of any other failure a widget without data tells in its own place. */
export const useFailureNotice = () => {
  const dialog = useModalDialogContext();
  const { showGenericErrorSnackbar } = useSnackbarContext();
  return ({ code, message }: TaskFailure, hasData: boolean) => {
    if (message && (code === ErrorCodes.BAD_REQUEST_ERROR || code === ErrorCodes.NOT_FOUND_ERROR))
      showErrorAlert({ ...dialog, content: message });
    else if (hasData) showGenericErrorSnackbar();
  };
};
