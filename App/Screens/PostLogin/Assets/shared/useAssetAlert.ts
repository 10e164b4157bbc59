import { Platform } from 'react-native';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { t } from 'App/I18n/i18n';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { showAlertTimeout, showContentNotExistAlert, showPrivateAssetAlert } from 'App/Utils/Overlays/Alerts';

/** Says why an asset could not be read, and leaves. After a time-out only Android leaves, unless the screen `isBlank`. */
export const useAssetAlert = (leave: () => void, { isBlank = false } = {}) => {
  const dialog = useModalDialogContext();
  return ({ code }: TaskFailure) => {
    if (code === ErrorCodes.NOT_FOUND_ERROR)
      showContentNotExistAlert({ ...dialog, content: t('mobile.Whoops, there is nothing here'), onAction: leave });
    else if (code === ErrorCodes.FORBIDDEN_ERROR)
      showPrivateAssetAlert({ ...dialog, content: t('app5813.Private assets'), onAction: leave });
    else
      showAlertTimeout({
        ...dialog,
        content: t('mobile.Your request timed out, Please retry the request'),
        onAction: isBlank || Platform.OS === 'android' ? leave : undefined,
      });
  };
};
