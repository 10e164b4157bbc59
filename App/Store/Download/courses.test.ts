import { describe, expect, test, vi } from 'vitest';

import { toStoredUri } from 'App/Offline/Database/DbMappers';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { getPackageFolder, getPackagesFolder, getStagingFolder } from 'App/Offline/Downloads/fileLayout';
import { AppLinks } from 'App/Platform/AppLinks';
import { Connectivity } from 'App/Platform/Connectivity';
import { CrashReports } from 'App/Platform/CrashReports';
import { Files } from 'App/Platform/Files';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { fileTree } from 'App/Platform/shared/webFolders';
import type { ModalDialogParams } from 'App/Utils/Overlays/Overlays.types';
import { archiveWithLink, badArchives } from 'sandbox/downloads/badArchives';
import { downloadsData } from 'sandbox/downloads/data';
import {
  AIKO,
  FILE,
  LAST_PAGE,
  listFilesBelow,
  openDevice,
  PAGE,
  PATIENCE,
  ROAD,
  SCORM_12,
  SCORM_2004,
  SLIDES,
  startProcess,
  MARA,
  VIDEO,
} from 'sandbox/downloads/testDevice';
import { makeGate } from 'sandbox/makeGate';
import { getRecord } from 'sandbox/players/packages';

import { removeOfflineContent } from '../Session/actions';
import * as Actions from './actions';
import { DownloadReducerSelectors } from './selectors';

vi.setConfig({ testTimeout: 30_000 });

const PACKAGE = 'GET /cdn/downloads/:id.zip';
const DESCRIPTOR = 'GET /learn/v1/courses/:id/download';
const NO_URL = { error: true, message: 'The server could not provide the file download URL' };
const ALL = [VIDEO, PAGE, SLIDES, FILE, SCORM_12, SCORM_2004, LAST_PAGE];

type Device = Awaited<ReturnType<typeof openDevice>>;

/** It holds a test as well. */
const [MIXED_COURSE, TEST] = ['15', '15007'];

const toResourceId = (loId: string) => String(5_000_000 + Number(loId));
const getMetadata = async ({ getLearner }: Device, loId: string, type: string) =>
  (await DbSelect.getResourceByKey(getLearner().originalDomain, toResourceId(loId), type))?.metadata;
const readPage = async (device: Device) =>
  Files.readText(toStoredUri((await getMetadata(device, PAGE, 'htmlpage'))?.fileUrl ?? ''));
const untilStaged = ({ getLearner }: Pick<Device, 'getLearner'>) =>
  vi.waitFor(
    async () => expect(await listFilesBelow(getStagingFolder(getLearner().originalDomain))).toEqual([]),
    PATIENCE,
  );

test('a course comes to the device with every kind of object, once its job is done and the learner agrees', async () => {
  const device = await openDevice();
  const { sandbox, person, getLearner } = device;
  sandbox.data(downloadsData).busyPolls = 1;
  Object.assign(getRecord(sandbox.data, person.id, `${SCORM_12}:2`), { 'cmi.core.total_time': '0010:00:00.00' });
  await device.download();

  expect(sandbox.received(DESCRIPTOR)).toHaveLength(2);
  expect(device.dialogs).toMatchObject([
    { content: expect.stringMatching(/entire course \(\d+ [KM]B\)\.\nContinue\? $/) },
  ]);
  expect(device.getEntries()).toEqual({});
  expect(device.getDownloaded()).toEqual(ALL);
  await vi.waitFor(() => expect(device.ends).toEqual([{ hasArrived: true, hasFailed: false, isPartial: false }]));
  expect(sandbox.received(PACKAGE).map(({ headers }) => headers.authorization)).toEqual(ALL.map(() => undefined));

  const video = await getMetadata(device, VIDEO, 'video');
  const file = await getMetadata(device, FILE, 'file');
  const slides = (await getMetadata(device, SLIDES, 'authoring'))?.slides?.map(({ uri }) => uri) ?? [];
  expect(video?.mp4Url).toMatch(/^\/LMSContent\/downloaded\/[^/]+\/courses\/video\/5018001\/film\.mp4$/);
  expect(file?.fileName).toBe('Checklist for the first visit.pdf');
  expect(slides.map((path) => Number.parseInt(path.split('/').at(-1) ?? '', 10))).toEqual([
    1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12,
  ]);
  for (const path of [video?.mp4Url, file?.fileUrl, ...slides])
    expect(await Files.exists(toStoredUri(path ?? 'none'))).toBe(true);
  expect(await readPage(device)).toContain('What goes into the van');

  const scorm = await DbSelect.getTrackingByKey({
    ...getLearner(),
    courseId: ROAD,
    loId: SCORM_12,
  });
  expect(scorm?.tracks.scoItems?.slice(0, 2)).toEqual([
    {
      scoId: '1',
      cmiList: [{ key: 'cmi.core.lesson_status', value: 'not attempted' }],
      originalTotalTime: '0000:00:00.00',
    },
    {
      scoId: '2',
      cmiList: [{ key: 'cmi.core.total_time', value: '0000:00:00.00' }],
      originalTotalTime: '0010:00:00.00',
    },
  ]);
  const { thumbnail = '' } = (await DbSelect.getCourseByKey(getLearner().originalDomain, ROAD)) ?? {};
  expect(await Files.getFacts(thumbnail)).toMatchObject({ name: expect.stringMatching(/^[\da-f]{40}\.\w+$/) });
  await untilStaged(device);
});

