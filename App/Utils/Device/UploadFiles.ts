import { t } from 'App/I18n/i18n';
import { Camera } from 'App/Platform/Camera';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { Documents } from 'App/Platform/Documents';
import type { PickedFile } from 'App/Platform/Documents/types';

import { ActionType } from '../Overlays/ActionType';
import type { ActionSheetItem } from '../Overlays/Overlays.types';
import type { DialogFunctions } from '../Overlays/showNotice';
import { getFileExtension } from './FileHelpers';
import { CAMERA, checkMultiplePermissions, checkPermission, PHOTO, VIDEO } from './PermissionHelpers';

export const UploadFileInfoStatus = {
  INIT: 'INIT',
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  ERROR: 'ERROR',
  SUBMITTED: 'SUBMITTED',
} as const;
export type UploadFileInfoStatus = keyof typeof UploadFileInfoStatus;

export interface UploadFileInfo {
  id: string;
  name: string;
  uri: string;
  mimeType: string;
  status: UploadFileInfoStatus;
  /** What the platform calls the file once it has it. */
  submitted?: { fileName: string; fileUrl: string };
}

/** Where a file comes from; also the ids of the sheet's entries. */
export const UploadActionType = {
  DOCUMENT: 'action::document',
  TAKE_PHOTO: 'action::take_photo',
  GALLERY_IOS_ONLY: 'action::gallery',
  LINK: 'action::addlink',
} as const;
export type UploadActionType = (typeof UploadActionType)[keyof typeof UploadActionType];

/** A record for a file that was uploaded earlier. */
export const createUploadFilePlaceHolder = ({
  id,
  uri = '',
  status,
}: Pick<UploadFileInfo, 'id' | 'status'> & { uri?: string }): UploadFileInfo => ({
  id,
  uri,
  status,
  mimeType: '',
  name: uri,
  submitted: { fileName: uri, fileUrl: uri },
});

export interface UploaderStatus {
  status: UploadFileInfoStatus;
  filename?: string;
}

export const getUploaderStatus = (file: UploadFileInfo | null | undefined): UploaderStatus =>
  file && ['IN_PROGRESS', 'COMPLETED', 'SUBMITTED'].includes(file.status)
    ? { status: file.status, filename: file.name }
    : { status: 'INIT' };

export interface UploadSheetOptions extends DialogFunctions {
  id: string;
  onFileReady: (file: UploadFileInfo, source: UploadActionType) => void;
  onError: (message: string) => void;
  onPressLink?: () => void;
  /** Extensions that a document may have; all by default. */
  fileExtensions?: string[];
}

const defaultDocumentTypes = ['image/*', 'audio/*', 'text/plain', 'application/pdf'];
const ANY_FILE_TYPE = '*/*';

const toFileInfo = (id: string, { name, uri, mimeType }: PickedFile): UploadFileInfo => ({
  id,
  name,
  uri,
  mimeType: mimeType || ANY_FILE_TYPE,
  status: 'INIT',
});

/** Why the platform would refuse a document of this name, or nothing. */
const getNameFault = (name: string, fileExtensions: string[] | undefined): string | undefined => {
  if (!/^[\w ,.-]+$/.test(name)) {
    return t(
      'mobile.Unsupported special characters in file name, Supported characters include all uppercase and lowercase letters, numbers, periods, commas, underscores, hyphens and spaces',
    );
  }
  const extension = getFileExtension(name).toLowerCase();
  if (!fileExtensions?.length || fileExtensions.some((allowed) => allowed.toLowerCase() === extension))
    return undefined;
  return t('mobile.Invalid file format. Please upload files in {file_format} format.', {
    file_format: fileExtensions.join(', '),
  });
};

/** A picker that fails or is closed leaves everything as it was. */
const orNothing = (picked: Promise<PickedFile | undefined>) => picked.catch(() => undefined);

const pickDocument = async ({ id, fileExtensions, onError, onFileReady }: UploadSheetOptions): Promise<void> => {
  const file = await orNothing(Documents.pick(fileExtensions?.length ? {} : { types: defaultDocumentTypes }));
  if (!file) return;
  const fault = getNameFault(file.name, fileExtensions);
  if (fault) onError(fault);
  else onFileReady(toFileInfo(id, file), UploadActionType.DOCUMENT);
};

const takePhoto = async ({ id, onFileReady }: UploadSheetOptions): Promise<void> => {
  const photo = await orNothing(Camera.take('photo', { quality: 0.5 }));
  if (photo) onFileReady(toFileInfo(id, photo), UploadActionType.TAKE_PHOTO);
};

const pickFromGallery = async ({ id, onFileReady }: UploadSheetOptions): Promise<void> => {
  const file = await orNothing(Camera.pickFromGallery());
  if (file) onFileReady(toFileInfo(id, file), UploadActionType.GALLERY_IOS_ONLY);
};

/** The entries of the sheet that asks where a file comes from, for the wanted sources. */
export const getBottomSheetActionsUploadFile = (
  options: UploadSheetOptions,
  sources: readonly UploadActionType[],
): ActionSheetItem[] => {
  const { showModalDialog, hideModalDialog, onPressLink } = options;
  const dialog = { showModalDialog, hideModalDialog };
  const withGallery = (onGranted: () => void) =>
    void checkMultiplePermissions({ permissionsRequested: [PHOTO, VIDEO], onGranted, ...dialog });

  const entries: (ActionSheetItem & { id: UploadActionType })[] = [
    {
      id: UploadActionType.LINK,
      type: ActionType.SIMPLE_ACTION,
      title: t('link._ADDLINK'),
      icon: 'link',
      onPress: () => onPressLink?.(),
    },
    {
      id: UploadActionType.DOCUMENT,
      type: ActionType.SIMPLE_ACTION,
      title: t('app5813.Document'),
      icon: 'document',
      onPress: () =>
        DeviceInfo.system === 'android' ? withGallery(() => void pickDocument(options)) : void pickDocument(options),
    },
    {
      id: UploadActionType.TAKE_PHOTO,
      type: ActionType.SIMPLE_ACTION,
      title: t('mobile.Take a photo'),
      icon: 'camera',
      onPress: () =>
        void checkPermission({ permissionRequested: CAMERA, onGranted: () => void takePhoto(options), ...dialog }),
    },
    {
      id: UploadActionType.GALLERY_IOS_ONLY,
      type: ActionType.SIMPLE_ACTION,
      title: t('mobile.Gallery'),
      icon: 'gallery',
      onPress: () => withGallery(() => void pickFromGallery(options)),
    },
  ];
  // Android's document picker shows the gallery too.
  const isOffered = (id: UploadActionType) =>
    sources.includes(id) && !(id === UploadActionType.GALLERY_IOS_ONLY && DeviceInfo.system === 'android');

  return entries.filter(({ id }) => isOffered(id));
};
