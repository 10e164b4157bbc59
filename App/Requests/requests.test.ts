// @vitest-environment happy-dom
import { act } from 'react';
import { call } from 'typed-redux-saga';
import { expect, test, vi } from 'vitest';

import { closeNetworkNotice, resumeRequests } from 'App/Store/AppConfig/actions';
import { type ActionOf, requestAction, storeAction } from 'App/Store/core/action';
import { platformTask } from 'App/Store/core/platformTask';
import { taskRow } from 'App/Store/core/taskRow';
import { createTestStore, signIn } from 'App/Store/testStore';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { renderHook } from './renderHook';
import { useLoad } from './useLoad';
import { useRecordRead } from './useRecordRead';
import { useRequest } from './useRequest';

const showModalDialog = vi.hoisted(() => vi.fn());
vi.mock('App/Components/Overlays/ModalDialog/context', () => ({ useModalDialogContext: () => ({ showModalDialog }) }));
vi.mock('@react-navigation/native', () => ({ useNavigation: () => ({ isFocused: () => true }) }));

const ask = (callbacks?: ActionCallbacks) => requestAction('ASK', {}, callbacks);
const refusal = { response: { status: 500 } };

/** The platform answers when the test says so: `answer(0, failure)` fails the first request. */
const start = <Result>(useHook: () => Result) => {
  const waiting: ((failure: object | undefined) => void)[] = [];
  const run = platformTask<ActionOf<typeof ask>>({
    *run() {
      const failure = yield* call(() => new Promise<object | undefined>((resolve) => void waiting.push(resolve)));
      if (failure) throw failure;
    },
    failure: () => storeAction('ASK_FAILURE'),
  });
  const testStore = createTestStore([taskRow({ on: 'ASK', run, mode: 'every', cancelOn: 'STOP' })]);
  signIn(testStore);
  const answer = (place: number, failure?: object) =>
    act(async () => (await vi.waitUntil(() => waiting[place]))(failure));
  const countRequests = () => testStore.actions.filter(({ type }) => type === 'ASK').length;
  return { ...renderHook(testStore.store, useHook), store: testStore.store, answer, countRequests };
};

test.each([
  ['a success', undefined, 0],
  ['a refusal', refusal, 1],
  ['the notice of a lost connection', { code: 'ERR_NETWORK' }, 1],
  ['maintenance', { response: { status: 503, data: { code: 9001 } } }, 0],
])('a double press asks once, and %s ends the wait', async (_case, failure, errorsShown) => {
  const { read, answer, store, countRequests, snackbar } = start(() => useRequest(ask));
  const [press] = read();
  act(() => {
    press();
    press();
  });
  expect([countRequests(), read()[1]]).toEqual([1, true]);
  await answer(0, failure);
  act(() => void store.dispatch(resumeRequests(performance.now())));
  expect(read()[1]).toBe(false);
  expect(snackbar.showGenericErrorSnackbar).toHaveBeenCalledTimes(errorsShown);
});

test('another try takes the message of the last one away; a first one touches nobody else’s', async () => {
  const { read, answer, snackbar } = start(() => useRequest(ask));
  const [press] = read();
  act(() => press());
  await answer(0, refusal);
  expect(snackbar.hideError).not.toHaveBeenCalled();
  act(() => press());
  expect(snackbar.hideError).toHaveBeenCalledOnce();
});

test('a callback may ask again, and the end of the first request is not that of the second', async () => {
  const { read, answer, store, snackbar } = start(() => useRequest(ask));
  const [press] = read();
  act(() => press({ onError: () => press() }));
  await answer(0, refusal);
  expect(read()[1]).toBe(true);
  act(() => void store.dispatch(storeAction('STOP')));
  expect(read()[1]).toBe(false);
  expect(snackbar.showGenericErrorSnackbar).not.toHaveBeenCalled();
});

test.each([
  ['success', undefined, 0],
  ['failure', refusal, 1],
])('a screen that is gone hears of no %s; the learner hears of a failure', async (_case, failure, errorsShown) => {
  const { read, answer, unmount, snackbar } = start(() => useRequest(ask));
  const hear = vi.fn();
  act(() => read()[0]({ onSuccess: hear, onError: hear }));
  unmount();
  await answer(0, failure);
  expect(hear).not.toHaveBeenCalled();
  expect(snackbar.showGenericErrorSnackbar).toHaveBeenCalledTimes(errorsShown);
});

test('the status of a load is that of the newest request; without a connection it waits for as long as the notice is up', async () => {
  const { read, answer, store } = start(() => useLoad(ask));
  const [load] = read();
  act(() => {
    load();
    load();
  });
  await answer(0, refusal);
  expect(read()[1]).toBe('loading');
  await answer(1);
  expect(read()[1]).toBe('ready');
  act(() => load());
  await answer(2, { code: 'ERR_NETWORK' });
  act(() => void store.dispatch(resumeRequests()));
  await answer(3, { code: 'ERR_NETWORK' });
  expect(read()[1]).toBe('loading');
  act(() => void store.dispatch(closeNetworkNotice()));
  expect(read()[1]).toBe('failed');
});

test.each([
  ['an empty page shows a failure in its place', undefined, 500, 'failed', [0, 0]],
  ['a platform in a hurry is asked again', undefined, 429, 'failed', [0, 0]],
  ['a full page stays and tells of it', {}, 500, 'failed', [0, 1]],
  ['an alert tells why the platform refuses, and nothing else does', undefined, 404, 'refused', [1, 0]],
  ['a refusal closes a full page too', {}, 403, 'refused', [1, 0]],
])('a record that cannot be read: %s', async (_case, record, status, pageStatus, [alerts, snackbars]) => {
  showModalDialog.mockClear();
  const { read, answer, snackbar } = start(() => useRecordRead(ask, { record, leave: vi.fn() }));
  expect(read().pageStatus).toBe('loading');
  act(() => read().load());
  await answer(0, { response: { status } });
  expect(read().pageStatus).toBe(pageStatus);
  expect(showModalDialog).toHaveBeenCalledTimes(alerts!);
  expect(snackbar.showGenericErrorSnackbar).toHaveBeenCalledTimes(snackbars!);
  act(() => read().load());
  expect(read().pageStatus).toBe('loading');
});
