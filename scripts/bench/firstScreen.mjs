import { mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { tsImport } from 'tsx/esm/api';

import { launchBrowser } from '../lib/browser.mjs';
import { buildClient, clientFolder, expoEnvironment } from '../lib/client.mjs';
import { runOrThrow } from '../lib/run.mjs';
import { INTRODUCTION, SLOWDOWN, startSlowly } from '../lib/slowStart.mjs';

const ROUNDS = 9;

const buildEmptyApp = async (folder) => {
  const options = [
    '--platform',
    'web',
    '--dev',
    'false',
    '--minify',
    'true',
    '--bundle-output',
    join(folder, 'app.js'),
  ];
  await runOrThrow('npx', ['expo', 'export:embed', '--entry-file', 'scripts/bench/emptyApp.tsx', ...options], {
    env: expoEnvironment,
  });
  const page =
    '<!DOCTYPE html><link rel="icon" href="data:,"><div id="root"></div><script src="/app.js" defer></script>';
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

const readTimes = () => Promise.all([globalThis.drawn, globalThis.uncovered]);

const getMedian = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

const printRow = (name, cells) => console.log(name.padEnd(48) + cells.map((cell) => cell.padStart(15)).join(''));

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
      { name: 'the introduction, at the very first start', address, text: INTRODUCTION },
      { name: 'the login screen, at a later start', address, text: 'Forgot your password?', saved: atLogin },
      { name: 'the home page of a signed-in learner', address, text: 'My learning', saved: atHome },
    ];
    const times = starts.map(() => []);
    // In turn, so that whatever else the machine does meets all of them.
    for (let round = 0; round < ROUNDS; round += 1) {
      for (const [index, start] of starts.entries()) times[index].push(await startSlowly(start, readTimes));
    }
    printRow(`In a browser slowed down ${SLOWDOWN} times`, ['drawn', 'against empty', 'loader gone']);
    const medians = times.map((rounds) => [0, 1].map((moment) => getMedian(rounds.map((round) => round[moment]))));
    const [[emptyApp]] = medians;
    for (const [index, [drawn, uncovered]] of medians.entries()) {
      const loader = index === 0 ? '' : `${uncovered.toFixed(0)} ms`;
      printRow(`  ${starts[index].name}`, [`${drawn.toFixed(0)} ms`, `${(drawn / emptyApp).toFixed(2)} times`, loader]);
    }
  } finally {
    await sandbox.close();
    await emptySandbox.close();
    rmSync(emptyFolder, { recursive: true, force: true });
  }
};
