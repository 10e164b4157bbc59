import { createMMKV, type MMKV } from 'react-native-mmkv';

import { createRecordStorage } from './recordLists';

// Opened at first use: the store is read into memory as a whole, which the start need not wait for.
let opened: MMKV | undefined;
const open = () => (opened ??= createMMKV({ id: 'records', recoveryStrategy: 'recover-on-error' }));

export const RecordStorage = createRecordStorage({
  get: async (name) => open().getString(name) ?? null,
  set: async (name, text) => open().set(name, text),
  getAllNames: async () => open().getAllKeys(),
  clear: async () => open().clearAll(),
});
