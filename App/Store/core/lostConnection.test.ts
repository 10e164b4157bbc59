import { AxiosError } from 'axios';
import { call, delay } from 'typed-redux-saga';
import { beforeEach, expect, test, vi } from 'vitest';

import { Connectivity } from 'App/Platform/Connectivity';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import type { ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';

import { closeNetworkNotice, initApp, setNetworkError, updateBootstrap } from '../AppConfig/actions';
import { networkTaskRows } from '../Network/sagas';
import { logoutSuccess, updateIsLoggedInFlag } from '../Session/actions';
import { startUpTaskRows } from '../StartUp/sagas';
import { createTestStore, signIn, testBootstrap } from '../testStore';
import { requestAction, type RequestAction, storeAction } from './action';
import { lastingTask } from './lastingTask';
import { outlastOutage } from './lostConnection';
import { platformTask } from './platformTask';
import { taskRow, type TaskRow } from './taskRow';

/** How long the platform's failures take. */
const failAfter = vi.fn<() => number>();
/** In place of none at all. */
const getAnswer = vi.fn<() => { status: number } | undefined>();
function* askInVain() {
  yield* delay(yield* call(failAfter));
  throw Object.assign(new AxiosError('Network Error', 'ERR_NETWORK'), { response: getAnswer() });
}
vi.mock('../StartUp/editions', () => ({ getStartUpSequence: () => askInVain }));

const SECOND = 1000;
const HOUR = 3600 * SECOND;

/** The device has a connection; only the platform fails. */
const start = (rows: readonly TaskRow[]) => {
  const testStore = createTestStore(rows);
  signIn(testStore);
  testStore.store.dispatch(updateIsLoggedInFlag(true));
  const notice = setNetworkError(true);
  const countNotices = () => testStore.actions.filter((action) => isDeepEqual(action, notice)).length;
  return { ...testStore, countNotices };
};

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(Connectivity, 'canReach').mockResolvedValue(true);
  failAfter.mockReset();
  getAnswer.mockReset();
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  };
});

test.each([SECOND, 60 * SECOND])(
  'what gets no answer, told after %d ms, raises one notice, goes once more, and then its caller tells of it',
  async (waitMs) => {
    failAfter.mockReturnValue(waitMs);
    const run = platformTask<RequestAction>({ run: askInVain, isRepeatable: true });
    const { store, countNotices } = start([taskRow({ on: 'ENROLL', run })]);
    const onError = vi.fn();
    store.dispatch(requestAction('ENROLL', {}, { onError }));
    await vi.advanceTimersByTimeAsync(HOUR);
    expect([failAfter.mock.calls.length, countNotices(), onError.mock.calls.length]).toEqual([2, 1, 1]);
  },
);

test.each([
  ['there', true, 0],
  ['lost', false, 1],
])(
  'a list that never answers takes the screen away only when the connection is lost: it is %s',
  async (_case, isThere, notices) => {
    vi.spyOn(Connectivity, 'canReach').mockResolvedValue(isThere);
    const run = platformTask<RequestAction>({
      *run() {
        yield* delay(60 * SECOND);
        throw new AxiosError('timeout of 60000ms exceeded', 'ECONNABORTED');
      },
    });
    const { store, countNotices } = start([...networkTaskRows, taskRow({ on: 'LIST', run })]);
    const onError = vi.fn();
    store.dispatch(requestAction('LIST', {}, { onError }));
    await vi.advanceTimersByTimeAsync(61 * SECOND);
    expect([countNotices(), onError.mock.calls.length]).toEqual([notices, 1 - notices]);
  },
);

test.each([
  ['waits', []],
  ['closes the notice', [closeNetworkNotice()]],
])(
  'a start whose platform is down disturbs a learner at work once, who %s, and asks ever more rarely',
  async (_case, reactions) => {
    failAfter.mockReturnValueOnce(60 * SECOND).mockReturnValue(0);
    const { store, countNotices } = start(startUpTaskRows);
    store.dispatch(initApp({} as ModalDialogFunctions));
    await vi.advanceTimersByTimeAsync(61 * SECOND);
    for (const reaction of reactions) store.dispatch(reaction);
    await vi.advanceTimersByTimeAsync(5 * 60 * SECOND);
    expect(failAfter.mock.calls.length).toBeGreaterThan(4);
    await vi.advanceTimersByTimeAsync(HOUR);
    expect(failAfter.mock.calls.length).toBeLessThan(20);
    expect(countNotices()).toBe(1);
  },
);

