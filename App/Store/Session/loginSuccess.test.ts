import { beforeEach, expect, test, vi } from 'vitest';

import * as LoginApi from 'App/Api/LoginApi';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import {
  LOGIN_WITH_SSO_PROVIDER_TYPE,
  SHOW_MODAL_AFTER_LOGIN,
  SHOW_MODAL_AFTER_REMIND_ME,
  SHOW_MODAL_REMEMBER_ME,
  SHOW_PRODUCT_DEMO_MODAL,
} from 'App/Utils/Constants/storageKeys';

import { updateBootstrap } from '../AppConfig/actions';
import { createTestStore, signIn, testBootstrap, testDomain, testUser } from '../testStore';
import { login, loginSuccess, ssoLoginSuccess, startKeepAlive, stopKeepAlive } from './actions';
import { sessionTaskRows } from './sagas';
import { SecureStorage } from './SecureStorage';
import { SsoProvider } from './signInSteps';

// The way to the home page outlives each test, and must sign nobody out of the next.
vi.mock('App/Api/PolicyApi', () => ({ checkPolicy: async () => undefined }));

const flags = [SHOW_PRODUCT_DEMO_MODAL, SHOW_MODAL_AFTER_LOGIN, SHOW_MODAL_AFTER_REMIND_ME, SHOW_MODAL_REMEMBER_ME];
const readFlags = () => flags.map((flag) => KeyValueStorage.getItem(flag));

beforeEach(() => {
  for (const key of [...flags, LOGIN_WITH_SSO_PROVIDER_TYPE]) KeyValueStorage.removeItem(key);
  vi.spyOn(LoginApi, 'getUserSession').mockResolvedValue(testUser);
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  };
});

const start = () => {
  const testStore = createTestStore(sessionTaskRows);
  signIn(testStore);
  return testStore;
};

test('the demo account is welcomed, leaves nothing for a start without a connection and gets no offers', async () => {
  const { store } = start();
  store.dispatch(updateBootstrap({ ...testBootstrap, originalDomain: 'demo.example' }));
  vi.spyOn(LoginApi, 'login').mockResolvedValue({ userId: '7', accessToken: 'T', refreshToken: 'R' });
  await new Promise<void>((onSuccess) => {
    store.dispatch(login({ username: 'ann', password: 'p', performingDemoLogin: true, callbacks: { onSuccess } }));
  });
  await vi.waitFor(() => expect(readFlags()).toEqual(['true', null, null, null]));
  const originalDomain = 'learn.acme.example@demo.example';
  expect(await SecureStorage.getHashedPassword(originalDomain, 'ann')).toHaveLength(64);
  expect(await DbSelect.getUserByCredentials({ username: 'ann', originalDomain })).toBeUndefined();
});

test.each([
  ['a password', loginSuccess({ user: testUser }), null, 'true'],
  ['Google', ssoLoginSuccess(testUser), SsoProvider.GOOGLE, 'true'],
  ['a company’s provider, whose sessions cannot be renewed', ssoLoginSuccess(testUser), SsoProvider.SAML, null],
])('after a sign-in with %s', async (_case, action, provider, offersToStay) => {
  if (provider) KeyValueStorage.setItem(LOGIN_WITH_SSO_PROVIDER_TYPE, provider);
  start().store.dispatch(action);
  await vi.waitFor(() => expect(readFlags()).toEqual([null, 'true', 'true', offersToStay]));
});

test('news that the learner declined stay away', async () => {
  KeyValueStorage.setItem(SHOW_MODAL_AFTER_LOGIN, 'false');
  start().store.dispatch(loginSuccess({ user: testUser }));
  await vi.waitFor(() => expect(readFlags()).toEqual([null, 'false', null, 'true']));
});

test('the session is kept alive as long as a course is open, with whatever token holds', async () => {
  const keepAlive = vi.spyOn(LoginApi, 'keepAlive').mockReturnValue();
  const { store } = start();
  vi.useFakeTimers();
  store.dispatch(startKeepAlive('5'));
  await vi.advanceTimersByTimeAsync(0);
  expect(keepAlive).toHaveBeenCalledTimes(1);
  await SecureStorage.updateAccessToken(testDomain, 'ann', 'renewed');
  await vi.advanceTimersByTimeAsync(600_000);
  expect(keepAlive).toHaveBeenCalledTimes(3);
  expect(keepAlive).toHaveBeenLastCalledWith(expect.objectContaining({ accessToken: 'renewed' }), { courseId: '5' });
  store.dispatch(stopKeepAlive());
  await vi.advanceTimersByTimeAsync(600_000);
  expect(keepAlive).toHaveBeenCalledTimes(3);
});
