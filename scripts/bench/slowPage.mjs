import { loadavg } from 'node:os';

import { tsImport } from 'tsx/esm/api';

import { launchBrowser } from '../lib/browser.mjs';
import { buildClient, clientFolder } from '../lib/client.mjs';

const SLOWDOWN = 4;

export const print = (name, figure) => console.log(`${name.padEnd(66)}${figure.padStart(12)}`);

/** Runs in the page: browsers report every task of more than 50 ms. */
const watchLongTasks = () => {
  globalThis.longTasks = [];
  new PerformanceObserver((list) =>
    globalThis.longTasks.push(...list.getEntries().map(({ duration }) => duration)),
  ).observe({ type: 'longtask' });
};

/** Runs in the page: a brisk fling, from the top to the end. */
export const scrollThrough = async (list) => {
  while (list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop += 60;
    await new Promise(requestAnimationFrame);
  }
};

export const signIn = async (page, address, firstName = 'mara', lastName = 'lindqvist') => {
  await page.goto(address);
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(address);
  await page.getByText('GO TO LOGIN').click();
  await page.getByLabel('Username', { exact: true }).fill(`${firstName}.${lastName}`);
  await page.getByLabel('Password', { exact: true }).fill(`${firstName}-learns`);
  await page.getByRole('button', { name: /^sign in$/i }).click();
  await page.getByText('NOT NOW').click();
};

/** Hands `run` a phone-sized page on which a learner is signed in, and the sandbox behind it. */
export const withSignedInPage = async (run) => {
  await buildClient();
  const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
  const sandbox = await startSandbox({ clientFolder });
  const browser = await launchBrowser();
  try {
    const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
    await signIn(page, sandbox.address);
    await run(page, sandbox);
  } finally {
    await browser.close();
    await sandbox.close();
  }
};

/** Gives the function that counts the long tasks of a step. */
export const countLongTasks = async (page) => {
  await page.evaluate(watchLongTasks);
  return async (name, step) => {
    await page.waitForTimeout(1500);
    await page.evaluate(() => globalThis.longTasks.splice(0));
    await step();
    await page.waitForTimeout(500);
    const tasks = await page.evaluate(() => globalThis.longTasks);
    print(`${name}: tasks over 50 ms, and the longest`, `${tasks.length}, ${Math.max(0, ...tasks)} ms`);
  };
};

/** Makes the page as slow as a cheap phone, and counts its long tasks. */
export const slowDown = async (page, title) => {
  const debugging = await page.context().newCDPSession(page);
  await debugging.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  console.log(`${title}, slowed down ${SLOWDOWN} times (load ${loadavg()[0].toFixed(1)})`);
  return countLongTasks(page);
};
