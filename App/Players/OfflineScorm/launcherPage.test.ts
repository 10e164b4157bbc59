import { readFileSync } from 'node:fs';

import { expect, test } from 'vitest';

import { Files } from 'App/Platform/Files';

import { bundlePageScript, pageScripts } from '../../../scripts/lib/launcher.mjs';
import { getLauncherUrl } from './launcherPage';
import { readRequest } from './messages';
import { findPackageFile } from './packageFiles';

test.each(Object.keys(pageScripts))('%s is current', { timeout: 30_000 }, async (file) => {
  expect(readFileSync(file, 'utf8') === (await bundlePageScript(file)), 'Run "npm run launcher"').toBe(true);
});

test('no id can add to the launcher’s address', () => {
  const names = { userId: '7', courseId: '12', resourceId: '5', scoId: 'a b&scorm_version=1.3#', version: '1.2' };
  const { searchParams } = new URL(getLauncherUrl('http://127.0.0.1:5000/visit/', names));
  expect([searchParams.get('id_item'), searchParams.getAll('scorm_version')]).toEqual([names.scoId, ['1.2']]);
});

test.each([
  ['Übung 1/100%.html?to=../x#y', '%C3%9Cbung%201/100%25.html?to=../x#y'],
  ['%C3%9Cbung%201/100%25.html', '%C3%9Cbung%201/100%25.html'],
  ['.\\Übung 1\\..\\a%20b.html', 'a%2520b.html'],
  ['Übung 1', undefined],
  ['missing.html', undefined],
  ['../other/index.html', undefined],
  ['..%2Fother/index.html', undefined],
  ['https://example.com/index.html', undefined],
])('the launch address "%s" means %s', async (address, expected) => {
  for (const path of ['own/%C3%9Cbung%201/100%25.html', 'own/a%2520b.html', 'own/other/index.html', 'other/index.html'])
    await Files.writeText(`${Files.documentsFolder}/${path}`, '');
  const file = await findPackageFile(`${Files.documentsFolder}/own`, address);
  expect(file && file.path + file.ending).toBe(expected);
});

test.each([
  [{ request: 'Commit', scoId: '1', cmi: { a: 'b' } }, true],
  [{ request: 'Finish', scoId: '2', cmi: { a: 'b' } }, false],
  [{ request: 'Commit', scoId: '1', cmi: { a: {} } }, false],
  [{ request: 'Commit', scoId: '1', cmi: null }, false],
  [{ request: 'Erase', scoId: '1', cmi: {} }, false],
  [null, false],
])('while chapter 1 runs, the message %j is taken: %s', (message, isTaken) => {
  expect(readRequest(JSON.stringify(message), '1')).toEqual(isTaken ? message : undefined);
});
