import { expect, test, vi } from 'vitest';

import * as DbSelect from 'App/Offline/Database/DbSelect';
import { markAssetOpened } from 'App/Offline/Progress/reports';
import { CrashReports } from 'App/Platform/CrashReports';
import { Files } from 'App/Platform/Files';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { assetsData } from 'sandbox/assets/data';
import { AIKO, listFilesBelow, openDevice, PATIENCE } from 'sandbox/downloads/testDevice';
import { media } from 'sandbox/media/library';

import * as Actions from './actions';
import { DownloadReducerSelectors } from './selectors';

vi.setConfig({ testTimeout: 30_000 });

const VIDEO_ASSET = '1';
const TRACK = 'PUT /share/v1/assets/:id/track';
const ASSET_FILE = 'GET /share/v1/assets/:id/download';

const openAssets = async () => {
  const device = await openDevice();
  const heard: (string | number)[] = [];
  const callbacks = {
    onSuccess: ({ message }: { message: string }) => void heard.push(message),
    onError: ({ code }: { code: number }) => void heard.push(code),
  };
  return {
    ...device,
    heard,
    getSlice: () => DownloadReducerSelectors.getSlice(device.store.getState()),
    fetchAsset: () => device.run(() => Actions.downloadAssetRequest(VIDEO_ASSET, callbacks)),
    removeAsset: () => device.run(() => Actions.removeInformalContent(VIDEO_ASSET, 'The film', callbacks)),
    getListed: () =>
      DbSelect.getAssetsDownloadedByUserId(device.getLearner().originalDomain, device.getLearner().userId),
  };
};

test('an asset is announced when it is on the device, and its file stays while another learner has it', async () => {
  const device = await openAssets();
  await device.fetchAsset();
  const { localPath = '', title } = (await device.getListed())[0] ?? {};
  expect(device.heard).toEqual(['Download is starting...', `${title} has been downloaded successfully`]);
  expect(device.getSlice()).toMatchObject({ assetsDownloaded: [VIDEO_ASSET], downloadProgress: {} });
  expect(localPath).toMatch(/\/assets\/1\/[^/]+\.mp4$/);
  expect((await Files.getFacts(localPath))?.size).toBeGreaterThan(10_000);

  device.signOut();
  await device.signIn(AIKO);
  await device.fetchAsset();
  await device.removeAsset();
  await device.removeAsset();
  expect(device.heard.at(-1)).toBe('The film has been removed from the Offline Content area');
  expect(await device.getListed()).toEqual([]);
  expect(await Files.exists(localPath)).toBe(true);

  device.signOut();
  await device.signIn(device.person.username);
  await device.removeAsset();
  expect(await Files.exists(localPath)).toBe(false);
});

test('a failed asset download tells its caller, a stopped one tells nobody, and none leaves anything', async () => {
  const device = await openAssets();
  const { sandbox } = device;
  sandbox.disturb(ASSET_FILE, { status: 404, times: 1 });
  await device.fetchAsset();
  sandbox.disturb(ASSET_FILE, { until: new Promise(() => undefined), times: 1 });
  const stalled = device.fetchAsset();
  await vi.waitUntil(() => sandbox.received(ASSET_FILE).length === 2, PATIENCE);
  device.store.dispatch(Actions.stopDownloadAssetRequest(VIDEO_ASSET));
  await stalled;

  vi.spyOn(CrashReports, 'recordError').mockReturnValue();
  const write = RecordStorage.write.bind(RecordStorage);
  vi.spyOn(RecordStorage, 'write').mockImplementation((name, rows) =>
    name === 'AssetStatus' ? Promise.reject(new Error('Disk full')) : write(name, rows),
  );
  await device.fetchAsset();

  expect(device.heard).toEqual([
    'Download is starting...',
    404,
    'Download is starting...',
    'Download is starting...',
    -1,
  ]);
  expect((await listFilesBelow('file:///documents')).filter((path) => path.includes('/assets/'))).toEqual([]);
  expect(device.getSlice()).toMatchObject({ assetsDownloaded: [], downloadProgress: {} });
  expect(await device.getListed()).toEqual([]);
});

test('a view made offline is sent once, though the asset is downloaded again and removed before', async () => {
  const device = await openAssets();
  const { sandbox } = device;
  await device.fetchAsset();
  await markAssetOpened(device.getLearner(), VIDEO_ASSET);
  await device.fetchAsset();
  await device.removeAsset();
  expect(await device.getListed()).toEqual([]);

  sandbox.disturb(TRACK, { status: 500, times: 1 });
  for (let runs = 0; runs < 3; runs += 1) await device.sync();
  expect(sandbox.received(TRACK)).toHaveLength(2);
  expect(sandbox.data(assetsData).assets.find(({ id }) => id === 1)?.viewers).toContain(device.person.id);
  expect((await DbSelect.getAssetsStatus()).filter(DbSelect.isOf(device.getLearner()))).toEqual([]);
});

test('files to open and to share have one cache, which ignores the query and keeps nothing that is not whole', async () => {
  const { sandbox, store, run, dialogs, dialogFunctions } = await openDevice();
  const fetchFile = (
    create: typeof Actions.getGenericFileFromUrl | typeof Actions.getGenericTmpFileFromUrl,
    query: string,
  ) =>
    run<{ uri: string }>((callbacks) =>
      create({ sourceUrl: `${media(sandbox).pdf}?${query}`, name: '../hand.book.pdf', ...dialogFunctions, callbacks }),
    );

  sandbox.disturb('GET /media/*', { status: 404, times: 1 });
  expect(await fetchFile(Actions.getGenericFileFromUrl, 'a')).toBeUndefined();

  vi.spyOn(Files, 'getFreeSpace').mockResolvedValueOnce(100);
  expect(await fetchFile(Actions.getGenericTmpFileFromUrl, 'b')).toBeUndefined();
  expect(dialogs).toMatchObject([{ content: expect.stringContaining('not enough free space') }]);

  sandbox.disturb('GET /media/*', { stallAfterBytes: 10, times: 1 });
  const stalled = fetchFile(Actions.getGenericFileFromUrl, 'c');
  await vi.waitUntil(() => sandbox.received('GET /media/*').length === 3, PATIENCE);
  store.dispatch(Actions.getGenericFileFromUrlAbort());
  expect(await stalled).toBeUndefined();

  const first = await fetchFile(Actions.getGenericFileFromUrl, 'd');
  expect(first?.uri).toMatch(/^file:\/\/\/cache\/tmpFileRepository\/[\da-f]{40}\/hand\.book\.pdf$/);
  expect(await Files.readText(first?.uri ?? '')).toMatch(/^%PDF/);
  expect(await fetchFile(Actions.getGenericTmpFileFromUrl, 'e')).toEqual(first);
  expect(sandbox.received('GET /media/*')).toHaveLength(4);
});
