import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { assetsData } from 'sandbox/assets/data';
import { discussionsData } from 'sandbox/discussions/data';
import { pagesData } from 'sandbox/pages/data';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const STREAM = 'GET /zeph/widget/v1/activity_stream';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const title = (page: Page, name: string) => page.getByRole('heading', { name, level: 1 });

test('the activity stream shows a deck and a video in place, takes part in discussions, and loads on', async () => {
  const client = await openHome({
    prepare: ({ data, disturb }) => {
      const handbook = data(assetsData).assets.find(({ id }) => id === 12)!;
      handbook.createdAt = Date.now() - 1000;
      handbook.pages[0] += '.gone';
      data(discussionsData).addThread('question', {}, { authorId: 101, title: 'Who has the spare grinder?' });
      disturb(STREAM, { status: 500, times: 1 });
    },
  });
  const { page, sandbox } = client;
  await openLink(client, 'mivora://pages/106');
  await button(page, 'Try again').click();

  const question = page.getByTestId(/^question-\d+$/).filter({ hasText: 'spare grinder' });
  const deleteQuestion = async () => {
    await question.getByRole('button', { name: /Options/ }).click();
    await button(page, 'Delete').click();
    await page.getByRole('button', { name: /^confirm$/i }).click();
  };
  sandbox.disturb('DELETE /share/v1/questions/:id', { status: 500, times: 1 });
  await deleteQuestion();
  await page.getByText('Whoops, an error occurred').waitFor();
  await deleteQuestion();
  await page.getByText('Your question has been deleted successfully').waitFor();
  expect(await question.count()).toBe(0);

  // Its first page is broken, which costs that page alone.
  const deck = page.getByTestId('asset-12');
  await deck.getByRole('button', { name: 'Next page' }).press('Enter');
  await deck.getByText(/^2 of \d+$/).waitFor();
  await page.getByTestId('asset-1').locator('iframe').contentFrame().locator('video').waitFor();
  await expectAccessible(page);
  await deck.getByRole('button', { name: 'Full screen' }).press('Enter');
  await page.getByTestId(/^slides-2 of/).waitFor();
  await button(page, 'Close').click();
  await deck.getByText(/^1 of \d+$/).waitFor();

  const list = page.getByTestId('Page Vertical Scrollview').last();
  const scrollOn = async () => {
    await list.evaluate((element) => (element.scrollTop += 800));
    return sandbox.received(STREAM).length;
  };
  const reconnect = sandbox.disturb(STREAM, { drop: true });
  const asked = sandbox.received(STREAM).length;
  await expect.poll(scrollOn, { timeout: 30_000 }).toBeGreaterThan(asked);
  const notice = title(page, 'Check your connection');
  await notice.waitFor();
  reconnect();
  await notice.waitFor({ state: 'detached' });
  await page.waitForTimeout(1000);
  expect(await list.evaluate((element) => element.scrollTop)).toBeGreaterThan(0);

  await expect.poll(scrollOn, { timeout: 30_000 }).toBeGreaterThan(4);
  expect(await page.getByTestId(/^(?:asset|question|enrollment)-\d+$/).count()).toBeLessThan(20);

  await list.evaluate((element) => (element.scrollTop = 0));
  await deck.getByRole('button', { name: 'New comment' }).press('Enter');
  await page.locator('textarea:focus').waitFor();
});

test('a page of content shows all that it can, and its links lead on or say why not', async () => {
  const client = await openHome({
    prepare: ({ data, disturb }) => {
      const [welcome] = data(pagesData).pages.find(({ id }) => id === 102)!.mobile_widgets!;
      welcome!.settings!.destinationUrl = 'javascript:alert(1)';
      disturb('GET /video-services/vimeo/oembed.json', { status: 401 });
      disturb('GET /manage/v1/upload/presigned_url', {
        status: 500,
        times: 1,
        when: ({ query }) => query.get('filename') === 'pictures/showroom.jpg',
      });
    },
  });
  const { page, sandbox } = client;
  await openLink(client, 'mivora://pages/102');
  await button(page, 'SHOW ME MY COURSES').click();
  await page.getByText('This link is not supported').waitFor();
  await button(page, 'OK').click();

  const video = page.getByTestId('widget_box-A day at the roastery').locator('iframe');
  await video.waitFor();
  expect(await video.boundingBox()).toMatchObject({ width: 390, height: 292.5 });
  // By key: right after scrolling, a click may still go to the frame that stood in that place.
  await button(page, 'Try again').press('Enter');
  await page.getByRole('link', { name: 'Visit Hamburg' }).waitFor();
  await expectAccessible(page);
  await button(page, 'START NOW').press('Enter');
  await page.getByRole('tab').first().waitFor();

  await openLink(client, 'mivora://pages/105');
  await title(page, 'Company portal').waitFor();
  const site = page.locator('iframe:visible').contentFrame();
  await site.getByText('What’s for lunch this week?').click();
  await site.getByText('pumpkin risotto').waitFor();
  await expectAccessible(page);

  // Below a widget the same address takes a part of the page.
  const { pages } = sandbox.data(pagesData);
  const portal = pages.find(({ id }) => id === 105)!;
  portal.mobile_widgets = pages.find(({ id }) => id === 107)!.mobile_widgets!.slice(0, 1);
  await openLink(client, 'mivora://pages/105');
  await page.getByText('Stuck at a customer’s?').waitFor();
  expect((await page.locator('iframe:visible').boundingBox())?.height).toBeGreaterThan(400);
});
