/*
 * Plays random histories of a device against a sandbox and compares both with a model of what
 * should be there. fast-check draws the steps, playHistory sets up a fresh sandbox for them, and a
 * History takes them one after the other before it makes its final checks. The watchers around
 * fetch and the locks tell the model which reports left the device and which stayed unanswered.
 * They find it through the module's history variable, so histories must run one at a time.
 */
import type { IncomingHttpHeaders } from 'node:http';

import * as fc from 'fast-check';
import { strToU8, zipSync } from 'fflate';
import { expect, onTestFinished, test, vi } from 'vitest';

import { getTimestamp } from 'App/I18n/DateHelper';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { RawSessionTime, RawTrackingItem } from 'App/Mappers/Download/answer';
import { cmiListToObject } from 'App/Mappers/Download/mappers';
import { extractLoId, extractScoId } from 'App/Mappers/LearningObject/loIds';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { readRows } from 'App/Offline/Database/DbStore';
import { getPackageFolder, getPackagesFolder } from 'App/Offline/Downloads/fileLayout';
import { readDuration } from 'App/Offline/Progress/scormTime';
import { keepSession } from 'App/Offline/Progress/sessions';
import { CrashReports } from 'App/Platform/CrashReports';
import { Files } from 'App/Platform/Files';
import { Locks } from 'App/Platform/Locks';
import { RecordStorage } from 'App/Platform/RecordStorage';
import {
  addLosDownloadAfterLogin,
  DOWNLOAD_COURSE_REQUEST,
  DOWNLOAD_LEARNING_OBJECT_REQUEST,
} from 'App/Store/Download/actions';
import { removeOfflineContent } from 'App/Store/Session/actions';

import { accountData } from '../account/data';
import { findCourse, findEnrolment } from '../courses/data';
import { getCourseIdOf, getObjects } from '../courses/objects';
import { forTheRoad } from '../courses/outlines';
import { findObject, setObjectStatus } from '../courses/progress';
import { findPersonByName } from '../identity/data';
import { makeGate } from '../makeGate';
import { getRecord } from '../players/packages';
import { type Sandbox, startSandbox } from '../server';
import { downloadsData, getLedgerEntry } from './data';
import { installLives, startLife } from './faultyDevice';
import { findBookmark } from './ledger';
import { reviseCourse } from './revisions';
import {
  AIKO,
  FILE,
  LAST_PAGE,
  listFilesBelow,
  MARA,
  PAGE,
  PATIENCE,
  ROAD,
  SCORM_12,
  SCORM_2004,
  SLIDES,
  standInForDevice,
  startProcess,
  VIDEO,
} from './testDevice';

// Two learners share a device and two courses, which share files. They play, synchronise, refresh, download, remove and
// sign out while the company replaces and removes objects, requests fail, answers get lost, the platform refuses them or
// some of their work, chapters are passed at a desk, the clock jumps, the disk refuses and the process ends. In the end the
// platform must have all that was stored, and the device what can be played, and no more.
// The seed fixes the steps and the faults; how a step interleaves with those in the background is up to the machine.

const HISTORIES = Number(process.env.HISTORIES ?? 25);
const SEED = Number(process.env.SEED ?? 14);

const TRACK = 'POST /course/v1/courses/:id/los/track/batch';
/**
 * The tracking batch stands here twice, so a disturb step picks it in two of six cases.
 */
const ENDPOINTS = [
  TRACK,
  TRACK,
  'POST /course/v1/courses/:id/los/sessiontime/batch',
  'PUT /learn/v1/courses/:id/trackings',
  'GET /learn/v1/courses/:id',
  'GET /cdn/downloads/:id.zip',
] as const;
const SESSION = 'GET /manage/v1/user/session';
const DOWNLOAD_REQUESTS = new Set<string>([DOWNLOAD_COURSE_REQUEST, DOWNLOAD_LEARNING_OBJECT_REQUEST]);

/** Has the video and a package of the first course too. */
const OTHER = '13';
const [OTHER_VIDEO, OTHER_SCORM] = ['13001', '13002'];
const PLAYED = [VIDEO, PAGE, `${SCORM_12}:1`, `${SCORM_12}:2`, `${SCORM_2004}:1`, OTHER_VIDEO, `${OTHER_SCORM}:1`];
const CHAPTERS = PLAYED.filter((loId) => loId.includes(':'));
const PACKED = [VIDEO, PAGE, SCORM_12, SCORM_2004, OTHER_VIDEO, OTHER_SCORM];

