import { mkdtempSync, readdirSync, readFileSync, rmSync, statSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { decode } from '@jridgewell/sourcemap-codec';

import { expoEnvironment } from '../lib/client.mjs';
import { runOrThrow } from '../lib/run.mjs';

const SHOWN_PACKAGES = 12;

const show = (name, bytes) => console.log(`${name.padEnd(66)}${`${(bytes / 1000).toFixed(0)} kB`.padStart(12)}`);

/** "App/Store" for our own modules, "node_modules/axios" for packages. */
const getFolder = (source) => {
  const path = source.replace(/^\//, '');
  const own = /^(App\/[^/]+)\//.exec(path)?.[1];
  return own ?? /.*(node_modules\/(?:@[^/]+\/)?[^/]+)/.exec(path)?.[1] ?? 'Bundler';
};

/** In the map of a bytecode file a column is an offset in bytes, so each piece reaches to where the next begins. */
const measureFolders = ({ mappings, sources }) => {
  const sizes = new Map();
  const pieces = decode(mappings).flat();
  pieces.forEach(([start, source], index) => {
    const end = pieces[index + 1]?.[0] ?? start;
    const folder = source === undefined ? 'Bundler' : getFolder(sources[source]);
    sizes.set(folder, (sizes.get(folder) ?? 0) + end - start);
  });
  return [...sizes].toSorted(([, a], [, b]) => b - a);
};

const isOwn = ([name]) => name.startsWith('App/');

const findBundle = (folder) => {
  const file = readdirSync(folder, { recursive: true }).find((name) => name.endsWith('.hbc'));
  return join(folder, file);
};

/** Builds the bundle for Android and says which folders its bytecode comes from. */
export const bench = async () => {
  const output = mkdtempSync(join(tmpdir(), 'zelmo-bytecode-'));
  try {
    const options = ['--platform', 'android', '--source-maps', '--output-dir', output];
    await runOrThrow('npx', ['expo', 'export', ...options], { env: expoEnvironment });
    const bundle = findBundle(output);
    const folders = measureFolders(JSON.parse(readFileSync(`${bundle}.map`, 'utf8')));
    const total = statSync(bundle).size;
    const code = folders.reduce((sum, [, size]) => sum + size, 0);

    const own = folders.filter(isOwn);
    const packages = folders.filter((folder) => !isOwn(folder));
    const others = packages.slice(SHOWN_PACKAGES).reduce((sum, [, size]) => sum + size, 0);
    const rows = [
      ...own,
      ...packages.slice(0, SHOWN_PACKAGES),
      ['Other packages', others],
      ['Texts and tables of all modules', total - code],
    ];
    show('Bytecode of the phone client', total);
    for (const [name, size] of rows) show(`  ${name}`, size);
  } finally {
    rmSync(output, { recursive: true, force: true });
  }
};
