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

import type { Locator, Page } from 'playwright-core';

import { launchBrowser } from '../lib/browser.mjs';
import { root } from '../lib/run.mjs';
import { findBrokenStories, listStories, openStory, openTab } from './browseGallery';
import { comparePictures } from './comparePictures';
import { startGallery } from './startGallery';

const { values } = parseArgs({
  options: {
    brand: { type: 'string', default: 'Built-in' },
    width: { type: 'string', default: '390' },
    only: { type: 'string', default: '' },
    accept: { type: 'boolean', default: false },
  },
});
const width = Number(values.width);
const series = `${values.brand.toLowerCase()}-${width}`;
const latestFolder = join(root, 'dist', 'gallery', series);
const acceptedFolder = join(root, 'dist', 'gallery', `${series}-accepted`);
const changesFolder = join(root, 'dist', 'gallery', `${series}-changes`);

const PAGES = 4;
const HEIGHT = 844;
/** Browsers draw no longer pictures. */
const LONGEST = 16_000;

/** What shows more of a story than its first sight: the control to press. */
const presses: Record<string, string> = {
  'Snackbar/Basic': 'OPEN',
  'Dialog/Feature': 'OPEN',
  'Dialog/Simple': 'OPEN',
  'Dialog/Gamification': 'OPEN',
  'Action sheet/Basic': 'OPEN',
  'Rating/Wrapper': 'Rate This Content',
  'Input Select/Selectable': 'Label (Required) None',
  'Icon Buttons/Floating': 'Add',
  'Uploader/Basic': 'Upload a file',
};

/** All stories are drawn at this moment. */
const NOW = new Date('2026-03-04T10:20:00+01:00');

/** Runs in the page. Stories come once their room is measured. */
const isDrawn = () =>
  [...document.querySelectorAll('[data-testid="story-area"]')].every(
    ({ childElementCount }) => childElementCount > 0,
  ) && [...document.images].every(({ complete, y }) => complete || y > window.innerHeight);

/** The page's time stands still and is moved on here, so that every animation is caught in the same moment. */
const settle = async (page: Page) => {
  for (let tries = 0; tries < 100 && !(await page.evaluate(isDrawn)); tries += 1) {
    await page.waitForTimeout(50);
    await page.clock.runFor(0);
  }
  await page.waitForTimeout(100);
  await page.clock.runFor(500);
};

/** Pictures of this run. */
const files: string[] = [];

const save = async (page: Page, name: string, target: Page | Locator = page) => {
  await settle(page);
  await settle(page);
  const picture = await target.screenshot({ animations: 'disabled' });
  const file = `${name.replaceAll(/[^\w,-]+/g, '-')}.png`;
  writeFileSync(join(latestFolder, file), picture);
  files.push(file);
};

/** A window as high as the sheet, so that one picture shows all of it. */
const stretchToSheet = async (page: Page, sheet: Locator) => {
  let height = HEIGHT;
  let hidden = 0;
  do {
    await settle(page);
    hidden = await sheet.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
    height = Math.min(height + hidden, LONGEST);
    await page.setViewportSize({ width, height });
  } while (hidden > 0 && height < LONGEST);
};

const photograph = async (page: Page, address: string, story: string) => {
  await page.clock.install({ time: NOW.getTime() - 3_600_000 });
  await page.goto(address);
  if (values.brand !== 'Built-in') {
    await page.getByText('Brand').click();
    await page.getByTestId(`bottomsheet-${values.brand}`).click();
  }
  await listStories(page);
  await page.clock.pauseAt(NOW);
  await openStory(page, story);
  await page.mouse.move(0, 0);
  await save(page, story, page.getByTestId('stage'));
  await openTab(page, 'States');
  const sheet = page.getByTestId('sheet');
  await stretchToSheet(page, sheet);
  await save(page, `${story}, all states`, sheet);
  const broken = await findBrokenStories(page);
  const control = presses[story];
  if (control) {
    await page.setViewportSize({ width, height: HEIGHT });
    await openTab(page, 'Story');
    await settle(page);
    await page.getByRole('button', { name: control, exact: true }).click();
    await save(page, `${story}, pressed`);
  }
  return broken;
};

if (values.accept) {
  if (!existsSync(latestFolder)) throw new Error('There are no pictures yet: leave --accept out first');
  cpSync(latestFolder, acceptedFolder, { recursive: true });
  console.log(`Accepted: ${acceptedFolder}`);
  process.exit();
}

for (const folder of values.only ? [changesFolder] : [latestFolder, changesFolder])
  rmSync(folder, { recursive: true, force: true });
mkdirSync(latestFolder, { recursive: true });
const { address, close } = await startGallery();
const browser = await launchBrowser();
const openPage = async () => {
  const page = await browser.newPage({
    locale: 'en-US',
    timezoneId: 'Europe/Rome',
    viewport: { width, height: HEIGHT },
  });
  page.setDefaultTimeout(10_000);
  return page;
};
const first = await openPage();
await first.goto(address);
const queue = (await listStories(first)).filter((story) => story.toLowerCase().includes(values.only.toLowerCase()));
const count = queue.length;
const failures: string[] = [];

const work = async () => {
  for (let story = queue.shift(); story; story = queue.shift()) {
    const name = story;
    const page = await openPage();
    page.on('pageerror', (error) => failures.push(`${name}: ${error.message}`));
    const broken = await photograph(page, address, name).catch((error: Error) => [error.message]);
    failures.push(...broken.map((text) => `${name}: ${text.replaceAll('\n', ' ')}`));
    await page.close();
  }
};
await Promise.all(Array.from({ length: PAGES }, work));
console.log(`${count} stories in ${latestFolder}`);

if (existsSync(acceptedFolder)) {
  const changed = await comparePictures(first, files, { latestFolder, acceptedFolder, changesFolder });
  failures.push(...changed.map((name) => `${name} looks different`));
  if (changed.length) console.log(`What changed is red in ${changesFolder}; if it is meant, accept it with --accept`);
} else console.log('Nothing to compare with yet: --accept makes these pictures the ones to keep to');

await browser.close();
await close();
for (const failure of failures) console.log(`✗ ${failure}`);
process.exitCode = failures.length ? 1 : 0;
