import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { media, VIDEO_SECONDS } from 'sandbox/media/library';
import { playersData } from 'sandbox/players/data';

import { expectAccessible } from './browser/expectAccessible';
import { downloadCourse, goOffline, goOnline } from './browser/offlineSteps';
import type { Client } from './browser/openClient';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { getLearner, getObjectStatus, openObject } from './browser/openObject';
import { setHidden } from './browser/setHidden';

const PATIENCE = { timeout: 20_000 };
const [VIDEO, DECK, YOUTUBE, VIMEO, WISTIA, CATALOGUE] = [
  '12001',
  '12003',
  '12012',
  '12013',
  '12014',
  '12024',
] as const;

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const seeFailure = (page: Page) => page.getByRole('button', { name: 'Try again' }).waitFor();
const close = async (page: Page) => {
  await press(page, 'Close');
  await page.getByRole('tab').first().waitFor();
};

const getReports = ({ sandbox }: Client, loId: string) =>
  sandbox
    .received<{ track: { bookmark: number; complete?: boolean } }>('POST /learn/v1/lo/:id/track')
    .filter(({ params }) => params.id === loId)
    .map(({ body }) => body.track);
const expectLastReport = (client: Client, loId: string, report: object) =>
  expect.poll(() => getReports(client, loId).at(-1), PATIENCE).toEqual(report);

const getPosition = (page: Page) => page.locator('video').evaluate((video: HTMLVideoElement) => video.currentTime);
const expectBeyond = (page: Page, seconds: number) =>
  expect.poll(() => getPosition(page), PATIENCE).toBeGreaterThan(seconds);
/** The keyboard reaches a control also when the overlay has faded. */
const use = (page: Page, control: string, key = 'Enter') => page.getByTestId(control).press(key);

test(
  'a video shows captions, reports where it is left, resumes there and completes',
  { timeout: 120_000 },
  async () => {
    const client = await openHome();
    const { page, sandbox } = client;
    await openObject(client, VIDEO);
    await expectBeyond(page, 1);
    expect(getReports(client, VIDEO)[0]).toEqual({ bookmark: 0, complete: false });
    await use(page, 'video_captions');
    await page.getByTestId('video_caption_text').waitFor();

    await page.getByTestId('video_area').click({ position: { x: 20, y: 120 } });
    await page.locator('video').evaluate((video: HTMLVideoElement) => video.pause());
    await page.getByTestId('video_control-play').waitFor();
    const slider = await page.getByTestId('slider').boundingBox();
    await use(page, 'slider', 'Home');
    await page.getByTestId('slider').click({ position: { x: (slider?.width ?? 0) / 2, y: 22 } });
    await expect.poll(() => getPosition(page)).toBeCloseTo(VIDEO_SECONDS / 2, 0);
    await expectAccessible(page);

    // Turning the device restarts nothing.
    await page.setViewportSize({ width: 844, height: 390 });
    await use(page, 'video_control-play');
    await expectBeyond(page, 13);
    await use(page, 'video_control-pause');
    const leftAt = await getPosition(page);
    await press(page, 'Next');
    await expect.poll(() => Math.abs((getReports(client, VIDEO).at(-1)?.bookmark ?? 0) - leftAt)).toBeLessThan(1.5);

    const count = getReports(client, VIDEO).length;
    await press(page, 'Previous');
    await page.getByTestId('video_play_again').waitFor(PATIENCE);
    expect(getReports(client, VIDEO)[count]?.bookmark).toBeGreaterThan(12);
    await expectLastReport(client, VIDEO, { bookmark: VIDEO_SECONDS, complete: true });
    expect(getObjectStatus(sandbox, VIDEO)).toBe('completed');
    await page.getByTestId('video_play_again').click();
    await expect.poll(() => getPosition(page)).toBeLessThan(12);

    // By keyboard: the toolbar is away while the film plays.
    await page.locator('body').press('Space');
    await page.getByRole('button', { name: 'Close' }).waitFor();
    await page.locator('body').press('Space');
    await page.getByRole('button', { name: 'Close' }).waitFor({ state: 'detached' });
    await page.keyboard.press('Escape');
    await page.getByRole('tab').first().waitFor();
  },
);

