import { expect, test } from 'vitest';

import { findByKey } from './findByKey';

const countries = ['Austria', 'Belgium', 'Benin', 'Österreich', 'bulgaria', 'Chad'];

test.each([
  ['b', 0, 1],
  ['B', 1, 2],
  ['b', 2, 4],
  ['b', 4, 1],
  ['ö', 0, 3],
  ['x', 2, undefined],
  [' ', 2, undefined],
  ['Tab', 2, undefined],
  ['Home', 4, 0],
  ['End', 0, 5],
  ['ArrowUp', 0, 0],
  ['ArrowDown', 5, 5],
])('"%s" on choice %i leads to %s', (key, place, target) => {
  expect(findByKey(countries, place, key)).toBe(target);
});
