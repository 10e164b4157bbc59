import { t, type TranslationKey } from 'App/I18n/i18n';
import { Permissions } from 'App/Platform/Permissions';
import type { PermissionName, PermissionStatus } from 'App/Platform/Permissions/types';

import { type DialogFunctions, showNotice } from '../Overlays/showNotice';

export const CAMERA = 'camera' satisfies PermissionName;
/** Photos and videos are one permission; where the system splits them, the platform layer asks for both. */
export const PHOTO = 'photos' satisfies PermissionName;
export const VIDEO = 'photos' satisfies PermissionName;

const blockedTexts: Record<PermissionName, [title: TranslationKey, content: TranslationKey]> = {
  camera: [
    'mobile.You need to allow access to your camera',
    'mobile.In your device app settings, tap on Mivora and allow access to your camera',
  ],
  photos: [
    'mobile.You need to allow access to your gallery',
    'mobile.In your device app settings, tap on Mivora and allow access to your gallery',
  ],
};

const isGranted = (status: PermissionStatus): boolean => status === 'granted' || status === 'limited';

/** Tells the learner why nothing happens, unless a plain refusal was the answer. */
const explain = (dialog: DialogFunctions, permission: PermissionName, status: PermissionStatus): void => {
  if (status === 'unavailable') {
    const content = t('mobile.This feature is not available on this device');
    showNotice(dialog, { title: '', content, button: t('standard.OK') });
  }
  if (status === 'blocked') {
    const [title, content] = blockedTexts[permission];
    showNotice(dialog, { title: t(title), content: t(content), button: t('standard.Close') });
  }
};

interface PermissionRequest extends DialogFunctions {
  permissionRequested: PermissionName;
  onGranted: () => void;
}

/** Asks once when needed. A failed check does nothing: the learner can press again. */
export const checkPermission = async ({
  permissionRequested,
  onGranted,
  ...dialog
}: PermissionRequest): Promise<void> => {
  let status: PermissionStatus;
  try {
    status = await Permissions.check(permissionRequested);
    if (status === 'denied') status = await Permissions.request(permissionRequested);
  } catch {
    return;
  }
  if (isGranted(status)) onGranted();
  else explain(dialog, permissionRequested, status);
};

interface PermissionsRequest extends Omit<PermissionRequest, 'permissionRequested'> {
  permissionsRequested: PermissionName[];
}

/** Needs all of them, and ends at the first that is refused. */
export const checkMultiplePermissions = async ({
  permissionsRequested,
  onGranted,
  ...dialog
}: PermissionsRequest): Promise<void> => {
  const missing = new Set(permissionsRequested);
  for (const permissionRequested of missing) {
    await checkPermission({ permissionRequested, onGranted: () => missing.delete(permissionRequested), ...dialog });
    if (missing.has(permissionRequested)) return;
  }
  onGranted();
};
