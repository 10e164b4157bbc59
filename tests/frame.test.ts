import { expect, test } from 'vitest';

import { expectAccessible } from './browser/expectAccessible';
import { downloadCourse } from './browser/offlineSteps';
import { openClient } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { openObject } from './browser/openObject';

test('the back button of the browser closes a screen, not the client', async () => {
  const client = await openHome();
  const { page } = client;
  await openLink(client, 'mivora://course/12');
  const course = page.getByRole('heading', { name: 'Espresso from bean to cup' });
  await course.waitFor();
  const address = page.url();
  await page.goBack();
  await course.waitFor({ state: 'hidden' });
  // The menu lies over the home page, which has nothing to go back to.
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.goBack();
  await page.getByTestId('drawer').waitFor({ state: 'hidden' });
  expect(page.url()).toBe(address);
});

test('a double press leads one screen on or back, and a screen that one returns to is there at once', async () => {
  const client = await openHome();
  const { page } = client;
  await page.getByRole('button', { name: 'Search' }).dblclick();
  const field = page.getByPlaceholder('Search courses, content and more');
  await expect.poll(() => field.evaluate((input) => input === document.activeElement)).toBe(true);

  await openLink(client, 'mivora://course/12');
  const comments = page.getByRole('heading', { name: 'Comments and Questions', level: 1 });
  await page.getByRole('button', { name: 'Ask the Expert' }).dblclick();
  await page.waitForTimeout(600);
  expect(await comments.isVisible()).toBe(true);

  const countEntrances = () =>
    page.evaluate(() => document.getAnimations().filter(({ effect }) => effect?.getTiming().duration === 220).length);
  await page.getByRole('button', { name: 'Back' }).last().dblclick();
  await comments.waitFor({ state: 'hidden' });
  expect(await countEntrances()).toBe(0);
  await page.waitForTimeout(600);
  expect(await page.getByRole('heading', { name: 'Espresso from bean to cup' }).isVisible()).toBe(true);
});

test('the loader comes back for as long as a link is being followed, and open menus give way', async () => {
  const client = await openHome();
  const loader = client.page.getByTestId('start-up-loader');
  await loader.waitFor({ state: 'detached' });
  await client.page.getByRole('button', { name: 'Menu' }).click();
  client.sandbox.disturb('GET /manage/v1/mobile/bootstrap', { delayMs: 2000 });
  await openLink(client, 'mivora://course/12');
  await expect.poll(() => loader.evaluate((layer) => getComputedStyle(layer).opacity), { timeout: 10_000 }).toBe('1');
  await loader.waitFor({ state: 'detached' });
  expect(await client.page.getByRole('heading', { name: 'Espresso from bean to cup' }).isVisible()).toBe(true);
  await client.page.getByTestId('drawer').waitFor({ state: 'hidden' });

  await client.page.getByRole('button', { name: 'Options' }).first().click();
  await client.page.getByText('Download Course').waitFor();
  await openLink(client, 'mivora://course/13');
  await client.page.getByText('Download Course').waitFor({ state: 'hidden' });
  await client.page.getByRole('heading', { name: 'Your first repair, step by step' }).waitFor();
});

test(
  'a lost connection offers offline mode, which asks about unsent work and outlives the session',
  { timeout: 120_000 },
  async () => {
    const client = await openHome();
    const { page, sandbox } = client;
    await downloadCourse(client, '13');
    // A checklist saves itself before it is left, but not without a connection.
    await openObject(client, '12022');
    await page.getByRole('button', { name: 'Open the checklist' }).click();
    const response = page.getByRole('group', { name: 'Which drink' }).getByRole('textbox', { name: 'Response' });
    await response.fill('A cortado');
    await page.context().setOffline(true);
    await response.blur();
    await page.getByRole('button', { name: 'Switch offline' }).click();
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel' }).click();
    await page.context().setOffline(false);
    const getSaves = () => sandbox.received('POST /otj/v1/assignments/:id/answers').length;
    await expect.poll(getSaves, { timeout: 20_000 }).toBe(1);

    await openLink(client, 'mivora://course/12');
    await page.getByTestId('Course_New_Comment_Button').click();
    await page.locator('textarea:focus').fill('Half a thought');
    // A request that fails now would bring its own notice.
    let seen = 0;
    const isQuiet = () => seen === (seen = sandbox.requests.length);
    await expect.poll(isQuiet, { interval: 1500, timeout: 20_000 }).toBe(true);
    await page.context().setOffline(true);
    await page.getByText('GO OFFLINE').click({ timeout: 25_000 });
    await page.getByText('Are you sure you want to leave this area?').waitFor();
    await page.getByRole('button', { name: 'Proceed' }).click();
    await page.getByText('You have been switched to offline mode').first().waitFor();
    const course = page.getByText('Your first repair, step by step').last();
    await course.waitFor();

    await page.context().setOffline(false);
    sandbox.expireAccessTokens();
    sandbox.requests.splice(0);
    const setHidden = (value: boolean) =>
      page.evaluate((hidden) => {
        Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
        document.dispatchEvent(new Event('visibilitychange'));
      }, value);
    await setHidden(true);
    await page.clock.setSystemTime(Date.now() + 31 * 60_000);
    await setHidden(false);
    await course.click();
    await page.getByRole('tab', { name: 'Content' }).waitFor();
    expect(sandbox.requests.filter((request) => request.includes('/manage/'))).toEqual([]);
  },
);

test('a screen that cannot be drawn says so, and leaves the way back', async () => {
  const { page, sandbox } = await openClient();
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(sandbox.address);
  await page.evaluate(() => {
    const create = document.createElement.bind(document);
    document.createElement = (name: string) => {
      if (name === 'input') throw new Error('The next screen with a field breaks');
      return create(name);
    };
  });
  await page.getByText('GO TO LOGIN').click();
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByLabel('Platform URL').waitFor();
});

test('a message covers neither the floating button nor a dialog', async () => {
  const { page } = await openHome({ viewport: { width: 320, height: 568 } });
  // It stays for as long as the test looks at it.
  await page.evaluate(() => {
    const wait = window.setTimeout;
    window.setTimeout = ((run: () => void, ms?: number) => wait(run, ms === 4000 ? 60_000 : ms)) as typeof wait;
  });
  await page.getByRole('button', { name: 'Menu' }).click();
  await page.getByRole('button', { name: 'Questions & Answers' }).click();
  await page.getByRole('button', { name: 'Follow', exact: true }).first().click();
  const message = page.getByText('You are following this discussion');
  const expectAbove = async (name: string) => {
    const button = page.getByRole('button', { name }).last();
    const getGap = async () => {
      const [upper, lower] = await Promise.all([button.boundingBox(), message.boundingBox()]);
      return (lower?.y ?? 0) - ((upper?.y ?? Infinity) + (upper?.height ?? 0));
    };
    await expect.poll(getGap).toBeGreaterThan(0);
  };
  await expectAbove('Ask the Expert');
  await page.getByRole('button', { name: 'Options' }).first().click();
  await page.getByText('Delete').click();
  await page.setViewportSize({ width: 320, height: 320 });
  await expectAbove('Cancel');
});
