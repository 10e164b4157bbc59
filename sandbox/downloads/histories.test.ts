import * as fc from 'fast-check';
import { strToU8, zipSync } from 'fflate';
import { expect, onTestFinished, test, vi } from 'vitest';

import { getTimestamp } from 'App/I18n/DateHelper';
import type { RawTrackingItem } from 'App/Mappers/Download/answer';
import { cmiListToObject } from 'App/Mappers/Download/mappers';
import { extractLoId, extractScoId } from 'App/Mappers/LearningObject/loIds';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { getPackageFolder } from 'App/Offline/Downloads/fileLayout';
import { readDuration } from 'App/Offline/Progress/scormTime';
import { keepSession } from 'App/Offline/Progress/sessions';
import { CrashReports } from 'App/Platform/CrashReports';
import { Files } from 'App/Platform/Files';
import { Locks } from 'App/Platform/Locks';
import { RecordStorage } from 'App/Platform/RecordStorage';
import { addLosDownloadAfterLogin } from 'App/Store/Download/actions';
import { removeOfflineContent } from 'App/Store/Session/actions';

import { findObject } from '../courses/progress';
import { findPersonByName } from '../identity/data';
import { getRecord } from '../players/packages';
import { type Sandbox, startSandbox } from '../server';
import { downloadsData, getLedgerEntry } from './data';
import { installLives, startLife } from './faultyDevice';
import { findBookmark } from './ledger';
import {
  AIKO,
  createGate,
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

// Two learners share a device. They play, synchronise, refresh, download, remove and sign out while requests fail,
// answers get lost, the disk refuses and the process ends. In the end the platform must have all that was stored.
// The seed fixes the steps and the faults; how a step interleaves with those in the background is up to the machine.

const HISTORIES = Number(process.env.HISTORIES ?? 25);
const SEED = Number(process.env.SEED ?? 14);

const TRACK = 'POST /course/v1/courses/:id/los/track/batch';
const ENDPOINTS = [
  TRACK,
  TRACK,
  'POST /course/v1/courses/:id/los/sessiontime/batch',
  'PUT /learn/v1/courses/:id/trackings',
  'GET /learn/v1/courses/:id',
  'GET /cdn/downloads/:id.zip',
] as const;
const PLAYED = [VIDEO, PAGE, `${SCORM_12}:1`, `${SCORM_12}:2`, `${SCORM_2004}:1`];

const step = <Kind extends string, Fields extends object>(
  weight: number,
  kind: Kind,
  fields: { [Name in keyof Fields]: fc.Arbitrary<Fields[Name]> },
) => ({
  weight,
  arbitrary: fc.record<Fields>(fields).map((values) => Object.assign({ kind }, values)),
});

const anyStep = fc.oneof(
  step(10, 'play', {
    loId: fc.constantFrom(...PLAYED),
    seconds: fc.integer({ min: 1, max: 90 }),
    completes: fc.boolean(),
  }),
  step(6, 'sync', { isTick: fc.boolean(), inBackground: fc.boolean() }),
  step(2, 'refresh', { inBackground: fc.boolean() }),
  step(4, 'download', { id: fc.constantFrom(ROAD, VIDEO, SCORM_12, SCORM_2004), inBackground: fc.boolean() }),
  step(1, 'remove', {}),
  step(1, 'changeLearner', {}),
  step(5, 'disturb', {
    endpoint: fc.constantFrom(...ENDPOINTS),
    how: fc.constantFrom({ status: 500 }, { drop: true }, { dropAnswer: true }, { delayMs: 25 }, { delayMs: 60 }),
  }),
  step(2, 'endProcess', { halfSteps: fc.nat(24) }),
  step(1, 'failWrite', { writes: fc.nat(6) }),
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
  sessions: [] as string[],
});

const toSessionMs = ({ tracking: { cmi } }: RawTrackingItem) =>
  readDuration(cmi?.['cmi.core.session_time'] ?? cmi?.['cmi.session_time']);

class History {
  private readonly accounts = new Map<string, ReturnType<typeof createAccount>>();
  private readonly cures: (() => void)[] = [];
  private background: Promise<unknown>[] = [];
  private username = MARA;
  private reports = 0;
  /** The batch that is under way, or whose answer the device has yet to note. */
  private unsettled: { username: string; items: RawTrackingItem[] } | undefined;
  private life = startLife();
  private device: ReturnType<typeof startProcess>;

