import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
} from 'expo-image-picker';

import type { PermissionName, Permissions as Contract, PermissionStatus } from './types';

const toStatus = ({ granted, canAskAgain, accessPrivileges }: MediaLibraryPermissionResponse): PermissionStatus => {
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

const permissions: Record<PermissionName, Record<'check' | 'request', () => Promise<PermissionStatus>>> = {
  camera: {
    check: async () => toStatus(await getCameraPermissionsAsync()),
    request: async () => toStatus(await requestCameraPermissionsAsync()),
  },
  photos: {
    check: async () => toStatus(await getMediaLibraryPermissionsAsync()),
    request: async () => toStatus(await requestMediaLibraryPermissionsAsync()),
  },
};

export const Permissions: Contract = {
  check: (name) => permissions[name].check(),
  request: (name) => permissions[name].request(),
};
