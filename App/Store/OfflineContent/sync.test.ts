import { expect, onTestFinished, test, vi } from 'vitest';

import type { RawTrackingItem } from 'App/Mappers/Download/answer';
import { eventBus, SYNCHRONISATION } from 'App/Navigation/EventBus';
import { setResourceTracking } from 'App/Offline/Database/DbInsert';
import type { StoredRow } from 'App/Offline/Database/DbRecords.types';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { changeRows } from 'App/Offline/Database/DbStore';
import { getPackagesFolder } from 'App/Offline/Downloads/fileLayout';
import { adoptEarlierProgress } from 'App/Offline/Progress/earlierProgress';
import { keepSession } from 'App/Offline/Progress/sessions';
import { CrashReports } from 'App/Platform/CrashReports';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { expireAccessTokens } from 'sandbox/account/data';
import { findEnrolment } from 'sandbox/courses/data';
import { forTheRoad } from 'sandbox/courses/outlines';
import { findObject, setObjectStatus } from 'sandbox/courses/progress';
import { downloadsData, getLedgerEntry } from 'sandbox/downloads/data';
import { findBookmark } from 'sandbox/downloads/ledger';
import { reviseCourse } from 'sandbox/downloads/revisions';
import {
  AIKO,
  FILE,
  LAST_PAGE,
  listFilesBelow,
  MARA,
  openDevice,
  PAGE,
  PATIENCE,
  ROAD,
  SCORM_12,
  SCORM_2004,
  SLIDES,
  VIDEO,
} from 'sandbox/downloads/testDevice';
import { makeGate } from 'sandbox/makeGate';
import { playersData } from 'sandbox/players/data';
import { getRecord } from 'sandbox/players/packages';

import { unenrollToCourse } from '../Course/actions';
import { UPDATE_LOS_COMPLETED } from '../Download/actions';
import { getOfflineContent, removeOfflineContent } from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';

vi.setConfig({ testTimeout: 60_000 });

const TRACK = 'POST /course/v1/courses/:id/los/track/batch';
const SESSIONS = 'POST /course/v1/courses/:id/los/sessiontime/batch';
const READ_BACK = 'PUT /learn/v1/courses/:id/trackings';
const MINUTE = 60_000;
const done = { trackStatus: 'completed' };

const openRoad = async (...ids: string[]) => {
  const device = await openDevice();
  const { sandbox, person, getLearner } = device;
  const atPlatform = { data: sandbox.data, person };
  for (const id of ids) await device.download(id);
  return {
    ...device,
    atPlatform,
    getPlatformStatus: (loId: string) => findObject(atPlatform, loId).status,
    getLedger: (loId: string) => getLedgerEntry(sandbox.data, person.id, loId),
    getSent: () => sandbox.received<{ items: RawTrackingItem[] }>(TRACK).map(({ body }) => body.items),
    getEntry: async (id: string) => (await device.getStatusRow())?.tree.find(({ loId }) => loId === id),
    getTrackings: async () => (await DbSelect.getTrackings()).filter(DbSelect.isOf(getLearner())),
    commit: (scoId: string, trackStatus: string, addedMs: number, cmi: object = {}) =>
      device.report(scoId, { trackStatus, scoId, addedMs, cmis: { [scoId.slice(-1)]: cmi } }),
    /** Holds the platform's answers back until the returned function is called. */
    hold(endpoint: typeof TRACK | typeof READ_BACK | 'GET /cdn/downloads/:id.zip', status?: number) {
      const { isOpen: until, open } = makeGate();
      const before = sandbox.received(endpoint).length;
      sandbox.disturb(endpoint, { until, status, times: 1 });
      return { arrived: () => vi.waitUntil(() => sandbox.received(endpoint).length > before, PATIENCE), answer: open };
    },
    async getList() {
      await device.run(getOfflineContent);
      return SessionReducerSelectors.getOfflineContent(device.store.getState());
    },
  };
};