test('the second press on what opens a film does not move it', async () => {
  const client = await openHome();
  const { page } = client;
  await openLink(client, 'mivora://course/18');
  await page.getByRole('button', { name: 'Start learning now' }).click();
  // Where that press would fall, as soon as it could move the film.
  const onSlider = await page.waitForFunction(() => {
    const slider = document.querySelector('[data-testid=slider]:enabled');
    const { x = 0, y = 0, width = 0, height = 0 } = slider?.getBoundingClientRect() ?? {};
    return slider && { isTaken: document.elementFromPoint(x + width / 2, y + height / 2) === slider };
  });
  expect(await onSlider.jsonValue()).toEqual({ isTaken: false });
});

test('a video with a dead address gets a new one, and a bookmark beyond its end completes nothing', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const { overrides } = sandbox.data(playersData);
  overrides.set(VIDEO, { hls_url: null, mp4_url: `${media(sandbox).video}.gone`, bookmark: 500 });
  // As in a browser that reads no streams by itself.
  await page.evaluate(() => {
    HTMLMediaElement.prototype.canPlayType = () => '';
  });
  await openObject(client, VIDEO);
  await seeFailure(page);
  expect(getReports(client, VIDEO)).toEqual([]);

  overrides.set(VIDEO, { is_seekable: false });
  await press(page, 'Try again');
  await expectBeyond(page, 0.5);
  expect(await page.locator('video').getAttribute('src')).toMatch(/^blob:/);
  expect(await page.getByTestId('slider').isDisabled()).toBe(true);
  // What the lock screen's slider would do.
  await page.locator('video').evaluate((video: HTMLVideoElement) => {
    video.currentTime = 23;
  });
  await expect.poll(() => getPosition(page), PATIENCE).toBeLessThan(20);
  expect(getObjectStatus(sandbox, VIDEO)).toBe('in_progress');
});

test('videos of the three services resume and complete', { timeout: 120_000 }, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const { overrides } = sandbox.data(playersData);
  const player = page.locator('iframe:visible').contentFrame().locator('#player').contentFrame();
  const play = async () => {
    await expect
      .poll(() => player.locator('video').evaluate((video: HTMLVideoElement) => video.readyState), PATIENCE)
      .toBeGreaterThan(0);
    await player.getByRole('button', { name: 'Play' }).click();
  };
  for (const loId of [YOUTUBE, VIMEO, WISTIA]) overrides.set(loId, { bookmark: '21' });
  overrides.set(VIMEO, { url: 'https://vimeo.com/404' });

  await openObject(client, YOUTUBE);
  for (const loId of [YOUTUBE, VIMEO, WISTIA]) {
    if (loId === VIMEO) {
      await seeFailure(page);
      overrides.set(VIMEO, { bookmark: 21 });
      await close(page);
      await openObject(client, VIMEO);
    }
    await play();
    await expect
      .poll(() => getReports(client, loId), { timeout: 15_000 })
      .toContainEqual({ bookmark: 0, complete: true });
    expect(getObjectStatus(sandbox, loId)).toBe('completed');
    if (loId !== WISTIA) await press(page, 'Next');
  }
  await expectAccessible(page);

  // A shared one plays on when the learner comes back to its tab.
  await openLink(client, 'mivora://asset/view/14');
  await play();
  await player.locator('video').evaluate((video: HTMLVideoElement) => (video.dataset.mark = 'first'));
  await setHidden(page, true);
  await setHidden(page, false);
  await expect.poll(() => player.locator('video').getAttribute('data-mark')).toBe('first');
  await expect.poll(() => player.locator('video').evaluate((video: HTMLVideoElement) => video.paused)).toBe(false);
});

