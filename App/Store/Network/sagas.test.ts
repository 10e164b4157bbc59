import { expect, onTestFinished, test, vi } from 'vitest';

import { AppActivity } from 'App/Platform/AppActivity';
import type { ActivityState } from 'App/Platform/AppActivity/types';
import { Connectivity } from 'App/Platform/Connectivity';

import { resumeRequests, setNetworkError, setOfflineMode, setOnlineMode } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { createTestStore } from '../testStore';
import { networkTaskRows } from './sagas';

const MINUTE = 60_000;

const start = (isReachable: boolean) => {
  vi.useFakeTimers();
  const canReach = vi.spyOn(Connectivity, 'canReach').mockResolvedValue(isReachable);
  onTestFinished(() => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  });
  const { store } = createTestStore(networkTaskRows);
  return {
    store,
    canReach,
    isConnected: () => AppConfigReducerSelectors.isConnectionAvailable(store.getState()),
    hasNotice: () => AppConfigReducerSelectors.hasNetworkNotice(store.getState()),
  };
};

test('who leaves offline mode hears at once that the connection is back', async () => {
  const { store, canReach, isConnected } = start(false);
  await vi.advanceTimersByTimeAsync(0);
  expect(isConnected()).toBe(false);
  store.dispatch(setOfflineMode());
  canReach.mockResolvedValue(true);
  store.dispatch(setOnlineMode());
  await vi.advanceTimersByTimeAsync(0);
  expect(isConnected()).toBe(true);
});

test('a lost connection is looked for more often, so that nobody reads of it long after', async () => {
  const { canReach, isConnected } = start(false);
  await vi.advanceTimersByTimeAsync(MINUTE);
  expect(isConnected()).toBe(false);
  canReach.mockResolvedValue(true);
  await vi.advanceTimersByTimeAsync(2000);
  expect(isConnected()).toBe(true);
  const { length } = canReach.mock.calls;
  await vi.advanceTimersByTimeAsync(9000);
  expect(canReach).toHaveBeenCalledTimes(length);
});

test('the notice of a lost connection goes when it has been read and the connection is back', async () => {
  const { store, canReach, hasNotice } = start(true);
  await vi.advanceTimersByTimeAsync(1000);
  canReach.mockResolvedValue(false);
  store.dispatch(setNetworkError(true));
  await vi.advanceTimersByTimeAsync(MINUTE);
  expect(hasNotice()).toBe(true);
  canReach.mockResolvedValue(true);
  await vi.advanceTimersByTimeAsync(4000);
  expect(hasNotice()).toBe(false);

  // "Try again", and the next notice right after it.
  for (const _ of ['first', 'second']) {
    store.dispatch(setNetworkError(true));
    await vi.advanceTimersByTimeAsync(3000);
    expect(hasNotice()).toBe(true);
    store.dispatch(resumeRequests());
  }
});

test('what "Try again" has sent anew is not sent a second time by the check under way', async () => {
  const { store, canReach } = start(true);
  await vi.advanceTimersByTimeAsync(1000);
  let answer: ((isReachable: boolean) => void) | undefined;
  canReach.mockReturnValue(new Promise((done) => (answer = done)));
  store.dispatch(setNetworkError(true));
  await vi.advanceTimersByTimeAsync(5000);
  store.dispatch(resumeRequests());
  const closedAt = () => AppConfigReducerSelectors.getSlice(store.getState()).networkNoticeClosedAt;
  const before = closedAt();
  answer?.(true);
  await vi.advanceTimersByTimeAsync(0);
  expect(closedAt()).toBe(before);
});

test('nobody is asked for the connection in the background, and at once on the return', async () => {
  let activity: ActivityState = 'active';
  let tell: (() => void) | undefined;
  vi.spyOn(AppActivity, 'getCurrent').mockImplementation(() => activity);
  vi.spyOn(AppActivity, 'addListener').mockImplementation((listener) => {
    tell = () => listener(activity);
    return () => undefined;
  });
  const { canReach } = start(true);
  const goTo = (next: ActivityState) => {
    activity = next;
    tell?.();
    return vi.advanceTimersByTimeAsync(0);
  };
  await vi.advanceTimersByTimeAsync(MINUTE);
  const { length } = canReach.mock.calls;
  expect(length).toBeGreaterThan(5);
  await goTo('inactive');
  await goTo('background');
  await vi.advanceTimersByTimeAsync(MINUTE);
  expect(canReach).toHaveBeenCalledTimes(length);
  await goTo('active');
  expect(canReach).toHaveBeenCalledTimes(length + 1);
});
