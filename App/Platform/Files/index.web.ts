/*
 * Keeps files for the browser in `fileTree`, whose paths `toTreePath` derives from the `file:`
 * addresses used by callers. Moves and finished downloads both go through `place`, which clears a
 * folder at the target and then lets `moveEntry` choose the way by the kind of source. A download
 * is written to a part file in the cache first, so the target is touched only once all the content
 * is there.
 */
import { CancelledByUserError } from '../shared/PlatformErrors';
import { fileTree, openBlob, toTreePath } from '../shared/webFolders';
import { createPartUri } from './partFile';
import type { FileFacts, Files as Contract } from './types';
import { receive } from './webRequest';

const getName = (uri: string) => toTreePath(uri.slice(uri.lastIndexOf('/') + 1));
/**
 * The tree lists plain names while addresses are percent-encoded: "a b.txt" becomes "a%20b.txt".
 */
const toChildUri = (folderUri: string, name: string) => `${folderUri}/${encodeURIComponent(name)}`;

/**
 * Looks for a file first and for a folder only when there is none. A `blob:` address that cannot
 * be opened counts as no file instead of failing.
 */
const getFacts = async (uri: string): Promise<FileFacts | null> => {
  const file = await (uri.startsWith('blob:') ? openBlob(uri).catch(() => null) : fileTree.getFile(toTreePath(uri)));
  if (file) return { uri, name: getName(uri), isFolder: false, size: file.size };
  return (await fileTree.list(toTreePath(uri))) ? { uri, name: getName(uri), isFolder: true, size: 0 } : null;
};

const list = async (folderUri: string): Promise<FileFacts[]> => {
  const names = await fileTree.list(toTreePath(folderUri));
  // An empty folder passes, since an empty collection is truthy; only a missing one is a failure.
  if (!names) throw new Error(`There is no folder ${folderUri}`);
  return Promise.all(
    [...names].map(async ([name, isFolder]) => {
      const uri = toChildUri(folderUri, name);
      // The listing tells no sizes, so each file is opened for its own.
      return { uri, name, isFolder, size: isFolder ? 0 : (await openBlob(uri)).size };
    }),
  );
};

/**
 * All at once, as a package can have thousands of files. After a failure, too, it ends with the last of them: the caller
 * would clear up among files that are still on their way.
 */
const moveFolder = async (fromPath: string, toPath: string): Promise<void> => {
  // Made before the entries are read, so that an empty folder arrives as well.
  await fileTree.makeFolder(toPath);
  const moves = await Promise.allSettled(
    [...((await fileTree.list(fromPath)) ?? [])].map(([name, isFolder]) => {
      const paths = [`${fromPath}/${name}`, `${toPath}/${name}`] as const;
      return isFolder ? moveFolder(...paths) : fileTree.moveFile(...paths);
    }),
  );
  // The first failure in listing order, not in time; further ones are dropped.
  const failed = moves.find((move) => move.status === 'rejected');
  if (failed) throw failed.reason;
};

/**
 * Leaves clearing up to the caller: a `blob:` source is only copied, and a moved folder leaves its
 * emptied folders behind.
 */
const moveEntry = async (fromUri: string, toUri: string): Promise<void> => {
  const [fromPath, toPath] = [toTreePath(fromUri), toTreePath(toUri)];
  if (!fromUri.startsWith('file:')) await fileTree.putFile(toPath, await openBlob(fromUri));
  else if ((await getFacts(fromUri))?.isFolder) await moveFolder(fromPath, toPath);
  else await fileTree.moveFile(fromPath, toPath);
};

const place = async (fromUri: string, toUri: string) => {
  // A folder is replaced, not filled up; a file is replaced by the writing itself.
  if ((await getFacts(toUri))?.isFolder) await fileTree.remove(toTreePath(toUri));
  await moveEntry(fromUri, toUri);
};

/**
 * Starts at once; `cancel` only raises the signal, and `run` turns that into the rejection.
 */
const download: Contract['download'] = (request) => {
  const { uri } = request;
  const controller = new AbortController();
  const { signal } = controller;
  const partUri = createPartUri(Files.cacheFolder);
  // Or the browser may clear downloads, and the progress on them, when the disk runs low.
  if (uri.startsWith(Files.documentsFolder)) void globalThis.navigator?.storage?.persist?.().catch(() => undefined);
  const run = async () => {
    try {
      const { status, content } = await receive(request, signal);
      // A refused request has no content, so nothing is written and an older file at the target
      // stays.
      if (!content) return { status, uri };
      await fileTree.putFile(toTreePath(partUri), content);
      // Notices a cancel that came during the writing, before the older file is replaced. Once
      // `place` has begun, a cancel no longer stops it.
      signal.throwIfAborted();
      await place(partUri, uri);
      return { status, uri };
    } catch (error) {
      // A failure of the clearing up is swallowed, or it would hide the error that led here.
      await fileTree.remove(toTreePath(partUri)).catch(() => undefined);
      // Asks the signal and not the error, because `receive` reports an aborted request as a
      // `ConnectionError`.
      throw signal.aborted ? new CancelledByUserError('Download') : error;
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
    // Otherwise the removal at the end would delete the very file that was to be kept.
    if (fromUri === toUri) return;
    await place(fromUri, toUri);
    // A `blob:` address is used up by the move and cannot be opened afterwards.
    if (fromUri.startsWith('blob:')) URL.revokeObjectURL(fromUri);
    else await fileTree.remove(toTreePath(fromUri));
  },
  readText: async (uri) => (await openBlob(uri)).text(),
  writeText: (uri, text) => fileTree.putFile(toTreePath(uri), new Blob([text])),
  async getFreeSpace() {
    // Without an estimate from the browser both numbers are 0, and so is the answer.
    const { quota = 0, usage = 0 } = (await globalThis.navigator?.storage?.estimate?.()) ?? {};
    return quota - usage;
  },
  download,
  // Each call for a stored file makes a new address that holds its content until the caller
  // revokes it, as `useViewableUri` does.
  getViewableUri: async (uri) => (uri.startsWith('file:') ? URL.createObjectURL(await openBlob(uri)) : uri),
};
