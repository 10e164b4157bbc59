export interface PackageToServe {
  /** Nothing outside of it is served. */
  folderUri: string;
  /** Texts of the client's own pages, by their paths. */
  pages: Record<string, string>;
}

export interface ServedPackage {
  /** The paths of `pages` follow this address, which ends with a slash and which nobody can guess. */
  pagesUrl: string;
  /** The same for the folder's files, on the same origin. */
  folderUrl: string;
  close: () => void;
}

/** Serves downloaded web content without a connection, on an origin that is not the client's. */
export interface PackageServer {
  /** Fetches what `open` will need, while there is a connection. */
  prepare: () => Promise<void>;
  /** Phones serve one package at a time: the one before ends. */
  open: (content: PackageToServe) => Promise<ServedPackage>;
}
