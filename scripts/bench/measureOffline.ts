import { execFileSync } from 'node:child_process';
import { randomBytes } from 'node:crypto';
import { mkdtempSync, rmSync } from 'node:fs';
import { loadavg, tmpdir } from 'node:os';
import { join } from 'node:path';

import { zipSync } from 'fflate';
import { chromium, type Page } from 'playwright-core';

import { downloadsData } from 'sandbox/downloads/data';
import { startSandbox } from 'sandbox/server';

import { downloadCourse, goOffline } from '../../tests/browser/offlineSteps';
import type { Client } from '../../tests/browser/openClient';
import { openLink } from '../../tests/browser/openLink';
import { getLaunchOptions } from '../lib/browser.mjs';
import { clientFolder } from '../lib/client.mjs';
import { findInRecords, inflateRecords } from './inflateRecords.mjs';
import { countLongTasks, print, signIn } from './slowPage.mjs';

const MB = 1_000_000;
const PACKAGE = 'GET /cdn/downloads/:id.zip';

/** What the browser's processes hold in memory, in bytes. */
const openMemoryGauge = async (page: Page) => {
  const debugging = await page.context().browser()?.newBrowserCDPSession();
  const { processInfo = [] } = (await debugging?.send('SystemInfo.getProcessInfo')) ?? {};
  const ids = processInfo.map(({ id }) => id).join();
  return () =>
    execFileSync('ps', ['-o', 'rss=', '-p', ids], { encoding: 'utf8' })
      .split('\n')
      .reduce((sum, kilobytes) => sum + Number(kilobytes) * 1024, 0);
};

const measureLargePackage = async (client: Client) => {
  const { page, sandbox } = client;
  // A film, which is stored as it is, and a file that has to be inflated.
  const archive = zipSync({
    film: [randomBytes(200 * MB), { level: 0 }],
    'notes.bin': [randomBytes(100 * MB), { level: 1 }],
  });
  sandbox.data(downloadsData).archives.set('12001', archive);
  await openLink(client, 'mivora://course/12');
  await page.getByRole('tab', { name: 'Content' }).press('Enter');
  const start = async () => {
    await page.getByRole('tabpanel').getByRole('button', { name: 'Options' }).first().click();
    await page.getByRole('dialog').getByText('Download').click();
  };
  const ring = page.getByRole('tabpanel').getByRole('button', { name: 'Cancel' });

  const cure = sandbox.disturb(PACKAGE, { bytesPerSecond: 20 * MB });
  await start();
  await page.waitForTimeout(3000);
  const stopped = await ring.evaluate(async (button: HTMLElement) => {
    const pressed = performance.now();
    button.click();
    while (button.isConnected) await new Promise(requestAnimationFrame);
    return performance.now() - pressed;
  });
  print('A package of 300 MB: from the press on Cancel to its end', `${Math.round(stopped)} ms`);
  cure();

  await page.waitForTimeout(2000);
  const readMemory = await openMemoryGauge(page);
  const before = readMemory();
  let peak = before;
  const gauge = setInterval(() => (peak = Math.max(peak, readMemory())), 100);
  const begun = Date.now();
  await start();
  await page.getByLabel('Already downloaded').first().waitFor({ timeout: 300_000 });
  clearInterval(gauge);
  print('Downloading and unpacking it', `${((Date.now() - begun) / 1000).toFixed(1)} s`);
  print('Most extra memory meanwhile, all processes (aim: under 100 MB)', `${Math.round((peak - before) / MB)} MB`);
};

const measureManyRecords = async (client: Client) => {
  const { page } = client;
  await goOffline(client);
  const { rows, bytes } = await page.evaluate(inflateRecords);
  console.log(`50 downloaded courses, ${rows} tracking rows of ${(bytes / MB).toFixed(1)} MB`);
  const measure = await countLongTasks(page);

  const drawer = page.getByTestId('drawer');
  await page.getByRole('button', { name: 'Menu' }).click();
  await drawer.getByText('Offline Assets').click();
  await drawer.waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: 'Menu' }).click();
  // Found beforehand: the driver's own search for a control is a long task too.
  const entry = await drawer.getByText('Offline Courses').elementHandle();
  await measure('Opening the list', async () => {
    await entry.evaluate((control: HTMLElement) => control.click());
    await page.waitForTimeout(1500);
  });
  await page.getByText('50 items').first().waitFor();

  await page.getByText('Service on the road').click();
  await page.getByRole('tab', { name: 'Content' }).press('Enter');
  await page.getByRole('button', { name: 'Dialling in on site' }).first().click();
  const lesson = page.locator('iframe:visible').contentFrame().locator('#sco').contentFrame().locator('main');
  await lesson.waitFor();
  await measure('Storing five commits', async () => {
    for (let count = 0; count < 5; count += 1) {
      await lesson.evaluate((_, mark) => {
        const lms = Reflect.get(parent, 'API');
        lms.LMSSetValue('cmi.suspend_data', `commit ${mark}`);
        lms.LMSCommit('');
      }, count);
      await page.waitForTimeout(500);
    }
  });
  if (!(await page.evaluate(findInRecords, 'commit 4'))) throw new Error('The last commit has not been stored');
};

export const measureOffline = async () => {
  const sandbox = await startSandbox({ clientFolder });
  // With a profile on the disk: a private window keeps its files in memory.
  const profile = mkdtempSync(join(tmpdir(), 'bench-'));
  const context = await chromium.launchPersistentContext(profile, {
    ...getLaunchOptions(),
    viewport: { width: 390, height: 844 },
    locale: 'en-US',
  });
  try {
    const page = await context.newPage();
    const client = { page, sandbox, errors: [] };
    // The compiler of this file names the functions that it sends to the page by a helper of its own.
    await page.addInitScript('globalThis.__name = (named) => named');
    await signIn(page, sandbox.address);
    console.log(`Learning offline (load ${loadavg()[0]?.toFixed(1)})`);
    await downloadCourse(client, '18');
    await measureLargePackage(client);
    await page.getByRole('button', { name: 'Back' }).first().click();
    await measureManyRecords(client);
  } finally {
    await context.close();
    await sandbox.close();
    rmSync(profile, { recursive: true, force: true });
  }
};