test('reports complete and unlock on the device, and the platform gets all of it once', async () => {
  const device = await openRoad(ROAD);
  const { sandbox, person, report, commit, getEntry } = device;
  await Promise.all([
    report(VIDEO, { ...done, bookmark: 17 }),
    report(VIDEO, { trackStatus: 'in_progress', bookmark: 0 }),
    report(SLIDES, { ...done, bookmark: 11 }),
    report(PAGE, done),
    report(FILE, done),
    commit(`${SCORM_12}:1`, 'completed', 26 * 60 * MINUTE, {
      'cmi.core.score.raw': 90,
      'cmi.core.total_time': '99:00:00',
    }),
    commit(`${SCORM_12}:2`, 'completed', 0),
  ]);
  expect(await getEntry(VIDEO)).toMatchObject({ status: 'completed' });
  expect(await getEntry(SCORM_12)).toMatchObject({ status: 'in_progress' });
  expect(await getEntry(LAST_PAGE)).toMatchObject({ locked: true });
  await commit(`${SCORM_12}:3`, 'completed', 0);
  await commit(`${SCORM_2004}:1`, 'completed', 90_500);
  expect(await getEntry(LAST_PAGE)).toMatchObject({ locked: false });
  await report(LAST_PAGE, done);
  expect(await device.getList()).toMatchObject([{ name: 'Service on the road', status: 'completed' }]);

  const onSent = vi.fn();
  onTestFinished(eventBus.addListener(SYNCHRONISATION, onSent).remove);
  await device.tick();
  await device.sync();
  const [items = [], ...later] = device.getSent();
  expect(later).toEqual([]);
  expect(onSent).toHaveBeenCalledTimes(1);
  expect(Object.fromEntries(items.map(({ lo_id, tracking }) => [lo_id, tracking]))).toMatchObject({
    [VIDEO]: { bookmark: 17, complete: true },
    [FILE]: { complete: true },
    [`${SCORM_12}:1`]: { cmi: { 'cmi.core.session_time': '26:00:00.00', 'cmi.core.total_time': '0000:00:00.00' } },
    [`${SCORM_2004}:1`]: { cmi: { 'cmi.session_time': 'PT0H1M30.5S', 'cmi.total_time': 'PT0H0M0S' } },
  });
  expect(findObject(device.atPlatform, VIDEO).enrolment.item.status).toBe('completed');
  expect(getRecord(sandbox.data, person.id, `${SCORM_12}:1`)).toMatchObject({ 'cmi.core.score.raw': '90' });
});

const withoutNew = (stored: StoredRow<'Tracking'>) => {
  const { courseId: _course, loId: _lo, scormVersion: _version, reports: _reports, ...row } = stored;
  return { ...row, primaryKey: `${row.originalDomain}/${row.resourceId}/${row.type}/${row.userId}` };
};

test('progress that an earlier build has kept by its files still reaches the platform', async () => {
  const device = await openRoad();
  // The platform has two words for a page.
  const outline = forTheRoad.map((object) => (object.type === 'htmlpage' ? { ...object, type: 'html' } : object));
  reviseCourse(device.sandbox.data, ROAD, outline);
  device.sandbox.data(downloadsData).overrides.set(PAGE, { type: 'htmlpage' });
  for (const loId of [VIDEO, PAGE, SCORM_12]) await device.download(loId);
  for (const loId of [VIDEO, PAGE]) await device.report(loId, done);
  await device.commit(`${SCORM_12}:1`, 'completed', MINUTE);
  await changeRows('Tracking', (rows) => rows.map((row) => withoutNew(row) as typeof row));

  await adoptEarlierProgress();
  const { originalDomain, userId } = device.getLearner();
  expect(await DbSelect.getCourseMetadataDownloaded(originalDomain, userId)).toEqual([VIDEO, PAGE, SCORM_12]);
  // What is played on top of it takes nothing of it away.
  await device.commit(`${SCORM_12}:2`, 'completed', MINUTE);
  await device.sync();
  const sent = Object.fromEntries(
    device
      .getSent()
      .flat()
      .map(({ lo_id, tracking }) => [lo_id, tracking]),
  );
  expect(sent).toMatchObject({
    [VIDEO]: { complete: true },
    [PAGE]: { complete: true },
    [`${SCORM_12}:1`]: { cmi: { 'cmi.core.session_time': '00:01:00.00' } },
    [`${SCORM_12}:2`]: { cmi: { 'cmi.core.session_time': '00:01:00.00' } },
  });
});

