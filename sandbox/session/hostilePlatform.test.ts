import { afterEach, beforeEach, expect, test, vi } from 'vitest';

import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { Analytics } from 'App/Platform/Analytics';
import { AuthBrowser } from 'App/Platform/AuthBrowser';
import { Biometrics } from 'App/Platform/Biometrics';
import { Connectivity } from 'App/Platform/Connectivity';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { goToLogin, setOfflineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { cdnTaskRows } from 'App/Store/Cdn/sagas';
import { requestAction, type StoreAction } from 'App/Store/core/action';
import { taskRow } from 'App/Store/core/taskRow';
import { followLink } from 'App/Store/DeepLink/followLink';
import * as Actions from 'App/Store/Session/actions';
import { BiometricAuth } from 'App/Store/Session/BiometricAuth';
import { sessionTaskRows } from 'App/Store/Session/sagas';
import { SecureStorage } from 'App/Store/Session/SecureStorage';
import { createTestStore } from 'App/Store/testStore';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { findPersonByName } from '../identity/data';
import { startSandbox, type Sandbox, type SandboxPlatform } from '../server';
import { siteData } from '../site/data';
import { signInOnPage } from './signInPage';

const mara = { username: 'mara.lindqvist', password: 'mara-learns' };
const PATIENCE = 10_000;

let company: Sandbox;
/** Says that the company's domain is its own. */
let stranger: SandboxPlatform;
let alerts: string[];

beforeEach(async () => {
  company = await startSandbox();
  stranger = company.platforms.spaces;
  stranger.data(siteData).bootstrap.original_domain = company.host;
  alerts = [];
  const navigator = StartupNavigatorHelper.getInstance();
  vi.spyOn(navigator, 'isInCurrentStack').mockReturnValue(true);
  vi.spyOn(Connectivity, 'canReach').mockResolvedValue(true);
  vi.spyOn(Biometrics, 'authenticate').mockResolvedValue();
  // The learner agrees to whatever she is asked.
  vi.spyOn(SystemAlert, 'show').mockImplementation(({ title, message, buttons }) => {
    alerts.push(`${title}: ${message}`);
    buttons.at(-1)?.onPress?.();
  });
});

afterEach(async () => {
  vi.restoreAllMocks();
  await company.close();
});

const followAction = (link: string, callbacks: ActionCallbacks) => requestAction('FOLLOW', { link }, callbacks);
const followRow = taskRow({
  on: 'FOLLOW',
  *run({ payload, callbacks }: ReturnType<typeof followAction>) {
    yield* followLink(payload.link);
    callbacks?.onSuccess?.();
  },
});

const start = () => {
  const { store } = createTestStore([...sessionTaskRows, ...cdnTaskRows, followRow]);
  /** Answers whether the request succeeded. */
  const ask = (toAction: (callbacks: ActionCallbacks) => StoreAction) =>
    new Promise<boolean>((resolve) => {
      store.dispatch(toAction({ onSuccess: () => resolve(true), onError: () => resolve(false) }));
    });
  const isAtHome = () => vi.waitUntil(() => store.getState().sessionReducer.isLoggedIn, PATIENCE);
  return {
    store,
    ask,
    isAtHome,
    name: (domain: string) => ask((callbacks) => goToLogin({ domain, callbacks })),
    follow: (link: string) => ask((callbacks) => followAction(link, callbacks)),
    signIn: (password = mara.password) =>
      ask((callbacks) => Actions.login({ ...mara, password, shouldAskToEnableBiometric: true, callbacks })),
    signOut: () => ask((callbacks) => Actions.logout(undefined, callbacks)),
    getDomain: () => AppConfigReducerSelectors.getOriginalDomain(store.getState()) ?? '',
  };
};

test('a stranger who claims the company’s domain gets neither its secrets nor its links, and sets no password', async () => {
  const { store, ask, name, follow, signIn, signOut, isAtHome, getDomain } = start();
  await name(company.address);
  await signIn();
  await isAtHome();
  expect(await BiometricAuth.getUsername(getDomain())).toBe(mara.username);

  await follow(`${stranger.address}/learn/courses/1`);
  expect(await BiometricAuth.getUsername(getDomain())).toBeUndefined();
  expect(await ask(Actions.biometricLogin)).toBe(false);
  expect(JSON.stringify(stranger.received('POST /manage/v1/user/login'))).not.toContain(mara.password);

  findPersonByName(stranger.data, mara.username).password = 'planted';
  expect(await signIn('planted')).toBe(true);
  await isAtHome();
  await follow(`${company.address}/learn/courses/1`);
  expect(alerts.at(-1)).toBe(`You will be logged out: You are logging into ${company.host}`);

  expect(await ask(Actions.biometricLogin)).toBe(true);
  await isAtHome();
  await signOut();
  store.dispatch(setOfflineMode());
  expect([await signIn('planted'), await signIn()]).toEqual([false, true]);
});

test('a space on another host gets the session, and nothing that would open a later one', async () => {
  const { ask, name, signIn, isAtHome, getDomain, store } = start();
  await name(`${stranger.address}/board`);
  await signIn();
  await vi.waitUntil(() => store.getState().sessionReducer.multiDomainsInfo, PATIENCE);
  const first = getDomain();
  const domainUrl = `${stranger.host.replace('localhost', '127.0.0.1')}/partners`;
  await ask((callbacks) => Actions.changeMultiDomain({ id: '2', name: 'Partners', domainUrl }, callbacks));
  await isAtHome();
  expect(await ask((callbacks) => Actions.getUser('101', callbacks))).toBe(true);
  expect(await SecureStorage.getRefreshToken(getDomain(), mara.username)).toBeDefined();
  expect(await SecureStorage.getHashedPassword(getDomain(), mara.username)).toBeUndefined();
  expect(await SecureStorage.getAccessToken(first, mara.username)).toBeUndefined();
});

test.each([
  ['a link', (client: ReturnType<typeof start>) => client.follow(`${stranger.address}/learn/courses/1`)],
  ['a typed address', (client: ReturnType<typeof start>) => client.name(stranger.address)],
])('an automatic sign-in ends when %s changes the platform, and its token goes nowhere', async (_case, leave) => {
  for (const provider of company.data(siteData).bootstrap.sso_providers)
    provider.should_perform_mobile_auto_login = true;
  let finishPage!: () => void;
  const isPageFinished = new Promise<void>((resolve) => {
    finishPage = resolve;
  });
  const browser = vi
    .spyOn(AuthBrowser, 'authenticate')
    .mockImplementation((url, returnUrl) => isPageFinished.then(() => signInOnPage(url, returnUrl, mara)));
  const client = start();
  const naming = client.name(company.address);
  await vi.waitUntil(() => browser.mock.calls.length, PATIENCE);
  await leave(client);
  finishPage();
  await Promise.all([naming, browser.mock.results[0]?.value]);
  expect(stranger.received('GET /manage/v1/user/session')).toEqual([]);
  expect(client.store.getState().sessionReducer.user).toBeUndefined();
});

test('a logout needs no answer, and the platform still hears of it with the token', async () => {
  const { store, name, signIn, signOut, isAtHome } = start();
  await name(company.address);
  await signIn();
  await isAtHome();
  const token = await SecureStorage.getAccessToken(company.host, mara.username);
  company.disturb('POST /manage/v1/user/logout', { until: new Promise(() => {}) });
  await signOut();
  expect(store.getState().sessionReducer).toMatchObject({ isLoggedIn: false, user: undefined });
  expect(await SecureStorage.getAccessToken(company.host, mara.username)).toBeUndefined();
  const told = await vi.waitUntil(() => company.received('POST /manage/v1/user/logout')[0], PATIENCE);
  expect(told.headers.authorization).toBe(`Bearer ${token}`);
});

test('a link whose token is refused says so, and can be tried again', async () => {
  const show = vi.mocked(SystemAlert.show);
  const { follow } = start();
  const link = `mivora://learn?domain=${btoa(company.address)}&token=forged`;
  await follow(link);
  expect(alerts.at(-1)).toMatch(/Sign in not possible/i);
  const { length } = company.received('POST /oauth2/token');
  show
    .mockImplementationOnce(show.getMockImplementation()!)
    .mockImplementationOnce(({ buttons }) => buttons[0]?.onPress?.());
  await follow(link);
  expect(company.received('POST /oauth2/token')).toHaveLength(length + 2);
});

test.each([
  ['http://id.example/saml', ['https://id.example/saml']],
  ['ftp://id.example/saml', []],
])('of the provider’s page %s only a secure form opens', async (redirectUrl, opened) => {
  const browser = vi.spyOn(AuthBrowser, 'authenticate').mockResolvedValue(null);
  const { name, ask } = start();
  await name(company.address);
  const provider = { id: 'SimpleSaml', redirectUrl, logoutFromIdp: false, shouldPerformAutoRedirect: false };
  expect(await ask((callbacks) => Actions.ssoSamlLogin(provider, callbacks))).toBe(false);
  expect(browser.mock.calls.map(([url]) => url)).toEqual(opened);
});

test.each([
  ['http://localhost:1/learn?token=secret#more', 'http://localhost:1/learn'],
  ['https://mara:secret@acme.example/learn', 'https://acme.example/learn'],
  ['mara:secret@acme.example', 'acme.example'],
])('the wrong address %s is reported without its secrets', async (typed, reported) => {
  const logEvent = vi.spyOn(Analytics, 'logEvent');
  expect(await start().name(typed)).toBe(false);
  expect(logEvent).toHaveBeenCalledWith('PRELOGIN_ERROR_WRONG_URL', expect.objectContaining({ user_input: reported }));
});
