import { describe, expect, test } from 'vitest';

import { openClient, type ClientOptions } from './openClient';

const mara = { username: 'mara.lindqvist', password: 'mara-learns' };

const openLoginScreen = async (options?: ClientOptions, space = '') => {
  const client = await openClient(options);
  const { page, sandbox } = client;
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(sandbox.platforms[options?.platform ?? 'everything'].address + space);
  await page.getByText('GO TO LOGIN').click();
  await page.getByText('You are logging into').waitFor();
  const openWindow = async (button: string) => {
    const opened = page.waitForEvent('popup');
    await page.getByRole('button', { name: new RegExp(button, 'i') }).click();
    return opened;
  };
  return { ...client, openWindow };
};

type Window = Awaited<ReturnType<Awaited<ReturnType<typeof openLoginScreen>>['openWindow']>>;

const signIn = async (window: Window, { username, password }: typeof mara) => {
  await window.getByLabel('User name or e-mail').fill(username);
  await window.getByLabel('Password').fill(password);
  await window.getByRole('button', { name: 'Sign in' }).click();
};

describe('signs in on the page of', () => {
  test.each(['Google', 'Auth0', 'Okta', 'Tidewell Directory', 'Tidewell ID'])('%s, also after a closed window and a wrong password', async (provider) => {
    const { page, openWindow } = await openLoginScreen();
    await (await openWindow(provider)).close();
    const window = await openWindow(provider);
    await signIn(window, { ...mara, password: 'wrong' });
    await window.getByRole('alert').waitFor();
    await signIn(window, mara);
    await page.getByText('You are logging into').waitFor({ state: 'detached' });
    expect(window.isClosed()).toBe(true);
  });
});

test('signs in on the page of the company itself', async () => {
  const { page, openWindow } = await openLoginScreen({ platform: 'spaces' }, '/academy');
  await signIn(await openWindow('Go to login page'), mara);
  await page.getByText('You are logging into').waitFor({ state: 'detached' });
});

test('secrets stay out of what the browser keeps', async () => {
  const { page, sandbox } = await openLoginScreen();
  await page.getByLabel('Username', { exact: true }).fill(mara.username);
  await page.getByLabel('Password', { exact: true }).fill(mara.password);
  await page.getByRole('button', { name: /^sign in$/i }).click();
  await page.getByText('You are logging into').waitFor({ state: 'detached' });
  await page.waitForTimeout(500);
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).toContain(mara.username);
  expect(kept).not.toContain(mara.password);
  const tokens = await page.evaluate(() => JSON.stringify(sessionStorage));
  const accessToken = /accessToken\W+(\w{20,})/.exec(tokens)?.[1] ?? '';
  expect(accessToken).not.toBe('');
  expect(kept).not.toContain(accessToken);
  expect(sandbox.requests).toContain('POST /manage/v1/user/login');
});
