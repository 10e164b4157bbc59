/*
 * Tests moving and unpacking on real stored files below the documents folder, which is removed
 * whole after each test so that none sees another's files. It counts on `./index` being the web
 * implementation: the spy on `fileTree` has no hold on the native one.
 */
import { strToU8, zipSync } from 'fflate';
import { afterEach, expect, test, vi } from 'vitest';

import { fileTree } from '../shared/webFolders';
import { Zip } from '../Zip';
import { Files } from './index';

const folder = `${Files.documentsFolder}/downloaded`;
/**
 * Sorted, so that the tests do not depend on the order in which a folder lists its entries.
 */
const listNames = async (uri: string) => (await Files.list(uri)).map(({ name }) => name).toSorted();

afterEach(async () => {
  await Files.remove(Files.documentsFolder);
});

test('moves whole folders over what stood there', async () => {
  await Files.writeText(`${folder}/a/one.txt`, 'one');
  await Files.writeText(`${folder}/a/deep/two.txt`, 'two');
  await Files.writeText(`${folder}/b/old.txt`, 'old');

  // `b` already holds `old.txt`, which must be gone afterwards: the move replaces a folder and
  // does not merge into it.
  await Files.move(`${folder}/a`, `${folder}/b`);
  expect([await listNames(folder), await listNames(`${folder}/b`)]).toEqual([['b'], ['deep', 'one.txt']]);
  expect(await Files.readText(`${folder}/b/deep/two.txt`)).toBe('two');
  expect(await Files.getFacts(`${folder}/b/one.txt`)).toMatchObject({ isFolder: false, size: 3 });
});

test('a folder that cannot be moved whole is at rest when its move has failed', async () => {
  for (const name of ['full', 'slow', 'deep/slow']) await Files.writeText(`${folder}/a/${name}`, name);
  // Kept before the spy takes its place; calling `fileTree.moveFile` inside the mock would only
  // call the mock again.
  const { moveFile } = fileTree;
  // `full` fails at once while the others need 20 ms, so a move that gave up at the first failure
  // would still be changing both folders when they are listed.
  vi.spyOn(fileTree, 'moveFile').mockImplementation(async (from, to) => {
    if (from.endsWith('full')) throw new Error('The disk is full');
    await new Promise((done) => setTimeout(done, 20));
    await moveFile.call(fileTree, from, to);
  });

  await expect(Files.move(`${folder}/a`, `${folder}/b`)).rejects.toThrow('The disk is full');
  // Only the failed file is still in `a`. Its `deep` folder stands too, as source folders are
  // removed only after the whole move has succeeded.
  expect([await listNames(`${folder}/a`), await listNames(`${folder}/b`)]).toEqual([
    ['deep', 'full'],
    ['deep', 'slow'],
  ]);
  vi.restoreAllMocks();
});

test('unpacks archives, but none that reaches out of its folder', async () => {
  const zipUri = `${folder}/package.zip`;
  // Zips in memory and lets `Files.move` store the content behind a `blob:` address.
  const pack = (files: Record<string, Uint8Array>) =>
    Files.move(URL.createObjectURL(new Blob([new Uint8Array(zipSync(files))])), zipUri);

  await pack({ 'index.html': strToU8('<p>'), 'media/a.txt': strToU8('a') });
  await Zip.extract(zipUri, `${folder}/package`);
  expect(await Files.readText(`${folder}/package/media/a.txt`)).toBe('a');

  // Seen from `package`, this name leads to `escaped.txt` in the folder above, which is the place
  // checked below.
  await pack({ '../escaped.txt': strToU8('x') });
  await expect(Zip.extract(zipUri, `${folder}/package`)).rejects.toThrow('points out');
  expect(await Files.exists(`${folder}/escaped.txt`)).toBe(false);
});
