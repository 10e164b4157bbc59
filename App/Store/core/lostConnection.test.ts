import { call } from 'typed-redux-saga';
import { expect, onTestFinished, test, vi } from 'vitest';

import { logoutSuccess, updateIsLoggedInFlag } from '../Session/actions';
import { createTestStore } from '../testStore';
import { storeAction } from './action';
import { outlastOutage } from './lostConnection';
import { taskRow } from './taskRow';

test.each([false, true])('a start goes on after an outage, but not for the next learner (%s)', async (hasLeft) => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const hear = vi.fn();
  const run = function* run() {
    hear(yield* call(outlastOutage, 503, 2));
  };
  const { store } = createTestStore([taskRow({ on: 'WAIT', run })]);
  store.dispatch(updateIsLoggedInFlag(true));
  store.dispatch(storeAction('WAIT'));
  if (hasLeft) {
    store.dispatch(logoutSuccess());
    store.dispatch(updateIsLoggedInFlag(true));
  }
  await vi.advanceTimersByTimeAsync(60_000);
  expect(hear.mock.calls).toEqual([[!hasLeft]]);
});