test('what was finished elsewhere meanwhile stays finished, and gets the time that was spent on this device', async () => {
  const device = await openRoad(SCORM_12, VIDEO);
  const [played, both, elsewhere] = [1, 2, 3].map((chapter) => `${SCORM_12}:${chapter}`) as [string, string, string];
  await device.commit(played, 'completed', MINUTE, { 'cmi.core.lesson_status': 'completed' });
  await device.commit(both, 'in_progress', MINUTE, { 'cmi.core.lesson_status': 'incomplete' });
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 5 });
  const getAtDesk = (loId: string) => getRecord(device.sandbox.data, device.person.id, loId);
  for (const loId of [both, elsewhere]) {
    Object.assign(getAtDesk(loId), { 'cmi.core.lesson_status': 'passed', 'cmi.core.total_time': '0000:10:00.00' });
    setObjectStatus(device.atPlatform, loId, 'completed');
  }
  setObjectStatus(device.atPlatform, VIDEO, 'completed');

  // The course's page tells that they are finished, and not how.
  await device.openCourse();
  // As long as the device cannot learn of that, it sends only what is finished on it.
  const cure = device.sandbox.disturb(READ_BACK, { status: 502 });
  await device.sync();
  cure();
  await device.sync();
  expect(device.getSent().map((items) => items.map(({ lo_id, tracking }) => [lo_id, tracking.complete]))).toEqual([
    [[played, true]],
    [
      [both, true],
      [VIDEO, true],
    ],
  ]);
  expect([both, elsewhere].map(getAtDesk)).toMatchObject([
    { 'cmi.core.lesson_status': 'passed', 'cmi.core.total_time': '0000:11:00.00' },
    { 'cmi.core.lesson_status': 'passed', 'cmi.core.total_time': '0000:10:00.00' },
  ]);
  expect(await device.getEntry(elsewhere)).toMatchObject({ status: 'completed' });
});

test('a film goes on where she has stopped elsewhere, and slides that she reads again where she has stopped here', async () => {
  const device = await openRoad(VIDEO, SLIDES);
  await device.report(SLIDES, { ...done, bookmark: 11 });
  await device.sync();
  await device.report(SLIDES, { trackStatus: 'in_progress', bookmark: 3 });
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 5 });
  device.sandbox.data(playersData).bookmarks.set(`${device.person.id}/${VIDEO}`, 9);
  await device.sync();
  expect([VIDEO, SLIDES].map((loId) => findBookmark(device.atPlatform, loId))).toEqual([9, 3]);
});

test('whoever turns back in a film or in slides stays there, although the platform has heard of the further place', async () => {
  const device = await openRoad(VIDEO, SLIDES);
  for (const loId of [VIDEO, SLIDES]) await device.report(loId, { trackStatus: 'in_progress', bookmark: 9 });
  const { arrived, answer } = device.hold(TRACK);
  const upload = device.sync();
  await arrived();
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 2 });
  answer();
  await upload;
  await device.report(SLIDES, { trackStatus: 'in_progress', bookmark: 3 });
  await device.sync();
  expect([VIDEO, SLIDES].map((loId) => findBookmark(device.atPlatform, loId))).toEqual([2, 3]);

  // With a connection the player tells the platform too, which has the further place when the connection is lost.
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 9 });
  device.sandbox.data(playersData).bookmarks.set(`${device.person.id}/${VIDEO}`, 9);
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 4 });
  await device.sync();
  expect(findBookmark(device.atPlatform, VIDEO)).toBe(4);
});

