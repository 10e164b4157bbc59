import { expect, test } from 'vitest';

import { parseHtml } from 'App/Utils/Basics/Html/parseHtml';

import { readInlineStyle } from './inlineStyle';
import { isTooMuch } from './isTooMuch';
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

test.each([
  [
    '<tr><th rowspan=2>a<th colspan=2>b<tr><td>c<td>d<tr><td>e<tr><td colspan=3 rowspan=9>f',
    ['ab.', '^cd', 'e-.', 'f..'],
  ],
  ['<tr><td rowspan=3>a<td colspan=3>b<td rowspan=2>c<tr><tr><td>d', ['ab..c', '^-..^', '^d-..']],
])('cells stand under their headings, however far the others reach: %s', (written, drawn) => {
  const [table] = parseHtml(`<table>${written}</table>`);
  const rows = typeof table === 'object' ? table.children.filter((row) => typeof row === 'object') : [];
  expect(toGrid(rows).map((cells) => cells.map(draw).join(''))).toEqual(drawn);
});

test.each([
  ['a table whose cells reach down', `<table><tr>${'<td rowspan=99>a'.repeat(20)}${'<tr>'.repeat(99)}</table>`, true],
  ['endless items', `<ul>${'<li>a'.repeat(1100)}</ul>`, true],
  ['a drawing', '<p>a<img src=" data:image/svg+xml;base64,PHN2Zz48L3N2Zz4="></p>', true],
  ['pictures', '<img src="data:image/png;base64,iVBORw0KGgo="><img src="https://a.example/b.svg">', false],
  ['an ordinary table', `<table><tr><td rowspan=999>a${'<tr><td>b<td>c<td>d'.repeat(99)}</table>`, false],
  ['a long line', '<b>a</b> '.repeat(5000), false],
])('what asks for too much to draw: %s', (_, written, expected) => {
  expect(isTooMuch(parseHtml(written))).toBe(expected);
});

test.each([
  ['data:image/png;base64,AA', 'data:image/png;base64,AA'],
  ['//host.example/a.png', 'https://host.example/a.png'],
  ['host.example/a.png', 'http://host.example/a.png'],
  ['https://host.example/a.png', 'https://host.example/a.png'],
])('picture at %s', (written, address) => {
  expect(toImageSource(written)).toBe(address);
});
