import {
  getCameraPermissionsAsync,
  getMediaLibraryPermissionsAsync,
  requestCameraPermissionsAsync,
  requestMediaLibraryPermissionsAsync,
  type MediaLibraryPermissionResponse,
} from 'expo-image-picker';
import { PermissionsAndroid, Platform } from 'react-native';

import type { PermissionName, Permissions as Contract, PermissionStatus } from './types';

const toStatus = ({ granted, canAskAgain, accessPrivileges }: MediaLibraryPermissionResponse): PermissionStatus => {
  if (accessPrivileges === 'limited') return 'limited';
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
};

const { RECORD_AUDIO } = PermissionsAndroid.PERMISSIONS;
const isAndroid = Platform.OS === 'android';

// On iOS the camera asks for the microphone by itself, and nothing else records sound.
const microphone = {
  check: async (): Promise<PermissionStatus> => {
    if (!isAndroid) return 'unavailable';
    return (await PermissionsAndroid.check(RECORD_AUDIO)) ? 'granted' : 'denied';
  },
  request: async (): Promise<PermissionStatus> => {
    if (!isAndroid) return 'unavailable';
    const answer = await PermissionsAndroid.request(RECORD_AUDIO);
    return answer === 'never_ask_again' ? 'blocked' : answer;
  },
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
  microphone,
};

export const Permissions: Contract = {
  check: (name) => permissions[name].check(),
  request: (name) => permissions[name].request(),
};
