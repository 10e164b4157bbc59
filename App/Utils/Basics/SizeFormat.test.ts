import { expect, it } from 'vitest';

import { bytesToSize } from './SizeFormat';

it.each([
  [Number.NaN, '0 Bytes'],
  [999, '999 Bytes'],
  [1499, '1 KB'],
  [1500, '2 KB'],
  [1_023_500, '1024 KB'],
  [1_024_000, '1 MB'],
  [1_048_576_000, '1 GB'],
  [2048 * 1024 ** 3 * 1000, '2048 TB'],
])('%d bytes are %s', (bytes, text) => {
  expect(bytesToSize(bytes)).toBe(text);
});
