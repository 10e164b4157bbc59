import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { assetsData } from 'sandbox/assets/data';

import { expectAccessible } from './browser/expectAccessible';
import { goOffline, goOnline } from './browser/offlineSteps';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const PATIENCE = { timeout: 20_000 };
const LONG = { timeout: 150_000 };
const [FILM, HANDBOOK] = ['Dialling in an espresso in five steps', 'The barista’s handbook'];

const button = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const chooseTab = (page: Page, name: string) => page.getByRole('tab', { name }).press('Enter');

const openAsset = async (client: Client, id: number) => {
  await openLink(client, `mivora://asset/view/${id}`);
  await client.page.getByRole('tab', { name: 'Overview' }).waitFor();
};
const expectViews = ({ sandbox }: Client, ids: string[]) =>
  expect
    .poll(
      () =>
        sandbox
          .received('PUT /share/v1/assets/:id/track')
          .map(({ params }) => params.id)
          .toSorted(),
      PATIENCE,
    )
    .toEqual(ids);

const download = async (page: Page) => {
  await button(page, 'Options').click();
  await button(page, 'Download').click();
  await shown(page, 'has been downloaded successfully').waitFor();
};

const readVideo = (page: Page) =>
  page.locator('video').evaluate(({ paused, currentTime, dataset }: HTMLVideoElement) => ({
    paused,
    currentTime,
    mark: dataset.mark,
  }));
const play = async (page: Page) => {
  await page.getByTestId('video_control-play').press('Enter');
  await expect.poll(async () => (await readVideo(page)).currentTime, PATIENCE).toBeGreaterThan(0.3);
};

test('a video plays on through a rating and a download, and is silent under its comments', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await openAsset(client, 1);
  await button(page, 'View all comments and questions').waitFor();
  await expectAccessible(page);

  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.dataset.mark = 'first';
    video.playbackRate = 0.25;
  });
  await play(page);
  sandbox.data(assetsData).assets[0]?.ratings.clear();
  await button(page, 'Rate this content').click();
  await page.getByRole('slider', { name: 'Rating' }).press('ArrowRight');
  await button(page, 'Rate now').click();
  await shown(page, /^1\.0$/).waitFor();
  await download(page);
  expect(await readVideo(page)).toMatchObject({ mark: 'first', paused: false });

  await page.getByTestId('Asset_New_Comment_Button').click();
  await page.locator('textarea:focus').waitFor();
  await expect.poll(() => readVideo(page), PATIENCE).toMatchObject({ paused: true });
  const written = 'Is a List<T> of $& fine? ☕';
  await page.keyboard.type(written);
  await button(page, 'Submit').click();
  await shown(page, '6 items').waitFor();
  await page
    .getByTestId(/^comment-\d+$/)
    .filter({ hasText: written, visible: true })
    .waitFor();

  // Where a choice has failed, the old list does not pass for its answer.
  sandbox.disturb('GET /share/v1/questions/list', { status: 500, times: 1 });
  await button(page, 'View options').click();
  await page.getByRole('radio', { name: 'Comments Only' }).click();
  await page.keyboard.press('Escape');
  // The focus goes back to the page, which would end a press that has begun.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await button(page, 'Try again').click();
  await shown(page, '4 items').waitFor();
  await button(page, 'Back').click();
  await page.getByTestId('Asset_Last_Comment_Item').getByText(written).waitFor();

  await chooseTab(page, 'Related content');
  await shown(page, HANDBOOK).click();
  await button(page, 'Open this asset').waitFor();
  await shown(page, 'Shared by').waitFor();
  await expectAccessible(page);
  await button(page, 'Open this asset').click();
  await page.getByRole('img', { name: 'Page 1', exact: true }).waitFor();
  await expectViews(client, ['1', '12']);
});

test('only the asset’s own failure closes its page; related items and a video can be tried again', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  for (const [id, reason] of [
    [17, /^Private asset/i],
    [999, /there is nothing here/],
  ] as const) {
    await openLink(client, `mivora://asset/view/${id}`);
    await shown(page, reason).waitFor();
    await button(page, 'Got it').click();
    await button(page, 'Menu').waitFor();
  }

  sandbox.disturb('GET /share/v1/similars/:id', { status: 403, times: 1 });
  await openAsset(client, 18);
  await shown(page, 'Whoops, an error occurred').waitFor();
  // It allows neither comments nor a download.
  expect(await page.getByRole('button', { name: /Ask the Expert|Options/ }).count()).toBe(0);
  await chooseTab(page, 'Related content');
  await button(page, 'Try again').click();
  await shown(page, 'What to do when data has gone astray').waitFor();
  await button(page, 'Back').click();

  const film = sandbox.data(assetsData).assets.find(({ id }) => id === 25)!;
  const { file } = film;
  film.file = file.replace('.mp4', '-gone.mp4');
  await openAsset(client, film.id);
  await button(page, 'Try again').waitFor();
  film.file = file;
  await button(page, 'Try again').click();
  await page.getByText('00:24').waitFor();
  await play(page);
});

test('downloaded assets open without a connection, and their views are counted afterwards', LONG, async () => {
  const client = await openHome();
  const { page } = client;
  for (const id of [1, 12]) {
    await openAsset(client, id);
    await download(page);
    await button(page, 'Back').click();
    await shown(page, 'has been downloaded successfully').waitFor({ state: 'hidden' });
  }
  await goOffline(client);
  await button(page, 'Menu').click();
  await page.getByTestId('drawer').getByText('Offline Assets').click();

  await shown(page, FILM).click();
  await play(page);
  expect(await page.getByRole('button', { name: /Rate this content|Ask the Expert/ }).count()).toBe(0);
  await button(page, 'Back').click();

  await shown(page, HANDBOOK).click();
  await button(page, 'Open this asset').click();
  await page.locator('object[type="application/pdf"]').waitFor();
  await button(page, 'Close').click();
  await button(page, 'Options').click();
  await button(page, 'Remove from Offline Content').click();
  await button(page, 'Remove').click();
  await button(page, 'Menu').waitFor();
  await page.getByText(HANDBOOK, { exact: true }).waitFor({ state: 'hidden' });

  await goOnline(client);
  await expectViews(client, ['1', '12']);
});
