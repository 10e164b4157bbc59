import { afterAll, beforeAll, beforeEach, describe, expect, test, vi } from 'vitest';

import { createFilter, deleteFilter, getAllFilters, getFilterByUrlDomain } from 'App/Api/ConfigurationServiceApi';
import { getCoordinates } from 'App/Api/GeocodingApi';
import { t } from 'App/I18n/i18n';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { CrashReports } from 'App/Platform/CrashReports';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { PushMessages } from 'App/Platform/PushMessages';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { SystemAlert } from 'App/Platform/SystemAlert';
import * as AppConfigActions from 'App/Store/AppConfig/actions';
import { serviceCall } from 'App/Store/AppConfig/configurationService';
import { appConfigTaskRows } from 'App/Store/AppConfig/sagas';
import { getLocationFromIpUpdate } from 'App/Store/China/actions';
import type { StoreAction } from 'App/Store/core/action';
import { createAppStore } from 'App/Store/createAppStore';
import { runTaskTable } from 'App/Store/rootTask';
import { getUserSuccess, logout, updateIsLoggedInFlag } from 'App/Store/Session/actions';
import { sessionTaskRows } from 'App/Store/Session/sagas';
import { SecureStorage } from 'App/Store/Session/SecureStorage';
import { bootstrap } from 'App/Store/StartUp/bootstrap';
import { handlePostLoginFlow } from 'App/Store/StartUp/postLoginFlow';
import { testUser } from 'App/Store/testStore';
import type { ActionCallbacks, TaskFailure } from 'App/Utils/Errors/Failure';

import { startSandbox, type Sandbox } from '../server';
import { siteData } from '../site/data';
import { configurationData } from './data';

const settings = vi.hoisted(() => ({
  FIREBASE_API_HOST_NAME_DEV: '',
  FIREBASE_API_HOST_NAME_PROD: '',
  COUNTRY_SERVICE_URL: '',
}));
vi.mock('App/Platform/BuildSettings', () => ({ BuildSettings: settings }));

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
  const service = `${sandbox.address}/configuration-service`;
  Object.assign(settings, { FIREBASE_API_HOST_NAME_DEV: service, FIREBASE_API_HOST_NAME_PROD: service });
  settings.COUNTRY_SERVICE_URL = `${sandbox.address}/country-service`;
});
afterAll(() => sandbox.close());
beforeEach(() => {
  vi.spyOn(StartupNavigatorHelper.getInstance(), 'isInCurrentStack').mockReturnValue(true);
  return () => vi.restoreAllMocks();
});

const switchOn = (...keys: string[]) =>
  vi.spyOn(RemoteConfig, 'get').mockImplementation(((key: string) => keys.includes(key)) as never);

const createClient = () => {
  const { store, sagaMiddleware } = createAppStore();
  sagaMiddleware.run(runTaskTable, [...appConfigTaskRows, ...sessionTaskRows]);
  /** Resolves to what the task answers, or to the code of its failure. */
  const ask = <Result>(toAction: (callbacks: ActionCallbacks<Result>) => StoreAction) =>
    new Promise<Result | number>((resolve) => {
      store.dispatch(toAction({ onSuccess: resolve, onError: ({ code }: TaskFailure) => resolve(code) }));
    });
  return {
    store,
    ask,
    openPlatform: (address: string) => sagaMiddleware.run(bootstrap, address).toPromise(),
    runPostLoginFlow: () => sagaMiddleware.run(handlePostLoginFlow).toPromise(),
    getSettings: () => store.getState().appConfigReducer.bootstrap?.settings.customSettings,
  };
};

const signIn = async () => {
  const client = createClient();
  await client.openPlatform(sandbox.address);
  client.store.dispatch(getUserSuccess(testUser));
  return client;
};

describe('a platform', () => {
  test.each([
    ['', '', 'false'],
    ['/academy', '/academy', 'false'],
    ['/closed', '', 'true'],
  ])('reached at "%s" is kept as "%s"', async (path, keptPath, isToldOfIt) => {
    const { address, data } = sandbox.platforms.spaces;
    // The platform answers below this path, but knows no space of the name.
    data(siteData).spaces.push({ id: 0, name: 'Closed', path: 'closed' });
    const { openPlatform, store } = createClient();
    await openPlatform(address + path);
    expect(store.getState().appConfigReducer.aliasDomain).toBe(address + keptPath);
    expect(KeyValueStorage.getItem('showChangedDomainToast')).toBe(isToldOfIt);
  });

  test('keeps its restrictions where the configuration service says nothing of them, or is down', async () => {
    Object.assign(sandbox.data(siteData).bootstrap.settings, { offline_enabled: false, flag_secure: true });
    const { openPlatform, getSettings } = createClient();
    await openPlatform(sandbox.address);
    expect(getSettings()).toMatchObject({ offlineEnabled: false, flagSecure: true, demoUser: 'mara.lindqvist' });
    const repair = sandbox.disturb('GET /configuration-service/customSettings', { drop: true });
    await openPlatform(sandbox.address);
    expect(getSettings()).toMatchObject({ offlineEnabled: false, flagSecure: true, demoUser: '' });
    repair();
  });

  test('keeps its own texts when it cannot send them again', async () => {
    sandbox.data(siteData).texts.en = { mobile: { Alert: 'Careful, {name}' } };
    const { openPlatform } = createClient();
    await openPlatform(sandbox.address);
    const repair = sandbox.disturb('GET /manage/v1/site/translations', { status: 500 });
    await openPlatform(sandbox.platforms.maintenance.address);
    expect(t('mobile.Alert')).toBe('Alert');
    await openPlatform(sandbox.address);
    expect(t('mobile.Alert', { name: 'Mara' })).toBe('Careful, Mara');
    repair();
  });

  test('that does not answer changes nothing', async () => {
    vi.spyOn(CrashReports, 'recordError').mockReturnValue();
    const { openPlatform, store } = createClient();
    await openPlatform(sandbox.address);
    const before = store.getState().appConfigReducer;
    sandbox.platforms.blocked.disturb('GET /manage/v1/mobile/bootstrap', { status: 500, times: 1 });
    await expect(openPlatform(sandbox.platforms.blocked.address)).rejects.toThrow();
    expect(store.getState().appConfigReducer).toBe(before);
  });
});

