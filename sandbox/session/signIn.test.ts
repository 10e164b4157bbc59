import { call } from 'typed-redux-saga';
import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';

import * as BootstrapApi from 'App/Api/BootstrapApi';
import * as LoginApi from 'App/Api/LoginApi';
import type { User } from 'App/Mappers/Session/records';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { AuthBrowser } from 'App/Platform/AuthBrowser';
import { CrashReports } from 'App/Platform/CrashReports';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { StorageError } from 'App/Platform/shared/PlatformErrors';
import {
  setAliasDomain,
  setNetworkError,
  setOfflineMode,
  setOnlineMode,
  setRememberMe,
  updateBootstrap,
  updateFeatureToggles,
} from 'App/Store/AppConfig/actions';
import { requestAction, storeAction } from 'App/Store/core/action';
import { platformTask } from 'App/Store/core/platformTask';
import { type TaskRow, taskRow } from 'App/Store/core/taskRow';
import * as Actions from 'App/Store/Session/actions';
import { loginSuccessSagas } from 'App/Store/Session/loginSuccess';
import { sessionTaskRows } from 'App/Store/Session/sagas';
import { SecureStorage } from 'App/Store/Session/SecureStorage';
import { createTestStore } from 'App/Store/testStore';
import { LOGIN_WITH_SSO_PROVIDER_TYPE } from 'App/Utils/Constants/storageKeys';
import type { ActionCallbacks, TaskFailure } from 'App/Utils/Errors/Failure';

import { identityData } from '../identity/data';
import { signToken } from '../identity/signedTokens';
import { startSandbox, type Sandbox } from '../server';
import { signInOnPage } from './signInPage';

const settings = vi.hoisted(() => ({ GOOGLE_ISSUER_URL: '' }));
vi.mock('App/Platform/BuildSettings', async () => {
  const { default: clientSettings } = await import('../clientSettings.json');
  return { BuildSettings: Object.assign(settings, { ...clientSettings, ...settings }) };
});

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
  settings.GOOGLE_ISSUER_URL = `${sandbox.address}/identity/google`;
});
afterAll(() => sandbox.close());

const mara = { username: 'mara.lindqvist', password: 'mara-learns' };
const jonas = { username: 'jonas.okafor', password: 'jonas-learns' };
const host = () => new URL(sandbox.address).host;

/** What follows a sign-in is the start-up's business. */
const signInRows = sessionTaskRows.filter(({ run }) => run !== loginSuccessSagas);

const openPlatform = async (rows: TaskRow[] = []) => {
  const testStore = createTestStore([...signInRows, ...rows]);
  const { bootstrap, featureToggles } = await BootstrapApi.getBootstrap({ baseUrl: sandbox.address });
  const auth0Settings = await BootstrapApi.auth0Settings({ baseUrl: sandbox.address });
  const ssoProviders = bootstrap.ssoProviders.map((provider) =>
    provider.id === 'Auth0' ? { ...provider, auth0Settings } : provider,
  );
  const { store } = testStore;
  store.dispatch(setAliasDomain(sandbox.address));
  store.dispatch(updateBootstrap({ ...bootstrap, ssoProviders }));
  store.dispatch(updateFeatureToggles(featureToggles));
  store.dispatch(setRememberMe(true));

  /** Dispatches a request and answers the learner, or the code of the failure. */
  const attempt = (toAction: (callbacks: Actions.SessionCallbacks) => Parameters<typeof store.dispatch>[0]) =>
    new Promise<User | number | undefined>((resolve) => {
      store.dispatch(
        toAction({
          onNavigate: { navigation: {}, route: {} },
          onSuccess: () => resolve(store.getState().sessionReducer.user),
          onError: ({ code }: TaskFailure) => resolve(code),
        }),
      );
    });
  const login = (credentials: typeof mara) => attempt((callbacks) => Actions.login({ ...credentials, callbacks }));
  return { ...testStore, ssoProviders, attempt, login };
};

const navigator = StartupNavigatorHelper.getInstance();
beforeEach(() => {
  vi.spyOn(navigator, 'isInCurrentStack').mockReturnValue(true);
  return () => vi.restoreAllMocks();
});