test('a lesson that was played at the desk goes on from there offline, and keeps its result whatever the device has heard', async () => {
  const device = await openRoad(SCORM_12);
  const [begun, passed] = [`${SCORM_12}:1`, `${SCORM_12}:2`] as const;
  const getAtDesk = (loId: string) => getRecord(device.sandbox.data, device.person.id, loId);
  Object.assign(getAtDesk(begun), { 'cmi.core.lesson_status': 'incomplete', 'cmi.core.lesson_location': 'page 7' });
  setObjectStatus(device.atPlatform, begun, 'in_progress');
  await device.openCourse();
  await vi.waitFor(async () => expect(JSON.stringify(await device.getTrackings())).toContain('page 7'), PATIENCE);

  Object.assign(getAtDesk(passed), { 'cmi.core.lesson_status': 'passed' });
  setObjectStatus(device.atPlatform, passed, 'completed');
  const { arrived, answer } = device.hold(READ_BACK, 502);
  await device.openCourse();
  await arrived();
  answer();
  await device.commit(passed, 'in_progress', MINUTE, { 'cmi.core.lesson_status': 'incomplete' });
  device.sandbox.disturb(READ_BACK, { status: 502, times: 1 });
  await device.sync();
  await device.sync();
  expect(getAtDesk(passed)).toMatchObject({ 'cmi.core.lesson_status': 'passed' });
  expect(device.getLedger(passed).scormMs).toBe(MINUTE);
});

test('whoever opens a passed lesson again keeps her result, and goes on from where she has stopped', async () => {
  const device = await openRoad(SCORM_12);
  const chapter = `${SCORM_12}:1`;
  const atPlatform = getRecord(device.sandbox.data, device.person.id, chapter);
  const result = { 'cmi.core.lesson_status': 'passed', 'cmi.core.score.raw': '80' };
  // All right so far.
  const begun = { 'cmi.core.lesson_status': 'incomplete', 'cmi.core.score.raw': '100' };
  await device.commit(chapter, 'completed', MINUTE, result);
  await device.commit(chapter, 'in_progress', MINUTE, { ...begun, 'cmi.suspend_data': 'page 2' });
  // What was passed here waits for nothing.
  device.sandbox.disturb(READ_BACK, { status: 502, times: 1 });
  await device.sync();
  expect(atPlatform).toMatchObject({ ...result, 'cmi.suspend_data': 'page 2' });

  const atDesk = { ...result, 'cmi.core.score.raw': '95' };
  Object.assign(atPlatform, atDesk);
  await device.commit(chapter, 'in_progress', MINUTE, { ...begun, 'cmi.suspend_data': 'page 3' });
  await device.sync();
  expect(atPlatform).toMatchObject({ ...atDesk, 'cmi.suspend_data': 'page 3' });
  expect(device.getLedger(chapter).scormMs).toBe(3 * MINUTE);
});

test('a test that is passed in a repeat counts, and so does its first result, although the chapter is open again', async () => {
  const device = await openRoad(SCORM_2004, SCORM_12);
  const [repeated, read] = [`${SCORM_2004}:1`, `${SCORM_12}:1`] as const;
  const getAtPlatform = (loId: string) => getRecord(device.sandbox.data, device.person.id, loId);
  const finished = { 'cmi.completion_status': 'completed', 'cmi.progress_measure': '1' };
  const begun = { 'cmi.completion_status': 'incomplete', 'cmi.progress_measure': '0.1' };
  const passed = { 'cmi.success_status': 'passed', 'cmi.score.raw': '90' };
  const failed = { 'cmi.core.lesson_status': 'failed', 'cmi.core.score.raw': '40' };
  await device.commit(repeated, 'completed', MINUTE, {
    ...finished,
    'cmi.success_status': 'failed',
    'cmi.score.raw': '40',
  });
  await device.commit(repeated, 'in_progress', MINUTE, { ...begun, ...passed });
  await device.commit(read, 'completed', MINUTE, { 'cmi.core.lesson_status': 'completed' });
  await device.commit(read, 'in_progress', MINUTE, {
    'cmi.core.lesson_status': 'incomplete',
    'cmi.core.score.raw': '10',
  });
  await device.commit(read, 'in_progress', MINUTE, failed);
  await device.sync();
  expect([repeated, read].map(getAtPlatform)).toMatchObject([{ ...finished, ...passed }, failed]);

  await device.commit(repeated, 'not_started', MINUTE, { 'cmi.completion_status': 'unknown' });
  expect(await device.getEntry(repeated)).toMatchObject({ status: 'completed' });
});

