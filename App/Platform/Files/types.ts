export interface FileFacts {
  uri: string;
  name: string;
  isFolder: boolean;
  /** Bytes; 0 for a folder. */
  size: number;
}

/** A running transfer. `result` rejects with a `CancelledByUserError` after `cancel`, a `ConnectionError` if it breaks off. */
export interface Transfer<Result> {
  result: Promise<Result>;
  cancel: () => void;
}

export interface TransferProgress {
  transferred: number;
  /** -1 when the other side does not tell. */
  total: number;
}

export interface DownloadRequest {
  url: string;
  /** Where the file goes; its folder is made when missing and an older file is replaced. */
  uri: string;
  headers?: Record<string, string> | undefined;
  onProgress?: (progress: TransferProgress) => void;
}

export interface DownloadResult {
  /** The HTTP status. Outside 200 to 299 no file is kept. */
  status: number;
  uri: string;
}

/** Files are named by `uri`: one of the two folders below, "/" and a percent-encoded path. Folders end without a slash. */
export interface Files {
  readonly documentsFolder: string;
  /** The device may empty it when space runs out. */
  readonly cacheFolder: string;
  exists: (uri: string) => Promise<boolean>;
  /** `null` when there is nothing under that name. */
  getFacts: (uri: string) => Promise<FileFacts | null>;
  list: (folderUri: string) => Promise<FileFacts[]>;
  makeFolder: (uri: string) => Promise<void>;
  /** Removes a file, or a folder with all it holds; nothing there is no failure. */
  remove: (uri: string) => Promise<void>;
  /** Replaces what stands at the target. */
  move: (fromUri: string, toUri: string) => Promise<void>;
  readText: (uri: string) => Promise<string>;
  writeText: (uri: string, text: string) => Promise<void>;
  /** Bytes. */
  getFreeSpace: () => Promise<number>;
  /** Features call `startDownload` of Utils/Device/transfers, which also notices refusals and stalls. */
  download: (request: DownloadRequest) => Transfer<DownloadResult>;
  /** An address that pictures, players and web views can load; the file's own address on phones. */
  getViewableUri: (uri: string) => Promise<string>;
}
