import { mkdtempSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';

import { build, loadConfigFromFile } from 'vite';

import { root } from '../lib/run.mjs';

/** Builds the store as it is shipped, with the browser's device facilities, and runs the measurement on it. */
export const bench = async () => {
  const { config } = await loadConfigFromFile(
    { command: 'build', mode: 'production' },
    join(root, 'vitest.config.mts'),
  );
  const outDir = mkdtempSync(join(root, 'node_modules', '.bench-'));
  try {
    await build({
      configFile: false,
      root,
      logLevel: 'error',
      resolve: config.resolve,
      define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
      ssr: { noExternal: true },
      build: {
        ssr: join(root, 'scripts', 'bench', 'measureStore.ts'),
        outDir,
        rollupOptions: { output: { entryFileNames: 'store.mjs' } },
      },
    });
    const { measureStore } = await import(pathToFileURL(join(outDir, 'store.mjs')).href);
    await measureStore();
  } finally {
    rmSync(outDir, { recursive: true, force: true });
  }
};