test('a move out of mainland China ends the session, a broken answer of the country service does not', async () => {
  switchOn('REBRANDED_PLATFORM', 'CHINESE_SUPPORT_ENABLED');
  const { openPlatform, store } = createClient();
  store.dispatch(getUserSuccess(testUser));
  store.dispatch(getLocationFromIpUpdate('CN', 0));
  sandbox.data(configurationData).countryCode = '<html>';
  await openPlatform(sandbox.address);
  expect(store.getState().sessionReducer.user).toBe(testUser);
  sandbox.data(configurationData).countryCode = 'IT';
  await openPlatform(sandbox.address);
  await vi.waitFor(() => expect(store.getState().sessionReducer.user).toBeUndefined());
});

describe('the flow after a sign-in', () => {
  test('a logout on the way wins', async () => {
    const { store, runPostLoginFlow } = await signIn();
    sandbox.disturb('GET /manage/v1/user/session', { delayMs: 200, times: 1 });
    const flow = runPostLoginFlow();
    store.dispatch(logout({ avoidLogoutApi: true }));
    await flow;
    await vi.waitFor(() => expect(store.getState().sessionReducer.user).toBeUndefined());
    expect(store.getState().sessionReducer.isLoggedIn).toBe(false);
  });

  test('a connection lost on the way to the first home page is told, and the flow goes on with another try', async () => {
    const { store, runPostLoginFlow } = await signIn();
    const show = vi.spyOn(SystemAlert, 'show').mockImplementation(({ buttons }) => buttons[0]?.onPress?.());
    sandbox.disturb('GET /manage/v1/user/session', { status: 500, times: 1 });
    sandbox.disturb('GET /manage/v1/user/session', { drop: true, times: 1 });
    sandbox.disturb('GET /manage/v1/policy/track/check', { body: { data: [] }, times: 1 });
    sandbox.disturb('GET /manage/v1/policy/track/check', { drop: true, times: 1 });
    await runPostLoginFlow();
    expect(show).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ title: 'No Internet Connection' }));
    expect(store.getState()).toMatchObject({
      sessionReducer: { isLoggedIn: true },
      appConfigReducer: { haveNetworkIssue: false },
    });
  });

  test('a lost connection signs nobody out, and the message that started the app is followed when it is back', async () => {
    vi.spyOn(PushMessages, 'isAvailable').mockReturnValue(true);
    const getMessage = vi.spyOn(PushMessages, 'getInitialMessage');
    const { store, runPostLoginFlow } = await signIn();
    await SecureStorage.updateAccessToken(new URL(sandbox.address).host, testUser.username, 'token');
    store.dispatch(updateIsLoggedInFlag(true));
    sandbox.disturb('GET /manage/v1/user/session', { drop: true, times: 1 });
    sandbox.disturb('GET /manage/v1/policy/track/check', { body: { data: [] }, times: 1 });
    sandbox.disturb('GET /manage/v1/policy/track/check', { drop: true, times: 1 });
    await runPostLoginFlow();
    expect(store.getState().sessionReducer).toMatchObject({ user: testUser, isLoggedIn: true });
    expect(store.getState().appConfigReducer.haveNetworkIssue).toBe(true);
    expect(getMessage).not.toHaveBeenCalled();
    const repair = sandbox.disturb('GET /manage/v1/user/session', { status: 404 });
    await vi.waitFor(() => {
      store.dispatch(AppConfigActions.resumeRequests());
      expect(getMessage).toHaveBeenCalledOnce();
    });
    repair();
  });
});

describe('the configuration service', () => {
  test('keeps filters', async () => {
    const { ask } = createClient();
    const urlDomain = 'learn.acme.example';
    const read = () => ask<object>((callbacks) => serviceCall(getFilterByUrlDomain)({ urlDomain }, callbacks));
    await ask<void>((callbacks) => serviceCall(createFilter)({ urlDomain, unwantedFilters: ['webinar'] }, callbacks));
    expect(await read()).toMatchObject({ unwantedFilters: ['webinar'] });
    await ask<void>((callbacks) => serviceCall(deleteFilter)({ urlDomain }, callbacks));
    expect(await read()).toBe(404);
  });

  test.each([
    ['Via Roma 1', { lat: 45.4642, lng: 9.19, placeId: 'sandbox-place' }],
    ['1', 0],
  ])('finds the place of "%s": %j', async (address, place) => {
    const { ask } = createClient();
    expect(await ask<object>((callbacks) => serviceCall(getCoordinates)({ address }, callbacks))).toEqual(place);
  });

  test('is never asked from the edition for mainland China', async () => {
    switchOn('APP_IN_CHINA_ENABLED');
    const { ask } = createClient();
    const { length } = sandbox.requests;
    expect(await ask((callbacks) => AppConfigActions.getWebinarTools('zoom', callbacks))).toBe(0);
    expect(await ask((callbacks) => serviceCall(getAllFilters)({}, callbacks))).toBe(0);
    expect(sandbox.requests).toHaveLength(length);
  });
});