test('what the platform refuses holds up nothing else, and is sent again an hour later, with a new report or sign-in', async () => {
  const device = await openRoad(ROAD);
  const { refused } = device.sandbox.data(downloadsData);
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const chapters = [1, 2, 3].map((chapter) => `${SCORM_12}:${chapter}`);
  const [first = '', second = ''] = chapters;
  for (const chapter of chapters) await device.commit(chapter, 'completed', MINUTE);
  for (const loId of [VIDEO, PAGE, SLIDES]) await device.report(loId, { ...done, bookmark: 7 });
  for (const loId of [second, PAGE]) refused.add(loId);

  await device.tick();
  expect([first, second, VIDEO, PAGE, SLIDES].map(device.getPlatformStatus)).toEqual([
    'completed',
    'not_started',
    'completed',
    'not_started',
    'completed',
  ]);
  const countSent = async (step: () => Promise<unknown>) => {
    const before = device.getSent().length;
    await step();
    return device.getSent().slice(before).flat().length;
  };
  expect(await countSent(device.tick)).toBe(0);
  await device.report(PAGE, done);
  expect(await countSent(device.tick)).toBe(1);
  vi.setSystemTime(Date.now() + 61 * MINUTE);
  await device.signIn(MARA);
  expect(await countSent(device.tick)).toBeGreaterThan(1);
  refused.clear();
  await device.sync();
  expect([second, PAGE].map(device.getPlatformStatus)).toEqual(['completed', 'completed']);
  expect(device.getLedger(first).scormMs).toBe(MINUTE);
  expect(await countSent(device.sync)).toBe(0);
});

test('a clock that is set back during a lesson makes nothing that the platform refuses', async () => {
  const device = await openRoad(VIDEO);
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 0, 5, 12) });
  onTestFinished(() => void vi.useRealTimers());
  const { isOpen: closed, open: close } = makeGate();
  const session = keepSession({ ...device.getLearner(), courseId: ROAD }, VIDEO, closed);
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 3 });
  vi.setSystemTime(Date.UTC(2026, 0, 5, 11));
  await device.report(VIDEO, done);
  close();
  await session;
  await device.sync();
  expect(device.getPlatformStatus(VIDEO)).toBe('completed');
  expect([...device.getLedger(VIDEO).sessions]).toEqual(['2026-01-05 11:00:00 2026-01-05 11:00:00']);
});

test('what is played during an upload goes with the next one, and requests during a run make one more run', async () => {
  const device = await openRoad(SCORM_12);
  const chapter = `${SCORM_12}:1`;
  await device.commit(chapter, 'in_progress', 10 * MINUTE);
  const upload = device.hold(TRACK);
  const runs = [device.sync()];
  await upload.arrived();
  await device.commit(chapter, 'completed', 3 * MINUTE);
  runs.push(device.tick(), device.sync(), device.sync());
  upload.answer();
  await Promise.all(runs);

  expect(device.getSent().map(([item]) => item?.tracking.cmi)).toMatchObject([
    { 'cmi.core.session_time': '00:10:00.00' },
    { 'cmi.core.session_time': '00:03:00.00', 'cmi.core.total_time': '00:10:00.00' },
  ]);
  expect(device.sandbox.received(READ_BACK)).toHaveLength(4);
  expect(device.getLedger(chapter).scormMs).toBe(13 * MINUTE);
  expect(device.getPlatformStatus(chapter)).toBe('completed');
});

test('of three batches only the failed one goes again', async () => {
  const device = await openRoad('14002');
  const course = await device.openCourse('14');
  const nodes = course?.tree.flatMap(({ children }) => children).slice(0, 250) ?? [];
  const played = {
    ...device.getLearner(),
    courseId: '14',
    tracks: {},
    firstAttempt: '2026-01-02 03:04:05',
    timestamp: '2026-01-02 03:04:05',
  };
  for (const { loId, resourceId, type } of nodes) await setResourceTracking({ ...played, loId, resourceId, type });
  device.sandbox.disturb(TRACK, { status: 500, times: 1 });
  await device.sync();
  await device.sync();
  const sent = device.getSent();
  expect(
    sent
      .slice(0, 3)
      .map(({ length }) => length)
      .sort((a, b) => a - b),
  ).toEqual([52, 99, 99]);
  expect(sent.slice(3)).toEqual([sent[0]]);
});

