import { t } from 'App/I18n/i18n';
import { AppActivity } from 'App/Platform/AppActivity';
import { Files } from 'App/Platform/Files';
import type { Transfer, TransferProgress } from 'App/Platform/Files/types';
import { CancelledByUserError, ConnectionError } from 'App/Platform/shared/PlatformErrors';
import { Uploads } from 'App/Platform/Uploads';

import { ErrorCodes } from '../Errors/ErrorCodes';

const DOWNLOAD_STALL_MS = 40_000;
/** Longer, since the last bytes count as sent while they still wait in the system's buffers. */
const UPLOAD_STALL_MS = 120_000;
const WATCH_STEP_MS = 250;

export interface TransferOptions {
  url: string;
  /** The file on the device. */
  uri: string;
  onProgress?: (progress: TransferProgress) => void;
  /** How long no byte may move before the transfer fails as a lost connection. */
  stallMs?: number;
}

export interface DownloadOptions extends TransferOptions {
  /** Only for addresses of the platform itself. */
  accessToken?: string;
  /** A file that announces or reaches more fails with `EXCEEDED_FILE_SIZE`. */
  maxBytes?: number;
}

export interface UploadOptions extends TransferOptions {
  mimeType: string;
}

/** A transfer was refused. It has the form of the HTTP client's errors, so tasks handle both alike. */
export class TransferError extends Error {
  readonly response: { status: number; data: { message: string[] } };
  readonly config: { headers: Record<string, string> | undefined };

  constructor(status: number, headers?: Record<string, string>) {
    super(`The transfer was refused with status ${status}`);
    this.name = 'TransferError';
    this.response = { status, data: { message: [t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN')] } };
    this.config = { headers };
  }
}

/** From 0 to 1; 0 as long as the size is not known. */
export const toFraction = ({ transferred, total }: TransferProgress): number =>
  total > 0 ? Math.min(transferred / total, 1) : 0;

/** Ends a transfer at once when it is cancelled, stalls or grows too large, without waiting for the device's answer. */
const watch = <Result>(
  start: (onProgress: (progress: TransferProgress) => void) => Transfer<Result>,
  { onProgress, stallMs, maxBytes = Infinity }: Pick<DownloadOptions, 'onProgress' | 'maxBytes'> & { stallMs: number },
): Transfer<Result> => {
  let fail: (error: Error) => void;
  const failure = new Promise<never>((_resolve, reject) => (fail = reject));
  let quietMs = 0;
  let isOver = false;

  const transfer = start((progress) => {
    quietMs = 0;
    if (Math.max(progress.total, progress.transferred) > maxBytes)
      stop(new TransferError(ErrorCodes.EXCEEDED_FILE_SIZE));
    else if (!isOver) onProgress?.(progress);
  });
  const stop = (error: Error) => {
    isOver = true;
    fail(error);
    transfer.cancel();
  };
  // Counted, not read from the clock: in the background a phone goes on with the transfer and reports nothing.
  const timer = setInterval(() => {
    quietMs = AppActivity.getCurrent() === 'background' ? 0 : quietMs + WATCH_STEP_MS;
    if (quietMs >= stallMs) stop(new ConnectionError());
  }, WATCH_STEP_MS);

  return {
    result: Promise.race([failure, transfer.result]).finally(() => clearInterval(timer)),
    cancel: () => stop(new CancelledByUserError('Transfer')),
  };
};

/** Streams a file to `uri` and gives that address. After any failure, a 404 too, an older file there is as it was. */
export const startDownload = ({
  url,
  uri,
  accessToken,
  stallMs = DOWNLOAD_STALL_MS,
  ...options
}: DownloadOptions): Transfer<string> => {
  const headers = accessToken ? { Authorization: `Bearer ${accessToken}` } : undefined;
  const { result, cancel } = watch((onProgress) => Files.download({ url, uri, headers, onProgress }), {
    ...options,
    stallMs,
  });
  const check = ({ status }: { status: number }) => {
    if (status < 200 || status > 299) throw new TransferError(status, headers);
    return uri;
  };
  return { result: result.then(check), cancel };
};

/** Streams a file to a presigned address. The address is its own permit, so no token goes along. */
export const startUpload = ({
  url,
  uri,
  mimeType,
  stallMs = UPLOAD_STALL_MS,
  ...options
}: UploadOptions): Transfer<void> => {
  const headers = { 'Content-Type': mimeType };
  const { result, cancel } = watch((onProgress) => Uploads.upload({ url, uri, headers, onProgress }), {
    ...options,
    stallMs,
  });
  const check = ({ status }: { status: number }) => {
    if (status !== 200) throw new TransferError(status, headers);
  };
  return { result: result.then(check), cancel };
};
