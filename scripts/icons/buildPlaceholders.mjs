// Writes the drawings of placeholders.tsx as small PNG files.
import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';

import { build } from 'esbuild';
import sharp from 'sharp';

const here = import.meta.dirname;
const project = join(here, '../..');
const bundle = join(here, 'node_modules/placeholders.mjs');

await build({
  stdin: {
    contents: `
      import { renderToStaticMarkup } from 'react-dom/server';
      import { placeholders } from './placeholders';
      export default Object.entries(placeholders).map(([name, drawing]) => [name, renderToStaticMarkup(drawing)]);`,
    resolveDir: here,
    loader: 'tsx',
  },
  outfile: bundle,
  bundle: true,
  platform: 'node',
  format: 'esm',
  jsx: 'automatic',
  banner: { js: "import { createRequire } from 'node:module'; const require = createRequire(import.meta.url);" },
  define: { __DEV__: 'false', 'process.env.NODE_ENV': '"production"' },
  alias: {
    'react-native-svg': join(here, 'svgElements.mjs'),
    'react-native': 'react-native-web',
    App: join(project, 'App'),
  },
  resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.mjs', '.js'],
});
const { default: drawings } = await import(bundle);
await rm(bundle);

await mkdir(join(project, 'App/Assets/placeholders'), { recursive: true });
let total = 0;
for (const [name, svg] of drawings) {
  const png = await sharp(Buffer.from(svg)).png({ palette: true, colours: 128, effort: 10 }).toBuffer();
  total += png.length;
  await writeFile(join(project, `App/Assets/${name}.png`), png);
}
console.log(`${drawings.length} placeholder pictures, ${total} bytes`);