test('every entry comes to an end, and the others are fetched all the same', async () => {
  const device = await openDevice();
  const { overrides } = device.sandbox.data(downloadsData);
  vi.spyOn(CrashReports, 'recordError').mockReturnValue();
  const open = vi.spyOn(AppLinks, 'open').mockResolvedValueOnce().mockRejectedValueOnce(new Error('No app'));
  const external = { type: 'tincan', path: null, metadata: { external: { deeplink_download: 'other-app://fetch' } } };
  overrides.set(VIDEO, null);
  overrides.set(PAGE, { resource_id: null });
  overrides.set(SLIDES, { type: 'test' });
  overrides.set(FILE, { path: `${device.sandbox.foreignAddress}/package?name=a.zip` });
  overrides.set(SCORM_12, external).set(SCORM_2004, external);
  await device.download();

  await vi.waitFor(() => expect(device.getDownloaded()).toEqual([SCORM_12, LAST_PAGE]));
  expect(open).toHaveBeenCalledWith('other-app://fetch');
  expect(device.getEntries()).toMatchObject({
    [VIDEO]: NO_URL,
    [PAGE]: NO_URL,
    [SLIDES]: { error: true, message: 'This file type cannot be downloaded.' },
    [FILE]: NO_URL,
    [SCORM_2004]: NO_URL,
  });
  await vi.waitFor(() => expect(device.ends).toEqual([{ hasArrived: true, hasFailed: true, isPartial: true }]));

  device.sandbox.disturb(DESCRIPTOR, { status: 500 });
  await device.download();
  expect(Object.values(device.getEntries())).toMatchObject(ALL.map(() => NO_URL));
});

test('a course is downloaded although the platform lists only what has files', async () => {
  const device = await openDevice();
  device.sandbox.data(downloadsData).overrides.set(TEST, null);
  await device.download(MIXED_COURSE);
  await vi.waitFor(() => expect(device.ends).toEqual([{ hasArrived: true, hasFailed: false, isPartial: true }]));
});

test('a request that is given up takes only its own entries along', async () => {
  const device = await openDevice();
  device.sandbox.disturb(PACKAGE, { stallAfterBytes: 10 });
  await device.request(VIDEO);

  vi.spyOn(Files, 'getFreeSpace').mockResolvedValueOnce(1000);
  await device.request(SLIDES);
  expect(device.dialogs).toMatchObject([{ content: expect.stringContaining('not enough free space') }]);
  expect(Object.keys(device.getEntries())).toEqual([VIDEO]);

  // Another dialog is in the way at first; then the learner cancels.
  const showModalDialog = vi.fn((params: ModalDialogParams) => {
    if (params.type === 'default')
      (showModalDialog.mock.calls.length === 1 ? params.onIgnored : params.buttons[0]?.action)?.();
  });
  await device.request('13', { showModalDialog });
  expect(showModalDialog).toHaveBeenCalledTimes(2);
  expect(device.getEntries('13')).toEqual({});
  expect(Object.keys(device.getEntries())).toEqual([VIDEO]);
});

