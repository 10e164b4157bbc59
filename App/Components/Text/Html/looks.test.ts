import { expect, test } from 'vitest';

import { parseHtml } from 'App/Utils/Basics/Html/parseHtml';

import { readInlineStyle } from './inlineStyle';
import { toGrid } from './tableGrid';
import type { TableCell } from './tableGrid';
import { toImageSource } from './toImageSource';

test('a colour that can’t be read on its ground is left out', () => {
  expect(readInlineStyle('color: #000; font-size: 12pt', '#ffffff', 15).text).toMatchObject({
    color: '#000000',
    fontSize: 16,
  });
  expect(readInlineStyle('color: rgb(0, 0, 0)', '#101725', 15).text.color).toBeUndefined();
  expect(readInlineStyle('background-color: yellow', '#101725', 15)).toMatchObject({
    ground: '#ffff00',
    text: { color: '#000000' },
  });
});

test.each([
  ['background-color: rgb(255, 255, 0)', '#ffff00'],
  ['background: rgba(0, 0, 0, 0.1)', '#e5e5e5'],
  ['background: #003366 none repeat scroll 0 0', '#003366'],
  ['background: linear-gradient(90deg, #003366, navy)', '#003366'],
  ['background: url(/uploads/red-banner.png) #003366', '#003366'],
  ['background: url("/uploads/red-banner.png") repeat', undefined],
  ['background-color: transparent; color: rgb(10, 10, 0)', undefined],
  ['background: rgba(0, 0, 0, 0)', undefined],
])('%s', (style, ground) => {
  expect(readInlineStyle(style, '#ffffff', 15).ground).toBe(ground);
});

/** "a." is a cell over two columns, "^" goes on from above, "-" is none. */
const draw = ({ element, width, goesOn }: TableCell) => {
  const [word] = element?.children ?? [];
  return (goesOn ? '^' : typeof word === 'string' ? word : '-').padEnd(width, '.');
};

test('cells stand under their headings, however far the others reach', () => {
  const [table] = parseHtml(
    '<table><tr><th rowspan=2>a<th colspan=2>b<tr><td>c<td>d<tr><td>e<tr><td colspan=3 rowspan=9>f</table>',
  );
  const rows = typeof table === 'object' ? table.children.filter((row) => typeof row === 'object') : [];
  expect(toGrid(rows).map((cells) => cells.map(draw).join(''))).toEqual(['ab.', '^cd', 'e-.', 'f..']);
});

test.each([
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
  ['//host.example/a.png', 'https://host.example/a.png'],
  ['host.example/a.png', 'http://host.example/a.png'],
  ['https://host.example/a.png', 'https://host.example/a.png'],
])('picture at %s', (written, address) => {
  expect(toImageSource(written)).toBe(address);
});
