import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';

import { useOwnCopy } from 'App/Components/hooks/useOwnCopy';
import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar';
import { t } from 'App/I18n/i18n';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { UPLOAD_MAX_FILE_SIZE } from 'App/Utils/Constants/sizes';
import { saveToCameraRoll } from 'App/Utils/Device/FileHelpers';
import { getBottomSheetActionsUploadFile, UploadActionType, type UploadFileInfo } from 'App/Utils/Device/UploadFiles';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

/** What the platform answers to an uploaded file. */
export interface UploadedFile {
  fileName: string;
  fileNameHashed: string;
}

export interface FileUploaderProps {
  id?: string;
  file?: UploadFileInfo;
  /** Megabytes; only named in texts, the platform is the judge. */
  maxFileSize?: number;
  fileExtensions?: string[];
  shouldSaveToGallery?: boolean;
  onUpload: (upload: { fileToUpload: UploadFileInfo }, callbacks: ActionCallbacks<UploadedFile>) => void;
  onAbort: (upload: { uri: string }) => void;
  validateField?: (id: string, isValid: boolean) => void;
  onChangeValue: (id: string, file: UploadFileInfo | undefined) => void;
}

const SNACKBAR_SPACING = 80;
const sources = [UploadActionType.DOCUMENT, UploadActionType.TAKE_PHOTO, UploadActionType.GALLERY_IOS_ONLY];

/** Picks a file, sends it at once and tells the form how that went. */
export const useFileUploader = ({
  id: givenId,
  file: givenFile,
  maxFileSize = UPLOAD_MAX_FILE_SIZE,
  fileExtensions,
  shouldSaveToGallery = false,
  onUpload,
  onAbort,
  validateField,
  onChangeValue,
}: FileUploaderProps) => {
  const [ownId] = useState(generateUUID);
  const id = givenId ?? ownId;
  const { openActionSheet, closeActionSheet } = useActionSheetContext();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const { showSnackbar, showGenericErrorSnackbar } = useSnackbarContext();

  const [file, setFile] = useOwnCopy(givenFile);
  const [refusal, setRefusal] = useState<string>();
  /** The upload that may still report; the answer to one that was given up must not bring its file back. */
  const running = useRef<string>(undefined);

  /** The form must hear of it, or it hands in a file that the learner took back. */
  const clear = () => {
    running.current = undefined;
    setFile(undefined);
    onChangeValue(id, undefined);
    validateField?.(id, false);
  };

  const showFailure = (code: number | undefined) => {
    if (code === ErrorCodes.EXCEEDED_FILE_SIZE) {
      const label = t('mobile.Max file size {{size}} MB', { size: maxFileSize });
      showSnackbar({ label, duration: 'SHORT', mode: 'ERROR', actionType: 'NONE' }, SNACKBAR_SPACING);
    } else if (code) showGenericErrorSnackbar(SNACKBAR_SPACING);
  };

  const upload = (picked: UploadFileInfo, source: UploadActionType) => {
    const fileToUpload: UploadFileInfo = { ...picked, status: 'IN_PROGRESS' };
    const run = generateUUID();
    running.current = run;
    setRefusal(undefined);
    setFile(fileToUpload);
    onChangeValue(id, fileToUpload);
    if (shouldSaveToGallery && source === UploadActionType.TAKE_PHOTO) void saveToCameraRoll(picked.uri);
    onUpload(
      { fileToUpload },
      {
        onSuccess: ({ fileName, fileNameHashed }) => {
          if (running.current !== run) return;
          const uploaded: UploadFileInfo = {
            ...fileToUpload,
            status: 'COMPLETED',
            submitted: { fileName, fileUrl: fileNameHashed },
          };
          running.current = undefined;
          setFile(uploaded);
          validateField?.(id, true);
          onChangeValue(id, uploaded);
        },
        onError: (failure) => {
          if (running.current !== run) return;
          onAbort({ uri: fileToUpload.uri });
          clear();
          showFailure(failure?.code);
        },
      },
    );
  };

  const onPressUpload = () => {
    Keyboard.dismiss();
    const onError = (message: string) => {
      setRefusal(message);
      validateField?.(id, false);
    };
    openActionSheet(
      getBottomSheetActionsUploadFile(
        { id, fileExtensions, closeActionSheet, showModalDialog, hideModalDialog, onFileReady: upload, onError },
        sources,
      ),
    );
  };

  const onPressAbort = () => {
    if (file) onAbort({ uri: file.uri });
    clear();
  };

  return { file, refusal, onPressUpload, onPressAbort, onPressDelete: clear };
};
