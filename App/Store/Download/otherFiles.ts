import { call, put, spawn } from 'typed-redux-saga';

import { getBase64ImageFile, getCachedFile, SPACE_FACTOR } from 'App/Offline/Downloads/fileLayout';
import { Files } from 'App/Platform/Files';
import { toFraction, TransferError } from 'App/Utils/Device/transfers';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';

import type { ActionOf, StoreAction } from '../core/action';
import { platformStep, platformTask } from '../core/platformTask';
import { download } from '../core/transfer';
import * as Actions from './actions';
import { tellOfFullDevice } from './dialogs';

type FileRequest = ActionOf<typeof Actions.getGenericFileFromUrl | typeof Actions.getGenericTmpFileFromUrl>;

interface Outcomes {
  progress?: (fraction: number) => StoreAction;
  success: () => StoreAction;
  failure: () => StoreAction;
  abort: () => StoreAction;
}

const isTooLarge = (error: unknown) =>
  error instanceof TransferError && error.response.status === ErrorCodes.EXCEEDED_FILE_SIZE;

/** A file that is in the cache needs no connection. One that finds no room ends with a dialog, and calls nothing. */
const cachedFileTask = ({ progress, success, failure, abort }: Outcomes) =>
  platformStep<FileRequest>({
    *run({ payload, callbacks }) {
      const { sourceUrl: url, name } = payload;
      const uri = yield* call(getCachedFile, url, name);
      if (!(yield* call(Files.exists, uri))) {
        const maxBytes = Math.ceil((yield* call(Files.getFreeSpace)) / SPACE_FACTOR) - 1;
        try {
          yield* download({ url, uri, maxBytes, onProgress: progress && ((state) => progress(toFraction(state))) });
        } catch (error) {
          if (!isTooLarge(error)) throw error;
          // Spawned, since the abort ends this task.
          yield* spawn(tellOfFullDevice, payload);
          yield* put(abort());
          return;
        }
      }
      yield* put(success());
      callbacks?.onSuccess?.({ uri });
    },
    failure: () => failure(),
    skipNetworkError: true,
  });

export const downloadGenericFileSagas = cachedFileTask({
  progress: Actions.getGenericFileFromUrlProgress,
  success: Actions.getGenericFileFromUrlSuccess,
  failure: Actions.getGenericFileFromUrlFailure,
  abort: Actions.getGenericFileFromUrlAbort,
});

export const downloadGenericTmpFileSagas = cachedFileTask({
  success: Actions.getGenericTmpFileFromUrlSuccess,
  failure: Actions.getGenericTmpFileFromUrlFailure,
  abort: Actions.getGenericTmpFileFromUrlAbort,
});

export const getBase64FromImageUrlSagas = platformTask<ActionOf<typeof Actions.getBase64FromImageUrl>>({
  *run({ payload: { url } }) {
    const path = yield* download({ url, uri: getBase64ImageFile(url) });
    const base64 = yield* call(Files.readBase64, path);
    yield* put(Actions.getBase64FromImageUrlSuccess());
    return { base64, path };
  },
  failure: Actions.getBase64FromImageUrlFailure,
  skipNetworkError: true,
});
