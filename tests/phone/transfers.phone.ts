import { afterEach, beforeEach, expect, jest, test } from '@jest/globals';
import { type File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';

import { Files } from 'App/Platform/Files';
import { toFileUri } from 'App/Utils/Device/FileNames';
import { startDownload, startUpload } from 'App/Utils/Device/transfers';
import { getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';

import { nativeModules } from './device/standIns';

interface NativeTask {
  start: (url: string, file: File, options: { headers?: object }) => Promise<unknown>;
  cancel: () => void;
}

/** The package's own stand-in, which keeps files in memory. */
const native: Record<
  `FileSystem${'Download' | 'Upload'}Task`,
  { prototype: NativeTask }
> = require('../../node_modules/expo-file-system/mocks/FileSystem');
const url = 'https://[::1]/Price list [5%] {ü|^"}.pdf?size=[1]&from=%20#page=2';
const folder = toFileUri(Files.documentsFolder, 'AdditionalFiles');
const uri = toFileUri(folder, '../Preis #1 (5%).pdf');

/** The device writes some bytes, and then the transfer ends as `end` says. */
const receive = (end: (file: File) => Promise<unknown>) =>
  jest.spyOn(native.FileSystemDownloadTask.prototype, 'start').mockImplementation((_url, file) => {
    file.write('new');
    return end(file);
  });

const expectOnly = async (text: string) => {
  // What a stopped transfer wrote goes a moment after its caller has heard of the end.
  await new Promise((done) => setTimeout(done));
  expect(await Files.list(folder)).toMatchObject([{ name: 'Preis #1 (5%).pdf' }]);
  expect(await Files.readText(uri)).toBe(text);
  expect(await Files.list(`${Files.cacheFolder}/transfers`)).toEqual([]);
};

beforeEach(() => Files.writeText(uri, 'old'));
afterEach(() => void jest.restoreAllMocks());

test('a whole download takes the place of the older copy', async () => {
  const start = receive(async (file) => file.uri);
  expect(await startDownload({ url, uri }).result).toBe(uri);
  expect(start.mock.calls[0]?.[0]).toBe(
    'https://[::1]/Price%20list%20%5B5%25%5D%20%7B%C3%BC%7C%5E%22%7D.pdf?size=%5B1%5D&from=%20',
  );
  await expectOnly('new');
  // iOS: the client's own folders stay out of the backup, not the one that the system has given it.
  const { excludeFromBackupKey } = nativeModules.ReactNativeBlobUtil;
  expect(excludeFromBackupKey.mock.calls).toEqual(Platform.OS === 'ios' ? [[folder]] : []);
});

test.each([
  ['Unable to download a file: HTTP 404', 404],
  ['Unable to download a file: unexpected end of stream', -2],
  ['Unable to download a file: Auf dem Gerät ist kein Speicherplatz mehr', -1],
])('"%s" is a failure with the code %i, and spoils nothing', async (message, code) => {
  if (code === -1) jest.spyOn(Paths, 'availableDiskSpace', 'get').mockReturnValue(0);
  receive(() => Promise.reject(new Error(message)));
  expect(await startDownload({ url, uri }).result.catch(getErrorStatus)).toBe(code);
  await expectOnly('old');
});

test('a stalled download ends although the device never answers', async () => {
  receive(() => new Promise(() => {}));
  const cancel = jest.spyOn(native.FileSystemDownloadTask.prototype, 'cancel');
  expect(await startDownload({ url, uri, stallMs: 250 }).result.catch(getErrorStatus)).toBe(-2);
  expect(cancel).toHaveBeenCalled();
  await expectOnly('old');
});

test('an upload hands the device the file and its type alone, and tells a refusal from a lost connection', async () => {
  const start = jest.spyOn(native.FileSystemUploadTask.prototype, 'start');
  const send = () => startUpload({ url, uri, mimeType: 'application/pdf' }).result.catch(getErrorStatus);
  expect(await send()).toBeUndefined();
  const [, file, options] = start.mock.calls[0] ?? [];
  expect([file?.uri, options?.headers]).toEqual([uri, { 'Content-Type': 'application/pdf' }]);

  start.mockResolvedValueOnce({ status: 403, body: '' }).mockRejectedValueOnce(new Error('Connection reset'));
  expect([await send(), await send()]).toEqual([403, -2]);
});
