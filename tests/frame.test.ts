import { expect, test } from 'vitest';

import { openHome } from './openHome';

test('the back button of the browser closes a screen, not the client', async () => {
  const { page, sandbox } = await openHome();
  await page.evaluate((link) => {
    location.hash = `#link=${encodeURIComponent(link)}`;
  }, `${sandbox.address}/learn/courses/12/coffee`);
  const course = page.getByText('CourseScreen');
  await course.waitFor();
  const address = page.url();
  await page.goBack();
  await course.waitFor({ state: 'hidden' });
  expect(page.url()).toBe(address);
});

test('a lost connection offers offline mode, which shows what is on the device', async () => {
  const { page } = await openHome();
  await page.context().setOffline(true);
  await page.getByText('GO OFFLINE').click({ timeout: 25_000 });
  await page.getByText('Offline Courses').first().waitFor();
});
