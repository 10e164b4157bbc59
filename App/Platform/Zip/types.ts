export interface Zip {
  /** Unpacks into the folder, which is made when missing. Entries that point outside of it make it fail. */
  extract: (zipUri: string, folderUri: string) => Promise<void>;
}
