import { expect, test } from 'vitest';

import { getMarkName, toBadgeIcon, toBadgeStatus } from './badges';

test.each([
  ['failed', 'Failed', 'error'],
  ['expired', 'Expired', 'error'],
  ['incomplete', 'In progress', 'light'],
  ['private', 'PRIVATE', 'dark'],
  ['any other', 'New', 'success'],
  ['constructor', 'New', 'success'],
])('badge of a content that is "%s"', (word, text, theme) => {
  const badge = toBadgeStatus(word);
  expect([badge.text.toLowerCase(), badge.theme]).toEqual([text.toLowerCase(), theme]);
});

test('a mark is called by its state, and one that has no text by nothing', () => {
  expect(['locked', 'progress', 'success'].map(getMarkName)).toEqual(['Locked', 'In progress', undefined]);
});

test('words without a mark of their own count as done', () => {
  expect(toBadgeIcon('completed')).toEqual({ icon: 'check', theme: 'success' });
  expect(toBadgeIcon('toString')).toEqual({ icon: 'check', theme: 'success' });
});
