import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { createTestStore } from '../testStore';
import { timerDelete, timerRestoreSavepoint, timerSetSavepoint, timerStart } from './actions';
import { timerTaskRows } from './sagas';
import { TimerReducerSelectors } from './selectors';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const start = (threshold: number) => {
  const { store } = createTestStore(timerTaskRows);
  const callbacks = { onSuccess: vi.fn(), onError: vi.fn() };
  store.dispatch(timerStart('a', threshold, callbacks));
  const stayAway = async (ms: number) => {
    store.dispatch(timerSetSavepoint('a'));
    await vi.advanceTimersByTimeAsync(ms);
    store.dispatch(timerRestoreSavepoint('a'));
  };
  return { store, ...callbacks, stayAway, read: () => TimerReducerSelectors.getTimer(store.getState(), 'a')?.timer };
};

test('an hour is an hour, however late the ticks come and however often the app is left', async () => {
  const { onSuccess, stayAway, read } = start(3600);
  for (let round = 0; round < 1200; round += 1) {
    await vi.advanceTimersByTimeAsync(1900);
    // The thread is busy: time passes, and no timer fires.
    vi.setSystemTime(Date.now() + 400);
    await stayAway(round < 1199 ? 700 : 0);
  }
  expect(read()).toBe(3599);
  await vi.advanceTimersByTimeAsync(1600);
  expect([read(), onSuccess.mock.calls.length]).toEqual([3600, 0]);
  await vi.advanceTimersByTimeAsync(200);
  expect(onSuccess).toHaveBeenCalledOnce();
});

test('time that runs out in the background is told on return, and once', async () => {
  const { onSuccess, onError, stayAway } = start(25);
  await stayAway(30_000);
  await stayAway(1000);
  await vi.advanceTimersByTimeAsync(60_000);
  expect([onError.mock.calls.length, onSuccess.mock.calls.length]).toEqual([1, 0]);
});

test('setting the clock back gains no time', async () => {
  const { onSuccess } = start(10);
  vi.setSystemTime(Date.now() - 3_600_000);
  await vi.advanceTimersByTimeAsync(11_000);
  expect(onSuccess).toHaveBeenCalledOnce();
});

test.each([timerDelete('a'), timerStart('a', 100)])('$type ends a count without a word', async (action) => {
  const { store, onSuccess, onError } = start(3);
  store.dispatch(action);
  await vi.advanceTimersByTimeAsync(10_000);
  expect([...onSuccess.mock.calls, ...onError.mock.calls]).toEqual([]);
});
