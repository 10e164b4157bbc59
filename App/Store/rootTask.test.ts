import { delay, put } from 'typed-redux-saga';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { CrashReports } from 'App/Platform/CrashReports';

import { setOfflineMode, updateFeatureToggles } from './AppConfig/actions';
import { cdnTaskRows } from './Cdn/sagas';
import { type StoreAction, storeAction } from './core/action';
import { taskRow, type TaskRow } from './core/taskRow';
import { createTestStore } from './testStore';

/** A task that takes one second. */
function* work({ type }: { type: string }) {
  yield* delay(1000);
  yield* put(storeAction(`${type}_DONE`));
}

const fault = new Error('fault');
function* fail() {
  yield* delay(0);
  throw fault;
}

/** A synchronisation that takes longer than the time between two of them. */
function* synchronise() {
  yield* delay(60_000);
}

const row = (on: string | string[], options: Partial<TaskRow> = {}) =>
  taskRow<StoreAction>({ on, run: work, ...options });

const start = (table: TaskRow[]) => {
  const { store, actions } = createTestStore(table);
  return {
    store,
    dispatch: (...types: string[]) => types.forEach((type) => store.dispatch(storeAction(type))),
    count: (type: string) => actions.filter((action) => action.type === type).length,
  };
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

test('a newer action replaces the running task of a row, or runs beside it', async () => {
  const { dispatch, count } = start([row(['A', 'B']), row('C', { mode: 'every' })]);
  dispatch('A', 'B', 'C', 'C');
  await vi.advanceTimersByTimeAsync(1000);
  expect([count('A_DONE'), count('B_DONE'), count('C_DONE')]).toEqual([0, 1, 2]);
});

test('a cancel action ends all running tasks of its row and no other', async () => {
  const { dispatch, count } = start([row('A', { mode: 'every', cancelOn: 'STOP' }), row('B')]);
  dispatch('STOP', 'A', 'A', 'B', 'STOP', 'A');
  await vi.advanceTimersByTimeAsync(1000);
  expect([count('A_DONE'), count('B_DONE')]).toEqual([1, 1]);
});

test('with a key, a newer action and a cancel end only the task of their own key', async () => {
  const done: string[] = [];
  const { store } = start([
    taskRow<StoreAction<string, { id: string }>>({
      on: 'GET',
      *run({ payload }) {
        yield* delay(1000);
        done.push(payload.id);
      },
      latestBy: ({ payload }) => payload.id,
      cancelOn: ['STOP', 'STOP_ALL'],
    }),
  ]);
  for (const id of ['1', '2', '3', '1']) store.dispatch(storeAction('GET', { id }));
  store.dispatch(storeAction('STOP', { id: '2' }));
  await vi.advanceTimersByTimeAsync(1000);
  expect(done).toEqual(['3', '1']);

  for (const id of ['4', '5']) store.dispatch(storeAction('GET', { id }));
  store.dispatch(storeAction('STOP_ALL'));
  await vi.advanceTimersByTimeAsync(1000);
  expect(done).toEqual(['3', '1']);
});

test.each([
  ['is done', 'A', []],
  ['is replaced', 'A', ['A']],
  ['is cancelled', 'A', ['STOP']],
  ['throws', 'BAD', []],
  ['has a slower one beside it', 'BOTH', []],
])('the caller hears once of the end of a task that %s', async (_case, type, following) => {
  vi.spyOn(CrashReports, 'recordError').mockImplementation(() => {});
  const { store, dispatch, count } = start([
    row(['BAD', 'BOTH'], { run: fail }),
    row(['A', 'BOTH'], { cancelOn: 'STOP' }),
  ]);
  const onEnd = vi.fn(() => count('BOTH_DONE'));
  store.dispatch({ ...storeAction(type), onEnd });
  expect(onEnd).not.toHaveBeenCalled();
  dispatch(...following);
  await vi.advanceTimersByTimeAsync(1000);
  expect(onEnd).toHaveBeenCalledOnce();
  expect(onEnd).toHaveReturnedWith(type === 'BOTH' ? 1 : 0);
});

test('a task that throws ends alone, and the error is reported', async () => {
  const recordError = vi.spyOn(CrashReports, 'recordError').mockImplementation(() => {});
  const { dispatch, count } = start([row('A'), row('BAD', { run: fail })]);
  dispatch('A', 'BAD');
  await vi.advanceTimersByTimeAsync(1000);
  dispatch('A', 'BAD');
  await vi.advanceTimersByTimeAsync(1000);
  expect(count('A_DONE')).toBe(2);
  expect(recordError.mock.calls).toEqual([[fault], [fault]]);
});

test('a task that needs CDN cookies waits for them only where the platform uses them, and runs without when there are none', async () => {
  const { store, dispatch, count } = start([...cdnTaskRows, row('A', { needsCdn: true, mode: 'every' })]);
  dispatch('A');
  expect(count('GET_CDN_DATA_REQUEST')).toBe(0);

  store.dispatch(updateFeatureToggles({ CDN_COOKIES_ENABLED: 'true' }));
  store.dispatch(setOfflineMode());
  dispatch('A');
  expect([count('GET_CDN_DATA_REQUEST'), count('GET_CDN_DATA_FAILURE')]).toEqual([1, 1]);
  await vi.advanceTimersByTimeAsync(1000);
  expect(count('A_DONE')).toBe(2);
});

test('a synchronisation is asked for every 59 seconds, unless one is still running', async () => {
  const { count } = start([row('SYNCING_REQUEST', { run: synchronise })]);
  await vi.advanceTimersByTimeAsync(58_999);
  expect(count('SYNCING_REQUEST')).toBe(0);
  await vi.advanceTimersByTimeAsync(1);
  expect(count('SYNCING_REQUEST')).toBe(1);
  await vi.advanceTimersByTimeAsync(59_000);
  expect(count('SYNCING_REQUEST')).toBe(1);
  await vi.advanceTimersByTimeAsync(59_000);
  expect(count('SYNCING_REQUEST')).toBe(2);
});
