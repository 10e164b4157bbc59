import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { tsImport } from 'tsx/esm/api';

import { launchBrowser } from '../lib/browser.mjs';
import { buildClient, clientFolder, expoEnvironment } from '../lib/client.mjs';
import { runOrThrow } from '../lib/run.mjs';

const SLOWDOWN = 4;
const ROUNDS = 5;

const buildEmptyApp = async (folder) => {
  const options = ['--platform', 'web', '--dev', 'false', '--minify', 'true', '--bundle-output', join(folder, 'app.js')];
  await runOrThrow('npx', ['expo', 'export:embed', '--entry-file', 'scripts/bench/emptyApp.tsx', ...options], { env: expoEnvironment });
  const page = '<!DOCTYPE html><link rel="icon" href="data:,"><div id="root"></div><script src="/app.js" defer></script>';
  writeFileSync(join(folder, 'index.html'), page);
};

/** What a later start finds in the browser. The client saves its changes together, a moment later. */
const readStorage = async (page) => {
  await page.waitForTimeout(1000);
  return page.evaluate(() => [{ ...localStorage }, { ...sessionStorage }]);
};

/** Signs a learner in and returns what the client saved on the way: at the login screen, and at the home page. */
const signIn = async ({ address, data }) => {
  const { accountData } = await tsImport('../../sandbox/account/data.ts', import.meta.url);
  const [{ username, password }] = data(accountData).people;
  const browser = await launchBrowser();
  const page = await browser.newPage({ locale: 'en-US' });
  await page.goto(address);
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(address);
  await page.getByText('GO TO LOGIN').click();
  await page.getByLabel('Username', { exact: true }).fill(username);
  const atLogin = await readStorage(page);
  await page.getByLabel('Password', { exact: true }).fill(password);
  await page.getByRole('button', { name: /^sign in$/i }).click();
  await page.getByText('NOT NOW').click();
  const atHome = await readStorage(page);
  await browser.close();
  return { atLogin, atHome };
};

/** Runs in the page, before its own scripts. */
const prepare = ({ text, saved }) => {
  [localStorage, sessionStorage].forEach((storage, index) => Object.assign(storage, saved?.[index]));
  const look = () => {
    // A timer that is set in a frame fires after the frame has been drawn.
    if (document.body?.textContent.includes(text)) setTimeout(() => (globalThis.drawnAt = performance.now()));
    else requestAnimationFrame(look);
  };
  look();
};

/** In a browser of its own, which has nothing compiled yet. */
const measureStart = async ({ address, text, saved }) => {
  const browser = await launchBrowser();
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, locale: 'en-US' });
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await page.addInitScript(prepare, { text, saved });
  await page.goto(address);
  const time = await (await page.waitForFunction(() => globalThis.drawnAt)).jsonValue();
  await browser.close();
  return time;
};

const getMedian = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** From the opened address to the first useful text, on a slow phone's processor, beside an app with nothing in it. */
export const bench = async () => {
  await buildClient();
  const emptyFolder = mkdtempSync(join(tmpdir(), 'zelmo-empty-'));
  const { startSandbox } = await tsImport('../../sandbox/server.ts', import.meta.url);
  const sandbox = await startSandbox({ clientFolder });
  const emptySandbox = await startSandbox({ clientFolder: emptyFolder });
  try {
    await buildEmptyApp(emptyFolder);
    const { atLogin, atHome } = await signIn(sandbox);
    const { address } = sandbox;
    const starts = [
      { name: 'an empty app', address: emptySandbox.address, text: 'Empty app' },
      { name: 'the introduction, at the very first start', address, text: 'Learn Anytime' },
      { name: 'the login screen, at a later start', address, text: 'Forgot your password?', saved: atLogin },
      { name: 'the home page of a signed-in learner', address, text: 'My learning', saved: atHome },
    ];
    const times = starts.map(() => []);
    // In turn, so that whatever else the machine does meets all of them.
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const [index, start] of starts.entries()) times[index].push(await measureStart(start));
    }
    console.log(`In a browser slowed down ${SLOWDOWN} times, until there is`);
    const medians = times.map(getMedian);
    for (const [index, { name }] of starts.entries()) {
      const factor = `${(medians[index] / medians[0]).toFixed(1)} times`;
      console.log(`  ${name.padEnd(64)}${`${medians[index].toFixed(0)} ms`.padStart(12)}${factor.padStart(12)}`);
    }
  } finally {
    await sandbox.close();
    await emptySandbox.close();
    rmSync(emptyFolder, { recursive: true, force: true });
  }
};
