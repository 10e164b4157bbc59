import { expect, test } from 'vitest';

import { writtenTexts } from 'sandbox/writtenTexts';

import { parseHtml } from './parseHtml';
import type { HtmlNode } from './parseHtml';
import { toPlainText } from './toPlainText';
import { toShownHtml } from './toShownHtml';

const findLinks = (nodes: readonly HtmlNode[]): (string | undefined)[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string') return [];
    return node.name === 'a' ? [node.attributes.href] : findLinks(node.children);
  });

test.each(Object.entries(writtenTexts))('a text of %s reads as it was written', (_, { written, reads, link }) => {
  expect(toPlainText(written)).toBe(reads);
  expect(findLinks(parseHtml(toShownHtml(written)))).toEqual(link ? [link] : []);
});

test.each([
  ['Vec<u8>, Map<K, V> or <a> if <std::string> is no <address>', undefined],
  ['<script>go()</script> <!-- $& 😀 <?php <https://x.example>', undefined],
  ['<a href=/u><mention>@Ann</mention></a> <T>\nand <B>', '@Ann <T>\nand <B>'],
  ['<b>Bring</b>:\na key', 'Bring:\na key'],
  ['<P>One<BR>Two</P><table><tr><td>a</td><td><p>b</p></td></tr></table>', 'One\nTwo\na\nb'],
  ['<p>a</p><p><br></p><p>b<br></p>', 'a\n\nb'],
  ['&lt;b&gt; is <b>bold</b>', '<b> is bold'],
  [
    'x<sup><span style="top:0">2n+1/2</span></sup>, 1<sup>st</sup>, 2<sup>a</sup>, v<sub>max</sub>',
    'x²ⁿ⁺¹⁄², 1st, 2ᵃ, vmax',
  ],
])('%s', (written, reads = written) => {
  expect(toPlainText(written)).toBe(reads);
});

test.each([
  ['in a row', '\u0301'.repeat(5000)],
  ['as entities', '&#769;'.repeat(5000)],
  ['between tags', `${'\u0301'.repeat(19)}<!----></b>`.repeat(1000)],
  ['as skin colours of an emoji', '\u{1F3FB}\u{E0067}'.repeat(2500)],
])('accents that pile up without end are left out: %s', (_, accents) => {
  for (const written of [`a${accents}`, `<p>a${accents}</p>`]) {
    const shown = toPlainText(written);
    expect(shown).toMatch(/^a[^a]+$/);
    expect(shown.length).toBeLessThan(4000);
  }
  expect(toPlainText('<b>Tiê\u0301\u0323ng</b>\u0301 हिन्दीं')).toBe('Tiê\u0301\u0323ng\u0301 हिन्दीं');
});

test('hostile texts take no longer than their length', () => {
  const started = process.cpuUsage();
  for (const part of ['<p><b>', '<!--', '<a ', '</a', '<o:', '<a b="', '<sup>', '<sup>1</sup>'])
    toPlainText(part.repeat(30_000));
  expect(process.cpuUsage(started).user).toBeLessThan(6_000_000);
});
