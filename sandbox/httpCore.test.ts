import { afterAll, afterEach, beforeAll, describe, expect, test, vi } from 'vitest';

import * as BootstrapApi from 'App/Api/BootstrapApi';
import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import { getHttpClient, setPlatformDomainsReader, toPathSegment } from 'App/Api/HttpClient';
import * as LoginApi from 'App/Api/LoginApi';
import * as TokenApi from 'App/Api/TokenApi';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { getErrorCode, getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';

import { accountData } from './account/data';
import clientSettings from './clientSettings.json';
import { startSandbox, type Sandbox } from './server';
import { siteData } from './site/data';

vi.mock('App/Platform/BuildSettings', async () => {
  const { default: settings } = await import('./clientSettings.json');
  return { BuildSettings: { ...settings, FIREBASE_PROD: true } };
});

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

const session = '/manage/v1/user/session';
const getFailure = (request: Promise<unknown>) =>
  request.then(
    () => undefined,
    (error: unknown) => error,
  );

const ask = async (
  options: Partial<Parameters<typeof getHttpClient>[0]>,
  url = '/manage/v1/mobile/bootstrap',
  cache?: boolean,
) => {
  const client = getHttpClient({ baseUrl: sandbox.address, ...options }, cache);
  const { request, config } = await client.get(url);
  return { url: new URL(request.url), headers: config.headers };
};

describe('what every request shares', () => {
  afterEach(() => {
    KeyValueStorage.removeItem('country_code');
    setPlatformDomainsReader(() => ({}));
  });

  test('language, authorisation and caching', async () => {
    const plain = await ask({ baseUrl: `${sandbox.address}{"<|>}` });
    expect(plain.url.searchParams.get('lang')).toBe('en');
    expect(plain.headers.has('Authorization')).toBe(false);
    expect(plain.headers.has('Cache-Control')).toBe(false);

    const both = await ask({ accessToken: 'T', auth: { username: 'zoë', password: 'p:w' } }, undefined, false);
    expect(both.headers.get('Authorization')).toBe(`Basic ${Buffer.from('zoë:p:w').toString('base64')}`);
    expect(both.headers.get('Cache-Control')).toBe('no-cache');
  });

  test('the access token goes to the platform only', async () => {
    const other = sandbox.platforms.spaces.address;
    const bootstrap = `${other}/manage/v1/mobile/bootstrap`;
    expect((await ask({ accessToken: 'T' })).headers.get('Authorization')).toBe('Bearer T');
    expect((await ask({ accessToken: 'T' }, bootstrap)).headers.has('Authorization')).toBe(false);
    setPlatformDomainsReader(() => ({ originalDomain: new URL(other).host.toUpperCase() }));
    expect((await ask({ accessToken: 'T' }, bootstrap)).headers.get('Authorization')).toBe('Bearer T');
  });

  test.each([
    ['https://ACME.example/file', true],
    ['https://evilacme.example/file', false],
    ['https://cdn.acme.example/file', false],
    ['https://acme.example.evil.example/file', false],
    ['https://acme.example@evil.example/file', false],
    ['https://acme.example:8443/file', false],
  ])('a host that only looks like the platform gets no token: %s', async (url, getsToken) => {
    const client = getHttpClient({ baseUrl: 'https://acme.example', accessToken: 'T' });
    const { config } = await client.get(url, {
      adapter: async (sent) => ({ config: sent, status: 200, statusText: '', headers: {}, data: {} }),
    });
    expect(config.headers.has('Authorization')).toBe(getsToken);
  });

  test('no request to the configuration service leaves from mainland China', async () => {
    const service = sandbox.address + clientSettings.FIREBASE_API_HOST_NAME_PROD;
    KeyValueStorage.setItem('country_code', 'cn');
    await ConfigurationServiceApi.getAllFilters({ baseUrl: service });
    KeyValueStorage.setItem('country_code', 'CN');
    await expect(ConfigurationServiceApi.getAllFilters({ baseUrl: service })).rejects.toThrow('Firebase not enabled');
    await BootstrapApi.getBootstrap({ baseUrl: sandbox.address });
  });

  test('failures tell the status and the code of the platform', async () => {
    const client = getHttpClient({ baseUrl: sandbox.address });
    expect(getErrorStatus(await getFailure(client.get(session)))).toBe(401);
    const undo = sandbox.disturb(`GET ${session}`, { drop: true });
    expect(getErrorStatus(await getFailure(client.get(session)))).toBe(-2);
    undo();
    sandbox.disturb(`GET ${session}`, { body: '\n<!-- 4 --><!DOCTYPE html><title>Blocked</title>', times: 1 });
    expect(getErrorStatus(await getFailure(client.get(session)))).toBe(-2);
    const closed = getHttpClient({ baseUrl: sandbox.platforms.maintenance.address });
    expect(getErrorCode(await getFailure(closed.get(session)))).toBe(9001);
  });

  test('an id stays one segment of the path', () => {
    expect(toPathSegment('34:56')).toBe('34:56');
    expect(toPathSegment("a-._~!$&'()*+,;=:@Z9")).toBe("a-._~!$&'()*+,;=:@Z9");
    expect(toPathSegment('../é?x#%2F')).toBe('..%2F%C3%A9%3Fx%23%252F');
    for (const id of ['.', '..']) expect(() => toPathSegment(id)).toThrow('Not an id');
  });
});

test('a learner signs in, and an expired access token is renewed', async () => {
  const { address, data } = sandbox;
  const { username = '', password = '' } = data(accountData).people[0] ?? {};
  const readUser = (accessToken: string) =>
    LoginApi.getUserSession({ baseUrl: address, accessToken }, { defaultPlatformLanguage: 'en' });
  expect(getErrorStatus(await getFailure(LoginApi.login({ baseUrl: address }, { username, password: 'wrong' })))).toBe(
    401,
  );

  const { accessToken, refreshToken = '' } = await LoginApi.login({ baseUrl: address }, { username, password });
  expect(await readUser(accessToken)).toMatchObject({ username, forceChange: false });
  sandbox.expireAccessTokens();
  expect(getErrorStatus(await getFailure(readUser(accessToken)))).toBe(401);

  const renewed = await TokenApi.postRefreshToken({ baseUrl: address }, { refreshToken });
  expect(await readUser(renewed.accessToken)).toMatchObject({ username });
});

test('a bootstrap without a part that the client needs is refused by name', async () => {
  const { address, data } = sandbox.platforms.spaces;
  expect((await BootstrapApi.getBootstrap({ baseUrl: `${address}/partners` })).bootstrap.multiDomainId).toBe('2');
  Reflect.deleteProperty(data(siteData).bootstrap, 'catalog_settings');
  await expect(BootstrapApi.getBootstrap({ baseUrl: address })).rejects.toThrow(
    '"catalog_settings" should be a record',
  );
});
