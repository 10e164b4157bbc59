import { expect, test } from 'vitest';

import { toShownHtml } from './shownHtml';

test.each([
  ['List<T>\nMap<K, V>', 'List&lt;T><br />Map&lt;K, V>'],
  ['Vec<u8> or <a> if a<b', 'Vec&lt;u8> or &lt;a> if a&lt;b'],
  ['<script>go()</script> <!-- $& 😀', '&lt;script>go()&lt;/script> &lt;!-- $&amp; 😀'],
  ['?a=1&copy=2', '?a=1&amp;copy=2'],
  ['<a href=/u><mention>@Ann</mention></a> <T><br />', '<a href=/u><mention>@Ann</mention></a> &lt;T><br />'],
])('typed signs stay text: %s', (title, html) => {
  expect(toShownHtml(title)).toBe(html);
});

test('the HTML of the platform’s editor stays as it is', () => {
  const html = '<p>Rinse &amp; <strong>dry</strong>:\n<ul><li><a href="/x?a=1&b=2">see</a> 1 &lt; 2<br></ul>';
  expect(toShownHtml(html)).toBe(html);
});