test('unsent progress outlives a failed upload, a read back, a fresh course and a new download', async () => {
  const device = await openRoad(ROAD);
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 9 });
  await device.report(SLIDES, { trackStatus: 'in_progress', bookmark: 2 });
  await device.commit(`${SCORM_2004}:1`, 'completed', MINUTE);
  for (const loId of [SLIDES, FILE]) setObjectStatus(device.atPlatform, loId, 'completed');
  for (const failure of [{ status: 500 }, { body: '<!doctype html><p>Sign in to use this network</p>' }]) {
    device.sandbox.disturb(TRACK, { ...failure, times: 1 });
    await device.sync();
  }
  await device.download();

  const statuses = await Promise.all(
    [VIDEO, SLIDES, FILE, SCORM_2004].map(async (id) => (await device.getEntry(id))?.status),
  );
  expect(statuses).toEqual(['in_progress', 'completed', 'completed', 'completed']);
  expect(await device.getEntry(LAST_PAGE)).toMatchObject({ locked: false });
  await device.sync();
  expect(findBookmark(device.atPlatform, VIDEO)).toBe(9);
  expect(device.getLedger(`${SCORM_2004}:1`).scormMs).toBe(MINUTE);
});

test('a download that was prepared before an upload does not bring the older progress back', async () => {
  const device = await openRoad(VIDEO);
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 9 });
  const transfer = device.hold('GET /cdn/downloads/:id.zip');
  await device.request(VIDEO);
  await transfer.arrived();
  await device.sync();
  // Also when a later download has overtaken it.
  await device.download(VIDEO);
  transfer.answer();
  await vi.waitUntil(() => device.actions.filter(({ type }) => type === UPDATE_LOS_COMPLETED).length === 3, PATIENCE);
  expect(await device.getTrackings()).toMatchObject([{ tracks: { bookmark: 9 } }]);
});

test('an object that the company replaces keeps its progress, and its files make room for a new download', async () => {
  const device = await openRoad(ROAD);
  const { replace, remove, addChapter } = reviseCourse(device.sandbox.data, ROAD, forTheRoad);
  const listFolders = async () => {
    const paths = await listFilesBelow(getPackagesFolder(device.getLearner().originalDomain));
    return new Set(paths.map((path) => path.split('/')[1]));
  };
  await device.report(VIDEO, { ...done, bookmark: 17 });
  await device.report(PAGE, done);
  await device.commit(`${SCORM_12}:1`, 'completed', MINUTE);
  replace(VIDEO);
  addChapter(SCORM_12);
  remove(PAGE);
  // The device doesn't know yet, and the platform refuses the page along with all else.
  await device.sync();
  expect([VIDEO, `${SCORM_12}:1`].map(device.getPlatformStatus)).toEqual(['completed', 'completed']);

  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 21 });
  await device.openCourse();
  expect(device.getDownloaded()).toEqual([SLIDES, FILE, SCORM_2004, LAST_PAGE]);
  expect(await listFolders()).toEqual(new Set(['5018003', '5018004', '5018005', '5018006', '5018007']));
  for (const loId of [VIDEO, SCORM_12]) await device.download(loId);
  await device.sync();
  expect(findBookmark(device.atPlatform, VIDEO)).toBe(21);
  const { items } = await device.openOffline();
  expect(items.map(({ id, currentResourceItem }) => currentResourceItem && id)).toEqual([
    VIDEO,
    SLIDES,
    FILE,
    SCORM_12,
    ...[1, 2, 3, 4].map((chapter) => `${SCORM_12}:${chapter}`),
    SCORM_2004,
    `${SCORM_2004}:1`,
    LAST_PAGE,
  ]);
});

test('each of two courses that share an object gets the progress that was made in it', async () => {
  const device = await openDevice();
  const { data } = device.sandbox;
  reviseCourse(data, '13', [{ type: 'video', name: 'The same film', resourceId: 5_018_001 }]);
  for (const loId of [VIDEO, '13001']) await device.download(loId);
  await device.report('13001', { ...done, bookmark: 17 });
  await device.report(VIDEO, { trackStatus: 'in_progress', bookmark: 5 });
  await device.run(() => removeOfflineContent(ROAD));
  await device.sync();
  const atPlatform = { data, person: device.person };
  expect(['13001', VIDEO].map((loId) => findBookmark(atPlatform, loId))).toEqual([17, 5]);
  expect(['13001', VIDEO].map((loId) => findObject(atPlatform, loId).status)).toEqual(['completed', 'in_progress']);
  expect((await device.openOffline('13')).items).toMatchObject([{ currentTrackingItem: { tracks: { bookmark: 17 } } }]);
});

