/** Small texts that outlive the app. Answers at once; a refused write throws a `StorageError`. */
export interface KeyValueStorage {
  getItem: (key: string) => string | null;
  setItem: (key: string, value: string) => void;
  removeItem: (key: string) => void;
  getAllKeys: () => string[];
}