/**
 * The kind keeps its literal type, which lets Extract find the fields of one kind of step. The
 * weight is relative to the sum of all weights.
 */
const step = <Kind extends string, Fields extends object>(
  weight: number,
  kind: Kind,
  fields: { [Name in keyof Fields]: fc.Arbitrary<Fields[Name]> },
) => ({
  weight,
  arbitrary: fc.record<Fields>(fields).map((values) => Object.assign({ kind }, values)),
});

/**
 * The weights add up to 43, so about 10 steps in 43 play something. Rare steps such as a removal
 * still turn up, as a history has up to 40 steps.
 */
const anyStep = fc.oneof(
  step(10, 'play', {
    loId: fc.constantFrom(...PLAYED),
    seconds: fc.integer({ min: 1, max: 90 }),
    completes: fc.boolean(),
  }),
  step(6, 'sync', { isTick: fc.boolean(), inBackground: fc.boolean() }),
  step(2, 'refresh', { courseId: fc.constantFrom(ROAD, OTHER), inBackground: fc.boolean() }),
  step(4, 'download', {
    id: fc.constantFrom(ROAD, ROAD, OTHER, VIDEO, SCORM_12, SCORM_2004),
    inBackground: fc.boolean(),
  }),
  step(1, 'remove', { courseId: fc.constantFrom(ROAD, OTHER) }),
  step(1, 'replace', { loId: fc.constantFrom(VIDEO, PAGE, SCORM_12, SCORM_2004) }),
  step(1, 'revise', { how: fc.constantFrom('addChapter', 'removePage', 'removePackage') }),
  step(1, 'changeLearner', {}),
  step(5, 'disturb', {
    endpoint: fc.constantFrom(...ENDPOINTS),
    how: fc.constantFrom(
      { status: 500 },
      { body: '<html>' },
      { drop: true },
      { dropAnswer: true },
      { delayMs: 25 },
      { delayMs: 60 },
    ),
  }),
  step(2, 'shutOut', { isLetIn: fc.boolean(), requests: fc.integer({ min: 1, max: 5 }) }),
  step(2, 'refuse', { loId: fc.constantFrom(...PLAYED) }),
  step(2, 'passElsewhere', { loId: fc.constantFrom(...CHAPTERS) }),
  step(2, 'setClock', { seconds: fc.integer({ min: -200_000, max: 200_000 }) }),
  step(2, 'endProcess', { halfSteps: fc.nat(24) }),
  step(2, 'failWrite', { writes: fc.nat(6) }),
);
type Step = typeof anyStep extends fc.Arbitrary<infer Value> ? Value : never;

/** What one learner has done in one object. A report whose end nobody heard of may or may not have been stored. */
const createAccount = () => ({
  storedMs: 0,
  /** Of such reports, and of batches whose answer never came to be noted: the protocol cannot tell a second try. */
  doubtfulMs: 0,
  isCompleted: false,
  /** The number of the last stored report, which is its bookmark or its suspend data. */
  mark: 0,
  /** At a desk. From then on the desk's place counts. */
  isPassedElsewhere: false,
  sessions: [] as string[],
});

/**
 * The two versions of SCORM name the status differently. Chapters of other packages than
 * SCORM_2004 use the older name.
 */
const getStatusElement = (loId: string) =>
  extractLoId(loId) === SCORM_2004 ? 'cmi.completion_status' : 'cmi.core.lesson_status';

const toSessionMs = ({ tracking: { cmi } }: RawTrackingItem) =>
  readDuration(cmi?.['cmi.core.session_time'] ?? cmi?.['cmi.session_time']);

/** The test's own sign-in comes from elsewhere. */
const isFromClient = ({ headers }: { headers: IncomingHttpHeaders }) => headers.accept !== '*/*';

interface Batch {
  username: string;
  items: RawTrackingItem[];
}

