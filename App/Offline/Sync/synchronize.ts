import * as AssetApi from 'App/Api/AssetApi';
import * as CourseApi from 'App/Api/CourseApi';
import type { Session } from 'App/Api/HttpClient';
import { getTimestamp } from 'App/I18n/DateHelper';
import type { RawSessionTime, RawTrackingItem } from 'App/Mappers/Download/answer';
import { cmiObjectToList } from 'App/Mappers/Download/mappers';
import { CrashReports } from 'App/Platform/CrashReports';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';
import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import type { LearnerKeyFields, StudySession } from '../Database/DbRecords.types';
import { isOf } from '../Database/DbSelect';
import { changeRows, readRows, updateRecord } from '../Database/DbStore';
import { hasUnsentView } from '../Downloads/assets';
import { finishRemoval, readRemovedCourses } from '../Downloads/removal';
import { type CourseKey, readUnsent, toStatusKey, withProgress } from '../Progress/courseRows';
import { isFinished } from '../Progress/scoRecords';
import { isRunning } from '../Progress/sessions';
import { updateCourseTracking } from './readBack';
import { forgetRemoved, getTrackableLoData, settleItems, toPeriod } from './trackingItems';

const BATCH_SIZE = 99;
/** How long what the platform has refused waits for another try. */
const REFUSAL_PAUSE_MS = 60 * 60_000;
const FIRST_PAUSE_MS = 50;
const LONGEST_PAUSE_MS = 30_000;

/** One synchronisation. Platform, learner and token are read once, so nobody's progress goes out under another's name. */
export interface SyncRun {
  session: Session & LearnerKeyFields;
  /** After the logout the answers to what has been sent are still settled, but nothing more is sent. */
  hasLeft: () => boolean;
  isOfflineMode: () => boolean;
  isDownloading: (courseId: string) => boolean;
  /** The platform has taken over what was learnt offline. */
  onSent: () => void;
  /** A failure holds up only its own batch, course or asset, which goes again with the next run. */
  onFailure: (error: unknown, courseId?: string) => void;
  /** The platform doesn't let the learner into this course, which is on her lists. */
  onClosed: (courseId: string) => void;
}

const readCourses = async (learner: LearnerKeyFields): Promise<CourseKey[]> =>
  (await readRows('CourseStatus')).filter(isOf(learner));

const attempt = async (run: SyncRun, courseId: string | undefined, step: () => Promise<unknown>) => {
  if (!run.hasLeft()) await step().catch((error: unknown) => run.onFailure(error, courseId));
};

const isForbidden = (error: unknown) => getErrorStatus(error) === ErrorCodes.FORBIDDEN_ERROR;

/** Of what was sent, and not of the learner: a course that is closed to her is not sent anything. */
const isRefusal = (error: unknown) => {
  const status = getErrorStatus(error);
  return isClientError(status) && status !== ErrorCodes.ACCESS_TOKEN_ERROR;
};

interface Sendable {
  /** Another one for each report. */
  id: string;
}

/** What the platform has refused, and when. It stays on the device, and waits for another try. */
const refusals = new Map<string, number>();

const isDue = ({ id }: Sendable) => !(Math.abs(Date.now() - (refusals.get(id) ?? 0)) < REFUSAL_PAUSE_MS);

/** The platform refuses a batch as a whole, so its halves go again, until only what it refuses is left. */
const sendBatch = <Item extends Sendable>(
  run: SyncRun,
  courseId: string | undefined,
  batch: Item[],
  send: (batch: Item[]) => Promise<void>,
): Promise<void> =>
  attempt(run, courseId, async () => {
    try {
      await send(batch);
    } catch (error) {
      if (!isRefusal(error)) throw error;
      const middle = Math.floor(batch.length / 2);
      if (!middle) {
        for (const { id } of batch) refusals.set(id, Date.now());
        throw error;
      }
      await sendBatch(run, courseId, batch.slice(0, middle), send);
      await sendBatch(run, courseId, batch.slice(middle), send);
    }
  });

/** All batches at once; each is settled as soon as it is accepted, so that only the failed ones go again. */
const inBatches = <Item extends Sendable>(
  run: SyncRun,
  { courseId }: CourseKey,
  items: Item[],
  send: (batch: Item[]) => Promise<void>,
) =>
  Promise.all(
    Array.from({ length: Math.ceil(items.length / BATCH_SIZE) }, (_, index) =>
      sendBatch(run, courseId, items.slice(index * BATCH_SIZE, (index + 1) * BATCH_SIZE), send),
    ),
  );

/** On a full disk the run waits here, and with it every later one: each would send the same time again. */
const untilStored = async (write: () => Promise<void>, pauseMs = FIRST_PAUSE_MS): Promise<void> => {
  try {
    await write();
  } catch (error) {
    if (pauseMs === FIRST_PAUSE_MS) CrashReports.recordError(error);
    await new Promise((resolve) => setTimeout(resolve, pauseMs));
    await untilStored(write, Math.min(pauseMs * 2, LONGEST_PAUSE_MS));
  }
};

const readBack = async (run: SyncRun, course: CourseKey) =>
  updateCourseTracking(course, await CourseApi.getCourseStatus(run.session, course));

const getDueItems = async (course: CourseKey) => (await getTrackableLoData(course)).filter(isDue);

