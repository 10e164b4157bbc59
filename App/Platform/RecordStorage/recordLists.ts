import { StorageError } from '../shared/PlatformErrors';
import type { RecordStorage } from './types';

/** What a device offers to keep the lists in. */
export interface ListStore {
  get: (name: string) => Promise<string | null>;
  set: (name: string, text: string) => Promise<void>;
  getAllNames: () => Promise<string[]>;
  clear: () => Promise<void>;
}

/** A synchronisation reads the same long lists for every course, so a text that has not changed is parsed once. */
const createParser = () => {
  const known = new Map<string, { text: string; rows: never[] }>();
  return (name: string, text: string) => {
    const last = known.get(name);
    const rows: never[] = last?.text === text ? last.rows : JSON.parse(text);
    known.set(name, { text, rows });
    return [...rows];
  };
};

export const createRecordStorage = (store: ListStore, parse = createParser()): RecordStorage => ({
  async read(name) {
    try {
      const text = await store.get(name);
      return text === null ? null : parse(name, text);
    } catch (cause) {
      // An unreadable list is no empty list: whoever took it for one would overwrite it.
      throw new StorageError('read', name, cause);
    }
  },
  async write(name, rows) {
    try {
      await store.set(name, JSON.stringify(rows));
    } catch (cause) {
      throw new StorageError('write', name, cause);
    }
  },
  getAllNames: () => store.getAllNames(),
  clear: () => store.clear(),
});
