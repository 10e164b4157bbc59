import { createRecordStorage, joinPieces, type ListStore, splitPieces } from './recordLists';

const LISTS = 'lists';

/** Under its name stands a short list itself, and of a long one a stamp that is new with every write. */
type Head = string | number | undefined;

/** The pieces of a long list stand under its name and their place. */
const piecesFrom = (name: string, place: number) => IDBKeyRange.bound([name, place], [name, Infinity]);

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
  const openLists = async () => (await getDatabase()).transaction(LISTS, 'readonly').objectStore(LISTS);
  const change = async (run: (lists: IDBObjectStore) => void) => {
    const transaction = (await getDatabase()).transaction(LISTS, 'readwrite');
    run(transaction.objectStore(LISTS));
    // A full disk shows only when the whole transaction ends.
    await new Promise<void>((resolve, reject) => {
      transaction.addEventListener('complete', () => resolve());
      transaction.addEventListener('abort', () => reject(transaction.error));
    });
  };

  const lastSeen = new Map<string, { stamp: number; pieces: readonly string[] }>();
  /** What this tab knows of a long list, unless another has written it since. */
  const getKnown = (name: string, head: Head) => {
    const seen = lastSeen.get(name);
    return seen?.stamp === head ? seen?.pieces : undefined;
  };
  const write = (lists: IDBObjectStore, name: string, pieces: readonly string[], known: readonly string[] = []) => {
    const isLong = pieces.length > 1;
    const stamp = Math.random();
    lists.put(isLong ? stamp : joinPieces(pieces), name);
    lists.delete(piecesFrom(name, isLong ? pieces.length : 0));
    if (isLong) pieces.forEach((piece, place) => piece !== known[place] && lists.put(piece, [name, place]));
    lastSeen.set(name, { stamp, pieces });
  };

  return {
    async get(name) {
      const lists = await openLists();
      const head = await toPromise<Head>(lists.get(name));
      if (typeof head !== 'number') return head === undefined ? null : splitPieces(head);
      const pieces = getKnown(name, head) ?? (await toPromise<string[]>(lists.getAll(piecesFrom(name, 0))));
      lastSeen.set(name, { stamp: head, pieces });
      return pieces;
    },
    set: (name, pieces) =>
      change((lists) => {
        const head = lists.get(name);
        head.addEventListener('success', () => write(lists, name, pieces, getKnown(name, head.result)));
      }),
    getAllNames: async () =>
      (await toPromise((await openLists()).getAllKeys())).filter((key) => typeof key === 'string'),
    clear: () => change((lists) => lists.clear()),
  };
};

const createMemoryStore = (): ListStore => {
  const lists = new Map<string, readonly string[]>();
  return {
    get: async (name) => lists.get(name) ?? null,
    set: async (name, pieces) => void lists.set(name, pieces),
    getAllNames: async () => [...lists.keys()],
    clear: async () => lists.clear(),
  };
};

export const RecordStorage = createRecordStorage(
  typeof indexedDB === 'undefined' ? createMemoryStore() : createIndexedDbStore(),
);
