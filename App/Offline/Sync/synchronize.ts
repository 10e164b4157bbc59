import * as AssetApi from 'App/Api/AssetApi';
import * as CourseApi from 'App/Api/CourseApi';
import type { Session } from 'App/Api/HttpClient';
import { getTimestamp } from 'App/I18n/DateHelper';
import type { RawSessionTime } from 'App/Mappers/Download/answer';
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
import { type CourseKey, isTrackable, readUnsent, toStatusKey, withProgress } from '../Progress/courseRows';
import { isRunning } from '../Progress/sessions';
import { updateCourseTracking } from './readBack';
import { forgetRemoved, getTrackableLoData, settleItems } from './trackingItems';

const BATCH_SIZE = 99;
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
}

const readCourses = async ({ session }: SyncRun): Promise<CourseKey[]> =>
  (await readRows('CourseStatus')).filter(isOf(session));

const attempt = async (run: SyncRun, courseId: string | undefined, step: () => Promise<unknown>) => {
  if (!run.hasLeft()) await step().catch((error: unknown) => run.onFailure(error, courseId));
};

/** All batches at once; each is settled as soon as it is accepted, so that only the failed ones go again. */
const inBatches = <Item>(
  run: SyncRun,
  { courseId }: CourseKey,
  items: Item[],
  send: (batch: Item[]) => Promise<void>,
) =>
  Promise.all(
    Array.from({ length: Math.ceil(items.length / BATCH_SIZE) }, (_, index) =>
      attempt(run, courseId, () => send(items.slice(index * BATCH_SIZE, (index + 1) * BATCH_SIZE))),
    ),
  );

/** Of what was sent, and not of the learner. */
const isRefusal = (error: unknown) => {
  const status = getErrorStatus(error);
  return isClientError(status) && status !== ErrorCodes.ACCESS_TOKEN_ERROR && status !== ErrorCodes.FORBIDDEN_ERROR;
};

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

const sendTracking = async (run: SyncRun, course: CourseKey) => {
  const items = await getTrackableLoData(course);
  if (items.length) trackUserActivity('BF_5_6_Tracking_synch_with_LMS');
  const open = new Set(items);
  await inBatches(run, course, items, async (batch) => {
    const body = { items: batch.map((item) => item.body) };
    await CourseApi.putTrackingBatch(run.session, { courseId: course.courseId, body });
    run.onSent();
    await untilStored(() => settleItems(batch, open));
  });
};

const getEndedSessions = (course: CourseKey) =>
  withProgress(async () => {
    const { sessions } = await readUnsent(course);
    const running = await Promise.all(sessions.map(isRunning));
    return sessions.filter((_, index) => !running[index]);
  });

const toSessionTime = ({ loId, startAt, endAt }: StudySession): RawSessionTime => ({
  lo_id: loId,
  context: 'mivora',
  start_at: startAt,
  end_at: endAt,
});

const sendSessions = async (run: SyncRun, course: CourseKey) =>
  inBatches(run, course, await getEndedSessions(course), async (batch) => {
    const body = { items: batch.map(toSessionTime) };
    await CourseApi.putSessionsTimeBatch(run.session, { courseId: course.courseId, body });
    await untilStored(() =>
      updateRecord('CourseStatus', toStatusKey(course), (row) => ({
        ...row,
        sessions: row.sessions.filter((session) => !batch.some((sent) => isDeepEqual(sent, session))),
      })),
    );
  });

const sendProgress = async (run: SyncRun, course: CourseKey) => {
  await attempt(run, course.courseId, () => sendTracking(run, course));
  await attempt(run, course.courseId, () => sendSessions(run, course));
};

/** The platform refuses a batch as a whole, but an object that the company has removed must not hold up the others. */
const syncCourse = async (run: SyncRun, course: CourseKey) => {
  const { courseId } = course;
  let isRefused = false;
  const onFailure = (error: unknown) => {
    isRefused ||= isRefusal(error);
    run.onFailure(error, courseId);
  };
  await sendProgress({ ...run, onFailure }, course);
  if (!isRefused) return;
  await attempt(run, courseId, async () => {
    const { tree } = await CourseApi.getCourse(run.session, { courseId, cdn: noCdnAccess });
    if (await forgetRemoved(course, tree)) await sendProgress(run, course);
  });
};

const syncCourses = async (run: SyncRun) => {
  for (const course of await readCourses(run)) await syncCourse(run, course);
};

const syncAssets = async (run: SyncRun) => {
  const viewed = (await readRows('AssetStatus')).filter(isOf(run.session)).filter(hasUnsentView);
  for (const { id, primaryKey } of viewed) {
    await attempt(run, undefined, async () => {
      await AssetApi.track(run.session, { id });
      await changeRows('AssetStatus', (rows) =>
        rows.flatMap((row) => {
          if (row.primaryKey !== primaryKey) return [row];
          return row.removed ? [] : [{ ...row, tracking: getTimestamp() }];
        }),
      );
    });
  }
};

const synchronizeCourseTracking = async (run: SyncRun) => {
  for (const course of await readCourses(run)) {
    if (run.isOfflineMode()) return;
    await attempt(run, course.courseId, async () =>
      updateCourseTracking(course, await CourseApi.getCourseStatus(run.session, course)),
    );
  }
};

const finishRemovals = async (run: SyncRun) => {
  for (const course of await readRemovedCourses(run.session))
    if (!run.isDownloading(course.courseId)) await attempt(run, course.courseId, () => finishRemoval(course));
};

export const hasTrackableData = async (learner: LearnerKeyFields): Promise<boolean> =>
  (await readRows('Tracking')).some((row) => isOf(learner)(row) && isTrackable(row));

/** Sends what was learnt offline, if asked to, and then takes over what the platform knows. */
export const synchronize = async (run: SyncRun, { upload }: { upload: boolean }): Promise<void> => {
  if (run.session.accessToken) {
    const courses = async () => {
      if (upload) await syncCourses(run);
      await synchronizeCourseTracking(run);
    };
    await Promise.all([attempt(run, undefined, courses), upload && attempt(run, undefined, () => syncAssets(run))]);
  }
  await finishRemovals(run);
};
