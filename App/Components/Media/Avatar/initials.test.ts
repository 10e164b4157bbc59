import { expect, test } from 'vitest';

import { getInitials } from './initials';

test.each([
  ['Anna', 'Rossi', 'AR'],
  ['anna rossi', '', 'AR'],
  ['', 'Rossi', 'RO'],
  [' Li ', '', 'LI'],
  ['', '', ''],
])('initials of %j and %j', (firstname, lastname, initials) => {
  expect(getInitials(firstname, lastname)).toBe(initials);
});