test('a course that is removed while it downloads stays away', async () => {
  const device = await openDevice();
  const { sandbox } = device;
  const { isOpen: until, open: answer } = makeGate();
  sandbox.disturb('GET /cdn/downloads/:id.zip', { until, times: 1 });
  await device.request();
  await vi.waitUntil(() => sandbox.received('GET /cdn/downloads/:id.zip').length, PATIENCE);
  // A second download of the first object overtakes it.
  await device.request(VIDEO);
  await vi.waitUntil(() => device.getDownloaded().includes(VIDEO), PATIENCE);
  await device.run(() => unenrollToCourse(ROAD));
  answer();
  await device.download('13');
  await device.run(getOfflineContent);
  expect(SessionReducerSelectors.getOfflineContent(device.store.getState())).toMatchObject([{ courseId: '13' }]);
  expect(sandbox.received('GET /cdn/downloads/:id.zip').map(({ params }) => params.id)).toEqual([
    VIDEO,
    VIDEO,
    '13001',
    '13002',
    '13003',
  ]);
});

test('offline, the page of a course follows its player, and tells nobody what keeps another learner out', async () => {
  const device = await openDevice();
  const { data } = device.sandbox;
  for (const username of [AIKO, MARA]) {
    device.signOut();
    const person = await device.signIn(username);
    const enrolment = findEnrolment({ data, person }, 13);
    if (enrolment && username === MARA) enrolment.item.can_enter_reason = 'Her manager has to agree';
    await device.download('13');
  }
  device.signOut();
  await device.signIn(AIKO);
  const { getCourseInView } = await device.openOffline('13');
  expect(getCourseInView()).toMatchObject({ canEnterReason: undefined, tree: [{}, { locked: true }, {}] });
  await device.report('13001', done);
  await vi.waitFor(
    () => expect(getCourseInView()).toMatchObject({ tree: [{ status: 'completed' }, { locked: false }, {}] }),
    PATIENCE,
  );
});

test('the running session waits for its end; one that an ended process has left is sent as it is', async () => {
  const device = await openRoad(PAGE);
  const left = { loId: PAGE, startAt: '2026-01-02 03:04:05', endAt: '2026-01-02 03:04:05' };
  await changeRows('CourseStatus', (rows) => rows.map((row) => ({ ...row, sessions: [left] })));
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 0, 5, 12) });
  onTestFinished(() => void vi.useRealTimers());
  const { isOpen: closed, open: close } = makeGate();
  const session = keepSession({ ...device.getLearner(), courseId: ROAD }, PAGE, closed);
  await vi.waitUntil(async () => (await device.getStatusRow())?.sessions.length === 2, PATIENCE);

  vi.setSystemTime(Date.UTC(2026, 0, 5, 12, 1));
  await device.report(PAGE, done);
  await device.sync();
  expect((await device.getStatusRow())?.sessions).toMatchObject([{ endAt: '2026-01-05 12:01:00' }]);

  vi.setSystemTime(Date.UTC(2026, 0, 5, 12, 7));
  close();
  await session;
  await device.sync();
  await device.sync();
  expect(device.sandbox.received(SESSIONS)).toHaveLength(2);
  expect([...device.getLedger(PAGE).sessions]).toEqual([
    '2026-01-02 03:04:05 2026-01-02 03:04:05',
    '2026-01-05 12:00:00 2026-01-05 12:07:00',
  ]);
});

test('a report that cannot be stored says so', async () => {
  const device = await openRoad(PAGE);
  vi.spyOn(RecordStorage, 'read').mockRejectedValueOnce(new Error('Unreadable'));
  expect(await device.report(PAGE, done)).toBe(false);
  expect(await device.report(PAGE, done)).toBe(true);
});

