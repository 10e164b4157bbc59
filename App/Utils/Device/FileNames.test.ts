import { expect, test } from 'vitest';

import { Files } from 'App/Platform/Files';

import { toDomainName, toFileUri, toSafeName } from './FileNames';

test.each([
  ['Prüfung #2 (100%).pdf', 'Prüfung #2 (100%).pdf'],
  ['Price%20list.pdf', 'Price list.pdf'],
  ['../../mmkv/db', 'db'],
  ['..\\..\\db', 'db'],
  ['%2e%2e%2fdb', 'db'],
  ['a\u0000b\n\ud800.txt', 'ab.txt'],
  ['.\u0000.', 'attachment'],
  ['folder/', 'attachment'],
  ['', 'attachment'],
  [`${'語'.repeat(200)}.docx`, `${'語'.repeat(78)}.docx`],
])('%j is saved as %j', (text, name) => {
  expect(toSafeName(text)).toBe(name);
});

test('platforms that differ in port or path keep apart, with or without a scheme', () => {
  const names = ['a.example', 'a.example:81', 'a.example/81', 'a.example_2f_81', 'b.example/81'].map(toDomainName);
  expect(new Set(names.map(toSafeName)).size).toBe(names.length);
  expect(toDomainName('https://a.example/81/')).toBe(names[2]);
});

test.each(['50% #1?.pdf', '%252e%252e%252fdb'])(
  'a file called %j lies in its folder and is found again',
  async (name) => {
    const folder = toFileUri(Files.cacheFolder, '..', name);
    const uri = toFileUri(folder, name);
    await Files.writeText(uri, 'text');
    expect(await Files.list(folder)).toMatchObject([{ uri, name: toSafeName(name) }]);
    expect(uri).toMatch(/^file:\/\/\/cache\/attachment\/[^/#?]+\/[^/#?]+$/);
  },
);
