import { call, delay, type SagaGenerator } from 'typed-redux-saga';

import { getErrorStatus, isPassing } from 'App/Utils/Errors/ErrorHelpers';

import { ping } from '../Network/sagas';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 32_000;
/** Some networks admit the platform, but not the page by which the connection is checked. */
const MAX_CHECKS = 15;

/**
 * Does a step of a download, which nobody watches: a lost connection only delays it, for as long as that takes. A failure that
 * may pass but comes with a connection gets three more tries, so that the platform has time to restart.
 */
export function* outlastingOutages<Result>(step: () => SagaGenerator<Result>): SagaGenerator<Result> {
  let pauseMs = FIRST_PAUSE_MS;
  while (true) {
    try {
      return yield* call(step);
    } catch (error) {
      if (!isPassing(getErrorStatus(error)) || pauseMs > LONGEST_PAUSE_MS) throw error;
    }
    yield* delay(pauseMs);
    pauseMs *= 4;
    for (let checks = 0; checks < MAX_CHECKS && !(yield* call(ping)); checks += 1) {
      pauseMs = FIRST_PAUSE_MS;
      yield* delay(pauseMs);
    }
  }
}
