import { afterEach, expect, it, vi } from 'vitest';

import { Files } from 'App/Platform/Files';
import { Pictures } from 'App/Platform/Pictures';
import { cdnMedia, media, withoutScheme } from 'sandbox/media/library';
import { openSignedInStore } from 'sandbox/signedInStore';

import { cacheImages, downloadAssignmentFileRequest } from './actions';
import { learningObjectTaskRows } from './sagas';

afterEach(() => void vi.restoreAllMocks());

it('slides are shrunk ten at a time and only once; stored and broken ones are shown as they are', async () => {
  const { store, ask } = await openSignedInStore(learningObjectTaskRows);
  let [running, most] = [0, 0];
  const edit = vi.spyOn(Pictures, 'edit').mockImplementation(async (address) => {
    if (address.endsWith('broken')) throw new Error('No picture');
    most = Math.max(most, ++running);
    await new Promise((done) => setTimeout(done, 100));
    const uri = `${Files.cacheFolder}/shrunk-${address.split('/').at(-1)}`;
    await Files.writeText(uri, address);
    running--;
    return { uri, width: 1, height: 1 };
  });
  const slides = Array.from({ length: 25 }, (_, index) => `https://cdn.example/${index}`);
  const asTheyAre = ['file:///documents/1.jpg', 'https://cdn.example/broken'];
  const sources = [...slides, ...asTheyAre].map((uri) => ({ uri }));
  const cache = async () => {
    const ready = new Map<string, string>();
    await ask((callbacks) => cacheImages({ sources }, ({ uri, uriResized }) => ready.set(uri, uriResized), callbacks));
    return ready;
  };

  // The learner turns a page while the first pictures are on their way.
  store.dispatch(cacheImages({ sources }, () => undefined));
  await vi.waitFor(() => expect(edit).toHaveBeenCalled(), { interval: 5, timeout: 10_000 });
  const ready = await cache();
  expect(edit).toHaveBeenCalledTimes(26);
  expect(most).toBeLessThanOrEqual(10);
  expect(await Promise.all(slides.map((uri) => Files.readText(ready.get(uri) ?? '')))).toEqual(slides);
  expect(asTheyAre.map((uri) => ready.get(uri))).toEqual(asTheyAre);
  edit.mockClear();
  expect(await cache()).toEqual(ready);
  expect(edit).toHaveBeenCalledOnce();
});

it('files of an assignment download side by side, each once, under safe names and signed only for the CDN', async () => {
  const { store, sandbox, ask } = await openSignedInStore(learningObjectTaskRows);
  const save = (url: string, name: string) =>
    ask<{ uri: string }>((callbacks) => downloadAssignmentFileRequest(withoutScheme(url), name, callbacks));
  const { pdf } = cdnMedia(sandbox);
  const strangers = media(sandbox).poster.replace(sandbox.foreignAddress, sandbox.strangerAddress);
  sandbox.disturb('GET /cdn/media/*', { delayMs: 200 });

  const saved = await Promise.all([save(pdf, 'Essay'), save(strangers, '../../Photo'), save(pdf, 'Essay')]);
  expect(saved.map(({ uri }) => uri.replace(Files.documentsFolder, ''))).toEqual([
    '/AssignmentFiles/Essay.pdf',
    '/AssignmentFiles/Photo.jpg',
    '/AssignmentFiles/Essay.pdf',
  ]);
  expect(sandbox.received('GET /cdn/media/*')).toHaveLength(1);
  expect(sandbox.received('GET /media/*').map(({ url }) => url.search)).toEqual(['']);

  await expect(save(`${pdf}x`, 'Lost')).rejects.toMatchObject({ code: 404 });
  expect(store.getState().loReducer.loadingAssignmentFiles).toEqual([]);
});
