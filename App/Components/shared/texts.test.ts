import { expect, test } from 'vitest';

import { shortenLabel } from '../Bars/Toolbar/shortenLabel';
import { cutText } from '../Inputs/TextInput/textLimits';
import { getInitials } from '../Media/Avatar/initials';

test.each([
  ['Anna', 'Rossi', 'AR'],
  ['anna rossi', '', 'AR'],
  ['', 'Rossi', 'RO'],
  [' Li ', '', 'LI'],
  ['', '', ''],
])('initials of %j and %j', (firstname, lastname, initials) => {
  expect(getInitials(firstname, lastname)).toBe(initials);
});

test('texts are cut to their limit, whole characters only', () => {
  expect(cutText('abcdef', 4)).toBe('abcd');
  expect(cutText('abc😀', 4)).toBe('abc');
  expect(shortenLabel('thirteen char', true)).toBe('thirteen char');
  expect(shortenLabel('fourteen chars', true)).toBe('fourteen cha…');
  expect(shortenLabel('fourteen chars', false)).toBe('fourteen chars');
});
