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
  options: { brand: { type: 'string', default: 'Built-in' }, width: { type: 'string', default: '390' }, only: { type: 'string', default: '' }, accept: { type: 'boolean', default: false } },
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
  'Input Select/Selectable': 'Label (Required), None',
  'Icon Buttons/Floating': 'plus',
  'Uploader/Basic': 'Upload a file',
};

/** Runs in the page: it is always the same day and hour, while what is measured and animated goes on. */
const stopCalendar = () => {
  const now = new Date('2026-03-04T10:20:00+01:00').getTime();
  globalThis.Date = new Proxy(Date, {
    construct(RealDate, given) {
      return Reflect.construct(RealDate, given.length > 0 ? given : [now]);
    },
  });
};

const save = async (page: Page, name: string, target: Page | Locator = page) => {
  await page.waitForFunction(() => [...document.images].every(({ complete, y }) => complete || y > window.innerHeight));
  await page.waitForTimeout(800);
  const picture = await target.screenshot({ animations: 'disabled' });
  writeFileSync(join(latestFolder, `${name.replaceAll(/[^\w,-]+/g, '-')}.png`), picture);
};

/** A window as high as the sheet, so that one picture shows all of it. */
const stretchToSheet = async (page: Page, sheet: Locator) => {
  let height = HEIGHT;
  let hidden = 0;
  do {
    await page.waitForTimeout(300);
    hidden = await sheet.evaluate(({ scrollHeight, clientHeight }) => scrollHeight - clientHeight);
    height = Math.min(height + hidden, LONGEST);
    await page.setViewportSize({ width, height });
  } while (hidden > 0 && height < LONGEST);
};

const photograph = async (page: Page, address: string, story: string) => {
  await page.setViewportSize({ width, height: HEIGHT });
  await page.goto(address);
  if (values.brand !== 'Built-in') {
    await page.getByText('Brand').click();
    await page.getByTestId(`bottomsheet-${values.brand}`).click();
  }
  await openStory(page, story);
  await page.mouse.move(0, 0);
  await save(page, story, page.getByTestId('stage'));
  await openTab(page, 'All states');
  const sheet = page.getByTestId('sheet');
  await stretchToSheet(page, sheet);
  await save(page, `${story}, all states`, sheet);
  const broken = await findBrokenStories(page);
  const control = presses[story];
  if (control) {
    await page.setViewportSize({ width, height: HEIGHT });
    await openTab(page, 'Story');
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

for (const folder of values.only ? [changesFolder] : [latestFolder, changesFolder]) rmSync(folder, { recursive: true, force: true });
mkdirSync(latestFolder, { recursive: true });
const { address, close } = await startGallery();
const browser = await launchBrowser();
const context = await browser.newContext({ locale: 'en-US', timezoneId: 'Europe/Rome' });
context.setDefaultTimeout(10_000);
await context.addInitScript(stopCalendar);
const first = await context.newPage();
await first.goto(address);
const queue = (await listStories(first)).filter((story) => story.toLowerCase().includes(values.only.toLowerCase()));
const count = queue.length;
const failures: string[] = [];

const work = async () => {
  const page = await context.newPage();
  let story: string | undefined;
  page.on('pageerror', (error) => failures.push(`${story}: ${error.message}`));
  while ((story = queue.shift())) {
    const name = story;
    const broken = await photograph(page, address, name).catch((error: Error) => [error.message]);
    failures.push(...broken.map((text) => `${name}: ${text.replaceAll('\n', ' ')}`));
  }
};
await Promise.all(Array.from({ length: PAGES }, work));
console.log(`${count} stories in ${latestFolder}`);

if (existsSync(acceptedFolder)) {
  const changed = await comparePictures(first, { latestFolder, acceptedFolder, changesFolder });
  failures.push(...changed.map((name) => `${name} looks different`));
  if (changed.length) console.log(`What changed is red in ${changesFolder}; if it is meant, accept it with --accept`);
} else console.log('Nothing to compare with yet: --accept makes these pictures the ones to keep to');

await browser.close();
await close();
for (const failure of failures) console.log(`✗ ${failure}`);
process.exitCode = failures.length ? 1 : 0;
