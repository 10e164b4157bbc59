import { loadavg } from 'node:os';

import { tsImport } from 'tsx/esm/api';

import { launchBrowser } from '../lib/browser.mjs';
import { buildClient, clientFolder } from '../lib/client.mjs';

const SLOWDOWN = 4;
const FOLDERS = [
  'Mains board',
  'Drain',
  'Milk system',
  'Brew group',
  'Water inlet',
  'Display',
  'Steam wand',
  'Grinder',
  'Pump',
  'Boiler',
];

const print = (name, figure) => console.log(`${name.padEnd(66)}${figure.padStart(12)}`);

/** Runs in the page: browsers report every task of more than 50 ms. */
const watchLongTasks = () => {
  globalThis.longTasks = [];
  new PerformanceObserver((list) =>
    globalThis.longTasks.push(...list.getEntries().map(({ duration }) => duration)),
  ).observe({ type: 'longtask' });
};

/** Runs in the page: from the course's answer to the first frame that shows it, in milliseconds. */
const timeArrival = async (link) => {
  location.hash = `#link=${encodeURIComponent(link)}`;
  while (!document.querySelector('[data-testid="course-scrollview"]')) await new Promise(requestAnimationFrame);
  const answers = performance.getEntriesByType('resource').filter(({ name }) => /\/courses\/\d+\?/.test(name));
  return performance.now() - answers.at(-1).responseEnd;
};

/** Runs in the page: a brisk fling, from the top to the end. */
const scrollThrough = async (list) => {
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += 60;
    await new Promise(requestAnimationFrame);
  }
};

const signIn = async (page, address) => {
  await page.goto(address);
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(address);
  await page.getByText('GO TO LOGIN').click();
  await page.getByLabel('Username', { exact: true }).fill('mara.lindqvist');
  await page.getByLabel('Password', { exact: true }).fill('mara-learns');
  await page.getByRole('button', { name: /^sign in$/i }).click();
  await page.getByText('NOT NOW').click();
};

/** A course of 500 objects in folders is to show at once and to scroll without a task of more than 50 ms. */
export const bench = async () => {
  await buildClient();
  const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
  const sandbox = await startSandbox({ clientFolder });
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
    await signIn(page, sandbox.address);
    // Somebody who opens a long course has opened a course before.
    await page.evaluate(timeArrival, 'mivora://course/12');
    await page.getByRole('tab', { name: 'Content' }).press('Enter');
    await page.goBack();
    await page.getByTestId('course-scrollview').waitFor({ state: 'detached' });

    await page.evaluate(watchLongTasks);
    const debugging = await page.context().newCDPSession(page);
    await debugging.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
    const measure = async (name, step) => {
      await page.waitForTimeout(1500);
      await page.evaluate(() => globalThis.longTasks.splice(0));
      await step();
      await page.waitForTimeout(500);
      const tasks = await page.evaluate(() => globalThis.longTasks);
      print(`${name}: tasks over 50 ms, and the longest`, `${tasks.length}, ${Math.max(0, ...tasks)} ms`);
    };

    console.log(`A course of 500 objects, slowed down ${SLOWDOWN} times (load ${loadavg()[0].toFixed(1)})`);
    print('From the answer to the screen', `${Math.round(await page.evaluate(timeArrival, 'mivora://course/14'))} ms`);
    // Presses come from inside the page: the driver's own search for a control is a long task too.
    const press = (text) =>
      page.evaluate((wanted) => {
        const controls = [...document.querySelectorAll('[aria-expanded], [role="tab"]')];
        controls.findLast(({ textContent }) => textContent.toLowerCase().includes(wanted.toLowerCase())).click();
      }, text);
    await measure('Showing the content', () => press('Content'));
    await measure('Opening ten folders', async () => {
      for (const folder of FOLDERS) await press(`${folder}Folder`);
    });
    const list = await page.getByTestId('course-scrollview').elementHandle();
    await measure('Scrolling to the end', () => list.evaluate(scrollThrough));
  } finally {
    await browser.close();
    await sandbox.close();
  }
};
