import { accessSync, constants, existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

import { announce, run } from './run.mjs';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe', 'msedge.exe'];
const otherPlaces = [
  '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  '/Applications/Chromium.app/Contents/MacOS/Chromium',
  'C:\\Program Files\\Google\\Chrome\\Application\\chrome.exe',
];

const isExecutable = (path) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

/** The browser that `BROWSER_PATH` names, else a Chromium that is installed, else nothing. */
export const findBrowser = () => {
  if (process.env.BROWSER_PATH) return process.env.BROWSER_PATH;
  const folders = (process.env.PATH ?? '').split(delimiter);
  return [...folders.flatMap((folder) => names.map((name) => join(folder, name))), ...otherPlaces].find(isExecutable);
};

/** Installs Debian's Chromium where there is no browser yet. */
export const installBrowser = async () => {
  if (findBrowser()) return;
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo', '--non-interactive'];
  const apt = (...args) => {
    const [command, ...rest] = [...asRoot, 'apt-get', ...args];
    return run(command, rest, { quiet: true, env: { DEBIAN_FRONTEND: 'noninteractive' } });
  };
  if (existsSync('/usr/bin/apt-get')) {
    await announce('Installing Chromium', async () => {
      await apt('update');
      await apt('install', '--yes', '--no-install-recommends', 'chromium');
    });
  }
  if (!findBrowser()) {
    console.error('Chromium could not be installed. Install it, or name your browser in BROWSER_PATH.');
    process.exit(1);
  }
};

const unwantedFeatures = [
  // Chromium draws its own address bar as web pages, which nobody sees and which cost each test seconds of processor time.
  'WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,InitialWebUI,WebUIReloadButton,PreloadTopChromeWebUI',
  // This list takes the place of Playwright's own, of which these matter here.
  'AvoidUnnecessaryBeforeUnloadCheckSync,DestroyProfileOnBrowserClose,AvoidCorsURLLoaderRestartOnRedirect,PaintHolding',
  'HttpsUpgrades,HttpsFirstBalancedModeAutoEnable,ThirdPartyStoragePartitioning',
  'AimEnabled,LensOverlay,MediaRouter,OptimizationHints,NetworkTimeServiceQuerying,PreconnectToSearch',
];

export const getLaunchOptions = () => {
  const executablePath = findBrowser();
  if (!executablePath) throw new Error('No Chromium found: run "npm test", or name a browser in BROWSER_PATH');
  const asRoot = process.getuid?.() === 0 ? ['--no-sandbox'] : [];
  return { executablePath, args: [`--disable-features=${unwantedFeatures.join(',')}`, ...asRoot] };
};

export const launchBrowser = async () => {
  // Only now: the packages may have been installed after this script began.
  const { chromium } = await import('playwright-core');
  return chromium.launch(getLaunchOptions());
};