class History {
  private readonly accounts = new Map<string, ReturnType<typeof createAccount>>();
  /**
   * Each lifts one disturbance. They are kept so that finish can end those that have not used up
   * their times.
   */
  private readonly cures: (() => void)[] = [];
  private readonly road: ReturnType<typeof reviseCourse>;
  /** Courses that a learner has removed, and that nobody has asked for since. */
  private readonly removed = new Map<string, () => boolean>();
  /**
   * Kept so that finish and passElsewhere can wait for what is still running. Each has gone
   * through live, so it settles even if its process ends.
   */
  private background: Promise<unknown>[] = [];
  private username = MARA;
  /**
   * Counts across both learners and all objects and is not set back, so that a higher mark means a
   * later report.
   */
  private reports = 0;
  /** Those of the last synchronisation: the device has yet to note an answer, or noted it a moment ago. */
  private batches: Batch[] = [];
  /**
   * Sessions are compared as JSON text. One that leaves the device after it was accepted goes into
   * the list of repeated ones, which must be empty in the end.
   */
  private acceptedSessions = new Set<string>();
  private repeatedSessions: string[] = [];
  private life = startLife();
  private device: ReturnType<typeof startProcess>;

  constructor(private readonly sandbox: Sandbox) {
    this.road = reviseCourse(sandbox.data, ROAD, forTheRoad);
    reviseCourse(sandbox.data, OTHER, [
      { type: 'video', name: 'The same film', resourceId: 5_018_001 },
      { type: 'scormorg', name: 'The same package', resourceId: 5_018_005, children: forTheRoad[4]?.children ?? [] },
    ]);
    // The async context decides to which process a later write or request belongs, so the device
    // has to be started inside the life.
    this.device = this.life.run(() => startProcess(sandbox));
  }

  private getAccount(loId: string, username = this.username) {
    const account = this.accounts.get(`${username} ${loId}`) ?? createAccount();
    this.accounts.set(`${username} ${loId}`, account);
    return account;
  }

  /** Nothing when the process ends first. */
  private live<Result>(work: () => Promise<Result>) {
    // After the end, what the process asks of the device stays pending for good. Without the race,
    // whoever awaits the work would hang; with it they get undefined, which callers must not take
    // for success.
    return Promise.race([this.life.run(work), this.life.hasEnded]);
  }

  /**
   * Called once the lock is acquired. The synchronisation before it has then ended in the same
   * process, so its batches are no longer in doubt.
   */
  startSync() {
    // A process that ends lets go of its locks.
    if (!this.life.isOver()) this.batches = [];
  }

  /**
   * The learner is noted with the batch, because another may have signed in by the time its fate
   * is known.
   */
  noteBatch(items: RawTrackingItem[]) {
    const batch = { username: this.username, items };
    this.batches.push(batch);
    return batch;
  }

  /**
   * The time becomes an allowance above what is known to be stored. The batch leaves the list, so
   * that a later restart does not count it a second time.
   */
  doubtBatch({ username, items }: Batch) {
    for (const item of items) this.getAccount(item.lo_id, username).doubtfulMs += toSessionMs(item);
    this.batches = this.batches.filter((batch) => batch.items !== items);
  }

  /**
   * Called with false when a request leaves and with true when its answer has been heard. Sending
   * something again after a lost answer is therefore allowed.
   */
  noteSessions(items: RawSessionTime[], isAccepted: boolean) {
    for (const item of items.map((session) => JSON.stringify(session)))
      if (isAccepted) this.acceptedSessions.add(item);
      else if (this.acceptedSessions.has(item)) this.repeatedSessions.push(item);
  }

  async signIn(username: string) {
    this.username = username;
    await this.live(async () => {
      await this.device.signIn(username);
      // Modules outlive a process here, so that a renewal which its end has cut off would hold up the next one's.
      for (const token of this.sandbox.data(accountData).accessTokens.values()) token.expiresAt = Infinity;
      const { originalDomain, userId } = this.device.getLearner();
      const downloaded = await DbSelect.getCourseMetadataDownloaded(originalDomain, userId);
      await this.device.run(() => addLosDownloadAfterLogin(downloaded ?? []));
    });
  }

  private async restart() {
    // Asked before the process is stopped, as the answer decides whether its last batches are in
    // doubt.
    const isSyncing = await this.life.run(() => Locks.isHeld('synchronisation'));
    this.stop();
    // A request that has already left goes on after its process has ended. Waiting here keeps it
    // from changing the sandbox or the model during the next life.
    await vi.waitUntil(() => openRequests === 0, PATIENCE);
    // What the platform has accepted, the device may not have noted.
    if (isSyncing) {
      // doubtBatch replaces the list instead of changing it, so this loop still meets every batch.
      for (const batch of this.batches) this.doubtBatch(batch);
      this.acceptedSessions.clear();
    }
    this.life = startLife();
    this.device = this.life.run(() => startProcess(this.sandbox));
    await this.signIn(this.username);
  }

