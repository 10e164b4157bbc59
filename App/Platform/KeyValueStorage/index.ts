import { createMMKV } from 'react-native-mmkv';

import { StorageError } from '../shared/PlatformErrors';
import type { KeyValueStorage as Contract } from './types';

const store = createMMKV({ id: 'flags', recoveryStrategy: 'recover-on-error' });

export const KeyValueStorage: Contract = {
  getItem: (key) => store.getString(key) ?? null,
  setItem: (key, value) => {
    try {
      store.set(key, value);
    } catch (cause) {
      throw new StorageError('write', key, cause);
    }
  },
  removeItem: (key) => void store.remove(key),
  getAllKeys: () => store.getAllKeys(),
};
