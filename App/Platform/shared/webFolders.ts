/// <reference lib="dom.asynciterable" />
import { FacilityUnavailableError } from './PlatformErrors';

/** Files of the page's own, by path: names joined by "/". */
export interface FileTree {
  getFile: (path: string) => Promise<Blob | null>;
  putFile: (path: string, content: Blob) => Promise<void>;
  /** For a source that wants a stream to write to; it closes the stream. */
  writeFile: (path: string, write: (file: WritableStream<Uint8Array>) => Promise<unknown>) => Promise<void>;
  /** Replaces a file at the target. */
  moveFile: (fromPath: string, toPath: string) => Promise<void>;
  /** Names with whether they are folders; `null` when there is no such folder. */
  list: (path: string) => Promise<Map<string, boolean> | null>;
  /** Files of the wanted names in a folder and below, by their paths in it. */
  findFiles: (folder: string, isWanted: (name: string) => boolean) => Promise<Map<string, Blob>>;
  makeFolder: (path: string) => Promise<void>;
  remove: (path: string) => Promise<void>;
}

const split = (path: string) => {
  const names = path.split('/').filter(Boolean);
  return { folders: names.slice(0, -1), name: names.at(-1) ?? '' };
};

const isMissing = (error: unknown) =>
  error instanceof DOMException && (error.name === 'NotFoundError' || error.name === 'TypeMismatchError');

const orNull = async <Result>(promise: Promise<Result>) => {
  try {
    return await promise;
  } catch (error) {
    if (isMissing(error)) return null;
    throw error;
  }
};

const openFolder = async (names: string[], create: boolean) => {
  // Only pages from https or from this machine have files of their own.
  if (!navigator.storage?.getDirectory) throw new FacilityUnavailableError('File storage');
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
};

const findBelow = async (
  folder: FileSystemDirectoryHandle,
  isWanted: (name: string) => boolean,
  path = '',
): Promise<[string, Blob][]> => {
  const searches: Promise<[string, Blob][]>[] = [];
  for await (const [name, entry] of folder.entries()) {
    if (entry.kind === 'directory')
      searches.push(findBelow(entry as FileSystemDirectoryHandle, isWanted, `${path}${name}/`));
    else if (isWanted(name))
      searches.push((entry as FileSystemFileHandle).getFile().then((file) => [[path + name, file]]));
  }
  return (await Promise.all(searches)).flat();
};

/** Not every browser can rename a file. */
type MovableFile = FileSystemFileHandle & {
  move?: (folder: FileSystemDirectoryHandle, name: string) => Promise<void>;
};

const openFile = async (path: string, create: boolean): Promise<MovableFile> => {
  const { folders, name } = split(path);
  return (await openFolder(folders, create)).getFileHandle(name, { create });
};

type Write = Parameters<FileTree['writeFile']>[1];

const collect = async (write: Write): Promise<Blob> => {
  const pieces: Uint8Array<ArrayBuffer>[] = [];
  await write(new WritableStream({ write: (piece) => void pieces.push(new Uint8Array(piece)) }));
  return new Blob(pieces);
};

const WRITER = `onmessage = async ({ data: { path, content } }) => {
  try {
    const names = path.split('/').filter(Boolean);
    let folder = await navigator.storage.getDirectory();
    for (const name of names.slice(0, -1)) folder = await folder.getDirectoryHandle(name, { create: true });
    const file = await (await folder.getFileHandle(names.at(-1), { create: true })).createSyncAccessHandle();
    try {
      await file.truncate(0);
      // A film may be larger than the page's memory.
      for (let at = 0; at < content.size; at += 4e6) file.write(await content.slice(at, at + 4e6).arrayBuffer(), { at });
      await file.flush();
    } finally {
      await file.close();
    }
    postMessage('');
  } catch (error) {
    postMessage(String(error));
  }
};`;

const writeInWorker = async (path: string, content: Blob) => {
  const address = URL.createObjectURL(new Blob([WRITER], { type: 'text/javascript' }));
  const worker = new Worker(address);
  try {
    const problem = await new Promise<string>((resolve) => {
      worker.addEventListener('message', ({ data }) => resolve(data));
      worker.addEventListener('error', ({ message }) => resolve(message || 'The worker has failed'));
      worker.postMessage({ path, content }, []);
    });
    if (problem) throw new Error(problem);
  } finally {
    worker.terminate();
    URL.revokeObjectURL(address);
  }
};

const workerWrites: Pick<FileTree, 'putFile' | 'writeFile'> = {
  putFile: writeInWorker,
  writeFile: async (path, write) => writeInWorker(path, await collect(write)),
};

/** Safari before version 26. */
const writesOnlyInWorkers = () =>
  typeof FileSystemFileHandle === 'function' && !('createWritable' in FileSystemFileHandle.prototype);