  /**
   * The life ends first, so that no write or request that ending the device may set off is carried
   * out.
   */
  stop() {
    this.life.end();
    this.life.run(this.device.end);
  }

  private async play({ loId, seconds, completes }: Extract<Step, { kind: 'play' }>) {
    const learner = this.device.getLearner();
    const object = (await DbSelect.getDownloadedObjects(learner)).get(loId);
    // What this learner has not downloaded cannot be played, and the step does nothing.
    if (!object) return;
    const account = this.getAccount(loId);
    const scoId = extractScoId(loId);
    const { bookmark, scoItems } = object.tracking.tracks;
    const cmi = cmiListToObject(scoItems?.find((sco) => sco.scoId === scoId)?.cmiList ?? []);
    const resumesAt = scoId ? cmi['cmi.suspend_data'] : bookmark;
    // A report may have been stored without the model hearing of it, so the place may lie beyond
    // the last known mark but not before it. Pages have no place to check.
    if (loId !== PAGE && !account.isPassedElsewhere)
      expect(Number(resumesAt ?? 0), `where ${loId} resumes`).toBeGreaterThanOrEqual(account.mark);

    // The number is used up even if the report fails, so two reports cannot share a mark.
    const mark = (this.reports += 1);
    // Time is reported for chapters alone: 45 seconds in a chapter are 45,000 ms, and in a video
    // 0.
    const ms = scoId ? seconds * 1000 : 0;
    const trackStatus = completes || loId === PAGE ? 'completed' : 'in_progress';
    // Some content calls a chapter that was passed unfinished when it is opened again.
    const status = completes ? 'passed' : 'incomplete';
    const data = scoId
      ? { scoId: loId, addedMs: ms, cmis: { [scoId]: { 'cmi.suspend_data': mark, [getStatusElement(loId)]: status } } }
      : { bookmark: mark };
    const player = makeGate();
    const startAt = getTimestamp();
    // A failed write gives false and an ended process undefined. In both cases the session is not
    // demanded of the platform later.
    const session = this.live(() =>
      keepSession({ ...learner, courseId: String(getCourseIdOf(loId)) }, loId, player.isOpen).then(
        () => true,
        () => false,
      ),
    );
    // The clock jumps instead of waiting. The session stays open until the gate opens below, so it
    // spans exactly the seconds played.
    vi.setSystemTime(Date.now() + seconds * 1000);
    const endAt = getTimestamp();
    const isStored = this.live(() => this.device.report(loId, { trackStatus, ...data }));
    player.open();

    if (await session) account.sessions.push(`${startAt} ${endAt}`);
    // Anything but a confirmed report adds to the doubtful time: it may have been stored just
    // before the failure or the end.
    if (await isStored)
      Object.assign(account, {
        mark,
        storedMs: account.storedMs + ms,
        isCompleted: account.isCompleted || trackStatus === 'completed',
      });
    else account.doubtfulMs += ms;
  }

  private async start(work: () => Promise<unknown>, inBackground: boolean) {
    const running = this.live(work);
    this.background.push(running);
    // Long enough for its request to be under way when the next step comes.
    await (inBackground ? new Promise((resolve) => setTimeout(resolve, 4)) : running);
  }

  private async remove(courseId: string) {
    const { actions, run } = this.device;
    const former = actions.length;
    const result = await this.live(() => run<object>((callbacks) => removeOfflineContent(courseId, callbacks)));
    // Looks at the actions when it is called, not now. A download request that follows the removal
    // is thus seen, even if work in the background makes it.
    const isAskedFor = () =>
      actions
        .slice(former)
        .some(({ type, payload }) => DOWNLOAD_REQUESTS.has(type) && Object(payload).courseId === courseId);
    // If the process ended first, it is unknown whether the course was removed, so nothing is
    // claimed.
    if (result) this.removed.set(`${this.username} ${courseId}`, isAskedFor);
  }

  private revise(how: Extract<Step, { kind: 'revise' }>['how']) {
    if (how === 'addChapter') this.road.addChapter(SCORM_12);
    else this.road.remove(how === 'removePage' ? PAGE : SCORM_2004);
  }

