// Photographs every story of the gallery, by itself and in all its states, and compares with the accepted pictures.
//
//   npm run gallery:pictures                      a phone in the built-in colours
//   npm run gallery:pictures -- --brand Garish    in another brand's; "Dark" and "Pale" are there too
//   npm run gallery:pictures -- --width 1024      on a tablet
//   npm run gallery:pictures -- --only Chip       only the stories with this in their name
//   npm run gallery:pictures -- --accept          what was photographed last is how it should look
//
// The pictures stay in dist/gallery and out of the repository: they are some 10 MB, and the letters in them differ
// from one machine's fonts to the next, so that everybody would find everybody else's changed.
import { cpSync, existsSync, mkdirSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';

import type { Browser, Page } from 'playwright-core';

import { root } from '../lib/run.mjs';

import { findBrokenStories, goBack, launchBrowser, listStories, openGallery, openStory, showStates } from './browseGallery';
import { comparePictures } from './comparePictures';
import { startGallery } from './startGallery';

const { values } = parseArgs({
  options: { brand: { type: 'string', default: 'Built-in' }, width: { type: 'string', default: '390' }, only: { type: 'string', default: '' }, accept: { type: 'boolean', default: false } },
});
const series = `${values.brand.toLowerCase()}-${values.width}`;
const latestFolder = join(root, 'dist', 'gallery', series);
const acceptedFolder = join(root, 'dist', 'gallery', `${series}-accepted`);
const changesFolder = join(root, 'dist', 'gallery', `${series}-changes`);

const PAGES = 6;
const HEIGHT = 844;
const LONGEST = 16_000;
const NOW = new Date('2026-03-04T10:20:00+01:00');

/** What shows more of a story than its first sight: the control to press, and what the picture is called. */
const presses: Record<string, string> = {
  'Snackbar/Basic': 'OPEN',
  'Dialog/Feature': 'OPEN',
  'Dialog/Simple': 'OPEN',
  'Dialog/Gamification': 'OPEN',
  'Action sheet/Basic': 'OPEN',
  'Rating/Wrapper': 'Rate this content',
  'Input Select/Selectable': 'Label (Required), None',
  'Icon Buttons/Floating': 'plus',
  'Uploader/Basic': 'Upload a file',
};

const settle = (page: Page) => page.waitForTimeout(700);

const save = async (page: Page, name: string) => {
  const picture = await page.screenshot({ animations: 'disabled' });
  writeFileSync(join(latestFolder, `${name.replaceAll(/[^\w,-]+/g, '-')}.png`), picture);
};

/** A window as high as the sheet, so that one picture shows all of it. */
const stretchToSheet = async (page: Page, width: number) => {
  const missing = await page.evaluate(() =>
    Math.max(0, ...[...document.querySelectorAll('#root *')].map((element) => element.scrollHeight - element.clientHeight).filter((more) => more > 40)),
  );
  await page.setViewportSize({ width, height: Math.min(HEIGHT + missing, LONGEST) });
};

const photograph = async (page: Page, story: string, width: number) => {
  await openStory(page, story);
  await settle(page);
  await save(page, story);
  const control = presses[story];
  if (control) {
    await page.getByRole('button', { name: control, exact: true }).click();
    await settle(page);
    await save(page, `${story}, pressed`);
    await page.reload();
    await page.getByText('VARNEX').waitFor();
    await chooseBrand(page);
    await openStory(page, story);
  }
  await showStates(page);
  await settle(page);
  await stretchToSheet(page, width);
  await settle(page);
  await save(page, `${story}, all states`);
  const broken = await findBrokenStories(page);
  await page.setViewportSize({ width, height: HEIGHT });
  if (width < 720) await goBack(page);
  return broken;
};

const chooseBrand = async (page: Page) => {
  if (values.brand === 'Built-in') return;
  await page.getByText('Brand').click();
  await page.getByTestId(`bottomsheet-${values.brand}`).click();
  await settle(page);
};

const failures: string[] = [];

const work = async (browser: Browser, address: string, queue: string[]) => {
  const width = Number(values.width);
  const page = await openGallery(browser, address, { viewport: { width, height: HEIGHT } });
  await page.clock.setFixedTime(NOW);
  await chooseBrand(page);
  let story: string | undefined;
  page.on('pageerror', (error) => failures.push(`${story}: ${error.message}`));
  while ((story = queue.shift())) {
    const name = story;
    const broken = await photograph(page, name, width).catch((error: Error) => [error.message]);
    failures.push(...broken.map((text) => `${name}: ${text.replaceAll('\n', ' ')}`));
    if (broken.length) {
      await page.goto(address);
      await chooseBrand(page);
    }
  }
};

if (values.accept) {
  if (!existsSync(latestFolder)) throw new Error('There are no pictures yet: leave --accept out first');
  cpSync(latestFolder, acceptedFolder, { recursive: true });
  console.log(`Accepted: ${acceptedFolder}`);
  process.exit();
}

for (const folder of values.only ? [changesFolder] : [latestFolder, changesFolder]) rmSync(folder, { recursive: true, force: true });
mkdirSync(latestFolder, { recursive: true });
const gallery = await startGallery();
const browser = await launchBrowser();
const first = await openGallery(browser, gallery.address);
const queue = (await listStories(first)).filter((story) => story.toLowerCase().includes(values.only.toLowerCase()));
const count = queue.length;
await Promise.all(Array.from({ length: Math.min(PAGES, count) }, () => work(browser, gallery.address, queue)));
console.log(`${count} stories in ${latestFolder}`);

if (existsSync(acceptedFolder)) {
  const changed = await comparePictures(first, { latestFolder, acceptedFolder, changesFolder });
  failures.push(...changed.map((name) => `${name} looks different`));
  if (changed.length) console.log(`What changed is red in ${changesFolder}; if it is meant, accept it with --accept`);
} else console.log('Nothing to compare with yet: --accept makes these pictures the ones to keep to');

await browser.close();
await gallery.close();
for (const failure of failures) console.log(`✗ ${failure}`);
process.exitCode = failures.length ? 1 : 0;
