import type { Task } from 'redux-saga';
import { join, put, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import type { ActionOf } from './action';
import {
  REFRESH_TOKEN_FAILURE,
  REFRESH_TOKEN_SUCCESS,
  refreshToken,
  type refreshTokenFailure,
  type refreshTokenSuccess,
} from './Session/actions';

/** `unreachable`: the platform said nothing, so the session may still be good. */
export type RefreshOutcome = 'renewed' | 'refused' | 'unreachable';

let running: Task | undefined;

function* refresh(): SagaGenerator<RefreshOutcome> {
  yield* put(refreshToken());
  const action = yield* take<ActionOf<typeof refreshTokenSuccess | typeof refreshTokenFailure>>([REFRESH_TOKEN_SUCCESS, REFRESH_TOKEN_FAILURE]);
  if (action.type === REFRESH_TOKEN_SUCCESS) return 'renewed';
  return action.payload.isUnreachable ? 'unreachable' : 'refused';
}

/**
 * Asks for a fresh access token. All who ask while a refresh runs share its outcome: a refresh token may serve only
 * once, and a second request would cancel the first.
 */
export function* renewAccessToken(): SagaGenerator<RefreshOutcome> {
  // Spawned, so that it outlives the task that asked first.
  if (!running?.isRunning()) running = yield* spawn(refresh);
  return (yield* join(running)) as RefreshOutcome;
}
