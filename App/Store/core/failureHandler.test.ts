import { AxiosError, AxiosHeaders } from 'axios';
import { call } from 'typed-redux-saga';
import { beforeEach, expect, test, vi } from 'vitest';

import * as TokenApi from 'App/Api/TokenApi';
import type { RefreshedToken } from 'App/Mappers/Token/mappers';
import { SystemAlert } from 'App/Platform/SystemAlert';

import { closeNetworkNotice, resumeRequests, setOfflineMode, setRememberMe } from '../AppConfig/actions';
import { logoutSuccess, refreshTokenFailure, refreshTokenSuccess } from '../Session/actions';
import { SecureStorage } from '../Session/SecureStorage';
import { refreshTokenSagas } from '../Session/userSession';
import { createTestStore, signIn, testDomain } from '../testStore';
import { requestAction, storeAction } from './action';
import { appTask } from './platformTask';
import { taskRow } from './taskRow';

const refuse = (status: number, data: object = {}) => {
  const config = { headers: new AxiosHeaders({ Authorization: '' }) };
  return new AxiosError(
    'refused',
    'ERR_BAD_REQUEST',
    config,
    {},
    { status, data, statusText: '', headers: {}, config },
  );
};
const noConnection = new AxiosError('Network Error', 'ERR_NETWORK');

const load = (id: string) => requestAction('LOAD', { id }, { onSuccess: vi.fn(), onError: vi.fn() });
type Load = ReturnType<typeof load>;

/** Failures of the next tries of each task; then they succeed. */
let failures: unknown[] = [];
const loadRow = (frame: { skipNetworkError?: boolean; isRepeatable?: boolean }) =>
  taskRow({
    on: 'LOAD',
    mode: 'every',
    run: appTask({
      *run(_action: Load) {
        yield* call(() => {
          const failure = failures.shift();
          if (failure) throw failure;
        });
      },
      failure: () => storeAction('LOAD_FAILURE'),
      ...frame,
    }),
  });

const start = ({ isSignedIn = true, ...frame }: { isSignedIn?: boolean } & Parameters<typeof loadRow>[0] = {}) => {
  const testStore = createTestStore([loadRow(frame)]);
  if (isSignedIn) signIn(testStore);
  const types = () => testStore.actions.map(({ type }) => type).filter((type) => type !== 'CONNECTION_CHANGE');
  return { ...testStore, types };
};

beforeEach(() => {
  failures = [];
});

test('several refused tokens share one refresh, and each action gets a second try', () => {
  const { store, types } = start();
  failures = [refuse(401), refuse(401)];
  const [first, second] = [load('1'), load('2')];
  store.dispatch(first);
  store.dispatch(second);
  expect(types()).toEqual(['LOAD', 'REFRESH_TOKEN_REQUEST', 'LOAD']);

  store.dispatch(refreshTokenSuccess());
  expect(types().slice(3)).toEqual(['REFRESH_TOKEN_SUCCESS']);
  for (const { callbacks } of [first, second]) {
    expect(callbacks?.onSuccess).toHaveBeenCalledOnce();
    expect(callbacks?.onError).not.toHaveBeenCalled();
  }
});

test('a fresh token that is refused again ends the session', () => {
  const { store, types } = start();
  failures = [refuse(401), refuse(401)];
  store.dispatch(load('1'));
  store.dispatch(refreshTokenSuccess());
  expect(types().slice(-3)).toEqual(['LOAD_FAILURE', 'SET_ROOT_SCREEN', 'LOGOUT_REQUEST']);
  expect(types().filter((type) => type === 'REFRESH_TOKEN_REQUEST')).toHaveLength(1);
});

test('a refresh under way when the learner signs out changes nothing for her next session', async () => {
  let answer: ((tokens: RefreshedToken) => void) | undefined;
  const ask = vi.spyOn(TokenApi, 'postRefreshToken').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const refreshRow = taskRow({ on: 'REFRESH_TOKEN_REQUEST', run: refreshTokenSagas });
  const testStore = createTestStore([loadRow({}), refreshRow]);
  signIn(testStore);
  await SecureStorage.updateRefreshToken(testDomain, 'ann', 'R');
  failures = [refuse(401)];
  testStore.store.dispatch(load('1'));
  await vi.waitFor(() => expect(ask).toHaveBeenCalled());

  testStore.store.dispatch(logoutSuccess());
  signIn(testStore);
  await SecureStorage.updateAccessToken(testDomain, 'ann', 'new');
  answer?.({ accessToken: 'old', expiresIn: 3600 });
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(await SecureStorage.getAccessToken(testDomain, 'ann')).toBe('new');
  expect(testStore.actions.map(({ type }) => type)).not.toContain('LOGOUT_REQUEST');
  vi.restoreAllMocks();
});

test.each([
  ['a failed refresh', true, {}, true],
  ['a learner who did not ask to stay signed in', false, {}, false],
  ['a newer session elsewhere', true, { code: 100 }, false],
])('%s ends the session', (_case, rememberMe, answer, asksForRefresh) => {
  vi.useFakeTimers();
  const show = vi.spyOn(SystemAlert, 'show').mockImplementation(() => {});
  const { store, types, actions } = start();
  store.dispatch(setRememberMe(rememberMe));
  failures = [refuse(401, answer), refuse(401, answer)];
  store.dispatch(load('1'));
  store.dispatch(load('2'));
  if (asksForRefresh) store.dispatch(refreshTokenFailure());

  expect(types().includes('REFRESH_TOKEN_REQUEST')).toBe(asksForRefresh);
  for (const type of ['LOAD_FAILURE', 'SET_ROOT_SCREEN', 'LOGOUT_REQUEST'])
    expect(types().filter((other) => other === type)).toHaveLength(2);
  expect(store.getState().appConfigReducer.rootScreen).toBe('LoginScreen');
  // Only whoever stays signed in can have renewed the session in a copy of the tab.
  expect(actions.at(-1)).toMatchObject({ type: 'LOGOUT_REQUEST', payload: { sparesCopies: rememberMe } });
  vi.advanceTimersByTime(2000);
  expect(show).toHaveBeenCalledTimes('code' in answer ? 1 : 0);
  vi.restoreAllMocks();
  vi.useRealTimers();
});

