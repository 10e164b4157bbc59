import { expect, test } from 'vitest';

import { makeGate } from 'sandbox/makeGate';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const LONG = { timeout: 180_000 };
const PATIENCE = { timeout: 30_000 };

const start = async () => {
  const client = await openHome();
  const { page } = client;
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const dialog = page.getByRole('dialog');
  await button('Menu').click();
  await page.getByText('Course catalogue').click();
  await button('See all, Machines and workshop').waitFor();
  const closeSheet = async () => {
    await dialog.getByRole('button', { name: 'Close', exact: true }).click();
    await dialog.waitFor({ state: 'detached' });
  };
  /** Turns the wheel until the target is drawn. */
  const scrollTo = (target: ReturnType<typeof button>) =>
    expect
      .poll(async () => {
        await page.mouse.move(200, 400);
        await page.mouse.wheel(0, 500);
        return target.count();
      }, PATIENCE)
      .toBeGreaterThan(0);
  return { ...client, button, dialog, closeSheet, scrollTo };
};

test('from the menu through a category and a search to a course, its enrolment and back', LONG, async () => {
  const { page, sandbox, button, dialog, closeSheet, scrollTo } = await start();
  await expectAccessible(page);

  sandbox.disturb('GET /learn/v1/categories', { status: 500, times: 1 });
  await button('Categories').click();
  await dialog.getByRole('button', { name: 'Try again' }).click();
  for (const name of ['Coffee and customers', 'Coffee craft', 'At your own pace'])
    await dialog.getByRole('button', { name }).click();
  await expectAccessible(page);
  await closeSheet();

  const before = await page.getByText(/^\d+ items$/).innerText();
  await button('Filters').click();
  await page.getByRole('textbox', { name: 'Search within results' }).fill('COF-');
  await expect
    .poll(() => sandbox.received('GET /learn/v1/catalog_content/internal').at(-1)?.query.get('search_text'), PATIENCE)
    .toBe('COF-');
  await closeSheet();
  await page.getByText(before).waitFor();

  // It is not on the first page.
  const card = button(/Milk from oats/);
  await scrollTo(card);
  await card.scrollIntoViewIfNeeded();
  await page.waitForTimeout(500);
  const place = await card.boundingBox();
  await card.click();
  await button('Enroll').last().click();
  await button('Start learning now').waitFor();
  await page.goBack();
  await button(/Milk from oats.*Enrolled/).waitFor();
  await expect.poll(() => card.boundingBox(), PATIENCE).toEqual(place);
  await expectAccessible(page);
});

test('a list whose end is reached while it reloads goes on all the same', LONG, async () => {
  const { page, sandbox, button } = await start();
  await button('See all, Machines and workshop').click();
  const cards = page.getByTestId(/^card-/).filter({ visible: true });
  await cards.first().click();
  await page.getByRole('tab').first().waitFor();

  const reload = makeGate();
  const CONTENT = 'GET /learn/v1/catalog_content/internal/:id';
  sandbox.disturb(CONTENT, { until: reload.isOpen, times: 1 });
  const getPages = () => sandbox.received(CONTENT).map(({ query }) => query.get('page'));
  const before = getPages().length;
  await page.goBack();
  await expect.poll(() => getPages().length, PATIENCE).toBe(before + 1);
  await page
    .getByTestId('Page Vertical Scrollview')
    .last()
    .evaluate((list) => (list.scrollTop = list.scrollHeight));
  await page.waitForTimeout(300);
  reload.open();
  // Behind the pages that there were: a slow machine may have read two.
  await expect.poll(() => getPages()[before + 1], PATIENCE).toBe(`${before + 1}`);
});

test('a provider’s course is imported once, and a missing catalogue leads back', LONG, async () => {
  const client = await start();
  const { page, sandbox, button, dialog, closeSheet, scrollTo } = client;
  await scrollTo(button('See all, Varnex Content'));
  await button('See all, Varnex Content').click();
  await page.getByText('63 items').waitFor();
  expect(await button('Categories').count()).toBe(0);
  await button('Filters').click();
  await page.getByRole('textbox', { name: 'Search within results' }).fill('lean thinking');
  await page.getByText('1 item', { exact: true }).waitFor();
  expect(await dialog.getByRole('checkbox').count()).toBe(0);
  await closeSheet();

  await button(/^Lean thinking/).click();
  await button('Enroll').click();
  await page.getByRole('heading', { name: /^Instructor/ }).waitFor();
  await page.goBack();
  await button(/^Lean thinking/).click();
  await page.getByRole('heading', { name: /^Instructor/ }).waitFor();
  expect(sandbox.received('POST /marketplace/v1/providers/course')).toHaveLength(1);
  await page.goBack();

  await openLink(client, 'mivora://catalog/99');
  await dialog.getByText('Whoops, there is nothing here').waitFor();
  await dialog.getByRole('button', { name: 'Got it' }).click();
  await button('See all, Machines and workshop').waitFor();
});
