import { tsImport } from 'tsx/esm/api';

import { launchBrowser } from '../lib/browser.mjs';
import { buildClient, clientFolder } from '../lib/client.mjs';

const SLOWDOWN = 4;
const RUNS = 7;

/** Runs in the page: remembers when the first text was drawn. */
const watchForText = () => {
  const look = () => {
    if (document.body?.innerText.trim()) globalThis.firstText = performance.now();
    else requestAnimationFrame(look);
  };
  look();
};

const measureOnce = async (browser, address) => {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(watchForText);
  await page.goto(address);
  const time = await (await page.waitForFunction(() => globalThis.firstText)).jsonValue();
  await context.close();
  return time;
};

/** From the opened address to the first text, on a slow phone's processor. */
export const benchFirstScreen = async () => {
  await buildClient();
  const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
  const sandbox = await startSandbox({ clientFolder });
  const browser = await launchBrowser();
  try {
    const times = [];
    for (let run = 0; run < RUNS; run += 1) times.push(await measureOnce(browser, sandbox.address));
    const median = times.toSorted((a, b) => a - b)[Math.floor(RUNS / 2)];
    console.log(`${`First screen in a browser slowed down ${SLOWDOWN} times`.padEnd(66)}${`${median.toFixed(0)} ms`.padStart(12)}`);
  } finally {
    await browser.close();
    await sandbox.close();
  }
};
