import { describe, expect, test } from 'vitest';

import { type Client, type ClientOptions, openClient } from './openClient';

const mara = { username: 'mara.lindqvist', password: 'mara-learns' };

const getPasswordField = (page: Client['page']) => page.getByLabel('Password', { exact: true });

/** The form also makes room for the spinner, so its end says little. */
const waitForSession = (page: Client['page']) =>
  page.waitForFunction(() => Object.values(localStorage).some((text) => String(text).includes('"isLoggedIn":true')));

const openLoginScreen = async (options?: ClientOptions, space = '') => {
  const client = await openClient(options);
  const { page, sandbox } = client;
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(sandbox.platforms[options?.platform ?? 'everything'].address + space);
  await page.getByText('GO TO LOGIN').click();
  await getPasswordField(page).waitFor();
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
    await waitForSession(page);
    expect(window.isClosed()).toBe(true);
  });
});

test('signs in on the page of the company itself', async () => {
  const { page, openWindow } = await openLoginScreen({ platform: 'spaces' }, '/academy');
  await signIn(await openWindow('Go to login page'), mara);
  await waitForSession(page);
});

test('secrets stay out of what the browser keeps', async () => {
  const { page, sandbox } = await openLoginScreen();
  await page.getByLabel('Username', { exact: true }).fill(mara.username);
  await getPasswordField(page).fill(mara.password);
  await page.getByRole('button', { name: /^sign in$/i }).click();
  await waitForSession(page);
  const kept = await page.evaluate(() => JSON.stringify(localStorage));
  expect(kept).toContain(mara.username);
  expect(kept).not.toContain(mara.password);
  const tokens = await page.evaluate(() => JSON.stringify(sessionStorage));
  const accessToken = /accessToken\W+(\w{20,})/.exec(tokens)?.[1] ?? '';
  expect(accessToken).not.toBe('');
  expect(kept).not.toContain(accessToken);
  expect(sandbox.requests).toContain('POST /manage/v1/user/login');
});