test('a stop ends a stalled transfer or a waiting object at once, and leaves no mark for the next download', async () => {
  const device = await openDevice();
  const { store, sandbox } = device;
  sandbox.disturb(PACKAGE, { stallAfterBytes: 10, times: 1 });
  await device.request();
  await vi.waitUntil(() => sandbox.received(PACKAGE).length, PATIENCE);
  for (const loId of [SLIDES, VIDEO, 'unknown']) store.dispatch(Actions.stopDownloadLoRequest(loId));
  expect(device.getEntries()).not.toHaveProperty(VIDEO);
  await device.untilDownloaded();
  expect(device.getDownloaded()).toEqual([PAGE, FILE, SCORM_12, SCORM_2004, LAST_PAGE]);
  expect(DownloadReducerSelectors.getSlice(store.getState()).courseLosStatus).toEqual({ [ROAD]: {} });

  await device.download(VIDEO);
  expect(device.getDownloaded()).toContain(VIDEO);
  await untilStaged(device);
});

test('whoever removes a course during its download is not told that it is there', async () => {
  const device = await openDevice();
  const { store, sandbox } = device;
  sandbox.disturb(PACKAGE, { stallAfterBytes: 10, when: ({ params }) => params.id === PAGE });
  await device.request();
  await vi.waitUntil(() => sandbox.received(PACKAGE).length > 1, PATIENCE);
  store.dispatch(removeOfflineContent(ROAD));
  await vi.waitFor(() => expect(device.ends).toEqual([{ hasArrived: false, hasFailed: false, isPartial: false }]));
});

test('a lost connection delays a download, and a stop ends it meanwhile', async () => {
  const device = await openDevice();
  const { store, sandbox } = device;
  let isConnected = false;
  vi.spyOn(Connectivity, 'canReach').mockImplementation(async () => isConnected);
  sandbox.disturb(PACKAGE, { cutAfterBytes: 100, when: () => !isConnected });
  await device.request();
  await vi.waitUntil(() => sandbox.received(PACKAGE).length, PATIENCE);
  await vi.waitUntil(() => vi.mocked(Connectivity.canReach).mock.calls.length, PATIENCE);
  store.dispatch(Actions.stopDownloadLoRequest(VIDEO));
  await vi.waitUntil(() => sandbox.received(PACKAGE).length === 2, PATIENCE);
  isConnected = true;
  await device.untilDownloaded();
  expect(device.getEntries()).toEqual({});
  expect(device.getDownloaded()).toEqual(ALL.filter((loId) => loId !== VIDEO));
});

test('a logout ends the queue, and the next learner gets nothing of it', async () => {
  const device = await openDevice();
  const { sandbox } = device;
  const { isOpen: until, open: answer } = makeGate();
  sandbox.disturb(PACKAGE, { until });
  await device.request();
  await vi.waitUntil(() => sandbox.received(PACKAGE).length, PATIENCE);
  device.signOut();
  await device.signIn(AIKO);
  answer();
  await device.download(PAGE);

  expect(sandbox.received(PACKAGE).map(({ params }) => params.id)).toEqual([VIDEO, PAGE]);
  expect(device.getDownloaded()).toEqual([PAGE]);
  await vi.waitFor(() => expect(device.ends).toHaveLength(1));
  const { originalDomain } = device.getLearner();
  expect((await DbSelect.getTrackings()).filter((row) => row.originalDomain === originalDomain)).toHaveLength(1);
});

const fillDisk = (method: 'writeFile' | 'moveFile', afterCalls: number) => {
  const original = fileTree[method].bind(fileTree) as (...inputs: unknown[]) => Promise<void>;
  const spy = vi
    .spyOn(fileTree, method)
    .mockImplementation((...inputs: unknown[]) =>
      spy.mock.calls.length === afterCalls + 1 ? Promise.reject(new Error('Disk full')) : original(...inputs),
    );
};

