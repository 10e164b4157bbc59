import { strToU8, zipSync } from 'fflate';
import { afterEach, expect, test, vi } from 'vitest';

import { Zip } from '../Zip';
import { Files } from './index';

const folder = `${Files.documentsFolder}/downloaded`;
const listNames = async (uri: string) => (await Files.list(uri)).map(({ name }) => name).toSorted();
const toBase64 = (bytes: Uint8Array) => btoa(String.fromCharCode(...bytes));

afterEach(async () => {
  vi.unstubAllGlobals();
  await Files.remove(Files.documentsFolder);
});

test('moves and copies whole folders over what stood there', async () => {
  await Files.writeText(`${folder}/a/one.txt`, 'one');
  await Files.writeText(`${folder}/a/deep/two.txt`, 'two');
  await Files.writeText(`${folder}/b/old.txt`, 'old');

  await Files.copy(`${folder}/a`, `${folder}/b`);
  expect(await listNames(`${folder}/b`)).toEqual(['deep', 'one.txt']);
  await Files.move(`${folder}/b`, `${folder}/c`);
  expect(await listNames(folder)).toEqual(['a', 'c']);
  expect(await Files.readText(`${folder}/c/deep/two.txt`)).toBe('two');
  expect(await Files.getFacts(`${folder}/c/one.txt`)).toMatchObject({ isFolder: false, size: 3 });
});

test('a refused or broken download leaves the older file', async () => {
  const uri = `${folder}/course.zip`;
  await Files.writeText(uri, 'old');
  const start = (answer: Response) => {
    vi.stubGlobal('fetch', async () => answer);
    return Files.download({ url: 'https://platform.example/course.zip', uri }).result;
  };

  expect((await start(new Response('gone', { status: 404 }))).status).toBe(404);
  const broken = new ReadableStream({ pull: (controller) => controller.error(new Error('connection lost')) });
  await expect(start(new Response(broken))).rejects.toThrow('connection lost');
  expect(await Files.readText(uri)).toBe('old');

  expect((await start(new Response('new'))).status).toBe(200);
  expect(await Files.readText(uri)).toBe('new');
});

test('unpacks archives, but none that reaches out of its folder', async () => {
  const zipUri = `${folder}/package.zip`;
  const pack = (files: Record<string, Uint8Array>) => Files.writeBase64(zipUri, toBase64(zipSync(files)));

  await pack({ 'index.html': strToU8('<p>'), 'media/a.txt': strToU8('a') });
  await Zip.extract(zipUri, `${folder}/package`);
  expect(await Files.readText(`${folder}/package/media/a.txt`)).toBe('a');

  await pack({ '../escaped.txt': strToU8('x') });
  await expect(Zip.extract(zipUri, `${folder}/package`)).rejects.toThrow('points out');
  expect(await Files.exists(`${folder}/escaped.txt`)).toBe(false);
});