/** Of some completed chapters only the platform has the result. */
const isFinishedHere = ({ tracking: { complete, cmi } }: RawTrackingItem) =>
  complete && (!cmi || isFinished(cmiObjectToList(cmi)));

const sendTracking = async (run: SyncRun, course: CourseKey, isInView: boolean) => {
  const items = (await getDueItems(course)).filter(({ body }) => isInView || isFinishedHere(body));
  if (items.length) trackUserActivity('BF_5_6_Tracking_synch_with_LMS');
  await inBatches(run, course, items, async (batch) => {
    const body = { items: batch.map((item) => item.body) };
    await CourseApi.putTrackingBatch(run.session, { courseId: course.courseId, body });
    run.onSent();
    await untilStored(() => settleItems(batch));
  });
};

const getDueSessions = (course: CourseKey) =>
  withProgress(async () => {
    const { sessions } = await readUnsent(course);
    const running = await Promise.all(sessions.map(isRunning));
    const ended = sessions.filter((_, index) => !running[index]);
    return ended.map((session) => ({ id: JSON.stringify(session), session })).filter(isDue);
  });

const toSessionTime = ({ loId, startAt, endAt }: StudySession): RawSessionTime => {
  const [start, end] = toPeriod(startAt, endAt);
  return { lo_id: loId, context: 'mivora', start_at: start, end_at: end };
};

const sendSessions = async (run: SyncRun, course: CourseKey) =>
  inBatches(run, course, await getDueSessions(course), async (batch) => {
    const body = { items: batch.map(({ session }) => toSessionTime(session)) };
    await CourseApi.putSessionsTimeBatch(run.session, { courseId: course.courseId, body });
    await untilStored(() =>
      updateRecord('CourseStatus', toStatusKey(course), (row) => ({
        ...row,
        sessions: row.sessions.filter((session) => !batch.some((sent) => isDeepEqual(sent.session, session))),
      })),
    );
  });

const syncCourse = async (run: SyncRun, course: CourseKey) => {
  const { courseId } = course;
  const unsent = [...(await getDueItems(course)), ...(await getDueSessions(course))];
  if (!unsent.length) return;

  // What was finished elsewhere must not be set back: as long as nobody knows of that, only what is finished here goes.
  const failure = await readBack(run, course).catch((error: unknown) => ({ error }));
  if (failure) run.onFailure(failure.error, courseId);
  if (isForbidden(failure?.error)) return;

  let isRefused = false;
  const onFailure = (error: unknown) => {
    isRefused ||= isRefusal(error);
    run.onFailure(error, courseId);
  };
  const watched = { ...run, onFailure };
  await attempt(watched, courseId, () => sendTracking(watched, course, !failure));
  await attempt(watched, courseId, () => sendSessions(watched, course));
  if (!isRefused) return;
  // Perhaps the company has removed the object.
  await attempt(run, courseId, async () => {
    const { tree } = await CourseApi.getCourse(run.session, { courseId, cdn: noCdnAccess });
    await forgetRemoved(course, tree);
  });
};

const syncCourses = async (run: SyncRun) => {
  for (const course of await readCourses(run.session))
    await attempt(run, course.courseId, () => syncCourse(run, course));
};

const syncAssets = async (run: SyncRun) => {
  const viewed = (await readRows('AssetStatus')).filter(isOf(run.session)).filter(hasUnsentView).filter(isDue);
  for (const asset of viewed) {
    await sendBatch(run, undefined, [asset], async () => {
      await AssetApi.track(run.session, asset);
      await changeRows('AssetStatus', (rows) =>
        rows.flatMap((row) => {
          if (row.primaryKey !== asset.primaryKey) return [row];
          return row.removed ? [] : [{ ...row, tracking: getTimestamp() }];
        }),
      );
    });
  }
};

const synchronizeCourseTracking = async (run: SyncRun) => {
  for (const course of (await readRows('CourseMetadata')).filter(isOf(run.session))) {
    if (run.isOfflineMode()) return;
    await attempt(run, course.courseId, async () => {
      try {
        await readBack(run, course);
      } catch (error) {
        if (isForbidden(error)) run.onClosed(course.courseId);
        throw error;
      }
    });
  }
};

const finishRemovals = async (run: SyncRun) => {
  for (const course of await readRemovedCourses(run.session))
    if (!run.isDownloading(course.courseId)) await attempt(run, course.courseId, () => finishRemoval(course));
};

const hasTrackableData = async (learner: LearnerKeyFields): Promise<boolean> => {
  for (const course of await readCourses(learner)) if ((await getDueItems(course)).length) return true;
  return false;
};

/**
 * Sends what was learnt offline, and then takes over what the platform knows. Unless the upload is wanted, an object must have
 * been played for it.
 */
export const synchronize = async (run: SyncRun, isUploadWanted: boolean): Promise<void> => {
  if (isUploadWanted) refusals.clear();
  const upload = isUploadWanted || (await hasTrackableData(run.session));
  if (run.session.accessToken) {
    const courses = async () => {
      if (upload) await syncCourses(run);
      await synchronizeCourseTracking(run);
    };
    await Promise.all([attempt(run, undefined, courses), upload && attempt(run, undefined, () => syncAssets(run))]);
  }
  await finishRemovals(run);
};