test.each([
  ['maintenance', refuse(503, { code: 9001 }), {}, 'SET_MAINTENANCE_MODE'],
  ['maintenance, told inside the message', refuse(401, { message: { code: 9001 } }), {}, 'SET_MAINTENANCE_MODE'],
  ['no connection', noConnection, {}, 'SET_NETWORK_ERROR'],
])('%s is shown by the client, not by the caller', (_case, failure, options, reaction) => {
  const { store, types } = start(options);
  failures = [failure];
  const action = load('1');
  store.dispatch(action);
  expect(types()).toEqual(['LOAD', reaction, 'LOAD_FAILURE']);
  expect(action.callbacks?.onError).not.toHaveBeenCalled();
});

test('who sent something hears after the notice of a lost connection that it was not sent', () => {
  const { store } = start();
  const sent = load('1');
  const read = requestAction('LOAD', { id: '2' }, { onError: vi.fn(), onReconnect: vi.fn() });
  failures = [noConnection, noConnection];
  store.dispatch(sent);
  store.dispatch(read);
  expect(sent.callbacks?.onError).not.toHaveBeenCalled();
  store.dispatch(resumeRequests(performance.now()));
  expect(sent.callbacks?.onError).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ code: -2 }));
  expect(read.callbacks?.onReconnect).toHaveBeenCalledOnce();
  expect(read.callbacks?.onError).not.toHaveBeenCalled();
});

test.each([
  [
    'the connection is back',
    () => resumeRequests(performance.now()),
    ['SET_NETWORK_ERROR', 'RESUME_REQUESTS', 'REFRESH_TOKEN_REQUEST'],
  ],
  ['the learner has closed the notice', closeNetworkNotice, ['SET_NETWORK_ERROR', 'SET_NETWORK_ERROR', 'LOAD_FAILURE']],
])('what is repeatable is under way until %s', (_case, close, reactions) => {
  const { store, types } = start({ isRepeatable: true });
  // The token has run out meanwhile, which must not cost the session.
  failures = [noConnection, refuse(401)];
  const sent = load('1');
  store.dispatch(sent);
  store.dispatch(close());
  expect(types().slice(1)).toEqual(reactions);
  store.dispatch(refreshTokenSuccess());
  const isSent = failures.length === 0;
  expect(sent.callbacks?.onSuccess).toHaveBeenCalledTimes(isSent ? 1 : 0);
  expect(sent.callbacks?.onError).toHaveBeenCalledTimes(isSent ? 0 : 1);
});

test.each([false, true])(
  'whoever goes offline from the notice of a lost connection reads of no error',
  (isRepeatable) => {
    const { store, types } = start({ isRepeatable });
    failures = [noConnection];
    const sent = load('1');
    store.dispatch(sent);
    store.dispatch(setOfflineMode());
    expect(types()).toContain('LOAD_FAILURE');
    expect(sent.callbacks?.onError).not.toHaveBeenCalled();
  },
);

test('the notice of a lost connection stays closed for a while, and the caller tells of the next failure', () => {
  vi.useFakeTimers();
  const { store, types } = start();
  store.dispatch(closeNetworkNotice());
  const before = types().length;
  failures = [noConnection];
  const action = load('1');
  store.dispatch(action);
  expect(types().slice(before)).toEqual(['LOAD', 'LOAD_FAILURE']);
  expect(action.callbacks?.onError).toHaveBeenCalledOnce();
  vi.setSystemTime(0);
  vi.advanceTimersByTime(11_000);
  failures = [noConnection];
  store.dispatch(load('1'));
  expect(store.getState().appConfigReducer.haveNetworkIssue).toBe(true);
  vi.useRealTimers();
});

interface HeardFailure {
  isOffline?: boolean;
  isSignedIn?: boolean;
  skipNetworkError?: boolean;
}

test.each<[string, unknown, HeardFailure, object]>([
  ['an ordinary refusal', refuse(404, { message: ['Gone'] }), {}, { code: 404, message: 'Gone' }],
  ['an error without an answer', new Error('User not found'), {}, { code: -1 }],
  ['no connection, when the caller tells it itself', noConnection, { skipNetworkError: true }, { code: -2 }],
  ['no connection in offline mode', noConnection, { isOffline: true }, { code: -2 }],
  ['no connection before the sign-in', noConnection, { isSignedIn: false }, { code: -2 }],
  ['a refusal before the sign-in', refuse(401), { isSignedIn: false }, { code: 401 }],
  ['a refusal by a server that never saw the token', { response: { status: 401 } }, {}, { code: 401 }],
])('the caller hears of %s', (_case, failure, { isOffline, ...options }, expected) => {
  const { store, types } = start(options);
  if (isOffline) store.dispatch(setOfflineMode());
  failures = [failure];
  const action = load('1');
  store.dispatch(action);
  expect(types().slice(-2)).toEqual(['LOAD', 'LOAD_FAILURE']);
  expect(action.callbacks?.onError).toHaveBeenCalledWith({ message: undefined, errorCaught: failure, ...expected });
});
