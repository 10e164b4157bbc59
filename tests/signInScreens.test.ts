/*
 * Checks what a learner is told when signing in fails or is interrupted, and that the way on works
 * afterwards. Trouble comes from two sides: `sandbox.disturb` changes the answers of a platform,
 * while `page.route` swaps answers inside the browser. Most tests then follow one path: cause the
 * trouble, wait for its message, end the trouble, and go on in the same page.
 */
import { expect, test } from 'vitest';

import type { Disturbance } from 'sandbox/disturbances';

import { expectAccessible } from './browser/expectAccessible';
import { openClient } from './browser/openClient';
import {
  mara,
  openLoginScreen,
  openPlatform,
  signInAtProvider,
  signInWithPassword,
  waitForSession,
} from './browser/signInSteps';

const WRONG_CREDENTIALS = /Wrong credentials provided/;
const NO_CONNECTION = /Check your network connection/;
const BROKEN = /an error occurred/;

test('an address without a platform is told, and the next one works', async () => {
  const { page, sandbox } = await openClient();
  await page.getByText('SKIP').first().click();
  const address = page.getByLabel('Platform URL');
  await page.getByText('GO TO LOGIN').click();
  await page.getByText('Something is missing').waitFor();
  await address.fill('localhost:1');
  await page.getByText('GO TO LOGIN').click();
  await page.getByText('Invalid URL').waitFor();
  await expectAccessible(page);
  // Covers two variants in one step: an address with a slash at its end, and the Enter key in
  // place of the button.
  await address.fill(`${sandbox.address}/`);
  await address.press('Enter');
  await page.getByLabel('Username', { exact: true }).waitFor();
});

// A row holds its name, the password to type, the disturbance and the expected message. The wrong
// password needs no disturbance, so its object is empty and only the delay below is added.
test.each<[string, string, Disturbance, RegExp]>([
  ['a wrong password', 'wrong', {}, WRONG_CREDENTIALS],
  ['a lost connection', mara.password, { drop: true }, NO_CONNECTION],
  ['a platform that breaks', mara.password, { status: 500 }, BROKEN],
  ['a platform that answers nonsense', mara.password, { body: { data: 'oops' } }, BROKEN],
])('%s is told, and the next try works', async (_, password, disturbance, message) => {
  const { page, sandbox } = await openLoginScreen();
  // The delay keeps the request open for 300 ms, which gives the spinner time to be seen. Without
  // a `times` limit the disturbance lasts until `calm` is called.
  const calm = sandbox.disturb('POST /manage/v1/user/login', { ...disturbance, delayMs: 300 });
  await signInWithPassword(page, { ...mara, password });
  await page.getByTestId('login-spinner').waitFor();
  await page.getByRole('alert').getByText(message).waitFor();
  calm();
  await signInWithPassword(page, mara);
  await waitForSession(page);
});

test('a closed sign-in window and a provider without connection give the form back with a message', async () => {
  const { page, sandbox, openWindow } = await openLoginScreen();
  await (await openWindow('Google')).close();
  await page.getByRole('alert').getByText('Please try again').waitFor();
  await expectAccessible(page);
  // Only the request to the platform is dropped. The provider's window still opens and takes the
  // login, so the failure comes after the learner has done her part.
  const calm = sandbox.disturb('POST /manage/v1/site/google-auth', { drop: true });
  await signInAtProvider(await openWindow('Google'), mara);
  await page.getByRole('alert').getByText(NO_CONNECTION).waitFor();
  calm();
  await signInAtProvider(await openWindow('Google'), mara);
  await waitForSession(page);
});

test('a closed platform says so and lets the learner in once it opens', async () => {
  const { page, sandbox } = await openPlatform({ platform: 'blocked' });
  await page.getByText('You do not have permission to access the platform').waitFor();
  await expectAccessible(page);
  // With `times: 1` the first press of the button meets the error and the disturbance is then used
  // up.
  sandbox.platforms.blocked.disturb('GET /manage/v1/mobile/bootstrap', { status: 500, times: 1 });
  const tryAgain = page.getByRole('button', { name: 'Try again' });
  await tryAgain.click();
  await page.getByText('Whoops, an error occurred. Please try again.').waitFor();
  const open = sandbox.platforms.everything;
  // From here on the browser gets the bootstrap answer of the open platform, although the page
  // still asks the blocked one. The star at the end of the pattern also matches a query, which the
  // replaced URL then leaves out.
  await page.route('**/manage/v1/mobile/bootstrap*', async (route) =>
    route.fulfill({ response: await route.fetch({ url: `${open.address}/manage/v1/mobile/bootstrap` }) }),
  );
  await tryAgain.click();
  await page.getByLabel('Username', { exact: true }).waitFor();
});

