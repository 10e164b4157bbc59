import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';

import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { AuthBrowser } from 'App/Platform/AuthBrowser';
import { Connectivity } from 'App/Platform/Connectivity';
import { PushMessages } from 'App/Platform/PushMessages';
import * as AppConfigActions from 'App/Store/AppConfig/actions';
import { cdnTaskRows } from 'App/Store/Cdn/sagas';
import * as Actions from 'App/Store/Session/actions';
import { sessionTaskRows } from 'App/Store/Session/sagas';
import { createTestStore } from 'App/Store/testStore';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { startSandbox, type Sandbox } from '../server';
import { siteData } from '../site/data';
import { signInOnPage } from './signInPage';

const settings = vi.hoisted(() => ({ OEM_RELEASE_HOSTNAME: '' }));
vi.mock('App/Platform/BuildSettings', async () => {
  const { default: clientSettings } = await import('../clientSettings.json');
  return { BuildSettings: Object.assign(settings, clientSettings, settings) };
});

const mara = { username: 'mara.lindqvist', password: 'mara-learns' };
const navigator = StartupNavigatorHelper.getInstance();

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
  Object.assign(settings, {
    OEM_RELEASE_HOSTNAME: `${sandbox.address}/oem`,
    FIREBASE_API_HOST_NAME_DEV: `${sandbox.address}/configuration-service`,
  });
});
afterAll(() => sandbox.close());

let visited: string[] = [];
beforeEach(() => {
  visited = [];
  vi.spyOn(navigator, 'isInCurrentStack').mockReturnValue(true);
  vi.spyOn(navigator, 'navigateTo').mockImplementation(({ name }) => void visited.push(name));
  return () => vi.restoreAllMocks();
});

const start = () => {
  const { store, actions } = createTestStore([...sessionTaskRows, ...cdnTaskRows]);
  const ask = (toAction: (callbacks: ActionCallbacks) => Parameters<typeof store.dispatch>[0]) =>
    new Promise<number | undefined>((resolve) => {
      store.dispatch(toAction({ onSuccess: () => resolve(undefined), onError: ({ code }) => resolve(code) }));
    });
  const goToLogin = (domain: string) => ask((callbacks) => AppConfigActions.goToLogin({ domain, callbacks }));
  return { store, actions, ask, goToLogin, get: () => store.getState() };
};

test('a typed address leads to the platform, also from one of its pages', async () => {
  const { goToLogin, get } = start();
  expect(await goToLogin(`${sandbox.address}/learn/courses`)).toBeUndefined();
  expect(get().appConfigReducer).toMatchObject({ aliasDomain: sandbox.address, sendingRequest: false });
  expect(visited).toEqual(['LoginScreen']);
  const canReach = vi.spyOn(Connectivity, 'canReach').mockResolvedValue(true);
  expect(await goToLogin('localhost:1')).toBe(0);
  // The last check has found a connection, but it has been lost since.
  canReach.mockResolvedValue(false);
  expect(await goToLogin('localhost:1')).toBe(-2);
  expect(await goToLogin(' ')).toBe(0);
  expect(get().appConfigReducer).toMatchObject({ aliasDomain: sandbox.address, sendingRequest: false });
});

test('a platform that signs in by itself shows no login screen, and its learner gets push messages too', async () => {
  const { bootstrap } = sandbox.data(siteData);
  const plain = bootstrap.sso_providers;
  bootstrap.sso_providers = plain.map((provider) => ({ ...provider, should_perform_mobile_auto_login: true }));
  vi.spyOn(PushMessages, 'isAvailable').mockReturnValue(true);
  const listen = vi.spyOn(PushMessages, 'addOpenedListener');
  const browser = vi.spyOn(AuthBrowser, 'authenticate');
  const { goToLogin, get } = start();
  browser.mockResolvedValueOnce(null);
  await goToLogin(sandbox.address);
  expect(get().sessionReducer.user).toBeUndefined();
  browser.mockImplementationOnce((url, returnUrl) => signInOnPage(url, returnUrl, mara));
  await goToLogin(sandbox.address);
  expect(browser.mock.lastCall?.[0]).toContain('sso_auth_mode=okta');
  expect(get().sessionReducer).toMatchObject({ isLoggedIn: true, user: { username: mara.username } });
  expect(visited).toEqual([]);
  expect(listen).toHaveBeenCalledTimes(1);
  bootstrap.sso_providers = plain;
});

test('a learner in a space that is not theirs chooses another, or leaves', async () => {
  const { address } = sandbox.platforms.spaces;
  const { goToLogin, ask, get } = start();
  await goToLogin(`${address}/board`);
  await ask((callbacks) => Actions.login({ ...mara, callbacks }));
  await vi.waitFor(() => expect(visited).toContain('MultiDomainSelectorScreen'));
  const spaces = get().sessionReducer.multiDomainsInfo ?? [];
  expect(spaces.map(({ name }) => name)).toEqual([new URL(address).host, 'Tidewell Academy', 'Tidewell Partners']);
  expect(get().sessionReducer.isLoggedIn).toBe(false);

  const partners = spaces[2];
  if (partners) await ask((callbacks) => Actions.changeMultiDomain(partners, callbacks));
  expect(get().appConfigReducer.aliasDomain).toBe(`${address}/partners`);
  await vi.waitFor(() => expect(get().sessionReducer.isLoggedIn).toBe(true));

  await ask((callbacks) => Actions.logout(undefined, callbacks));
  await goToLogin(`${address}/board`);
  visited = [];
  await ask((callbacks) => Actions.login({ ...mara, callbacks }));
  await vi.waitFor(() => expect(visited).toContain('MultiDomainSelectorScreen'));
  const gone = { id: '9', name: 'Gone', domainUrl: `${new URL(address).host}/gone` };
  expect(await ask((callbacks) => Actions.changeMultiDomain(gone, callbacks))).toBe(404);
  expect(get()).toMatchObject({
    appConfigReducer: { aliasDomain: `${address}/board` },
    sessionReducer: { multiDomainsInfo: spaces },
  });
  await ask((callbacks) => Actions.logout(undefined, callbacks));
  expect(get().sessionReducer).toMatchObject({ isLoggedIn: false, user: undefined });
});

test('a company leads to its platform, whose own service checks the password', async () => {
  const { ask, get, store } = start();
  expect(await ask((callbacks) => AppConfigActions.fetchOemLmsInfo('../tidewell', callbacks))).toBe(404);
  store.dispatch(AppConfigActions.fetchOemLmsInfo(' Tidewell '));
  await vi.waitFor(() => expect(visited).toEqual(['LoginScreen']));
  expect(get().appConfigReducer).toMatchObject({
    aliasDomain: sandbox.address,
    oemAuthUrl: `${sandbox.address}/oem/authentication`,
  });
  expect(await ask((callbacks) => Actions.loginOem(mara.username, 'wrong', callbacks))).toBe(401);
  expect(await ask((callbacks) => Actions.loginOem(mara.username, mara.password, callbacks))).toBeUndefined();
  expect(get().sessionReducer).toMatchObject({ isLoggedInViaSSO: true, user: { username: mara.username } });
});
