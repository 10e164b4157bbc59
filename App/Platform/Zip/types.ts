export interface Zip {
  /**
   * Unpacks into the folder, which is made when missing, without holding the archive in memory. Links are left out.
   * It fails before it writes anything when an entry points outside; other failures, and `signal`, may leave a part.
   */
  extract: (zipUri: string, folderUri: string, signal?: AbortSignal) => Promise<void>;
}