test('maintenance leads back to the address', async () => {
  const { page } = await openPlatform({ platform: 'maintenance' });
  await page.getByText('The platform is under maintenance').waitFor();
  await expectAccessible(page);
  // A click on a locator with several matches throws, so `last()` settles on the one that comes
  // latest in the document.
  await page.getByTestId('navigation_button_back').last().click();
  await page.getByText('GO TO LOGIN').waitFor();
  // `count()` answers at once without waiting, so polling gives the old screen time to leave.
  await expect.poll(() => page.getByText('The platform is under maintenance').count()).toBe(0);
});

test('maintenance that begins during a sign-in keeps the platform', async () => {
  const { page, sandbox } = await openLoginScreen();
  // Only the login request reports maintenance; the platform had already answered normally when
  // the form was opened.
  const calm = sandbox.disturb('POST /manage/v1/user/login', { status: 503, body: { code: 9001 } });
  await signInWithPassword(page, mara);
  await page.getByText('The platform is under maintenance').waitFor();
  calm();
  // Going back must lead to the login form, not to the address: the next step types the
  // credentials without naming a platform again.
  await page.getByTestId('navigation_button_back').last().click();
  await signInWithPassword(page, mara);
  await waitForSession(page);
});

test('whoever is shut out at a start names another platform', async () => {
  const { page, sandbox } = await openLoginScreen();
  await signInWithPassword(page, mara);
  await waitForSession(page);
  // The session exists before the answers are swapped, so the reload is a start with a stored
  // login that the platform turns away.
  const closed = `${sandbox.platforms.blocked.address}/manage/v1/mobile/bootstrap`;
  await page.route('**/manage/v1/mobile/bootstrap*', async (route) =>
    route.fulfill({ response: await route.fetch({ url: closed }) }),
  );
  await page.reload();
  await page.getByText('You do not have permission to access the platform').waitFor();
  await page.getByTestId('navigation_button_back').last().click();
  await page.getByText('GO TO LOGIN').waitFor();
});

test('a learner of another space chooses one of her own, also after a new start', async () => {
  const { page, sandbox } = await openLoginScreen({ platform: 'spaces' }, '/board');
  // The list of spaces fails once, after the password has been accepted, so the retry in the
  // dialog must succeed without a second login.
  sandbox.platforms.spaces.disturb('GET /manage/v1/multidomain', { status: 500, times: 1 });
  await signInWithPassword(page, mara);
  await page.getByRole('alertdialog').getByRole('button', { name: 'Try again' }).click();
  await page.getByText('Select a space to launch').waitFor();
  await expectAccessible(page);
  // The reload may come only after the login has reached storage, otherwise the new start would
  // know nothing of it. The stored values are JSON text, so a search for the quoted name and value
  // is enough.
  await page.waitForFunction(
    (name) => Object.values(localStorage).some((text) => String(text).includes(`"username":"${name}"`)),
    mara.username,
  );
  await page.reload();
  // The reload came before a choice was made, so the question has to appear again, without asking
  // for the password.
  await page.getByText('Tidewell Partners').click();
  await waitForSession(page);
});

test('the OEM edition signs in by company name, with a password or on a page of the identity provider', async () => {
  const { page } = await openClient();
  await page.route('**/remote-config.json', (route) => route.fulfill({ json: { OEM_ENABLED: 'true' } }));
  // Remote values hold from the next start on.
  await page.reload();
  // The first reload fetches the values and the second start uses them. Reloading before they are
  // stored would open the ordinary edition again.
  await page.waitForFunction(() => Object.values(localStorage).some((text) => String(text).includes('OEM_ENABLED')));
  await page.reload();

  await page.getByText('Advanced Options').click();
  await page.getByText('Custom').click();
  await expectAccessible(page);
  await page.getByText('Production environment').click();
  await page.getByRole('button', { name: 'Confirm' }).click();

  const company = page.getByTestId('mobile.Platform URL');
  await company.fill('nobody');
  await page.getByText('PROCEED TO LOGIN PAGE').click();
  await page.getByText('No company name found').waitFor();
  await expectAccessible(page);
  await company.fill('tidewell');
  await page.getByText('PROCEED TO LOGIN PAGE').click();

  await page.getByTestId('standard.Username').fill(mara.username);
  await page.getByTestId('standard._PASSWORD').fill('wrong');
  await expectAccessible(page);
  await page.getByTestId('oem-login').click();
  await page.getByText('Username or password is incorrect').waitFor();
  // Without `exact` the search ignores case and accepts parts of words, so other texts containing
  // "ok" would match too.
  await page.getByText('OK', { exact: true }).click();

  await page.getByTestId('oem-login-sso').click();
  // Here the provider's page sits in a frame of the client, not in a window of its own; the same
  // helper fills in both.
  await signInAtProvider(page.frameLocator('iframe'), mara);
  await waitForSession(page);
});
