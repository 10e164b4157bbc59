import { Directory, File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import ReactNativeBlobUtil from 'react-native-blob-util';

import { toPath } from 'App/Platform/shared/toPath';

import { CrashReports } from '../CrashReports';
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

/**
 * The platform has all of it, and gigabytes of courses would fill the learner's cloud. The records of the downloads lie in
 * a folder beside them, so that a restored phone has neither. iOS wants the app's own folders marked, not the one that it
 * has given the app; Android reads it in the app's manifest.
 */
const leaveBackups = async () => {
  if (Platform.OS !== 'ios') return;
  const folders = (await Files.list(Files.documentsFolder)).filter(({ isFolder }) => isFolder);
  await Promise.all(folders.map(({ uri }) => ReactNativeBlobUtil.ios.excludeFromBackupKey(toPath(uri))));
};

/** The module tells the status of a refused download in its error text only. */
const readStatus = (error: unknown) => Number(/HTTP (\d{3})/.exec(String(error))?.[1] ?? 0);

/**
 * Browsers mend an address by themselves. Android's module refuses one that holds what the standard would have encoded,
 * such as brackets or a "%" that begins no code. The host stays: there, brackets have a meaning.
 */
const toStrictAddress = (url: string) => {
  const origin = /^\w+:\/\/[^/?#]*/.exec(url)?.[0] ?? '';
  const rest = url.slice(origin.length).replace(/#.*/s, '');
  return origin + rest.replace(/%(?![\da-fA-F]{2})|[^\w%!$&'()*+,./:;=?@~-]+/gu, encodeURIComponent);
};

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
    let neededBytes = 0;
    const task = File.createDownloadTask(toStrictAddress(url), new File(partUri), {
      headers,
      sessionType: 'background',
      onProgress({ bytesWritten, totalBytes }) {
        neededBytes = Math.max(bytesWritten, totalBytes);
        onProgress?.({ transferred: bytesWritten, total: totalBytes });
      },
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
        leaveBackups().catch(CrashReports.recordError);
        return { status: 200, uri };
      } catch (error) {
        // The module says so in the phone's language only.
        const isDeviceFull = Paths.availableDiskSpace <= neededBytes;
        remove(partUri);
        const status = readStatus(error);
        if (status) return { status, uri };
        throw isWhole || error instanceof CancelledByUserError || isDeviceFull ? error : new ConnectionError(error);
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
