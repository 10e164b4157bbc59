import { allowScreenCaptureAsync, preventScreenCaptureAsync } from 'expo-screen-capture';

import { keepFlag } from './keepFlag';
import { KeyValueStorage } from './KeyValueStorage';
import type { NativePreferenceName, NativePreferences as Contract } from './NativePreferences.types';

const appliers: Record<NativePreferenceName, (value: string) => Promise<void>> = {
  flagSecure: (value) => (value === 'true' ? preventScreenCaptureAsync('flagSecure') : allowScreenCaptureAsync('flagSecure')),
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
