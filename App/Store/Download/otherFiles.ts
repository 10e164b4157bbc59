import { call, put, spawn } from 'typed-redux-saga';

import { getCachedFile, SPACE_FACTOR } from 'App/Offline/Downloads/fileLayout';
import { Files } from 'App/Platform/Files';
import { toFraction, TransferError } from 'App/Utils/Device/transfers';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';

import type { ActionOf, StoreAction } from '../core/action';
import { platformStep } from '../core/platformTask';
import { report } from '../core/report';
import { download } from '../core/transfer';
import * as Actions from './actions';
import { tellOfFullDevice } from './dialogs';

type FileRequest = ActionOf<typeof Actions.getGenericFileFromUrl | typeof Actions.getGenericTmpFileFromUrl>;

interface Outcomes {
  progress?: (fraction: number) => StoreAction;
  success?: () => StoreAction;
  failure?: () => StoreAction;
}

const isTooLarge = (error: unknown) =>
  error instanceof TransferError && error.response.status === ErrorCodes.EXCEEDED_FILE_SIZE;

/** A file that is in the cache needs no connection. One that finds no room ends with a dialog, and calls nothing. */
const cachedFileTask = ({ progress, success, failure }: Outcomes = {}) =>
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
          // Spawned, since the request is over before the learner has read it.
          yield* spawn(tellOfFullDevice, payload);
          if (failure) yield* put(failure());
          return;
        }
      }
      if (success) yield* put(success());
      yield* report(callbacks?.onSuccess, { uri });
    },
    ...(failure && { failure }),
    skipNetworkError: true,
  });

export const downloadGenericFileSagas = cachedFileTask({
  progress: Actions.getGenericFileFromUrlProgress,
  success: Actions.getGenericFileFromUrlSuccess,
  failure: Actions.getGenericFileFromUrlFailure,
});

export const downloadGenericTmpFileSagas = cachedFileTask();
