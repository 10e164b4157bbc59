import { useState } from 'react';

import { useActionSheetContext } from 'App/Components/Overlays/ActionSheet/context';
import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import { Camera } from 'App/Platform/Camera';
import { Pictures } from 'App/Platform/Pictures';
import { useRequest } from 'App/Requests/useRequest';
import { uploadAvatar } from 'App/Store/Account/actions';
import { saveToCameraRoll } from 'App/Utils/Device/FileHelpers';
import { CAMERA, checkPermission, PHOTO } from 'App/Utils/Device/PermissionHelpers';
import { ActionType } from 'App/Utils/Overlays/ActionType';

const AVATAR_SIZE = { width: 640, height: 640 };

/** Phones let the learner cut the square; of what a browser hands over, the middle is taken. */
const toAvatar = async (uri: string) => {
  const { width, height } = await Pictures.getSize(uri);
  const side = Math.min(width, height);
  const crop = { x: Math.floor((width - side) / 2), y: Math.floor((height - side) / 2), width: side, height: side };
  return Pictures.edit(uri, { crop, resize: AVATAR_SIZE });
};

/** Offers camera and gallery, and makes what comes back the learner's picture. */
export const useAvatarChange = () => {
  const { openActionSheet } = useActionSheetContext();
  const dialog = useModalDialogContext();
  const showNotice = useNotice();
  const tell = useTell();
  const [upload, isUploading] = useRequest(uploadAvatar);
  const [isPreparing, setIsPreparing] = useState(false);

  const change = async (source: typeof CAMERA | typeof PHOTO) => {
    try {
      const picked = await (source === CAMERA
        ? Camera.take('photo', { isCropped: true })
        : Camera.pickFromGallery({ kinds: ['photo'], isCropped: true }));
      if (!picked) return;
      setIsPreparing(true);
      const { uri } = await toAvatar(picked.uri);
      upload(uri, 'image/jpeg', {
        onSuccess: () => {
          if (source === CAMERA) void saveToCameraRoll(picked.uri);
          tell(t('mobile.Your profile image has been changed successfully'));
        },
      });
    } catch {
      showNotice({ title: '', content: t('authoring.IS_NOT_SUPPORTED') });
    } finally {
      setIsPreparing(false);
    }
  };
  const from = (source: typeof CAMERA | typeof PHOTO) => () =>
    void checkPermission({ ...dialog, permissionRequested: source, onGranted: () => void change(source) });

  return {
    isChangingAvatar: isPreparing || isUploading,
    onChangeAvatar: () =>
      openActionSheet([
        {
          id: 'action:001',
          type: ActionType.SIMPLE_ACTION,
          icon: 'camera',
          title: t('mobile.Take a photo'),
          onPress: from(CAMERA),
        },
        {
          id: 'action:002',
          type: ActionType.SIMPLE_ACTION,
          icon: 'gallery',
          title: t('mobile.Gallery'),
          onPress: from(PHOTO),
        },
      ]),
  };
};
