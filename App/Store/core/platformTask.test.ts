import { call } from 'typed-redux-saga';
import { expect, test, vi } from 'vitest';

import { CrashReports } from 'App/Platform/CrashReports';
import { CancelledByUserError } from 'App/Platform/shared/PlatformErrors';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { createTestStore } from '../testStore';
import { requestAction, storeAction } from './action';
import { appTask } from './platformTask';
import { taskRow } from './taskRow';

const fail = (failure: unknown, callbacks: ActionCallbacks) => requestAction('FAIL', { failure }, callbacks);
const ask = (shouldFail: boolean, callbacks: ActionCallbacks) => requestAction('ASK', { shouldFail }, callbacks);

test.each([false, true])(
  'a caller may end the task that calls back (after a failure: %s), and ask again',
  async (shouldFail) => {
    const run = appTask({
      *run({ payload }: ReturnType<typeof ask>) {
        // An answer from outside: nothing of the store is at work when it comes.
        yield* call(() => new Promise((resolve) => void setTimeout(resolve)));
        if (payload.shouldFail) throw new Error('refused');
      },
    });
    const { store, rootTask } = createTestStore([taskRow({ on: 'ASK', run, cancelOn: 'STOP' })]);
    const hear = vi.fn(() => void store.dispatch(storeAction('STOP')));
    for (const times of [1, 2]) {
      store.dispatch(ask(shouldFail, { onSuccess: hear, onError: hear }));
      await vi.waitFor(() => expect(hear).toHaveBeenCalledTimes(times));
    }
    expect(rootTask.isRunning()).toBe(true);
  },
);

test('what is at fault in the client itself reaches the crash reports, and what was refused does not', async () => {
  const recorded = vi.spyOn(CrashReports, 'recordError').mockReturnValue();
  const fault = new TypeError('undefined is not a function');
  const failures = [
    new RefusedError(),
    { response: { status: 403 } },
    { code: 'ERR_NETWORK' },
    { code: 'ERR_CANCELED' },
    new CancelledByUserError('Sign-in'),
    fault,
  ];
  const run = appTask({
    *run({ payload: { failure } }: ReturnType<typeof fail>) {
      yield* call(() => Promise.reject(failure));
    },
  });
  const { store } = createTestStore([taskRow({ on: 'FAIL', run, mode: 'every' })]);
  const onError = vi.fn();
  for (const failure of failures) store.dispatch(fail(failure, { onError }));
  await vi.waitFor(() => expect(onError).toHaveBeenCalledTimes(failures.length));
  expect(recorded.mock.calls).toEqual([[fault]]);
});
