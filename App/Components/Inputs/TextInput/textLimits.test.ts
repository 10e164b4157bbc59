import { expect, test } from 'vitest';

import { cutText } from './textLimits';

test('a text is cut to its limit, whole characters only', () => {
  expect(cutText('abcdef', 4)).toBe('abcd');
  expect(cutText('abc😀', 4)).toBe('abc');
});