  constructor(private readonly sandbox: Sandbox) {
    this.device = this.life.run(() => startProcess(sandbox));
  }

  private getAccount(loId: string, username = this.username) {
    const account = this.accounts.get(`${username} ${loId}`) ?? createAccount();
    this.accounts.set(`${username} ${loId}`, account);
    return account;
  }

  /** Nothing when the process ends first. */
  private live<Result>(work: () => Promise<Result>) {
    return Promise.race([this.life.run(work), this.life.hasEnded]);
  }

  noteBatch(items: RawTrackingItem[]) {
    this.unsettled = { username: this.username, items };
  }

  doubtBatch() {
    const { username, items = [] } = this.unsettled ?? {};
    for (const item of items) this.getAccount(item.lo_id, username).doubtfulMs += toSessionMs(item);
    this.unsettled = undefined;
  }

  async signIn(username: string) {
    this.username = username;
    await this.live(async () => {
      await this.device.signIn(username);
      await this.device.run(() => addLosDownloadAfterLogin([]));
    });
  }

  private async restart() {
    if (await this.life.run(() => Locks.isHeld('synchronisation'))) this.doubtBatch();
    this.stop();
    await vi.waitUntil(() => openRequests === 0, PATIENCE);
    this.life = startLife();
    this.device = this.life.run(() => startProcess(this.sandbox));
    await this.signIn(this.username);
  }

  stop() {
    this.life.end();
    this.life.run(this.device.end);
  }

  private async getTracking(loId: string) {
    const { object } = findObject(
      { data: this.sandbox.data, person: findPersonByName(this.sandbox.data, this.username) },
      loId,
    );
    return DbSelect.getTrackingByKey({
      ...this.device.getLearner(),
      resourceId: String(object.resourceId),
      type: object.type,
    });
  }

