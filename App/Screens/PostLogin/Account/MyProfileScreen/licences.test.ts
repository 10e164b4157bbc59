import { readFileSync } from 'node:fs';

import { expect, test } from 'vitest';

import licences from './licences.json';
import { getContents } from './licencesPage';

test('every package of the client is listed; `npm run licences` adds a new one', () => {
  const { dependencies } = JSON.parse(readFileSync('package.json', 'utf8'));
  const listed = new Set(licences.flatMap(({ components }) => components.flatMap(({ names }) => names.split(', '))));
  expect(Object.keys(dependencies).filter((name) => !listed.has(name))).toEqual([]);
});

test('the page shows the addresses in the notices, which stand in angle brackets', () => {
  expect(getContents()).toContain('Sindre Sorhus &lt;sindresorhus@gmail.com&gt;');
});
