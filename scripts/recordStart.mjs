// Writes down the modules that run before the first screen, for metro/startScripts.js: `npm run record-start`.
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

import { installBrowser } from './lib/browser.mjs';
import { exportClient, readClientSettings } from './lib/client.mjs';
import { installPackages } from './lib/install.mjs';
import { root } from './lib/run.mjs';
import { INTRODUCTION, startSlowly } from './lib/slowStart.mjs';

/** Runs in the page. The bundler's runtime announces itself by setting `__d`, through which every module is then defined. */
const recordModules = () => {
  const started = [];
  let define;
  const defineRecorded = (factory, path, dependencies) => {
    const isWarmUp = document.currentScript.src.includes('/warmUp-');
    const run = (...inputs) => {
      if (!isWarmUp) started.push(path);
      factory(...inputs);
    };
    define(run, path, dependencies);
  };
  Object.defineProperty(globalThis, '__d', {
    get: () => defineRecorded,
    set(value) {
      define = value;
    },
  });
  globalThis.startModules = globalThis.drawn.then(() => [...started]);
};

await installPackages();
await installBrowser();
// Only now: the packages may have been installed a moment ago.
const { tsImport } = await import('tsx/esm/api');
const { startSandbox } = await tsImport('../sandbox/server.ts', import.meta.url);

mkdirSync(join(root, 'dist'), { recursive: true });
const clientFolder = mkdtempSync(join(root, 'dist', 'recorded-'));
// With this setting a module's id is its path.
await exportClient(clientFolder, { ...readClientSettings(), EXPO_USE_METRO_REQUIRE: '1', EDITION: 'product' });
const sandbox = await startSandbox({ clientFolder });
try {
  const modules = await startSlowly(
    { address: sandbox.address, text: INTRODUCTION, prepare: recordModules },
    () => globalThis.startModules,
  );
  // The bundler's own modules have no file.
  const files = modules.filter((path) => !path.startsWith('\0')).toSorted();
  writeFileSync(join(root, 'metro', 'startModules.txt'), `${files.join('\n')}\n`);
  console.log(
    `${files.length} modules run before the first screen; git diff metro/startModules.txt shows what has changed.`,
  );
} finally {
  await sandbox.close();
  rmSync(clientFolder, { recursive: true, force: true });
}
