import { channel } from 'redux-saga';
import { put, race, take, type SagaGenerator } from 'typed-redux-saga';

import { logout, LOGOUT_FAILURE } from './actions';

/** Signs the learner out and waits until the logout has moved them, so that its screen comes first. Answers whether it succeeded. */
export function* endSession(payload?: { avoidLogoutApi: boolean }): SagaGenerator<boolean> {
  const ended = channel<true>();
  yield* put(logout(payload, { onSuccess: () => ended.put(true) }));
  const { hasFailed } = yield* race({ hasEnded: take(ended), hasFailed: take(LOGOUT_FAILURE) });
  return !hasFailed;
}
