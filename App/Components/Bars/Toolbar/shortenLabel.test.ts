import { expect, test } from 'vitest';

import { shortenLabel } from './shortenLabel';

test('a label gives way to the title beside it', () => {
  expect(shortenLabel('thirteen char', true)).toBe('thirteen char');
  expect(shortenLabel('fourteen chars', true)).toBe('fourteen cha…');
  expect(shortenLabel('fourteen chars', false)).toBe('fourteen chars');
});
