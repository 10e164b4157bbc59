import type { Transfer, TransferProgress } from '../Files/types';

export interface UploadRequest {
  url: string;
  /** A picked or stored file. */
  uri: string;
  headers?: Record<string, string>;
  onProgress?: (progress: TransferProgress) => void;
}

export interface UploadResult {
  status: number;
  body: string;
}

/** Sends a file's bytes as the body of a PUT request; goes on in the background on phones. */
export interface Uploads {
  upload: (request: UploadRequest) => Transfer<UploadResult>;
}
