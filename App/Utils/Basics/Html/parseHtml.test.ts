import { expect, test } from 'vitest';

import { parseHtml } from './parseHtml';
import type { HtmlNode } from './parseHtml';

/** The tree as text: p(a b(c)). */
const show = (nodes: readonly HtmlNode[]): string =>
  nodes.map((node) => (typeof node === 'string' ? node.trim() : `${node.name}(${show(node.children)})`)).join(' ');

test.each([
  ['a <b>bold</b> word', 'a b(bold) word'],
  ['5 < 7 &amp; &eacute;&#233;&#xe9;&nosuch; &apos;', "5 < 7 & ééé&nosuch; '"],
  ['<p>one<p>two<ul><li>a<li>b<ul><li>c</ul><li>d</ul>', 'p(one) p(two) ul(li(a) li(b ul(li(c))) li(d))'],
  ['<table><tr><td>a<td>b<tr><td>c</table>d', 'table(tr(td(a) td(b)) tr(td(c))) d'],
  ['<b><i>x</b>y</i>z</p>', 'b(i(x)) y z'],
  ['a<script>if (1 < 2) "</p>"</script><!-- <p> -->b<style>c', 'a b'],
  ['<a title="1 > 0" href=x>y</a', 'a(y)'],
  ['x<br/>y<img src="a">z', 'x br() y img() z'],
  ['<constructor title=a>a</constructor><b __proto__=c>b</b>', 'constructor(a) b(b)'],
  ['words <b title="never closed', 'words'],
])('%s', (html, tree) => {
  expect(show(parseHtml(html))).toBe(tree);
});

test('hostile texts take no longer than their length, and nest no deeper than the screen bears', () => {
  const started = process.cpuUsage();
  for (const part of ['<div>', '<a "', '<!--', '<a href="', '<script>', '<p><b>', '&#', '<'])
    parseHtml(part.repeat(50_000));
  expect(process.cpuUsage(started).user).toBeLessThan(3_000_000);
  expect(show(parseHtml(`${'<div>'.repeat(5000)}deep`)).length).toBeLessThan(50_000);
});
