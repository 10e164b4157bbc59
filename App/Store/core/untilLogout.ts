import { call, race, type SagaGenerator, take } from 'typed-redux-saga';

import { LOGOUT_SUCCESS } from '../Session/actionTypes';

/**
 * Runs a task that must not outlive the session: no late answer may fill the slices of the next learner, and no refusal of
 * the last one's token may end the next one's session. Answers whether it came to its end.
 */
export function* untilLogout(task: () => SagaGenerator<void>): SagaGenerator<boolean> {
  const { hasLeft } = yield* race({ hasEnded: call(task), hasLeft: take(LOGOUT_SUCCESS) });
  return !hasLeft;
}
