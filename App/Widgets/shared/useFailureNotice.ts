import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { showErrorAlert } from 'App/Utils/Overlays/Alerts';

/** The `onError` of a widget that tells a refusal in the platform's own words. */
export const useFailureNotice = () => {
  const dialog = useModalDialogContext();
  return ({ code, message }: TaskFailure, tellAsUsual: () => void): void => {
    if (message && (code === ErrorCodes.BAD_REQUEST_ERROR || code === ErrorCodes.NOT_FOUND_ERROR))
      showErrorAlert({ ...dialog, content: message });
    else tellAsUsual();
  };
};
