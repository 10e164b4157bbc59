import { expect, test } from 'vitest';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const COURSES = 'GET /zeph/widget/v1/courses/:userId';

test('one choice in the filters asks once, and the list behind them follows', async () => {
  const { page, sandbox } = await openHome();
  const all = await page.getByText(/^\d{3} items$/).innerText();
  const search = (await page.getByRole('button', { name: 'Search', exact: true }).boundingBox())!;
  await page.getByRole('button', { name: 'Filters' }).first().click();
  sandbox.requests.splice(0);
  await page.getByRole('checkbox', { name: 'Completed' }).click();
  await expect.poll(() => sandbox.requests.join(), { timeout: 10_000 }).toContain('/courses/101');
  await page.getByText(all).waitFor({ state: 'hidden' });
  expect(sandbox.requests.filter((request) => !request.includes('/pictures/'))).toEqual([
    'GET /zeph/widget/v1/courses/101',
  ]);

  // The sheet still slides out over the button.
  await page.keyboard.press('Escape');
  await page.mouse.click(search.x + search.width / 2, search.y + search.height / 2);
  await page.getByPlaceholder('Search courses, content and more').waitFor();
});

test('a search that fails says so in place of the list, and can be tried again', async () => {
  const { page, sandbox } = await openHome();
  await page.getByText(/^\d+ items$/).waitFor();
  await page.getByRole('button', { name: 'Filters' }).first().click();
  sandbox.disturb(COURSES, { status: 500, times: 1 });
  await page.getByRole('textbox', { name: 'Search within results' }).fill('coffee break');
  await page.getByText(/^\d+ items$/).waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Close', exact: true }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByRole('button', { name: /^A short history of the coffee break/ }).waitFor();
  expect(await page.getByRole('button', { name: /^Espresso from bean to cup/ }).count()).toBe(0);
});

test('a widget that fails costs only itself, and its cards open courses and learning plans', async () => {
  const { page, sandbox } = await openHome({ prepare: ({ disturb }) => disturb(COURSES, { status: 500, times: 1 }) });
  await page.getByText('This week').waitFor();
  await page.getByRole('button', { name: 'Try again' }).waitFor();
  await expectAccessible(page);
  // No snackbar says the same over the button.
  expect(await page.getByText('Whoops, an error occurred').count()).toBe(1);
  await page.getByRole('button', { name: 'Try again' }).click();
  let deliver!: () => void;
  sandbox.disturb('GET /learn/v1/courses/:id', { until: new Promise<void>((settle) => (deliver = settle)), times: 1 });
  for (const [card, screen] of [
    [/^A short history of the coffee break/, 'A short history of the coffee break'],
    [/^From colleague to team lead/, 'From colleague to team lead'],
  ] as const) {
    // Each stands one step further down the list.
    await page.getByRole('button', { name: 'Load More' }).first().click();
    await page.getByRole('button', { name: card }).click();
    // The card's title is there before the course.
    await page.getByRole('heading', { name: screen, exact: true }).waitFor();
    deliver();
    await page.goBack();
  }
});

test('a list shows the rows of a new answer of the same length, and its filters give way to a lost connection', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openLink(client, 'mivora://pages/103');
  await page.getByRole('heading', { name: 'In progress' }).waitFor();
  const firstRow = page.getByRole('button', { name: /E-Learning/ }).first();
  const before = await firstRow.innerText();
  const close = page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true });
  await page.getByRole('button', { name: 'Filters' }).first().click();
  await page
    .getByText('Newest to oldest')
    .or(page.getByText('A-Z', { exact: true }))
    .first()
    .click();
  await page.getByText('Z-A', { exact: true }).click();
  await close.click();
  await expect.poll(() => firstRow.innerText(), { timeout: 10_000 }).not.toBe(before);

  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByRole('button', { name: 'Filters' }).first().click();
  sandbox.disturb(COURSES, { drop: true });
  await page.getByRole('textbox', { name: 'Search within results' }).fill('coffee');
  await page.getByRole('heading', { name: 'Check your connection' }).waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
});