describe('with a password', () => {
  test('tokens are kept apart by learner; a logout forgets them and leaves the way in without a connection', async () => {
    const { login, attempt, store } = await openPlatform();
    expect(await login(mara)).toMatchObject({ username: mara.username, firstname: 'Mara' });
    const token = await SecureStorage.getAccessToken(host(), mara.username);
    expect(await login(jonas)).toMatchObject({ username: jonas.username });
    expect(await SecureStorage.getAccessToken(host(), mara.username)).toBe(token);
    expect(JSON.stringify(store.getState())).not.toContain(await SecureStorage.getAccessToken(host(), jonas.username));

    await attempt((callbacks) => Actions.logout(undefined, callbacks));
    expect(store.getState().sessionReducer.user).toBeUndefined();
    expect(await SecureStorage.getAccessToken(host(), jonas.username)).toBeUndefined();

    await vi.waitUntil(() => sandbox.requests.includes('POST /manage/v1/user/logout'), 10_000);
    store.dispatch(setOfflineMode());
    const { length } = sandbox.requests;
    expect(await login({ ...mara, username: 'Mara.Lindqvist' })).toMatchObject({ username: mara.username });
    expect(await login({ ...mara, password: jonas.password })).toBe(0);
    expect(await login({ username: 'aiko.tanabe', password: 'aiko-learns' })).toBe(0);
    expect(sandbox.requests).toHaveLength(length);
    store.dispatch(setOnlineMode());
  });

  test.each([
    ['a wrong password', {}, 401],
    ['no connection', { drop: true }, -2],
    ['a broken platform', { status: 500 }, 500],
    ['an answer that makes no sense', { body: { data: [] } }, -1],
  ])('%s is told and leaves nobody signed in', async (_case, disturbance, code) => {
    const { login, store } = await openPlatform();
    const undo = sandbox.disturb('POST /manage/v1/user/login', disturbance);
    expect(await login({ ...mara, password: 'wrong' })).toBe(code);
    expect(store.getState().sessionReducer).toMatchObject({ user: undefined, sendingRequest: false });
    undo();
    expect(await login(mara)).toMatchObject({ username: mara.username });
  });
});

const refuseToStore = () => {
  throw new StorageError('write', 'entry', new Error('QuotaExceededError'));
};

test('a device without room keeps nobody from signing in', async () => {
  vi.spyOn(KeyValueStorage, 'setItem').mockImplementation(refuseToStore);
  vi.spyOn(RecordStorage, 'write').mockImplementation(async () => refuseToStore());
  const recordError = vi.spyOn(CrashReports, 'recordError').mockImplementation(() => {});
  const { login } = await openPlatform();
  expect(await login(mara)).toMatchObject({ username: mara.username });
  expect(recordError).toHaveBeenCalledWith(expect.any(StorageError));
});

describe('through another service', () => {
  test.each([
    ['Googleapps', 'google', true],
    ['Auth0', 'auth0', false],
    ['oktasso', 'saml', false],
    ['SimpleSaml', 'saml', false],
    ['OpenIDConnect', 'openId', false],
    ['external', null, false],
  ])('%s signs in, and can be tried again after a closed window', async (id, kind, hasRefreshToken) => {
    const { attempt, ssoProviders } = await openPlatform();
    const provider = ssoProviders.find((candidate) => candidate.id === id);
    const signIn = () =>
      attempt((callbacks) => {
        if (id === 'Googleapps') return Actions.googleLogin(callbacks);
        if (id === 'Auth0') return Actions.auth0Login(callbacks);
        return provider ? Actions.ssoSamlLogin(provider, callbacks) : Actions.externalLogin({ callbacks });
      });
    vi.spyOn(AuthBrowser, 'getReturnUrl').mockReturnValue('http://localhost:1/sign-in-return');
    const browser = vi.spyOn(AuthBrowser, 'authenticate');

    browser.mockResolvedValueOnce(null);
    expect(await signIn()).toBe(-1);
    browser.mockImplementationOnce((url, returnUrl) => signInOnPage(url, returnUrl, { isCancelled: true }));
    expect(await signIn()).toBe(-1);
    browser.mockImplementationOnce((url, returnUrl) => signInOnPage(url, returnUrl, mara));
    expect(await signIn()).toMatchObject({ username: mara.username });
    expect(KeyValueStorage.getItem(LOGIN_WITH_SSO_PROVIDER_TYPE)).toBe(kind);
    expect(Boolean(await SecureStorage.getRefreshToken(host(), mara.username))).toBe(hasRefreshToken);
  });

  test('a signed link and the token of a web view open a session; an expired link opens none', async () => {
    const { store, attempt, actions } = await openPlatform();
    const follow = async (seconds: number) => {
      const claims = { sub: mara.username, aud: 'platform', exp: Date.now() / 1000 + seconds };
      actions.length = 0;
      store.dispatch(Actions.loginJwt(signToken(sandbox.data(identityData).keys, claims)));
      await vi.waitFor(() => expect(actions.length).toBeGreaterThan(1));
      return actions.at(-1)?.type;
    };
    expect([await follow(-1), await follow(60)]).toEqual(['LOGIN_FAILURE', 'LOGIN_SUCCESS']);
    const { accessToken, userId } = await LoginApi.login({ baseUrl: sandbox.address }, jonas);
    expect(
      await attempt((callbacks) => Actions.ssoLogin({ accessToken, userId }, 'OpenIDConnect', callbacks)),
    ).toMatchObject({ username: jonas.username });
  });

  test('a logout that the learner asks for ends the session at the identity provider too', async () => {
    const { attempt, ssoProviders } = await openPlatform();
    const browser = vi
      .spyOn(AuthBrowser, 'authenticate')
      .mockImplementation((url, returnUrl) => signInOnPage(url, returnUrl, mara));
    for (const provider of ssoProviders.filter(({ id }) => id === 'OpenIDConnect' || id === 'SimpleSaml')) {
      await attempt((callbacks) => Actions.ssoSamlLogin(provider, callbacks));
      const accessToken = (await SecureStorage.getAccessToken(host(), mara.username)) ?? '';
      browser.mockClear();
      await attempt((callbacks) => Actions.logout(undefined, callbacks));
      await vi.waitUntil(() => browser.mock.results.length, 10_000);
      await expect(browser.mock.results.at(-1)?.value).resolves.toBe('mivora://sso_logout');
      await expect(
        LoginApi.getUserSession({ baseUrl: sandbox.address, accessToken }, { defaultPlatformLanguage: 'en' }),
      ).rejects.toThrow('401');
      expect(KeyValueStorage.getItem(LOGIN_WITH_SSO_PROVIDER_TYPE)).toBeNull();
    }
  });
});