test('a platform that restarts while the learner is at work tells her of none of its failures', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
  failAfter.mockReturnValueOnce(60 * SECOND).mockReturnValue(0);
  getAnswer.mockReturnValueOnce({ status: 502 }).mockReturnValue({ status: 500 });
  const { store, countNotices } = start(startUpTaskRows);
  store.dispatch(initApp({} as ModalDialogFunctions));
  await vi.advanceTimersByTimeAsync(5 * 60 * SECOND);
  expect(failAfter.mock.calls.length).toBeGreaterThan(3);
  expect([alert.mock.calls.length, countNotices()]).toEqual([0, 0]);
});

test('whoever closes the alert of a failed start goes on at home, and the start is made up for without a word', async () => {
  const alert = vi.spyOn(SystemAlert, 'show').mockImplementation(({ buttons }) => buttons?.at(-1)?.onPress?.());
  failAfter.mockReturnValue(0);
  const run = platformTask<RequestAction>({ run: askInVain });
  const { store, countNotices } = start([...startUpTaskRows, taskRow({ on: 'LIST', run })]);
  const { settings } = testBootstrap;
  const customSettings = { ...settings.customSettings, offlineEnabled: false };
  store.dispatch(updateBootstrap({ ...testBootstrap, settings: { ...settings, customSettings } }));
  store.dispatch(initApp({} as ModalDialogFunctions));
  await vi.advanceTimersByTimeAsync(SECOND);
  expect(store.getState().appConfigReducer.isStarting).toBe(false);
  store.dispatch(storeAction('LIST'));
  await vi.advanceTimersByTimeAsync(5 * 60 * SECOND);
  expect(failAfter.mock.calls.length).toBeGreaterThan(2);
  expect([alert.mock.calls.length, countNotices()]).toEqual([1, 0]);
});

test.each([
  ['knows', updateBootstrap(testBootstrap), ['Try again', 'OK']],
  ['has never met', closeNetworkNotice(), ['Try again']],
])(
  'a company’s own app leads without a connection to the login screen, and to what is on the device, if it %s its platform',
  async (_case, past, waysOn) => {
    vi.spyOn(AppEdition, 'isFixedDomainRebranded').mockReturnValue(true);
    const alert = vi.spyOn(SystemAlert, 'show').mockReturnValue();
    failAfter.mockReturnValue(0);
    const { store } = createTestStore(startUpTaskRows);
    store.dispatch(past);
    store.dispatch(initApp({} as ModalDialogFunctions));
    await vi.advanceTimersByTimeAsync(SECOND);
    expect(alert.mock.lastCall?.[0].buttons?.map(({ text }) => text)).toEqual(waysOn);
  },
);

test('what nobody else will send again is tried each minute, however long the platform is gone', async () => {
  failAfter.mockReturnValue(0);
  const { store } = start([taskRow({ on: 'FILM_SEEN', run: lastingTask<RequestAction>({ run: askInVain }) })]);
  store.dispatch(requestAction('FILM_SEEN', {}, {}));
  await vi.advanceTimersByTimeAsync(HOUR);
  failAfter.mockClear();
  await vi.advanceTimersByTimeAsync(5 * 60 * SECOND);
  expect(failAfter.mock.calls.length).toBeGreaterThanOrEqual(5);
});

test.each([false, true])('a start goes on after an outage, but not for the next learner (%s)', async (hasLeft) => {
  const hear = vi.fn();
  const run = function* run() {
    hear(yield* call(outlastOutage, 503, 2));
  };
  const { store } = start([taskRow({ on: 'WAIT', run })]);
  store.dispatch(storeAction('WAIT'));
  if (hasLeft) {
    store.dispatch(logoutSuccess());
    store.dispatch(updateIsLoggedInFlag(true));
  }
  await vi.advanceTimersByTimeAsync(60 * SECOND);
  expect(hear.mock.calls).toEqual([[!hasLeft]]);
});
