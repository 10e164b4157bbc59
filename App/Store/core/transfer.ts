import { buffers, channel } from 'redux-saga';
import { call, delay, put, race, take, type SagaGenerator } from 'typed-redux-saga';

import type { Transfer, TransferProgress } from 'App/Platform/Files/types';
import { startDownload, startUpload, type DownloadOptions, type UploadOptions } from 'App/Utils/Device/transfers';

import type { StoreAction } from './action';

interface Reporting {
  /** Hears how far the transfer is, and makes the action that tells the slices if they need to know. */
  onProgress?: (progress: TransferProgress) => StoreAction | void;
  /** The least time between two of those actions. */
  progressMs?: number;
}

/** Runs any transfer as a task's step. */
export function* runTransfer<Result>(
  start: (onProgress: (progress: TransferProgress) => void) => Transfer<Result>,
  { onProgress, progressMs = 1000 }: Reporting,
): SagaGenerator<Result> {
  const reports = channel<TransferProgress>(buffers.sliding(1));
  const transfer = start(reports.put);
  function* report() {
    while (true) {
      const progress = yield* take(reports);
      const action = onProgress?.(progress);
      if (action) yield* put(action);
      yield* delay(progressMs);
    }
  }
  try {
    const { result } = yield* race({ result: call(() => transfer.result), never: call(report) });
    return result as Result;
  } finally {
    // Whatever ends the task ends its transfer: a stop, a newer request, the logout.
    transfer.cancel();
  }
}

/** A task's step that saves a file and gives its `uri`. It throws as a request does: with the status, or as a lost connection. */
export const download = (options: Omit<DownloadOptions, 'onProgress'> & Reporting): SagaGenerator<string> =>
  runTransfer((onProgress) => startDownload({ ...options, onProgress }), options);

/** A task's step that sends a file to an address of `getWriteUrl`. */
export const upload = (options: Omit<UploadOptions, 'onProgress'> & Reporting): SagaGenerator<void> =>
  runTransfer((onProgress) => startUpload({ ...options, onProgress }), options);
