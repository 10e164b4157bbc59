import { CancelledByUserError } from '../shared/PlatformErrors';
import { fileTree, openBlob, toTreePath } from '../shared/webFolders';
import type { FileFacts, Files as Contract } from './types';

const getName = (uri: string) => uri.slice(uri.lastIndexOf('/') + 1);

const toBase64 = async (blob: Blob) => {
  const bytes = new Uint8Array(await blob.arrayBuffer());
  let text = '';
  // In pieces: a call takes no more than some ten thousand arguments.
  for (let start = 0; start < bytes.length; start += 8192)
    text += String.fromCharCode(...bytes.subarray(start, start + 8192));
  return btoa(text);
};

const getFacts = async (uri: string): Promise<FileFacts | null> => {
  const file = await fileTree.getFile(toTreePath(uri));
  if (file) return { uri, name: getName(uri), isFolder: false, size: file.size };
  return (await fileTree.list(toTreePath(uri))) ? { uri, name: getName(uri), isFolder: true, size: 0 } : null;
};

const list = async (folderUri: string): Promise<FileFacts[]> => {
  const names = await fileTree.list(toTreePath(folderUri));
  if (!names) throw new Error(`There is no folder ${folderUri}`);
  return Promise.all(
    [...names].map(async ([name, isFolder]) => {
      const uri = `${folderUri}/${name}`;
      return { uri, name, isFolder, size: isFolder ? 0 : (await openBlob(uri)).size };
    }),
  );
};

const copyEntry = async (fromUri: string, toUri: string): Promise<void> => {
  const facts = fromUri.startsWith('file:') ? await getFacts(fromUri) : null;
  if (!facts?.isFolder) return fileTree.putFile(toTreePath(toUri), await openBlob(fromUri));
  await fileTree.makeFolder(toTreePath(toUri));
  for (const { uri, name } of await list(fromUri)) await copyEntry(uri, `${toUri}/${name}`);
};

const copy = async (fromUri: string, toUri: string) => {
  if (fromUri === toUri) return;
  // A folder is replaced, not filled up; a file is replaced by the writing itself.
  if ((await getFacts(toUri))?.isFolder) await fileTree.remove(toTreePath(toUri));
  await copyEntry(fromUri, toUri);
};

const download: Contract['download'] = ({ url, uri, headers, onProgress }) => {
  const controller = new AbortController();
  const run = async () => {
    try {
      const answer = await fetch(url, { headers, signal: controller.signal });
      if (!answer.ok || !answer.body) return { status: answer.status, uri };
      const total = Number(answer.headers.get('Content-Length') ?? -1);
      let transferred = 0;
      const counter = new TransformStream<Uint8Array, Uint8Array>({
        transform(chunk, output) {
          transferred += chunk.length;
          onProgress?.({ transferred, total });
          output.enqueue(chunk);
        },
      });
      const type = answer.headers.get('Content-Type') ?? '';
      const content = await new Response(answer.body.pipeThrough(counter), {
        headers: { 'Content-Type': type },
      }).blob();
      await fileTree.putFile(toTreePath(uri), content);
      return { status: answer.status, uri };
    } catch (error) {
      throw controller.signal.aborted ? new CancelledByUserError('Download') : error;
    }
  };
  return { result: run(), cancel: () => controller.abort() };
};

export const Files: Contract = {
  documentsFolder: 'file:///documents',
  cacheFolder: 'file:///cache',
  exists: async (uri) => (await getFacts(uri)) !== null,
  getFacts,
  list,
  makeFolder: (uri) => fileTree.makeFolder(toTreePath(uri)),
  remove: (uri) => fileTree.remove(toTreePath(uri)),
  async move(fromUri, toUri) {
    if (fromUri === toUri) return;
    await copy(fromUri, toUri);
    await fileTree.remove(toTreePath(fromUri));
  },
  copy,
  readText: async (uri) => (await openBlob(uri)).text(),
  readBase64: async (uri) => toBase64(await openBlob(uri)),
  writeText: (uri, text) => fileTree.putFile(toTreePath(uri), new Blob([text])),
  writeBase64: (uri, base64) =>
    fileTree.putFile(
      toTreePath(uri),
      new Blob([Uint8Array.from(atob(base64), (character) => character.charCodeAt(0))]),
    ),
  async getFreeSpace() {
    const { quota = 0, usage = 0 } = (await globalThis.navigator?.storage?.estimate?.()) ?? {};
    return quota - usage;
  },
  download,
  getViewableUri: async (uri) => (uri.startsWith('file:') ? URL.createObjectURL(await openBlob(uri)) : uri),
};