  /** With a 403: by the whole platform, or only by the courses. */
  private shutOut({ isLetIn, requests: times }: Extract<Step, { kind: 'shutOut' }>) {
    const { sandbox, cures } = this;
    for (const endpoint of ENDPOINTS) cures.push(sandbox.disturb(endpoint, { status: 403, times }));
    if (!isLetIn) cures.push(sandbox.disturb(SESSION, { status: 403, times, when: isFromClient }));
  }

  private async passElsewhere(loId: string) {
    // Whoever passes it between a synchronisation's look and its upload is set back; the protocol has no remedy.
    await Promise.all(this.background);
    const { data } = this.sandbox;
    const learner = { data, person: findPersonByName(data, this.username) };
    // An object that the company has taken out of the course can no longer be passed.
    if (!getObjects(findCourse(data, getCourseIdOf(loId))).some(({ id }) => id === loId)) return;
    setObjectStatus(learner, loId, 'completed');
    // The status of the object and the record of its package are kept apart, and checkPlatform
    // reads both, so both are set.
    getRecord(data, learner.person.id, loId)[getStatusElement(loId)] = 'passed';
    Object.assign(this.getAccount(loId), { isCompleted: true, isPassedElsewhere: true });
  }

  async take(next: Step): Promise<void> {
    const { device, life, sandbox } = this;
    // The faked clock stands still by itself, so each step moves it on.
    vi.setSystemTime(Date.now() + 1000);
    if (next.kind === 'play') await this.play(next);
    if (next.kind === 'sync') await this.start(next.isTick ? device.tick : device.sync, next.inBackground);
    if (next.kind === 'refresh') await this.start(() => device.openCourse(next.courseId), next.inBackground);
    if (next.kind === 'download') {
      // Asking for a course or a part of it takes back its removal, whether or not the download
      // succeeds. An id that belongs to no course is taken as the course's own.
      this.removed.delete(`${this.username} ${getCourseIdOf(next.id) || next.id}`);
      await this.start(() => device.download(next.id), next.inBackground);
    }
    if (next.kind === 'remove') await this.remove(next.courseId);
    if (next.kind === 'replace') this.road.replace(next.loId);
    if (next.kind === 'revise') this.revise(next.how);
    if (next.kind === 'disturb') this.cures.push(sandbox.disturb(next.endpoint, { ...next.how, times: 1 }));
    if (next.kind === 'shutOut') this.shutOut(next);
    if (next.kind === 'refuse') sandbox.data(downloadsData).refused.add(next.loId);
    if (next.kind === 'passElsewhere') await this.passElsewhere(next.loId);
    if (next.kind === 'setClock') vi.setSystemTime(Date.now() + next.seconds * 1000);
    // Sets a counter that later operations use up, two for each. With 3, the next operation runs
    // normally; the one after it is carried out, but the process ends before hearing of it.
    if (next.kind === 'endProcess') life.endAfter(next.halfSteps);
    // With 0 the next write fails, with 2 the third from now. Writes after the failed one succeed
    // again.
    if (next.kind === 'failWrite') life.failWriteAfter(next.writes);
    if (next.kind === 'changeLearner') {
      life.run(device.signOut);
      await this.signIn(this.username === MARA ? AIKO : MARA);
    }
    // Checked after every step, so that the next one finds a living process.
    if (life.isOver()) await this.restart();
  }

  /** The troubles end, and each learner comes online once more, and then goes offline. */
  async finish() {
    for (const cure of this.cures) cure();
    this.sandbox.data(downloadsData).refused.clear();
    await Promise.all(this.background);
    // The new life also drops an end or a failed write that was still to come.
    await this.restart();
    const { data } = this.sandbox;
    const enrolment = findEnrolment({ data, person: findPersonByName(data, MARA) }, Number(ROAD));
    // A value of Mara's own, by which checkOffline can tell whether Aiko is shown an answer that
    // was meant for Mara.
    if (enrolment) enrolment.item.can_enter_reason = MARA;
    const changeTo = async (username: string) => {
      this.life.run(this.device.signOut);
      await this.signIn(username);
    };
    for (const username of [MARA, AIKO]) {
      await changeTo(username);
      await this.live(this.device.sync);
      for (const loId of PLAYED) this.checkPlatform(loId);
      // Both learners refresh both courses before the files are checked, since a shared file has
      // to stay while either copy needs it.
      for (const courseId of [ROAD, OTHER]) await this.live(() => this.device.openCourse(courseId));
    }
    expect(this.repeatedSessions, 'sessions that were sent again').toEqual([]);
    await this.checkFiles();
    for (const username of [MARA, AIKO]) {
      await changeTo(username);
      await this.live(() => this.checkOffline());
    }
  }

