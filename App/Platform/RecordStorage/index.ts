import { createMMKV, type MMKV } from 'react-native-mmkv';

import { createRecordStorage, joinPieces, splitPieces } from './recordLists';

// Opened at first use: the store is read into memory as a whole, which the start need not wait for.
let opened: MMKV | undefined;
const open = () => (opened ??= createMMKV({ id: 'records', recoveryStrategy: 'recover-on-error' }));

export const RecordStorage = createRecordStorage({
  async get(name) {
    const text = open().getString(name);
    return text === undefined ? null : splitPieces(text);
  },
  set: async (name, pieces) => open().set(name, joinPieces(pieces)),
  getAllNames: async () => open().getAllKeys(),
  clear: async () => open().clearAll(),
});
