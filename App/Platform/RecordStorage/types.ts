/**
 * Whole lists of plain records under a name; they outlive the app and may grow large.
 * A failed read or write rejects with a `StorageError` and leaves the stored list as it was.
 */
export interface RecordStorage {
  /** `null` for a name that was never written. Readers share the rows, so none is changed in place. */
  read: <Row>(name: string) => Promise<Row[] | null>;
  write: (name: string, rows: readonly object[]) => Promise<void>;
  getAllNames: () => Promise<string[]>;
  clear: () => Promise<void>;
}
