import { call, delay, type SagaGenerator } from 'typed-redux-saga';

import { getErrorStatus, isPassing } from 'App/Utils/Errors/ErrorHelpers';

import { ping } from '../Network/sagas';

const PAUSE_MS = 2000;

/**
 * Does a step of a download, which nobody watches: a lost connection only delays it, for as long as that takes. A failure that
 * may pass but comes with a connection gets one more try.
 */
export function* outlastingOutages<Result>(step: () => SagaGenerator<Result>): SagaGenerator<Result> {
  let hasHadAnotherTry = false;
  while (true) {
    try {
      return yield* call(step);
    } catch (error) {
      if (!isPassing(getErrorStatus(error))) throw error;
      const isConnected = yield* call(ping);
      if (isConnected && hasHadAnotherTry) throw error;
      hasHadAnotherTry = isConnected;
    }
    do yield* delay(PAUSE_MS);
    while (!(yield* call(ping)));
  }
}
