import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { pagesData } from 'sandbox/pages/data';
import type { Sandbox } from 'sandbox/server';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const CALENDAR = 'mivora://pages/108';
const EVENTS = 'GET /manage/v1/user/events';

const getDay = (page: Page, name: RegExp) => page.getByRole('button', { name });
const getRow = (page: Page, name: string) => page.getByRole('button', { name }).last();
const see = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).last().waitFor();

/** Beside another widget, the calendar is compact. */
const addAgenda = (sandbox: Sandbox) => {
  const { pages } = sandbox.data(pagesData);
  const agenda = pages
    .flatMap((page) => page.mobile_widgets)
    .find(({ settings }) => settings?.mycalendarToDisplay === 'agenda');
  const calendar = pages.find(({ id }) => id === 108);
  if (agenda) calendar?.mobile_widgets.push(agenda);
};

test('a month is read and walked through by keyboard, and its events lead to their sessions', async () => {
  const client = await openHome();
  const { page } = client;
  await openLink(client, CALENDAR);
  const today = getDay(page, /^\w+, \w+ \d+, \d{4}, Today, \d events on this date$/);
  await expect.poll(() => today.getAttribute('aria-pressed')).toBe('true');
  await expectAccessible(page);

  const night = 'The last roast of the day';
  await see(page, night);
  const tomorrow = new Date();
  tomorrow.setDate(tomorrow.getDate() + 1);
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'Previous' }).click();
  await page.getByRole('button', { name: 'Today', exact: true }).click();
  await today.focus();
  // On the last day of a month, the next one is out of reach.
  if (tomorrow.getDate() > 1) {
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('Enter');
    await see(page, 'Midnight cupping');
    expect(await page.getByText(night).count()).toBe(0);
    await page.keyboard.press('ArrowLeft');
    await page.keyboard.press('Enter');
  }
  await getRow(page, night).click();
  await page.getByRole('heading', { name: /^This week’s night$/ }).waitFor();
});

test('beside other widgets a day opens its list, and the next events lead to all of them', async () => {
  const client = await openHome({ prepare: addAgenda });
  const { page } = client;
  await openLink(client, CALENDAR);
  await getDay(page, /Today, \d events/).click();
  await page.getByRole('heading', { level: 1, name: /^\w+ \d+, \d{4}$/ }).waitFor();
  await see(page, /^23:30 \| Sala Arabica$/);
  await expectAccessible(page);
  await page.getByRole('button', { name: 'Back' }).last().click();

  await expectAccessible(page);
  await page.getByRole('button', { name: 'Show all events' }).click();
  await page.getByRole('heading', { level: 1, name: 'My calendar' }).waitFor();
  await see(page, /^\d events? on this date$/);
  await expectAccessible(page);
});

test('a calendar that cannot be read never looks free', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await page.getByRole('button', { name: /Today, \d events/ }).waitFor();
  const repair = sandbox.disturb(EVENTS, { status: 500 });
  await openLink(client, CALENDAR);
  await see(page, /error occurred/i);
  expect(await page.getByText(/nothing here|agenda is empty/).count()).toBe(0);
  repair();
  await page.getByRole('button', { name: 'Try again' }).click();
  await see(page, 'The last roast of the day');
});
