import { Keyboard } from 'react-native';

import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import {
  getBottomSheetActionsUploadFile,
  type UploadActionType,
  type UploadSheetOptions,
} from 'App/Utils/Device/UploadFiles';

type Options = Omit<UploadSheetOptions, 'showModalDialog' | 'hideModalDialog'>;

/** Opens the sheet that asks from which of these sources a file comes. */
export const useFileSheet = (sources: readonly UploadActionType[]) => {
  const { openActionSheet } = useActionSheetContext();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  return (options: Options) => {
    Keyboard.dismiss();
    openActionSheet(getBottomSheetActionsUploadFile({ ...options, showModalDialog, hideModalDialog }, sources));
  };
};
