import { expect, test } from 'vitest';

import { toWebAddress } from './toWebAddress';

test.each([
  [' example.com/a?b=1#c \n', 'example.com/a?b=1#c'],
  ['example.com:8080/a', 'example.com:8080/a'],
  ['see example.com/a', 'example.com/a'],
  ['Read: https://example.com/a today', 'https://example.com/a'],
  ['FTP://example.com/a', 'FTP://example.com/a'],
  ['javascript:alert(document.cookie)', undefined],
  ['mivora://example.com/a', undefined],
  ['no address', undefined],
  ['', undefined],
])('%j stands for %j', (text, address) => {
  expect(toWebAddress(text)).toBe(address);
});
