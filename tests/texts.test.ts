import type { Locator, Page } from 'playwright-core';
import { expect, test } from 'vitest';

import type { Asset } from 'sandbox/assets/asset';
import { addAsset, assetsData } from 'sandbox/assets/data';
import { discussionsData } from 'sandbox/discussions/data';
import { createPlaylist, playlistsData } from 'sandbox/playlists/data';
import { quizData } from 'sandbox/quizzes/data';
import { writePaper } from 'sandbox/quizzes/papers';
import type { Sandbox } from 'sandbox/server';
import { writtenTexts } from 'sandbox/writtenTexts';

import { openHome } from './browser/openHome';
import { openLink } from './browser/openLink';
import { openObject } from './browser/openObject';

const LONG = { timeout: 240_000 };
const texts = Object.values(writtenTexts);
const TEST = '12020';
const MARA = 101;
const FIRST_PLAYLIST = 901;

const toTitle = (index: number) => `List<${index}> & "more"`;

/** Line for line, however far apart the lines stand. */
const toLines = (text: string) =>
  text
    .split('\n')
    .map((line) => line.replace(/^•\s*/, '').trim())
    .filter((line) => line !== '' && line !== '•');

const expectToRead = (place: Locator, reads: string) =>
  expect
    .poll(async () => toLines(await place.last().innerText()).join('\n'), { timeout: 15_000 })
    .toContain(toLines(reads).join('\n'));

/** Every text as the description of an asset and of a playlist, as a comment, a question, and a test's question and answer. */
const writeTexts = ({ data, address }: Pick<Sandbox, 'data' | 'address'>) => {
  const [{ id: _, ...sample }] = data(assetsData).assets as [Asset];
  const paper = writePaper(data(quizData).platform, '');
  const assetIds = texts.map(({ written }, index) => {
    const { id } = addAsset(data, { ...sample, title: toTitle(index), description: written });
    data(discussionsData).addThread('comment', { assetId: id }, { authorId: 110, title: written });
    data(playlistsData).playlists.push(
      createPlaylist({
        id: FIRST_PLAYLIST + index,
        title: `List ${index}`,
        description: written,
        ownerId: MARA,
        entries: [{ kind: 'asset', id }],
      }),
    );
    return id;
  });
  paper.pages = [texts.map(({ written }) => ({ type: 'choice', title: written, options: [written, `*${address}`] }))];
  data(quizData).papers.set(TEST, paper);
  return assetIds;
};

/** What was opened, and whether any script of a text has run. */
const watch = (page: Page) =>
  page.evaluate(() => {
    const seen = Object.assign(window, { opened: [] as string[], hasRun: false, go: () => void (seen.hasRun = true) });
    window.open = (url) => {
      seen.opened.push(String(url));
      return null;
    };
  });
const getSeen = (page: Page) =>
  page.evaluate(() => {
    const { opened, hasRun } = window as unknown as { opened: string[]; hasRun: boolean };
    return { opened, hasRun };
  });

test('texts read as their authors wrote them wherever they stand, and nothing in them runs', LONG, async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  const assetIds = writeTexts(sandbox);
  await watch(page);
  for (const [index, { reads, link }] of texts.entries()) {
    await openLink(client, `mivora://asset/view/${assetIds[index]}`);
    await page
      .getByRole('heading', { name: toTitle(index) })
      .first()
      .waitFor();
    await expectToRead(page.getByTestId('Asset_Description'), reads);
    await expectToRead(page.getByTestId(/^comment-\d+$/), reads);
    if (link) await page.getByTestId('Asset_Description').last().getByRole('link').click();
    if (link?.startsWith('javascript')) await page.getByRole('button', { name: 'OK' }).click();

    await openLink(client, `mivora://playlist/${FIRST_PLAYLIST + index}`);
    await expectToRead(page.getByTestId('Playlist_Description'), reads);
  }
  expect(await getSeen(page)).toEqual({
    opened: texts.flatMap(({ link }) => (link?.startsWith('https') ? [link] : [])),
    hasRun: false,
  });

  await openObject(client, TEST);
  await page.getByRole('button', { name: 'Begin the test' }).click();
  for (const { reads } of texts) await expectToRead(page.locator('body'), `${reads}\n${reads}`);
});

test('a form shows what was written on the web as words, and sends it back as it was', async () => {
  const client = await openHome();
  const { page, sandbox } = client;
  writeTexts(sandbox);
  await openLink(client, `mivora://playlist/${FIRST_PLAYLIST}`);
  await page.getByRole('button', { name: 'Options', exact: true }).click();
  await page.getByRole('button', { name: 'Edit', exact: true }).click();
  expect(await page.getByTestId('playlist-description').inputValue()).toBe(texts[0]?.reads);
  await page.getByTestId('playlist-title').fill('Filters');
  await page.getByRole('button', { name: /^save$/i }).click();
  await page.getByRole('heading', { name: 'Filters' }).waitFor();
  const { title, description } = sandbox.data(playlistsData).playlists.find(({ id }) => id === FIRST_PLAYLIST)!;
  expect([title, description]).toEqual(['Filters', texts[0]?.written]);
});
