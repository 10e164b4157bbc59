// Photographs the client for the README, as the sandbox's learner has it on her phone.
import { mkdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

import { tsImport } from 'tsx/esm/api';

import { signIn } from './bench/slowPage.mjs';
import { installBrowser, launchBrowser } from './lib/browser.mjs';
import { buildClient, clientFolder } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { root } from './lib/run.mjs';

const folder = join(root, 'docs');

const MOMENT = Date.parse('2026-03-04T10:20:00+01:00');

/** From now on it is `moment`, and time goes on from there. Runs here and in the page. */
const moveClock = (moment) => {
  const ahead = moment - Date.now();
  globalThis.Date = class extends Date {
    constructor(...parts) {
      super(...(parts.length ? parts : [Date.now()]));
    }
    static now() {
      return super.now() + ahead;
    }
  };
};

const press = (page, name) => page.getByRole('button', { name, exact: true }).first().click();
const openLink = (page, link) =>
  page.evaluate((path) => {
    location.hash = `#link=${encodeURIComponent(new URL(path, location.origin))}`;
  }, link);
const openEntry = async (page, label) => {
  await press(page, 'Menu');
  await press(page, label);
};

/** The pictures' names, and the way from each to the next. */
const views = {
  calendar: (page) => openEntry(page, 'Calendar'),
  community: (page) => openEntry(page, 'Community'),
  course: async (page) => {
    await openLink(page, 'mivora://course/12');
    await page.getByRole('tab', { name: 'Content' }).click();
  },
  test: async (page) => {
    await openLink(page, '/learn/courses/12/course/lessons/12020');
    await press(page, 'Begin the test');
    await page.getByText('18 grams').click();
  },
};

const photograph = async (page, name) => {
  await page.waitForLoadState('networkidle');
  // Until whatever moves has come to rest.
  await page.waitForTimeout(2000);
  const path = join(folder, `${name}.webp`);
  // Phones have controls of their own for films.
  const style = 'video::-webkit-media-controls { display: none !important }';
  await page.screenshot({ path, type: 'webp', quality: 80, animations: 'disabled', style });
  console.log(`${path} (${Math.round(statSync(path).size / 1024)} kB)`);
};

await installPackages();
await installBrowser();
await buildClient();
mkdirSync(folder, { recursive: true });
// At the same moment the same client gives the same pictures.
process.env.TZ = 'Europe/Rome';
moveClock(MOMENT);
const { startSandbox } = await tsImport('../sandbox/server.ts', import.meta.url);
const sandbox = await startSandbox({ clientFolder });
const browser = await launchBrowser();
try {
  const options = {
    viewport: { width: 360, height: 740 },
    deviceScaleFactor: 1.5,
    locale: 'en-US',
    timezoneId: 'Europe/Rome',
  };
  const open = async (...name) => {
    const page = await browser.newPage(options);
    await page.addInitScript(moveClock, MOMENT);
    await signIn(page, sandbox.address, ...name);
    return page;
  };

  // A newcomer's home page is as small as a new company's.
  const newcomer = await open('yara', 'haddad');
  await newcomer.getByText('GET STARTED').waitFor();
  await newcomer.getByText('NOT NOW').last().click();
  await newcomer.getByText('My learning').first().waitFor();
  await photograph(newcomer, 'home');

  const page = await open();
  for (const [name, show] of Object.entries(views)) {
    await show(page);
    await photograph(page, name);
  }
} finally {
  await browser.close();
  await sandbox.close();
}
