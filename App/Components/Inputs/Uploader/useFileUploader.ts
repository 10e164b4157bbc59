import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { useOwnCopy } from 'App/Components/hooks/useOwnCopy';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import { UPLOAD_MAX_FILE_SIZE } from 'App/Utils/Constants/sizes';
import { saveToCameraRoll } from 'App/Utils/Device/FileHelpers';
import { UploadActionType, type UploadFileInfo } from 'App/Utils/Device/UploadFiles';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { useFileSheet } from './useFileSheet';

/** What the platform answers to an uploaded file. */
export interface UploadedFile {
  fileName: string;
  fileNameHashed: string;
}

export interface FileUploaderProps {
  id?: string;
  file?: UploadFileInfo;
  /** A file that was picked before the field appeared: its upload starts at once. */
  pickedFile?: UploadFileInfo;
  /** Megabytes; only named in texts, the platform is the judge. */
  maxFileSize?: number;
  fileExtensions?: string[];
  shouldSaveToGallery?: boolean;
  onUpload: (upload: { fileToUpload: UploadFileInfo }, callbacks: ActionCallbacks<UploadedFile>) => void;
  onAbort: (upload: { uri: string }) => void;
  validateField?: (id: string, isValid: boolean) => void;
  onChangeValue: (id: string, file: UploadFileInfo | undefined) => void;
}

const sources = [UploadActionType.DOCUMENT, UploadActionType.TAKE_PHOTO, UploadActionType.GALLERY_IOS_ONLY];

/** Picks a file, sends it at once and tells the form how that went. */
export const useFileUploader = ({
  id: givenId,
  file: givenFile,
  pickedFile,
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
  const [firstFile] = useState(
    (): UploadFileInfo | undefined => pickedFile && { ...pickedFile, status: 'IN_PROGRESS' },
  );
  const openSheet = useFileSheet(sources);
  const { showSnackbar, showGenericErrorSnackbar } = useSnackbarContext();

  const [file, setFile] = useOwnCopy(givenFile ?? firstFile);
  const [progress, setProgress] = useState<number>();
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
      showSnackbar({ label, duration: 'SHORT', mode: 'ERROR', actionType: 'NONE' });
    } else if (code) showGenericErrorSnackbar();
  };

  const send = (fileToUpload: UploadFileInfo) => {
    const run = generateUUID();
    running.current = run;
    onUpload(
      { fileToUpload },
      {
        onProgress: setProgress,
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

  const upload = (picked: UploadFileInfo, source: UploadActionType) => {
    const fileToUpload: UploadFileInfo = { ...picked, status: 'IN_PROGRESS' };
    setRefusal(undefined);
    setProgress(undefined);
    setFile(fileToUpload);
    onChangeValue(id, fileToUpload);
    if (shouldSaveToGallery && source === UploadActionType.TAKE_PHOTO) void saveToCameraRoll(picked.uri);
    send(fileToUpload);
  };

  const sendFirst = useEffectEvent(() => firstFile && send(firstFile));
  useEffect(() => {
    sendFirst();
  }, []);

  const onError = (message: string) => {
    setRefusal(message);
    validateField?.(id, false);
  };
  const onPressUpload = () => openSheet({ id, fileExtensions, onFileReady: upload, onError });

  const onPressAbort = () => {
    if (file) onAbort({ uri: file.uri });
    clear();
  };

  return { file, progress, refusal, onPressUpload, onPressAbort, onPressDelete: clear };
};
