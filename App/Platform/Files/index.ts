import { Directory, File, Paths } from 'expo-file-system';

import { CancelledByUserError, ConnectionError } from '../shared/PlatformErrors';
import { createPartUri } from './partFile';
import type { FileFacts, Files as Contract } from './types';

const toFolderUri = ({ uri }: Directory) => uri.replace(/\/$/, '');
const getParent = (uri: string) => new Directory(uri.slice(0, uri.lastIndexOf('/')));

const open = (uri: string) => (Paths.info(uri).isDirectory ? new Directory(uri) : new File(uri));

const toFacts = (entry: File | Directory): FileFacts =>
  entry instanceof Directory
    ? { uri: toFolderUri(entry), name: entry.name, isFolder: true, size: 0 }
    : { uri: entry.uri, name: entry.name, isFolder: false, size: entry.size };

const remove = (uri: string) => {
  const entry = open(uri);
  if (entry.exists) entry.delete();
};

/** Makes the way free for a file or folder of that name. */
const prepareTarget = (uri: string) => {
  getParent(uri).create({ intermediates: true, idempotent: true });
  remove(uri);
};

/** The module tells the status of a refused download in its error text only. */
const readStatus = (error: unknown) => Number(/HTTP (\d{3})/.exec(String(error))?.[1] ?? 0);
const isDeviceFull = (error: unknown) => /ENOSPC|No space left/i.test(String(error));

export const Files: Contract = {
  documentsFolder: toFolderUri(Paths.document),
  cacheFolder: toFolderUri(Paths.cache),
  exists: async (uri) => Paths.info(uri).exists,
  getFacts: async (uri) => (Paths.info(uri).exists ? toFacts(open(uri)) : null),
  list: async (folderUri) => new Directory(folderUri).list().map(toFacts),
  makeFolder: async (uri) => new Directory(uri).create({ intermediates: true, idempotent: true }),
  remove: async (uri) => remove(uri),
  async move(fromUri, toUri) {
    // Making the way free would remove the very thing.
    if (fromUri === toUri) return;
    const source = open(fromUri);
    prepareTarget(toUri);
    await source.move(source instanceof Directory ? new Directory(toUri) : new File(toUri));
  },
  readText: (uri) => new File(uri).text(),
  async writeText(uri, text) {
    getParent(uri).create({ intermediates: true, idempotent: true });
    new File(uri).write(text);
  },
  getFreeSpace: async () => Paths.availableDiskSpace,
  download({ url, uri, headers, onProgress }) {
    const partUri = createPartUri(Files.cacheFolder);
    // Android refuses an address with a blank, which browsers mend by themselves.
    const task = File.createDownloadTask(url.replaceAll(' ', '%20'), new File(partUri), {
      headers,
      sessionType: 'background',
      onProgress: ({ bytesWritten, totalBytes }) => onProgress?.({ transferred: bytesWritten, total: totalBytes }),
    });
    // Android's module may never answer once a download is cancelled.
    const cancellation = new AbortController();
    const cancelled = new Promise<never>((_, reject) => {
      cancellation.signal.addEventListener('abort', () => reject(new CancelledByUserError('Download')));
    });
    const run = async () => {
      prepareTarget(partUri);
      let isWhole = false;
      try {
        await Promise.race([task.downloadAsync(), cancelled]);
        isWhole = true;
        await Files.move(partUri, uri);
        return { status: 200, uri };
      } catch (error) {
        remove(partUri);
        const status = readStatus(error);
        if (status) return { status, uri };
        throw isWhole || error instanceof CancelledByUserError || isDeviceFull(error)
          ? error
          : new ConnectionError(error);
      }
    };
    const cancel = () => {
      cancellation.abort();
      task.cancel();
    };
    return { result: run(), cancel };
  },
  getViewableUri: async (uri) => uri,
};