describe('the older copy still plays, and nothing lies elsewhere, after', () => {
  const troubles: Record<string, (device: Device) => unknown> = {
    ...Object.fromEntries(
      Object.entries(badArchives).map(([name, bytes]) => [
        `a bad zip: ${name}`,
        ({ sandbox }: Device) => sandbox.data(downloadsData).archives.set(PAGE, bytes),
      ]),
    ),
    'a 404': ({ sandbox }) => sandbox.disturb(PACKAGE, { status: 404 }),
    'a transfer that breaks off, and is then refused': ({ sandbox }) => {
      sandbox.disturb(PACKAGE, { status: 404 });
      sandbox.disturb(PACKAGE, { cutAfterBytes: 100, times: 1 });
    },
    'a full disk while unpacking': () => fillDisk('writeFile', 0),
    // The zip file and the older copy have moved by then.
    'a failure while the two change places': () => fillDisk('moveFile', 2),
  };

  test.each(Object.keys(troubles))('%s', async (name) => {
    const device = await openDevice();
    await device.download(PAGE);
    await vi.waitUntil(
      async () => (await DbSelect.getCourseByKey(device.getLearner().originalDomain, ROAD))?.thumbnail,
      PATIENCE,
    );
    const files = await listFilesBelow('file:///');
    vi.spyOn(CrashReports, 'recordError').mockReturnValue();
    troubles[name]?.(device);
    await device.download(PAGE);

    expect(device.getEntries()).toMatchObject({ [PAGE]: NO_URL });
    expect(await readPage(device)).toContain('What goes into the van');
    expect(await listFilesBelow('file:///')).toEqual(files);
  });
});

test('the next start brings the older copy back when the process has ended between the two', async () => {
  const device = await openDevice();
  await device.download(PAGE);
  const { originalDomain } = device.getLearner();
  const stage = `${getStagingFolder(originalDomain)}/left-behind`;
  await Files.writeText(`${stage}/new/index.html`, 'The newer page');
  await Files.move(
    getPackageFolder(originalDomain, 'htmlpage', toResourceId(PAGE)),
    `${stage}/old/htmlpage/${toResourceId(PAGE)}`,
  );
  device.end();

  const next = startProcess(device.sandbox);
  await next.signIn(MARA);
  await next.run(() => Actions.addLosDownloadAfterLogin([PAGE]));
  next.end();
  expect(await readPage(device)).toContain('What goes into the van');
  expect(await Files.exists(stage)).toBe(false);
});

test('a link in a zip is left out, and a resource id cannot lead out of its folder', async () => {
  const device = await openDevice();
  const { archives, overrides } = device.sandbox.data(downloadsData);
  archives.set(PAGE, archiveWithLink);
  overrides.set(PAGE, { resource_id: '../../../secrets' });
  await device.download(PAGE);
  expect(await listFilesBelow(getPackageFolder(device.getLearner().originalDomain, 'htmlpage', 'secrets'))).toEqual([
    'index.html',
  ]);
});

test('an object whose rows cannot all be written does not count as downloaded, and leaves no files for good', async () => {
  const device = await openDevice();
  await device.download(FILE);
  vi.spyOn(CrashReports, 'recordError').mockReturnValue();
  const write = RecordStorage.write.bind(RecordStorage);
  const disk = vi
    .spyOn(RecordStorage, 'write')
    .mockImplementation((name, rows) =>
      name === 'Tracking' ? Promise.reject(new Error('Disk full')) : write(name, rows),
    );
  await device.download(PAGE);
  const { originalDomain, userId } = device.getLearner();
  expect(device.getEntries()).toMatchObject({ [PAGE]: NO_URL });
  expect(await DbSelect.getCourseMetadataDownloaded(originalDomain, userId)).toEqual([FILE]);

  disk.mockRestore();
  await device.run(() => Actions.addLosDownloadAfterLogin([FILE]));
  expect(await listFilesBelow(getPackagesFolder(originalDomain))).toEqual([
    expect.stringContaining(`file/${toResourceId(FILE)}/`),
  ]);
});
