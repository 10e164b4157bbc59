import { type Client, type ClientOptions, openClient } from './openClient';

export const mara = { username: 'mara.lindqvist', password: 'mara-learns' };
type Credentials = typeof mara;
type Page = Client['page'];

export const getPasswordField = (page: Page) => page.getByLabel('Password', { exact: true });

/** Names the platform, which decides what comes next. `space` is the path of a part of the platform. */
export const openPlatform = async (options?: ClientOptions, space = ''): Promise<Client> => {
  const client = await openClient(options);
  const { page, sandbox } = client;
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(sandbox.platforms[options?.platform ?? 'everything'].address + space);
  await page.getByText('GO TO LOGIN').click();
  return client;
};

export const openLoginScreen = async (options?: ClientOptions, space?: string) => {
  const client = await openPlatform(options, space);
  const { page } = client;
  await getPasswordField(page).waitFor();
  // To Playwright's browser, each page seems to be the one in use.
  const setFocus = (hasFocus: boolean) =>
    page.evaluate((value) => void (document.hasFocus = () => value), hasFocus).catch(() => undefined);
  const openWindow = async (button: string) => {
    const opened = page.waitForEvent('popup');
    await setFocus(false);
    await page.getByRole('button', { name: new RegExp(button, 'i') }).click();
    const window = await opened;
    window.on('close', () => void setFocus(true));
    return window;
  };
  return { ...client, openWindow };
};

export const signInWithPassword = async (page: Page, { username, password }: Credentials) => {
  await page.getByLabel('Username', { exact: true }).fill(username);
  await getPasswordField(page).fill(password);
  await page.getByRole('button', { name: /^sign in$/i }).click();
};

/** On the page of an identity provider. */
export const signInAtProvider = async (
  page: Pick<Page, 'getByLabel' | 'getByRole'>,
  { username, password }: Credentials,
) => {
  await page.getByLabel('User name or e-mail').fill(username);
  await page.getByLabel('Password').fill(password);
  // A click would miss the button while the page still slides in.
  await page.getByRole('button', { name: 'Sign in' }).press('Enter');
};

export const waitForSession = (page: Page, username = mara.username) =>
  page.waitForFunction(
    (name) =>
      Object.values(localStorage).some(
        (text) => String(text).includes('"isLoggedIn":true') && String(text).includes(name),
      ),
    username,
  );