  private checkPlatform(loId: string) {
    const { data } = this.sandbox;
    const learner = { data, person: findPersonByName(data, this.username) };
    const { storedMs, doubtfulMs, isCompleted, isPassedElsewhere, mark, sessions } = this.getAccount(loId);
    const ledger = getLedgerEntry(data, learner.person.id, loId);
    const what = `${this.username} in ${loId}`;
    // With 30 s stored and 20 s in doubt, the platform may hold between 30 and 50 s. The upper
    // limit holds for removed objects too, so it is checked before the return below.
    expect(ledger.scormMs, `time counted twice for ${what}`).toBeLessThanOrEqual(storedMs + doubtfulMs);
    // What the company has removed takes no progress.
    if (!getObjects(findCourse(data, getCourseIdOf(loId))).some(({ id }) => id === loId)) return;
    expect(ledger.scormMs, `time lost by ${what}`).toBeGreaterThanOrEqual(storedMs);
    // The platform may know further sessions, whose storing the model could not confirm.
    expect([...ledger.sessions], `sessions of ${what}`).toEqual(expect.arrayContaining(sessions));
    if (isCompleted) expect(findObject(learner, loId).status, what).toBe('completed');
    if (isCompleted && CHAPTERS.includes(loId))
      expect(getRecord(data, learner.person.id, loId), what).toMatchObject({ [getStatusElement(loId)]: 'passed' });
    if (isPassedElsewhere) return;
    const isVideo = loId === VIDEO || loId === OTHER_VIDEO;
    const place = isVideo ? findBookmark(learner, loId) : getRecord(data, learner.person.id, loId)['cmi.suspend_data'];
    if (loId !== PAGE) expect(Number(place ?? 0), `place of ${what}`).toBeGreaterThanOrEqual(mark);
  }

  /** The device keeps no file of an object that nobody has, or that has been replaced or removed. */
  private async checkFiles() {
    const { data } = this.sandbox;
    const { originalDomain } = this.device.getLearner();
    const copies = await readRows('CourseMetadata');
    const files = await listFilesBelow(getPackagesFolder(originalDomain));
    const needed = copies.flatMap(({ courseId, tree }) => {
      // Files belong to the whole package, so the ids of chapters are cut down to that of their
      // object.
      const loIds = new Set(tree.flatMap(({ loId, downloaded }) => (downloaded ? [extractLoId(loId)] : [])));
      // Takes the resources that the course has now, so the folder of a replaced one counts as
      // left over.
      const objects = getObjects(findCourse(data, courseId)).filter(({ id }) => loIds.has(id));
      return objects.map(({ type, resourceId }) => `${type}/${resourceId}`);
    });
    // The slash keeps a folder "video/50" from covering the files of "video/501".
    const left = files.filter((path) => !needed.some((folder) => path.startsWith(`${folder}/`)));
    expect(left, 'files that nobody needs').toEqual([]);
  }

  /** What reads "downloaded" can be opened, and a course that was removed has not come back. */
  private async checkOffline() {
    const { device, username } = this;
    const learner = device.getLearner();
    const copies = (await readRows('CourseMetadata')).filter(DbSelect.isOf(learner));
    for (const { courseId } of copies) {
      // A course without an entry has not been removed, or was asked for again in a later step,
      // and may be there.
      const isAskedFor = this.removed.get(`${username} ${courseId}`) ?? (() => true);
      expect(isAskedFor(), `whether ${username} wants course ${courseId}`).toBe(true);
      const { items, getCourseInView } = await device.openOffline(courseId);
      expect(getCourseInView()?.canEnterReason).toBe(courseId === ROAD && username === MARA ? MARA : undefined);
      for (const { id, currentResourceItem: resource } of items) {
        const { type = '', resourceId = '' } = resource ?? {};
        const files = await listFilesBelow(getPackageFolder(learner.originalDomain, type, resourceId));
        // Two files because smallPackage, which is served for the packed objects, has two entries.
        expect(files, `files of ${id}`).toHaveLength(2);
      }
      // Finishes one open item while offline, to see that the course's page follows what is stored
      // on the device.
      const next = items.find(({ status }) => status !== 'completed');
      if (!next) continue;
      await device.report(next.id, { trackStatus: 'completed', scoId: next.id });
      const getStatus = () => flattenCourseTree(getCourseInView()).find(({ loId }) => loId === next.id)?.status;
      await vi.waitFor(() => expect(getStatus(), `${next.id} on the course's page`).toBe('completed'), PATIENCE);
    }
  }
}

