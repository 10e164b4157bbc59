import {
  allowScreenCaptureAsync,
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
} from 'expo-screen-capture';
import { Platform } from 'react-native';

import { KeyValueStorage } from '../KeyValueStorage';
import { keepFlag } from '../shared/keepFlag';
import type { NativePreferenceName, NativePreferences as Contract } from './types';

const protectScreens = async (isSecure: boolean) => {
  await (isSecure ? preventScreenCaptureAsync('flagSecure') : allowScreenCaptureAsync('flagSecure'));
  // Android hides a protected app there by itself.
  if (Platform.OS === 'ios')
    await (isSecure ? enableAppSwitcherProtectionAsync(1) : disableAppSwitcherProtectionAsync());
};

const appliers: Record<NativePreferenceName, (value: string) => Promise<void>> = {
  flagSecure: (value) => protectScreens(value === 'true'),
};
const apply = (name: NativePreferenceName, value: string) => void appliers[name](value).catch(() => undefined);

const toStoredName = (name: NativePreferenceName) => `preference.${name}`;

export const NativePreferences: Contract = {
  setItem(name, value) {
    keepFlag(toStoredName(name), value);
    apply(name, value);
  },
  restore() {
    const isSecure = KeyValueStorage.getItem(toStoredName('flagSecure'));
    if (isSecure) apply('flagSecure', isSecure);
  },
};
