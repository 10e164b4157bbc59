import { join } from 'node:path';

import { build } from 'esbuild';

import { root } from './run.mjs';

const folder = join(root, 'App', 'Players', 'OfflineScorm');

export const launcherFile = join(folder, 'launcherScript.ts');

/** The SCORM launcher runs in a web view, and Hermes keeps no source of functions: so the client carries it as a text. */
export const bundleLauncher = async () => {
  const { outputFiles } = await build({
    entryPoints: [join(folder, 'launcher', 'main.web.ts')],
    bundle: true,
    // Names stay: short ones would change with every edit of a module that is only partly used.
    minifyWhitespace: true,
    minifySyntax: true,
    write: false,
    target: ['chrome90', 'safari15'],
  });
  return outputFiles[0].text.trim();
};
