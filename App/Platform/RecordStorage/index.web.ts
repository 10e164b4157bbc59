import { createRecordStorage, type ListStore } from './recordLists';

const LISTS = 'lists';

const toPromise = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.addEventListener('success', () => resolve(request.result));
    request.addEventListener('error', () => reject(request.error));
  });

/** IndexedDB may use a good part of the disk, where `localStorage` ends at 5 MB. */
const createIndexedDbStore = (): ListStore => {
  let opened: Promise<IDBDatabase> | undefined;

  const forget = () => {
    opened = undefined;
  };
  const open = () => {
    const request = indexedDB.open('zelmo', 1);
    request.addEventListener('upgradeneeded', () => request.result.createObjectStore(LISTS));
    return toPromise(request).then((database) => {
      database.addEventListener('close', forget);
      // Another tab with a newer version of the client waits for this one to let go.
      database.addEventListener('versionchange', () => {
        database.close();
        forget();
      });
      return database;
    });
  };
  const getDatabase = () => {
    opened ??= open().catch((error) => {
      forget();
      throw error;
    });
    return opened;
  };
  const read = async <Result>(run: (lists: IDBObjectStore) => IDBRequest<Result>) =>
    toPromise(run((await getDatabase()).transaction(LISTS, 'readonly').objectStore(LISTS)));
  const change = async (run: (lists: IDBObjectStore) => void) => {
    const transaction = (await getDatabase()).transaction(LISTS, 'readwrite');
    run(transaction.objectStore(LISTS));
    // A full disk shows only when the whole transaction ends.
    await new Promise<void>((resolve, reject) => {
      transaction.addEventListener('complete', () => resolve());
      transaction.addEventListener('abort', () => reject(transaction.error));
    });
  };

  return {
    get: async (name) => (await read<string | undefined>((lists) => lists.get(name))) ?? null,
    set: (name, text) => change((lists) => lists.put(text, name)),
    getAllNames: async () => (await read((lists) => lists.getAllKeys())).map(String),
    clear: () => change((lists) => lists.clear()),
  };
};

const createMemoryStore = (): ListStore => {
  const lists = new Map<string, string>();
  return {
    get: async (name) => lists.get(name) ?? null,
    set: async (name, text) => void lists.set(name, text),
    getAllNames: async () => [...lists.keys()],
    clear: async () => lists.clear(),
  };
};

export const RecordStorage = createRecordStorage(
  typeof indexedDB === 'undefined' ? createMemoryStore() : createIndexedDbStore(),
);
