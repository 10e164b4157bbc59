/*
 * Runs the client in a browser against a sandbox platform and follows a login from its first click
 * to the logout. Where a provider is involved, `openWindow` hands over the pop-up,
 * `signInAtProvider` fills it in, and `waitForSession` watches the client page for the result. The
 * last test turns to storage and compares what the browser holds with the secrets the sandbox
 * knows.
 */
import { describe, expect, test } from 'vitest';

import { accountData } from 'sandbox/account/data';

import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { getPasswordField, mara, openLoginScreen, signInAtProvider, waitForSession } from './browser/signInSteps';

/**
 * Works only while Mara is signed in, because her name is part of the test id. It returns after
 * the last click, so callers wait for the effect themselves.
 */
const logOut = async (page: Client['page']) => {
  await page.getByRole('button', { name: /menu/i }).click();
  await page.getByTestId('profile-name-Mara Lindqvist').click();
  await page.getByText('Log out').click();
};

describe('signs in on the page of', () => {
  test.each(['Google', 'Auth0', 'Okta', 'Tidewell Directory', 'Tidewell ID'])(
    '%s, also after a closed window and a wrong password',
    async (provider) => {
      const { page, openWindow } = await openLoginScreen();
      await (await openWindow(provider)).close();
      // A trial click waits until the button could be clicked but doesn't click it, so the form
      // must be usable again first.
      await page.getByRole('button', { name: provider }).click({ trial: true });
      const window = await openWindow(provider);
      await signInAtProvider(window, { ...mara, password: 'wrong' });
      await window.getByRole('alert').waitFor();
      // The same window takes the second try, so a wrong password must not close it.
      await signInAtProvider(window, mara);
      await waitForSession(page);
      expect(window.isClosed()).toBe(true);
    },
  );
});

test.each(['Tidewell ID', 'Tidewell Directory'])('signs out at %s too, and lets somebody else in', async (provider) => {
  const { page, openWindow } = await openLoginScreen();
  await signInAtProvider(await openWindow(provider), mara);
  await waitForSession(page);
  // Another tab of the client has no session of its own, and ends nobody's.
  const tab = await page.context().newPage();
  await tab.goto(page.url());
  await getPasswordField(tab).waitFor();
  await page.bringToFront();
  // Listening starts before the logout, since a pop-up that opens earlier would be missed.
  const farewell = page.waitForEvent('popup');
  await logOut(page);
  await (await farewell).waitForEvent('close');
  await signInAtProvider(await openWindow(provider), { username: 'jonas.okafor', password: 'jonas-learns' });
  await waitForSession(page, 'jonas.okafor');
});

test('signs in on the page of the company itself', async () => {
  const { page, openWindow } = await openLoginScreen({ platform: 'spaces' }, '/academy');
  await signInAtProvider(await openWindow('Go to login page'), mara);
  await waitForSession(page);
});

test('secrets stay out of what the browser keeps, and end with a logout in copies of the tab too', async () => {
  const { page, sandbox } = await openHome();
  const kept = await page.evaluate(() => JSON.stringify([localStorage, sessionStorage]));
  // Proves that the snapshot has content; an empty one would pass the checks for secrets below.
  expect(kept).toContain(mara.username);
  const { accessTokens, refreshTokens } = sandbox.data(accountData);
  for (const secret of [mara.password, ...accessTokens.keys(), ...refreshTokens.keys()])
    expect(kept).not.toContain(secret);
  expect(sandbox.requests).toContain('POST /manage/v1/user/login');

  const opened = page.waitForEvent('popup');
  // A window opened by script starts with a copy of this tab's sessionStorage, so the login comes
  // along.
  await page.evaluate(() => void window.open(location.href));
  const copy = await opened;
  await copy.getByRole('button', { name: /menu/i }).waitFor();
  await logOut(page);
  await getPasswordField(page).waitFor();
  // A new hash doesn't load the page again, so the running copy has to notice the logout itself.
  await copy.evaluate(() => void (location.hash = 'link=mivora://course/12'));
  await getPasswordField(copy).waitFor();
});
