import type { Task } from 'redux-saga';
import { join, put, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { REFRESH_TOKEN_FAILURE, REFRESH_TOKEN_SUCCESS, refreshToken } from './Session/actions';

let running: Task | undefined;

function* refresh(): SagaGenerator<boolean> {
  yield* put(refreshToken());
  const { type } = yield* take([REFRESH_TOKEN_SUCCESS, REFRESH_TOKEN_FAILURE]);
  return type === REFRESH_TOKEN_SUCCESS;
}

/**
 * Answers whether the learner has a fresh access token. All who ask while a refresh runs share its outcome:
 * a refresh token may serve only once, and a second request would cancel the first.
 */
export function* refreshAccessToken(): SagaGenerator<boolean> {
  // Spawned, so that it outlives the task that asked first.
  if (!running?.isRunning()) running = yield* spawn(refresh);
  return (yield* join(running)) === true;
}
