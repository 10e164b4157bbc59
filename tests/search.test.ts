import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { makeGate } from 'sandbox/makeGate';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';

const SEARCH = 'GET /manage/v1/globalsearch/search';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const field = (page: Page) => page.getByTestId('globalsearch-text-input');
const results = (page: Page) => page.getByTestId(/^globalsearch-result-/);
const seeTitle = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 }).first().waitFor();

const openSearch = async () => {
  const client = await openHome();
  await button(client.page, 'Search').click();
  await client.page.getByText('Type a few words in the search box').waitFor();
  return client;
};

test('typing suggests, a search finds everything, and each result leads to what it stands for', async () => {
  const { page, sandbox } = await openSearch();
  await expectAccessible(page);
  // Nothing is pressed: the field has the keyboard from the start, and keeps it whatever shows below.
  await page.keyboard.type('espr', { delay: 30 });
  await page.getByText('Suggestions').waitFor();
  await expectAccessible(page);
  await page.keyboard.type('esso');
  await page.getByText('Suggestions').waitFor({ state: 'detached' });
  await page.getByText('Suggestions').waitFor();
  await page.keyboard.press('Enter');
  await results(page).first().waitFor();
  expect(await field(page).inputValue()).toBe('espresso');
  await expectAccessible(page);

  for (const [text, group, title] of [
    ['espresso', 'Courses', 'Espresso from bean to cup'],
    ['espresso', 'Learning plans', 'Italian from zero to espresso'],
    ['espresso', 'Assets & playlists', 'Dialling in an espresso in five steps'],
    ['bean to cup', 'Assets & playlists', 'From bean to cup'],
    ['espresso', 'Training material', 'Espresso basics: the test'],
  ] as const) {
    await field(page).fill(text);
    await page.keyboard.press('Enter');
    await button(page, group).click();
    await results(page).filter({ hasText: title }).first().click();
    await seeTitle(page, title);
    // Training material plays at once, above its course.
    if (group === 'Training material') await button(page, 'Close').click();
    await button(page, 'Back').click();
    await field(page).waitFor();
  }

  await field(page).fill('coffee');
  await page.keyboard.press('Enter');
  await page
    .getByText(/^\d{2,3} items$/)
    .filter({ visible: true })
    .waitFor();
  sandbox.disturb(SEARCH, { status: 500, times: 1 });
  const scrollUntil = (isThere: () => Promise<boolean>) =>
    expect
      .poll(async () => (await isThere()) || results(page).last().scrollIntoViewIfNeeded(), { timeout: 20_000 })
      .toBe(true);
  await scrollUntil(() => button(page, 'Try again').isVisible());
  await button(page, 'Try again').click();
  await scrollUntil(async () => (await results(page).count()) > 30);

  await button(page, 'Clear').click();
  await page.getByText('Recent').waitFor();
  await expectAccessible(page);
  await button(page, 'bean to cup').click();
  await results(page).first().waitFor();
  expect(await field(page).inputValue()).toBe('bean to cup');
});

test('no result shows under another text, and a failure is no empty answer', async () => {
  const { page, sandbox } = await openSearch();
  const gate = makeGate();
  sandbox.disturb(SEARCH, { until: gate.isOpen, when: ({ query }) => query.get('criteria') === 'milk' });
  await field(page).fill('milk');
  await page.keyboard.press('Enter');
  sandbox.disturb(SEARCH, { status: 500, times: 1, when: ({ query }) => query.get('criteria') === 'repair' });
  await field(page).fill('repair');
  await page.keyboard.press('Enter');
  await button(page, 'Try again').waitFor();
  gate.open();
  await button(page, 'Try again').click();
  await results(page).first().waitFor();
  expect((await results(page).allInnerTexts()).filter((text) => /milk/i.test(text))).toEqual([]);

  await field(page).fill('qwertz');
  await page.keyboard.press('Enter');
  await page.getByText('No results found: qwertz').waitFor();

  // A suggestion takes the place of the search.
  await field(page).fill('espresso, the');
  await page
    .getByTestId(/^globalsearch-suggestion-/)
    .first()
    .click();
  await seeTitle(page, 'Espresso, the short story');
  await button(page, 'Back').click();
  await button(page, 'Menu').waitFor();
});
