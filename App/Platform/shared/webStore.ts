import type { KeyValueStorage } from '../KeyValueStorage/types';
import { StorageError } from './PlatformErrors';

const openStorage = (kind: 'localStorage' | 'sessionStorage'): Storage | null => {
  try {
    const storage: unknown = globalThis[kind];
    return storage instanceof Storage ? storage : null;
  } catch {
    return null; // A browser that blocks storage throws at the mere mention of it.
  }
};

/** Texts under a prefix in the browser's storage; in memory where there is none, as in unit tests. */
export const createWebStore = (kind: 'localStorage' | 'sessionStorage', prefix: string): KeyValueStorage => {
  const memory = new Map<string, string>();
  const storage = openStorage(kind);

  if (!storage) {
    return {
      getItem: (key) => memory.get(key) ?? null,
      setItem: (key, value) => void memory.set(key, value),
      removeItem: (key) => void memory.delete(key),
      getAllKeys: () => [...memory.keys()],
    };
  }
  return {
    getItem: (key) => storage.getItem(prefix + key),
    setItem: (key, value) => {
      try {
        storage.setItem(prefix + key, value);
      } catch (cause) {
        throw new StorageError('write', key, cause);
      }
    },
    removeItem: (key) => storage.removeItem(prefix + key),
    getAllKeys: () => Object.keys(storage).flatMap((key) => (key.startsWith(prefix) ? [key.slice(prefix.length)] : [])),
  };
};