test(
  'decks turn, zoom, resume and complete, and a long one holds only the pages nearby',
  { timeout: 120_000 },
  async () => {
    const client = await openHome();
    const { page, sandbox } = client;
    const seePage = async (number: number, total: number) => {
      await page.getByTestId(`slides-${number} of ${total}`).waitFor();
      await page.getByRole('img', { name: `Page ${number}`, exact: true }).waitFor(PATIENCE);
    };
    const swipe = async (from: number, to: number) => {
      await page.mouse.move(from, 400);
      await page.mouse.down();
      await page.mouse.move(to, 400, { steps: 8 });
      await page.mouse.up();
    };
    const getWidth = async (name: string) => (await page.getByRole('img', { name, exact: true }).boundingBox())?.width;

    const mend = sandbox.disturb('GET /cdn/media/*', { status: 403 });
    await openObject(client, DECK);
    await seeFailure(page);
    mend();
    await press(page, 'Try again');
    await seePage(1, 12);
    await press(page, 'Next page');
    await seePage(2, 12);
    await swipe(370, 20);
    await seePage(3, 12);
    await expectAccessible(page);

    // On an enlarged page a finger moves the picture; the page is whole again once it has been left.
    await page.mouse.dblclick(200, 400);
    await expect.poll(() => getWidth('Page 3')).toBeCloseTo(780, 0);
    await swipe(370, 20);
    await press(page, 'Previous page');
    await seePage(2, 12);
    await swipe(370, 20);
    await expect.poll(() => getWidth('Page 3')).toBeCloseTo(390, 0);
    await press(page, 'Page 5');
    await close(page);
    await expectLastReport(client, DECK, { bookmark: 4 });
    await openObject(client, DECK);
    await seePage(5, 12);
    expect(getObjectStatus(sandbox, DECK)).toBe('in_progress');
    await close(page);

    sandbox.data(playersData).overrides.set(CATALOGUE, { bookmark: 298.5 });
    await openObject(client, CATALOGUE);
    await seePage(299, 300);
    await page.getByRole('button', { name: 'Page 300' }).waitFor();
    expect(await page.getByTestId('slides-page').count()).toBe(3);
    expect(await page.getByTestId('slides-thumbnail').count()).toBeLessThan(20);
    await press(page, 'Next page');
    await expect.poll(() => getObjectStatus(sandbox, CATALOGUE), PATIENCE).toBe('completed');
  },
);

test(
  'a downloaded video and deck play without a connection, from where they were left',
  { timeout: 180_000 },
  async () => {
    const client = await openHome();
    const { page, sandbox } = client;
    const { bookmarks } = sandbox.data(playersData);
    const { id } = getLearner(sandbox).person;
    bookmarks.set(`${id}/${VIDEO}`, 20).set(`${id}/${DECK}`, 10);
    await downloadCourse(client, '12');
    await goOffline(client);
    await page.getByText('Espresso from bean to cup').last().click();
    await page.getByRole('tab', { name: 'Content' }).press('Enter');
    await page.getByText('Welcome to the espresso bar').last().click();
    await page.getByTestId('video_play_again').waitFor({ timeout: 18_000 });
    expect(await page.getByTestId('video_captions').count()).toBe(0);

    await press(page, 'Next');
    await page.getByRole('heading', { name: 'What makes an espresso an espresso' }).last().waitFor();
    await press(page, 'Next');
    await page.getByRole('img', { name: 'Page 11', exact: true }).waitFor();
    await press(page, 'Next page');
    await page.getByTestId('slides-12 of 12').waitFor();
    await close(page);
    expect([...getReports(client, VIDEO), ...getReports(client, DECK)]).toEqual([]);

    await page.getByRole('button', { name: 'Back' }).first().click();
    await goOnline(client);
    await expect
      .poll(() => [VIDEO, DECK].map((loId) => getObjectStatus(sandbox, loId)), PATIENCE)
      .toEqual(['completed', 'completed']);
  },
);
