// Draws the glyphs of glyphs.mjs and menuGlyphs.mjs into two icon fonts, and writes the tables of their characters.
import { mkdir, readFile, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Readable } from 'node:stream';

import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import svgPath from 'svgpath';
import wawoff2 from 'wawoff2';

import { glyphs } from './glyphs.mjs';
import { menuGlyphs } from './menuGlyphs.mjs';

const app = join(import.meta.dirname, '../../App');
const phosphor = join(import.meta.dirname, 'node_modules/@phosphor-icons/core/assets');
const brands = join(import.meta.dirname, 'node_modules/simple-icons/icons');

/** The outline of one drawing in a box of 256. */
const outline = async (source) => {
  const [style, name] = source.split('/');
  const file =
    style === 'brand'
      ? join(brands, `${name}.svg`)
      : join(phosphor, style, `${name}${style === 'regular' ? '' : `-${style}`}.svg`);
  const svg = await readFile(file, 'utf8');
  const path = [...svg.matchAll(/ d="([^"]+)"/g)].map(([, d]) => d).join('');
  // Brand marks fill their box of 24 to the edge; the family keeps a margin.
  return style === 'brand'
    ? svgPath(path)
        .scale(208 / 24)
        .translate(24, 24)
        .toString()
    : path;
};

const draw = async (recipe) => {
  const parts = typeof recipe === 'string' ? [{ from: recipe, size: 256, x: 0, y: 0 }] : recipe;
  const paths = await Promise.all(
    parts.map(async ({ from, path, size, x, y }) =>
      svgPath(path ?? (await outline(from)))
        .scale(size / 256)
        .translate(x, y)
        .round(2)
        .toString(),
    ),
  );
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 256 256"><path d="${paths.join('')}"/></svg>`;
};

const makeFont = async (fontName, names, recipes) => {
  const stream = new SVGIcons2SVGFontStream({
    fontName,
    fontHeight: 1024,
    descent: 0,
    normalize: false,
    fixedWidth: true,
    log: () => undefined,
  });
  const chunks = [];
  const done = new Promise((resolve, reject) =>
    stream
      .on('data', (chunk) => chunks.push(chunk))
      .on('end', resolve)
      .on('error', reject),
  );
  for (const [index, name] of names.entries()) {
    const glyph = Readable.from([await draw(recipes[name])]);
    glyph.metadata = { name, unicode: [String.fromCodePoint(0xe000 + index)] };
    stream.write(glyph);
  }
  stream.end();
  await done;
  return Buffer.from(
    svg2ttf(chunks.join(''), {
      ts: 0,
      version: '1.0',
      description: 'Drawings: Phosphor Icons (MIT), Simple Icons (CC0)',
    }).buffer,
  );
};

const names = Object.keys(glyphs);
const ttf = await makeFont('ZelmoIcons', names, glyphs);
const woff2 = Buffer.from(await wawoff2.compress(ttf));

await mkdir(join(app, 'Assets/fonts'), { recursive: true });
await writeFile(join(app, 'Assets/fonts/ZelmoIcons.ttf'), ttf);
await writeFile(
  join(app, 'Theme/glyphs.ts'),
  `// Made by scripts/icons: change the drawings there.
/** Each glyph's character in the icon font. To draw one: a text \`glyphs[name]\` in the font \`iconFontFamily\` of ./iconFont. */
export const glyphs = {
${names.map((name, index) => `  ${/^\w+$/.test(name) ? name : `'${name}'`}: '\\u${(0xe000 + index).toString(16)}',`).join('\n')}
} as const;
`,
);
await writeFile(
  join(app, 'Theme/iconFontData.web.ts'),
  `// Made by scripts/icons: the icon font for browsers (WOFF2, base64).
export const iconFontData =
  '${woff2.toString('base64')}';
`,
);

const drawings = Object.keys(menuGlyphs);
const menuTtf = await makeFont(
  'ZelmoMenuIcons',
  drawings,
  Object.fromEntries(drawings.map((drawing) => [drawing, drawing])),
);
await writeFile(join(app, 'Assets/fonts/ZelmoMenuIcons.ttf'), menuTtf);
await writeFile(
  join(app, 'Theme/menuGlyphs.ts'),
  `// Made by scripts/icons: change the names there.
/** The names that share a drawing. Their place in the list is the drawing's character, counted from U+E000. */
export const menuGlyphs = [
${Object.values(menuGlyphs)
  .map((words) => `  '${words}',`)
  .join('\n')}
];
`,
);
console.log(`${drawings.length} menu glyphs, TTF ${menuTtf.length} bytes`);
console.log(`${names.length} glyphs, TTF ${ttf.length} bytes, WOFF2 ${woff2.length} bytes`);