  private async play({ loId, seconds, completes }: Extract<Step, { kind: 'play' }>) {
    const learner = this.device.getLearner();
    const downloaded = await DbSelect.getCourseMetadataDownloaded(learner.originalDomain, learner.userId);
    if (!downloaded?.includes(extractLoId(loId))) return;
    const account = this.getAccount(loId);
    const scoId = extractScoId(loId);
    const { bookmark, scoItems } = (await this.getTracking(loId))?.tracks ?? {};
    const resumesAt = scoId
      ? cmiListToObject(scoItems?.find((sco) => sco.scoId === scoId)?.cmiList ?? [])['cmi.suspend_data']
      : bookmark;
    if (loId !== PAGE) expect(Number(resumesAt ?? 0), `where ${loId} resumes`).toBeGreaterThanOrEqual(account.mark);

    const mark = (this.reports += 1);
    const ms = scoId ? seconds * 1000 : 0;
    const trackStatus = completes || loId === PAGE ? 'completed' : 'in_progress';
    const data = scoId
      ? { scoId: loId, addedMs: ms, cmis: { [scoId]: { 'cmi.suspend_data': mark } } }
      : { bookmark: mark };
    const player = createGate();
    const startAt = getTimestamp();
    const session = this.live(() =>
      keepSession({ ...learner, courseId: ROAD }, loId, player.opened).then(
        () => true,
        () => false,
      ),
    );
    vi.setSystemTime(Date.now() + seconds * 1000);
    const endAt = getTimestamp();
    const isStored = this.live(() => this.device.report(loId, { trackStatus, ...data }));
    player.open();

    if (await session) account.sessions.push(`${startAt} ${endAt}`);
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

  async take(next: Step): Promise<void> {
    const { device, life, sandbox } = this;
    vi.setSystemTime(Date.now() + 1000);
    if (next.kind === 'play') await this.play(next);
    if (next.kind === 'sync') await this.start(next.isTick ? device.tick : device.sync, next.inBackground);
    if (next.kind === 'refresh') await this.start(() => device.openCourse(), next.inBackground);
    if (next.kind === 'download') await this.start(() => device.download(next.id), next.inBackground);
    if (next.kind === 'remove') await this.live(() => device.run(() => removeOfflineContent(ROAD)));
    if (next.kind === 'disturb') this.cures.push(sandbox.disturb(next.endpoint, { ...next.how, times: 1 }));
    if (next.kind === 'endProcess') life.endAfter(next.halfSteps);
    if (next.kind === 'failWrite') life.failWriteAfter(next.writes);
    if (next.kind === 'changeLearner') {
      life.run(device.signOut);
      await this.signIn(this.username === MARA ? AIKO : MARA);
    }
    if (life.isOver()) await this.restart();
  }

  /** The troubles end, and each learner comes online once more. */
  async finish() {
    for (const cure of this.cures) cure();
    await Promise.all(this.background);
    await this.restart();
    for (const username of [MARA, AIKO]) {
      this.life.run(this.device.signOut);
      await this.signIn(username);
      await this.live(this.device.sync);
      for (const loId of PLAYED) this.checkPlatform(loId);
      await this.checkFiles();
    }
  }

  private checkPlatform(loId: string) {
    const { data } = this.sandbox;
    const learner = { data, person: findPersonByName(data, this.username) };
    const { storedMs, doubtfulMs, isCompleted, mark, sessions } = this.getAccount(loId);
    const ledger = getLedgerEntry(data, learner.person.id, loId);
    const what = `${this.username} in ${loId}`;
    expect(ledger.scormMs, `time lost by ${what}`).toBeGreaterThanOrEqual(storedMs);
    expect(ledger.scormMs, `time counted twice for ${what}`).toBeLessThanOrEqual(storedMs + doubtfulMs);
    expect([...ledger.sessions], `sessions of ${what}`).toEqual(expect.arrayContaining(sessions));
    if (isCompleted) expect(findObject(learner, loId).status, what).toBe('completed');
    const place =
      loId === VIDEO ? findBookmark(learner, loId) : getRecord(data, learner.person.id, loId)['cmi.suspend_data'];
    if (loId !== PAGE) expect(Number(place ?? 0), `place of ${what}`).toBeGreaterThanOrEqual(mark);
  }

  /** What reads "downloaded" can be opened. */
  private async checkFiles() {
    const { originalDomain, userId } = this.device.getLearner();
    for (const loId of (await DbSelect.getCourseMetadataDownloaded(originalDomain, userId)) ?? []) {
      const { type = '', resourceId = '' } = (await this.getTracking(loId)) ?? {};
      const files = await listFilesBelow(getPackageFolder(originalDomain, type, resourceId));
      expect(files, `files of ${loId}`).toHaveLength(2);
    }
  }
}

let history: History | undefined;
let openRequests = 0;

/** Sees the batches as they leave the device, and which of them get no answer. */
const watchRequests = () => {
  const send = globalThis.fetch;
  globalThis.fetch = async (request, options) => {
    const isBatch = request instanceof Request && request.url.includes('/track/batch');
    openRequests += 1;
    try {
      if (isBatch) history?.noteBatch((await request.clone().json()).items);
      return await send(request, options);
    } catch (error) {
      if (isBatch) history?.doubtBatch();
      throw error;
    } finally {
      openRequests -= 1;
    }
  };
};

const smallPackage = zipSync({ first: strToU8('1'), second: strToU8('2') });

const playHistory = async (steps: Step[]) => {
  const sandbox = await startSandbox();
  const downloads = sandbox.data(downloadsData);
  downloads.busyPolls = 0;
  for (const loId of [VIDEO, PAGE, SCORM_12, SCORM_2004]) downloads.archives.set(loId, smallPackage);
  for (const loId of [SLIDES, FILE, LAST_PAGE]) downloads.overrides.set(loId, null);
  await Promise.all([RecordStorage.clear(), Files.remove(Files.documentsFolder)]);
  history = new History(sandbox);
  try {
    await history.signIn(MARA);
    for (const next of [{ kind: 'download', id: ROAD, inBackground: false } as const, ...steps])
      await history.take(next);
    await history.finish();
  } finally {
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
    vi.useFakeTimers({ toFake: ['Date'] });
    onTestFinished(() => void vi.useRealTimers());
    watchRequests();
    installLives();
    const histories = fc.array(anyStep, { minLength: 10, maxLength: 40, size: 'max' });
    await fc.assert(fc.asyncProperty(histories, playHistory), { seed: SEED, numRuns: HISTORIES });
  },
);