test('time that the platform has accepted is not sent again because the disk was full for a while', async () => {
  const device = await openRoad(SCORM_2004);
  vi.spyOn(CrashReports, 'recordError').mockReturnValue();
  const full = new Error('Disk full');
  const syncOnFullDisk = async () => {
    vi.spyOn(RecordStorage, 'write').mockRejectedValueOnce(full).mockRejectedValueOnce(full);
    await device.sync();
    await device.sync();
  };
  await device.commit(`${SCORM_2004}:1`, 'in_progress', MINUTE);
  await syncOnFullDisk();
  expect(device.getLedger(`${SCORM_2004}:1`).scormMs).toBe(MINUTE);
  await keepSession({ ...device.getLearner(), courseId: ROAD }, SCORM_2004, Promise.resolve());
  await syncOnFullDisk();
  expect(device.sandbox.received(SESSIONS)).toHaveLength(1);
});

test('a removal frees the space at once, and the rows once their progress has been sent', async () => {
  const device = await openRoad(ROAD);
  const { originalDomain } = device.getLearner();
  await device.commit(`${SCORM_12}:1`, 'completed', MINUTE);
  await device.getList();
  expect(await device.run<{ message?: string }>((callbacks) => removeOfflineContent(ROAD, callbacks))).toEqual({
    message: 'Service on the road has been removed from the Offline Content area',
  });
  expect(await device.getList()).toEqual([]);
  expect(device.getDownloaded()).toEqual([]);
  expect(await listFilesBelow(getPackagesFolder(originalDomain))).toEqual([]);

  await device.tick();
  expect(device.getLedger(`${SCORM_12}:1`).scormMs).toBe(MINUTE);
  for (const list of [DbSelect.getCourses, DbSelect.getCoursesStatus, DbSelect.getResources, DbSelect.getTrackings])
    expect((await list()).filter((row) => row.originalDomain === originalDomain)).toEqual([]);
});

const OF_COURSES = [TRACK, SESSIONS, READ_BACK] as const;

test.each([
  { what: 'the course leaves the device, and what was learnt in it waits', refused: OF_COURSES, isKept: false },
  {
    what: 'all courses stay with a learner who is refused everything',
    refused: [...OF_COURSES, 'GET /manage/v1/user/session'] as const,
    isKept: true,
  },
  { what: 'all stay with one who is let in again meanwhile', refused: [READ_BACK] as const, times: 2, isKept: true },
  { what: 'one whose progress alone is refused stays', refused: [TRACK] as const, isKept: true },
])('after a 403: $what', async ({ refused, times, isKept }) => {
  const device = await openRoad(PAGE);
  await device.report(PAGE, done);
  const cures = refused.map((endpoint) => device.sandbox.disturb(endpoint, { status: 403, times }));
  await device.sync();
  for (const cure of cures) cure();
  await device.sync();
  expect(await device.getList()).toHaveLength(isKept ? 1 : 0);
  expect(device.getPlatformStatus(PAGE)).toBe('completed');
});

test('an expired token is renewed for what was learnt', async () => {
  const device = await openRoad(PAGE);
  await device.report(PAGE, done);
  expireAccessTokens(device.sandbox.data);
  await device.tick();
  expect(device.getPlatformStatus(PAGE)).toBe('completed');
});

test('two learners share the files, and neither sees, sends or loses anything through the other', async () => {
  const device = await openRoad(PAGE);
  const { sandbox, getLearner } = device;
  await device.report(PAGE, done);
  const refusal = device.hold(TRACK, 403);
  const run = device.sync();
  await refusal.arrived();
  device.signOut();
  const other = await device.signIn(AIKO);
  expect(await device.getList()).toEqual([]);
  await device.download(PAGE);
  refusal.answer();
  await run;
  expect(sandbox.received(READ_BACK)).toHaveLength(1);

  await device.sync();
  expect(await device.getEntry(PAGE)).toMatchObject({ status: 'not_started' });
  expect(findObject({ data: sandbox.data, person: other }, PAGE).status).toBe('not_started');
  expect(await device.getList()).toHaveLength(1);
  for (let times = 0; times < 2; times += 1) await device.run(() => removeOfflineContent(ROAD));
  expect(await listFilesBelow(getPackagesFolder(getLearner().originalDomain))).toHaveLength(1);

  device.signOut();
  await device.signIn(MARA);
  await device.sync();
  expect(device.getPlatformStatus(PAGE)).toBe('completed');
});
