import { siteData } from 'sandbox/site/data';
import { expect, test } from 'vitest';

import { openHome } from './openHome';
import { openPlatform } from './signInSteps';

test('the back button of the browser closes a screen, not the client', async () => {
  const { page, sandbox } = await openHome();
  await page.evaluate((link) => {
    location.hash = `#link=${encodeURIComponent(link)}`;
  }, `${sandbox.address}/learn/courses/12/coffee`);
  const course = page.getByText('Course', { exact: true });
  await course.waitFor();
  const address = page.url();
  await page.goBack();
  await course.waitFor({ state: 'hidden' });
  expect(page.url()).toBe(address);
});

test('a lost connection offers offline mode, which shows what is on the device', { timeout: 60_000 }, async () => {
  const { page } = await openHome();
  // A request that fails now would bring its own notice.
  await page.waitForLoadState('networkidle');
  await page.context().setOffline(true);
  await page.getByText('GO OFFLINE').click({ timeout: 25_000 });
  await page.getByText('Offline Courses').first().waitFor();
});

test('a screen that cannot be drawn says so, and leaves the way back', async () => {
  const { page } = await openPlatform({
    prepare: (sandbox) => {
      for (const provider of sandbox.data(siteData).bootstrap.sso_providers) Object.assign(provider, { title_translated: { en: 'Sign in' } });
    },
  });
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByLabel('Platform URL').waitFor();
});
