import { expect, test } from 'vitest';

import { articlesData } from '../sandbox/channels/articles';
import { makeGate } from '../sandbox/makeGate';
import { expectAccessible } from './browser/expectAccessible';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';

type Page = Client['page'];

const FOLLOW = 'POST /learn/v1/channels/follow';
const PATIENCE = { timeout: 15_000 };

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).filter({ visible: true });
const followButton = (page: Page, channel: string) => page.getByTestId(`stream-${channel}-follow`);
const followingButton = (page: Page, channel: string, level: string) =>
  page.getByTestId(`stream-${channel}-already followed-notification_${level}`);
const openFromMenu = async (page: Page, entry: string) => {
  await button(page, 'Menu').click();
  await page.getByTestId('drawer').getByText(entry, { exact: true }).click();
  await page.getByRole('heading', { name: entry, level: 1 }).waitFor();
};
const choose = async (page: Page, card: string, entry: string) => {
  await button(page, `Options, ${card}`).click();
  await page.getByText(entry, { exact: true }).click();
};

test('a learner follows channels, chooses how they notify, and leaves one', async () => {
  const { page, sandbox } = await openHome();
  await openFromMenu(page, 'All channels');
  await followingButton(page, 'Our machines', 'All').waitFor();
  await expectAccessible(page);
  const getSent = () => sandbox.received(FOLLOW).map(({ body }) => body);

  // A refused request gives its button back.
  sandbox.disturb(FOLLOW, { status: 500, times: 1 });
  await followButton(page, 'Coffee craft').click();
  await page.getByText('Whoops, an error occurred').waitFor();

  // Quick presses are one request; a press while that is under way is another.
  const slow = makeGate();
  sandbox.disturb(FOLLOW, { until: slow.isOpen, times: 1 });
  await followButton(page, 'Leading people').waitFor();
  await followButton(page, 'Customers and sales')
    .or(followButton(page, 'Coffee craft'))
    .evaluateAll((buttons) => buttons.forEach((one) => (one as HTMLElement).click()));
  await expect.poll(() => getSent().length, PATIENCE).toBe(2);
  await followButton(page, 'Leading people').click();
  slow.open();
  await followingButton(page, 'Leading people', 'Digest').waitFor();
  expect(getSent()).toEqual([{ channel_ids: [2] }, { channel_ids: [2, 4] }, { channel_ids: [5] }]);

  await followingButton(page, 'Customers and sales', 'Digest').click();
  await page.getByText('All Notifications', { exact: true }).click();
  await page.getByText('Notifications for Customers and sales are set to All Notifications').waitFor();
  await followingButton(page, 'Customers and sales', 'All').click();
  await page.getByText('Unfollow', { exact: true }).click();
  await page.getByText('Unfollow Channel').waitFor();
  await page.getByTestId('action:unfollow').waitFor({ state: 'hidden' });
  await button(page, /^unfollow$/i)
    .last()
    .click();
  await page.getByText('You are no longer following Customers and sales').waitFor();

  // The channel's own page follows at once, from its header.
  await page.getByTestId('stream-see_all-Customers and sales').click();
  await page.getByRole('heading', { name: 'Customers and sales', level: 1 }).waitFor();
  await button(page, 'Follow').click();
  await button(page, 'Following').waitFor();
  await expectAccessible(page);
  await page.goBack();
  await followingButton(page, 'Customers and sales', 'Digest').waitFor();

  // The end of the list brings the next pages, and only what is near stays drawn.
  const scrollToEnd = async () => {
    await page
      .getByTestId('Page Vertical Scrollview')
      .last()
      .evaluate((list) => (list.scrollTop = list.scrollHeight));
    return followButton(page, 'Design for repair').count();
  };
  await expect.poll(scrollToEnd, PATIENCE).toBe(1);
  await followingButton(page, 'Customers and sales', 'Digest').waitFor({ state: 'detached' });
});

test('cards are hidden, found again and opened, and an article with a script as its link opens nothing', async () => {
  const { page, sandbox } = await openHome({
    prepare: ({ data }) => Object.assign(data(articlesData).articles[0] ?? {}, { link_url: 'JavaScript:alert(1)' }),
  });
  await openFromMenu(page, 'My channel');
  const own = 'How we lay out the repair bench';
  await button(page, `Options, ${own}`).waitFor();
  await expectAccessible(page);
  await choose(page, own, 'Download');
  await page.getByTestId(`${own}-icon-downloaded`).waitFor();
  await choose(page, own, 'Remove from Offline Content');
  await button(page, /^remove$/i).click();
  await page.getByTestId(`${own}-icon-downloaded`).waitFor({ state: 'detached' });
  await choose(page, own, 'Hide');
  await button(page, `Options, ${own}`).waitFor({ state: 'hidden' });
  await button(page, 'Filters').click();
  await page.getByRole('radio', { name: 'Show Hidden Items Only' }).click();
  await page.getByText('1 item', { exact: true }).first().waitFor();
  await page.getByRole('dialog').getByRole('button', { name: 'Close', exact: true }).click();
  await choose(page, own, 'Unhide');
  await page.getByText('Whoops, there is nothing here').waitFor();

  await openFromMenu(page, 'My skills');
  await button(page, /^Five words that calm a caller down/).click();
  await page.getByText('This link is not supported by the mobile application').waitFor();
  await button(page, 'OK').click();
  const article = 'Ask one more question before you give advice';
  await choose(page, article, 'Not Interesting');
  await button(page, `Options, ${article}`).waitFor({ state: 'hidden' });
  await button(page, /^undo$/i).click();
  await button(page, `Options, ${article}`).waitFor();

  await openFromMenu(page, 'Service desk');
  await page.getByRole('heading', { name: 'Service technicians' }).waitFor();
  await button(page, /^load more$/i)
    .first()
    .click();
  await page.getByRole('heading', { name: 'First aid', exact: true }).waitFor();
  expect(sandbox.received('GET /zeph/widget/v1/multiple_channels')).toHaveLength(1);

  await page.getByRole('link', { name: 'Omar’s channel' }).click();
  await page.getByRole('heading', { name: 'Omar Haddad', level: 1 }).waitFor();
  await button(page, /^Changing the group seal/).click();
  await expect.poll(() => sandbox.requests, PATIENCE).toContain('GET /share/v1/assets/25');
});