/** The old content stays until the stream is closed. */
const fillFile = async (path: string, write: (file: FileSystemWritableFileStream) => Promise<unknown>) => {
  const file = await (await openFile(path, true)).createWritable();
  try {
    await write(file);
  } catch (error) {
    // A file that is still open could not be deleted.
    await file.abort().catch(() => undefined);
    throw error;
  }
};

const createBrowserTree = (): FileTree => ({
  getFile: (path) => orNull(openFile(path, false).then((file) => file.getFile())),
  putFile: (path, content) => fillFile(path, (file) => file.write(content).then(() => file.close())),
  writeFile: fillFile,
  async moveFile(fromPath, toPath) {
    const file = await openFile(fromPath, false);
    const { folders, name } = split(toPath);
    // Such a browser moves nothing onto another file.
    if (writesOnlyInWorkers()) await this.remove(toPath);
    if (file.move) return file.move(await openFolder(folders, true), name);
    await this.putFile(toPath, await file.getFile());
    await this.remove(fromPath);
  },
  list: (path) =>
    orNull(
      openFolder(path.split('/').filter(Boolean), false).then(async (folder) => {
        const names = new Map<string, boolean>();
        for await (const [name, entry] of folder.entries()) names.set(name, entry.kind === 'directory');
        return names;
      }),
    ),
  async findFiles(path, isWanted) {
    const opening = openFolder(path.split('/').filter(Boolean), false);
    return new Map(await orNull(opening.then((folder) => findBelow(folder, isWanted))));
  },
  async makeFolder(path) {
    await openFolder(path.split('/').filter(Boolean), true);
  },
  async remove(path) {
    const { folders, name } = split(path);
    await orNull(openFolder(folders, false).then((folder) => folder.removeEntry(name, { recursive: true })));
  },
  ...(writesOnlyInWorkers() && workerWrites),
});

const clean = (path: string) => path.split('/').filter(Boolean).join('/');

/** For unit tests, which run outside of a browser. */
const createMemoryTree = (): FileTree => {
  const files = new Map<string, Blob>();
  const folders = new Set<string>(['']);
  const makeFolder = async (path: string) => {
    const names = clean(path).split('/');
    names.forEach((_, index) => folders.add(names.slice(0, index + 1).join('/')));
  };
  return {
    getFile: async (path) => files.get(clean(path)) ?? null,
    async putFile(path, content) {
      await makeFolder(split(path).folders.join('/'));
      files.set(clean(path), content);
    },
    async writeFile(path, write) {
      await this.putFile(path, await collect(write));
    },
    async moveFile(fromPath, toPath) {
      const file = files.get(clean(fromPath));
      if (!file) throw new Error(`There is no file ${fromPath}`);
      await this.putFile(toPath, file);
      files.delete(clean(fromPath));
    },
    async list(path) {
      const folder = clean(path);
      if (!folders.has(folder)) return null;
      const start = folder && `${folder}/`;
      const isInside = (entry: string) =>
        entry !== folder && entry.startsWith(start) && !entry.slice(start.length).includes('/');
      return new Map([
        ...[...folders].filter(isInside).map((entry): [string, boolean] => [entry.slice(start.length), true]),
        ...[...files.keys()].filter(isInside).map((entry): [string, boolean] => [entry.slice(start.length), false]),
      ]);
    },
    async findFiles(folder, isWanted) {
      const start = `${clean(folder)}/`;
      const found = [...files].filter(([path]) => path.startsWith(start) && isWanted(split(path).name));
      return new Map(found.map(([path, file]) => [path.slice(start.length), file]));
    },
    makeFolder,
    async remove(path) {
      const target = clean(path);
      for (const entries of [files, folders]) {
        for (const entry of entries.keys())
          if (entry === target || entry.startsWith(`${target}/`)) entries.delete(entry);
      }
    },
  };
};

export const fileTree = typeof document === 'undefined' ? createMemoryTree() : createBrowserTree();

/** An address is percent-encoded, as on phones; a "%" that begins no code stands for itself. */
export const toTreePath = (uri: string): string =>
  uri.replace(/^file:\/\/\//, '').replace(/(?:%[\da-f]{2})+/gi, (codes) => {
    try {
      return decodeURIComponent(codes);
    } catch {
      return codes;
    }
  });

/** Stored files and those that the learner picked, which the browser names "blob:". */
export const openBlob = async (uri: string): Promise<Blob> => {
  if (!uri.startsWith('file:')) return (await fetch(uri)).blob();
  const file = await fileTree.getFile(toTreePath(uri));
  if (!file) throw new Error(`There is no file ${uri}`);
  return file;
};
