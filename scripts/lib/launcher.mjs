import { join } from 'node:path';

import { build } from 'esbuild';

import { root } from './run.mjs';

/** Scripts that run in a package's pages. Hermes keeps no source of functions, so the client carries them as texts. */
export const pageScripts = {
  'App/Players/OfflineScorm/launcherScript.ts': 'launcher/main.web.ts',
  'App/Players/OfflineScorm/popupScript.ts': 'launcher/online.web.ts',
  'App/Platform/PackageServer/standInScript.ts': 'standIns/main.web.ts',
};

/** The module that holds the text of a script. */
export const bundlePageScript = async (file) => {
  const { outputFiles } = await build({
    entryPoints: [join(root, file, '..', pageScripts[file])],
    bundle: true,
    // Names stay: short ones would change with every edit of a module that is only partly used.
    minifyWhitespace: true,
    minifySyntax: true,
    write: false,
    target: ['chrome90', 'safari15'],
  });
  const [name] = file.split('/').at(-1).split('.');
  const text = JSON.stringify(outputFiles[0].text.trim());
  return `// Made of ${pageScripts[file]} by \`npm run launcher\`.\nexport const ${name}: string = ${text};\n`;
};