/**
 * The watchers are installed once, while each run puts its own history here. Before the first run
 * there is none to tell.
 */
let history: History | undefined;
let openRequests = 0;

/** Sees the batches as they leave the device, and which of them get no answer. */
const watchRequests = () => {
  const send = globalThis.fetch;
  const sendWatched: typeof fetch = async (request, options) => {
    const [, kind] = /\/(track|sessiontime)\/batch\b/.exec(request instanceof Request ? request.url : '') ?? [];
    let batch: Batch | undefined;
    openRequests += 1;
    try {
      // Reads a clone, because a body can be read once and the request still has to be sent.
      const items = kind && request instanceof Request ? (await request.clone().json()).items : [];
      // Noted before sending, as the platform may store the batch even if no answer comes back.
      if (kind === 'track') batch = history?.noteBatch(items);
      if (kind === 'sessiontime') history?.noteSessions(items, false);
      const answer = await send(request, options);
      // A page in place of JSON may come with a good status, but the device learns nothing from
      // it, so its sessions do not count as accepted.
      const isHeard = answer.headers.get('content-type')?.includes('json');
      if (kind === 'sessiontime' && answer.ok && isHeard) history?.noteSessions(items, true);
      return answer;
    } catch (error) {
      if (batch) history?.doubtBatch(batch);
      throw error;
    } finally {
      // Counted down on failure too; otherwise restart would wait in vain for the count to reach
      // 0.
      openRequests -= 1;
    }
  };
  vi.stubGlobal('fetch', sendWatched);
};

/** Only one synchronisation runs at a time. */
const watchSyncs = () => {
  const acquire = Locks.acquire.bind(Locks);
  Locks.acquire = async (name) => {
    const release = await acquire(name);
    if (name === 'synchronisation') history?.startSync();
    return release;
  };
};

const smallPackage = zipSync({ first: strToU8('1'), second: strToU8('2') });

const playHistory = async (steps: Step[]) => {
  const sandbox = await startSandbox();
  const downloads = sandbox.data(downloadsData);
  // The first request already gets the finished descriptor, so downloads need no polling.
  downloads.busyPolls = 0;
  for (const loId of PACKED) downloads.archives.set(loId, smallPackage);
  for (const loId of [SLIDES, FILE, LAST_PAGE]) downloads.overrides.set(loId, null);
  // The device's records and files outlive a run, while the sandbox is new, so they are cleared
  // first.
  await Promise.all([RecordStorage.clear(), Files.remove(Files.documentsFolder)]);
  history = new History(sandbox);
  try {
    await history.signIn(MARA);
    // Every history starts with a download of the first course, so that there is something to play
    // from the beginning.
    for (const next of [{ kind: 'download', id: ROAD, inBackground: false } as const, ...steps])
      await history.take(next);
    await history.finish();
  } finally {
    // A history that failed must stop as well, or its work would go on during the next run.
    history.stop();
    await sandbox.close();
  }
};

test(
  `no progress is lost or counted twice in ${HISTORIES} histories`,
  { timeout: 60_000 + HISTORIES * 5000 },
  async () => {
    standInForDevice();
    vi.spyOn(CrashReports, 'recordError').mockReturnValue();
    // Timers stay real, because background steps, delays and waiting depend on them.
    vi.useFakeTimers({ toFake: ['Date'] });
    onTestFinished(() => void vi.useRealTimers());
    watchRequests();
    // The order matters. Wrapped around the watched fetch, the life stops a request of an ended
    // process before the watcher sees it. watchSyncs comes last because installLives assigns
    // Locks.acquire anew and would discard its wrapper.
    installLives();
    watchSyncs();
    // The size makes fast-check use the whole range of lengths, where its default would favour
    // short histories.
    const histories = fc.array(anyStep, { minLength: 10, maxLength: 40, size: 'max' });
    await fc.assert(fc.asyncProperty(histories, playHistory), { seed: SEED, numRuns: HISTORIES });
  },
);
