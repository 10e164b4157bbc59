import { expect, test } from 'vitest';

import { pagesData } from 'sandbox/pages/data';
import { siteData } from 'sandbox/site/data';

import { expectAccessible } from './browser/expectAccessible';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';

type Page = Client['page'];

const HOME = 'GET /pages/v1/pages/101';
const pageRoute = 'GET /pages/v1/pages/:id';

const getTitle = (page: Page) => page.getByRole('heading', { includeHidden: true }).first();
const openDrawer = async (page: Page) => {
  await page.getByRole('button', { name: 'Menu' }).click();
  return page.getByTestId('drawer');
};
const openOwnEntries = async (page: Page) => {
  const drawer = await openDrawer(page);
  await drawer.getByText('Mara Lindqvist').click();
  return drawer;
};
const pullDown = async (page: Page) => {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', { x: 200, y: 200 });
  for (let y = 220; y <= 400; y += 20) await touch('touchMove', { x: 200, y });
  await touch('touchEnd');
};

test('the drawer leads to the pages of the platform and to the built-in ones', async () => {
  const { page } = await openHome();
  await expect.poll(() => getTitle(page).innerText()).toBe('Home');
  // One of the page's widgets is hidden.
  await page.getByText('New in the catalogue').waitFor();
  expect(
    await page.getByText(/^(My learning|This week|Channels you follow|Left over from last year)$/).allInnerTexts(),
  ).toEqual(['My learning', 'This week', 'Channels you follow']);

  for (const [entry, title] of [
    ['About me', 'About me'],
    ['All channels', 'All channels'],
    ['Home', 'Home'],
  ] as const) {
    const drawer = await openDrawer(page);
    await drawer.getByText(entry, { exact: true }).click();
    await drawer.waitFor({ state: 'hidden' });
    await expect.poll(() => getTitle(page).innerText()).toBe(title);
    expect(await (await openDrawer(page)).locator('[aria-current=true]').innerText()).toContain(entry);
    await page.keyboard.press('Escape');
    await drawer.waitFor({ state: 'hidden' });
  }
});

test('offline mode leaves the downloaded content; back online the home page returns', async () => {
  const { page } = await openHome();
  const drawer = await openOwnEntries(page);
  await drawer.getByText('Switch offline').click();
  await expect.poll(() => getTitle(page).innerText()).toBe('Offline Courses');
  await drawer.getByText('Offline Mode Active').waitFor();
  await expectAccessible(page);
  expect(await drawer.getByText(/^Offline (Courses|Assets)$|^Home$/).allInnerTexts()).toEqual([
    'Offline Courses',
    'Offline Assets',
  ]);

  await drawer.getByText('Mara Lindqvist').click();
  await drawer.getByText('Switch online').click();
  await drawer.waitFor({ state: 'hidden' });
  await expect.poll(() => getTitle(page).innerText()).toBe('Home');

  // Whoever has nothing on the device finds the way back on the empty page too.
  await (await openOwnEntries(page)).getByText('Switch offline').click();
  await drawer.getByText('Offline Assets').click();
  await drawer.waitFor({ state: 'hidden' });
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Switch online' }).click();
  await expect.poll(() => getTitle(page).innerText()).toBe('Home');
});

test('a page that fails offers another try, a refused one the way to others', async () => {
  const { page, sandbox } = await openHome({ prepare: ({ disturb }) => disturb(pageRoute, { status: 500, times: 1 }) });
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  // No snackbar says the same over the button.
  expect(await page.getByText('Whoops, an error occurred').count()).toBe(1);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('My learning').waitFor();

  const allow = sandbox.disturb(pageRoute, { status: 403 });
  await (await openDrawer(page)).getByText('About me').click();
  await page.getByText('Page not found').waitFor();
  await expectAccessible(page);
  allow();
  await (await openDrawer(page)).getByText('Home', { exact: true }).click();
  await page.getByText('My learning').waitFor();
});

test('a lost connection shows a notice; closing it loads the page again, and the notice stays closed', async () => {
  const { page, sandbox } = await openHome();
  const reconnect = sandbox.disturb(pageRoute, { drop: true });
  await (await openDrawer(page)).getByText('About me').click();
  await page.getByText('No Internet Connection').waitFor();
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  reconnect();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByText('My activity').waitFor();
});

test('pulling a page down loads it anew; one that was fine survives a failure', async () => {
  const { page, sandbox } = await openHome({ browser: { hasTouch: true } });
  await page.getByText('My learning').waitFor();
  const countLoads = () => sandbox.requests.filter((request) => request === HOME).length;
  const before = countLoads();
  await pullDown(page);
  await expect.poll(countLoads).toBe(before + 1);

  sandbox.disturb(pageRoute, { status: 500 });
  await page.getByRole('progressbar').first().waitFor({ state: 'hidden' });
  await pullDown(page);
  await page.getByText('Whoops, an error occurred. Please try again.').waitFor();
  await expectAccessible(page);
  expect(await page.getByText('My learning').isVisible()).toBe(true);
});

test('a platform that names no home page opens the first page of the drawer', async () => {
  const { page } = await openHome({
    prepare: ({ data }) => {
      const { bootstrap } = data(siteData);
      bootstrap.enabled_feature_toggles = [];
      if (bootstrap.branding_elements) bootstrap.branding_elements.home_page = '';
    },
  });
  await expect.poll(() => getTitle(page).innerText()).toBe('All channels');
  expect(await (await openDrawer(page)).locator('[aria-current=true]').innerText()).toContain('All channels');
});

test('a menu of outside links alone leaves an empty page, whose one button signs out', async () => {
  const { page } = await openHome({
    prepare: ({ data }) => {
      const pages = data(pagesData);
      pages.mobileMenuItems = pages.mobileMenuItems.filter(({ url }) => url);
    },
  });
  await page.getByText('Invalid Configuration').waitFor();
  expect(await page.getByRole('button', { name: 'Menu', includeHidden: true }).count()).toBe(0);
  await page.getByTestId('Page Vertical Scrollview').getByRole('button').click();
  await page.getByLabel('Password').first().waitFor();
});
