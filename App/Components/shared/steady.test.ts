import { expect, test } from 'vitest';

import { isSameInputs } from './steady';

const row = { title: 'Fire safety', count: 2, source: { uri: 'a' }, onPress: () => 1 };

test.each([
  ['new functions and records of the same content', { ...row, source: { uri: 'a' }, onPress: () => 2 }, true],
  ['another text', { ...row, title: 'First aid' }, false],
  ['another picture', { ...row, source: { uri: 'b' } }, false],
  ['no handler any more', { ...row, onPress: undefined }, false],
  ['one input more', { ...row, badge: 'new' }, false],
  [
    'one input exchanged for another',
    { title: row.title, count: 2, source: row.source, onLongPress: row.onPress },
    false,
  ],
])('%s', (_, other, same) => {
  expect(isSameInputs(row, other)).toBe(same);
});