const readSession = (callbacks: ActionCallbacks) => requestAction('READ_SESSION', {}, callbacks);
const readRow = taskRow({
  on: 'READ_SESSION',
  mode: 'every',
  run: platformTask({
    *run(_action: ReturnType<typeof readSession>, session) {
      yield* call(LoginApi.getUserSession, session, { defaultPlatformLanguage: 'en' });
    },
    failure: () => storeAction('READ_SESSION_FAILURE'),
  }),
});
const countRefreshes = () => sandbox.requests.filter((request) => request === 'POST /oauth2/token').length;

describe('an expired token', () => {
  test('goes unnoticed by a learner who stays signed in, with ten requests refused at once', async () => {
    const { store, login, actions } = await openPlatform([readRow]);
    await login(mara);
    store.dispatch(Actions.updateIsLoggedInFlag(true));
    const before = countRefreshes();
    const read = () => new Promise<void>((onSuccess, onError) => store.dispatch(readSession({ onSuccess, onError })));
    // The second time with the refresh token that came with the first renewal.
    for (const renewals of [1, 2]) {
      sandbox.expireAccessTokens();
      await Promise.all(Array.from({ length: 10 }, read));
      expect(countRefreshes() - before).toBe(renewals);
    }
    expect(store.getState().sessionReducer).toMatchObject({
      isLoggedIn: true,
      sendingRequest: false,
      user: { username: mara.username },
    });
    expect(actions.map(({ type }) => type)).not.toContain('READ_SESSION_FAILURE');
  });

  test.each([
    ['out of reach', { drop: true }],
    ['overloaded', { status: 429 }],
    ['broken', { status: 500 }],
  ])('is no reason to sign out while the platform is %s', async (_case, outage) => {
    const { store, login, actions } = await openPlatform([readRow]);
    await login(mara);
    sandbox.expireAccessTokens();
    const undo = sandbox.disturb('POST /oauth2/token', outage);
    store.dispatch(readSession({}));
    await vi.waitFor(() => expect(actions.at(-1)?.type).toBe('READ_SESSION_FAILURE'));
    expect(store.getState()).toMatchObject({
      appConfigReducer: { haveNetworkIssue: true },
      sessionReducer: { user: { username: mara.username } },
    });
    undo();
    store.dispatch(setNetworkError(false));
    await new Promise<void>((onSuccess, onError) => store.dispatch(readSession({ onSuccess, onError })));
  });

  test('of the last learner says nothing about the next one', async () => {
    const { login, attempt, store, actions } = await openPlatform([readRow]);
    await login(mara);
    sandbox.disturb('GET /manage/v1/user/session', { status: 401, delayMs: 200, times: 1 });
    const { length } = sandbox.requests;
    store.dispatch(readSession({}));
    await vi.waitFor(() => expect(sandbox.requests).toHaveLength(length + 1));
    await attempt((callbacks) => Actions.logout({ avoidLogoutApi: true }, callbacks));
    await login(jonas);
    await vi.waitFor(() => expect(actions.map(({ type }) => type)).toContain('READ_SESSION_FAILURE'));
    expect(actions.filter(({ type }) => type === 'READ_SESSION')).toHaveLength(1);
    expect(store.getState().sessionReducer.user?.username).toBe(jonas.username);
  });

  test('ends the session of a learner who does not', async () => {
    const { store, login } = await openPlatform([readRow]);
    await login(mara);
    store.dispatch(setRememberMe(false));
    sandbox.expireAccessTokens();
    store.dispatch(readSession({}));
    await vi.waitFor(() => expect(store.getState().sessionReducer.user).toBeUndefined());
    expect(await SecureStorage.getRefreshToken(host(), mara.username)).toBeUndefined();
  });
});
