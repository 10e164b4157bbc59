import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';

import { assetsData } from 'sandbox/assets/data';
import { configurationData } from 'sandbox/configuration/data';
import { contributionsData } from 'sandbox/contributions/routes';
import { makeGate } from 'sandbox/makeGate';
import { mediaFiles, readMedia } from 'sandbox/media/library';
import type { Sandbox } from 'sandbox/server';

import { expectAccessible } from './browser/expectAccessible';
import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';

const PATIENCE = { timeout: 20_000 };
const LONG = { timeout: 150_000 };

const button = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}$`, 'i') });
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true }).first();
const getNewAssets = (sandbox: Sandbox) => sandbox.data(assetsData).assets.filter(({ readyAt }) => readyAt);

const withoutSkills = (sandbox: Sandbox) => {
  for (const settings of sandbox.data(configurationData).customSettings) settings.skill_enabled = false;
  sandbox.data(contributionsData).conversionMs = 3000;
};

const begin = async (page: Page, what: string) => {
  await button(page, 'Add').click();
  await button(page, what).click();
};

const pick = async (page: Page, name: string, mimeType: string, sample: string) => {
  await begin(page, 'Share a photo/video');
  const chooser = page.waitForEvent('filechooser');
  await page.getByText('Gallery', { exact: true }).click();
  await (await chooser).setFiles({ name, mimeType, buffer: await readMedia(sample) });
  await page.getByTestId('title').fill('Morning at the bar');
  await page.getByTestId('description').fill('How we set up before opening');
};

test('a copied link gets its skills, a channel and a person, and is called shared only when it is', LONG, async () => {
  const { page, sandbox } = await openHome({
    browser: { permissions: ['clipboard-read', 'clipboard-write'] },
  });
  await page.evaluate(() => navigator.clipboard.writeText('see example.com/water'));
  await begin(page, 'Share a link');
  await button(page, 'example.com/water').waitFor();
  await button(page, 'example.com/water').click();
  await expect.poll(() => page.getByTestId('title').inputValue(), PATIENCE).toContain('Why the water matters');
  await expectAccessible(page);

  await page.getByTestId('title').fill('Water & taste');
  await page.getByTestId('description').fill('Worth five minutes');
  sandbox.disturb('GET /share/v1/link/meta', { status: 400, body: { code: 1009, message: ['Invalid'] }, times: 1 });
  await page.getByTestId('link').fill('example.com/wter');
  await shown(page, 'not a valid url').waitFor();
  expect(await button(page, 'Next').isDisabled()).toBe(true);
  await page.getByTestId('link').fill('example.com/water');
  await button(page, 'Next').click();

  await page.getByRole('checkbox', { name: 'Coffee tasting' }).click();
  await page.getByRole('textbox', { name: 'Search' }).fill('water');
  await shown(page, '1 result for water').waitFor();
  await page.getByRole('checkbox', { name: 'Water treatment' }).click();
  await expectAccessible(page);
  await button(page, 'Next').click();

  await page
    .getByTestId(/^checkbox-all_channels-/)
    .first()
    .click();
  await expectAccessible(page);
  await page.getByRole('textbox', { name: 'Search for Channels' }).fill('freya');
  await shown(page, '1 result for freya').waitFor();
  await page.getByTestId(/^checkbox-search-freya/).click();
  sandbox.disturb('POST /share/v1/assets/:id/invitations', { status: 500, times: 1 });
  await button(page, 'Share').click();
  await shown(page, /try again/i).waitFor();
  expect(await page.getByText('shared successfully').count()).toBe(0);
  await button(page, 'Share').click();
  await shown(page, 'shared successfully').waitFor();

  const [asset, ...others] = getNewAssets(sandbox);
  expect(others).toEqual([]);
  expect(asset).toMatchObject({
    title: 'Water & taste',
    file: 'https://example.com/water',
    isPrivate: false,
    skillCodes: ['coffee-tasting', 'water-treatment'],
  });
  expect([asset?.channelIds.length, asset?.invited.size]).toEqual([1, 1]);
  await shown(page, 'Water & taste').waitFor();
});

test('a photo survives a refused upload and a step back, and is kept private in My Channel', LONG, async () => {
  const { page, sandbox } = await openHome({ prepare: withoutSkills });
  await pick(page, 'bar.jpg', 'image/jpeg', mediaFiles.pictures.showroom);
  await expectAccessible(page);
  await page.getByTestId('media_fullscreen_open').click();
  await page.getByTestId('media_fullscreen_close').click();

  sandbox.disturb('PUT /storage/*', { status: 403, times: 1 });
  await button(page, 'Next').click();
  await shown(page, /try again/i).waitFor();
  await button(page, 'Next').click();
  await shown(page, 'Suggested People').waitFor();
  await button(page, 'Back').click();
  await page.getByRole('tab', { name: 'Sharing Options' }).click();
  expect(getNewAssets(sandbox)).toEqual([]);

  await page.getByRole('radio', { name: /only/i }).click();
  await button(page, 'Save').click();
  await shown(page, 'saved successfully').waitFor();
  expect(getNewAssets(sandbox)).toMatchObject([{ fileName: 'bar.jpg', isPrivate: true }]);
  await expect
    .poll(
      async () => {
        await shown(page, 'Morning at the bar').click({ force: true });
        return page.getByRole('tab', { name: 'Overview' }).count();
      },
      { ...PATIENCE, interval: 1500 },
    )
    .toBeGreaterThan(0);
});

test('a video that is given up while it goes up is never created, and only "Delete" gives it up', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await pick(page, 'bar.mp4', 'video/mp4', mediaFiles.video);
  // Not even a link takes it away without a word.
  await openLink(client, 'mivora://course/12');
  await button(page, 'Cancel').click();
  await button(page, 'Cancel').waitFor({ state: 'hidden' });
  sandbox.disturb('PUT /storage/*', { bytesPerSecond: 2000 });
  const started = page.waitForRequest((request) => request.method() === 'PUT');
  await button(page, 'Next').click();
  const upload = await started;
  await shown(page, 'Preparing Your Asset').waitFor();

  await page.goBack();
  await button(page, 'Delete').waitFor();
  await page.keyboard.press('Escape');
  await button(page, 'Delete').waitFor({ state: 'hidden' });
  expect([await page.getByTestId('title').inputValue(), upload.failure()]).toEqual(['Morning at the bar', null]);

  await page.goBack();
  await button(page, 'Delete').click();
  await button(page, 'Add').waitFor();
  await expect.poll(() => upload.failure()?.errorText, PATIENCE).toContain('ABORTED');
  expect(sandbox.received('POST /share/v1/video')).toEqual([]);
});

test(
  'a link is shared as itself, whatever its address was before and whatever else goes up meanwhile',
  LONG,
  async () => {
    const client = await openHome({ prepare: withoutSkills });
    const { page, sandbox } = client;
    await pick(page, 'bar.mp4', 'video/mp4', mediaFiles.video);
    await page.getByRole('tab', { name: 'Sharing Options' }).click();
    await page.getByRole('radio', { name: /only/i }).click();
    const upload = makeGate();
    sandbox.disturb('PUT /storage/*', { until: upload.isOpen });
    const started = page.waitForRequest((request) => request.method() === 'PUT');
    await button(page, 'Save').click();
    await started;

    await openLink(client, 'mivora://mycourses');
    await button(page, 'Menu').click();
    await page.getByTestId('drawer').getByText('My channel', { exact: true }).click();
    await begin(page, 'Share a link');
    const title = page.getByTestId('title');
    await page.getByTestId('link').fill('docs.google.com/document/d/1');
    await expect.poll(() => title.inputValue(), PATIENCE).toBe('Tasting notes');
    const preview = makeGate();
    sandbox.disturb('GET /share/v1/link/meta', { until: preview.isOpen });
    await page.getByTestId('link').fill('example.com/water');
    expect([await title.inputValue(), await button(page, 'Next').isDisabled()]).toEqual(['', true]);
    preview.open();
    await button(page, 'Next').click();

    await shown(page, 'Suggested People').waitFor();
    upload.open();
    await expect.poll(() => getNewAssets(sandbox).length, PATIENCE).toBe(2);
    await shown(page, 'saved successfully').waitFor();
    await button(page, 'Back').click();
    await title.waitFor();
    expect(getNewAssets(sandbox)).toMatchObject([{ title: 'Morning at the bar', isPrivate: true }]);
  },
);

test('a curated article is shared as itself, and is gone when a link has led to "Delete"', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  await button(page, 'Menu').click();
  await page.getByTestId('drawer').getByText('My skills', { exact: true }).click();
  await page.getByRole('button', { name: /^Ask one more question/ }).click();
  await button(page, 'Share Content').click();
  await button(page, 'Next').click();
  await page.getByRole('checkbox').first().waitFor();
  expect(sandbox.received('POST /share/v1/link').map(({ body }) => body)).toMatchObject([
    {
      url: expect.stringContaining('/journal/Ask%20one%20more'),
      description: 'A few minutes of reading, with something to try tomorrow.',
    },
  ]);
  expect(getNewAssets(sandbox)).toHaveLength(1);
  await openLink(client, 'mivora://course/12');
  await button(page, 'Delete').click();
  await expect.poll(() => getNewAssets(sandbox), PATIENCE).toEqual([]);
});
