import { call, put, race, take, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { DownloadCourseObject } from 'App/Mappers/Download/records';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import type { CourseDownload } from 'App/Offline/Downloads/courseRecords';
import { handOverDownload, startPackage } from 'App/Offline/Downloads/packages';
import { addCourseThumbnail } from 'App/Offline/Downloads/thumbnails';
import { CrashReports } from 'App/Platform/CrashReports';
import type { Transfer } from 'App/Platform/Files/types';
import { TINCAN_TYPE, TYPE_TO_DOWNLOAD } from 'App/Utils/Constants/content';
import { toFraction } from 'App/Utils/Device/transfers';
import { isFault } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { runTransfer } from '../core/transfer';
import { REMOVE_OFFLINE_CONTENT_REQUEST, type removeOfflineContent } from '../Session/actions';
import * as Actions from './actions';
import { getFailureMessage, markFailed, selectEntries } from './entries';
import { outlastingOutages } from './outlastingOutages';

const PROGRESS_MS = 2000;

export type DownloadStart = ActionOf<
  typeof Actions.downloadCourseSuccess | typeof Actions.downloadLearningObjectSuccess
>;
type Stop = ActionOf<typeof Actions.stopDownloadLoRequest>;
type Removal = ActionOf<typeof removeOfflineContent>;

const canBeFetched = ({ type, path, resourceId, metadata }: DownloadCourseObject) =>
  Boolean(resourceId && (type === TINCAN_TYPE ? metadata.external : path && TYPE_TO_DOWNLOAD.includes(type)));

/** Answers whether the object is on the device; a stop that comes while it is being stored is too late. */
function* fetchPackage(download: CourseDownload, lo: DownloadCourseObject): SagaGenerator<boolean> {
  const { courseId } = download.course;
  let transfer: Transfer<void> | undefined;
  const fetchOnce = () =>
    runTransfer((onProgress) => (transfer = startPackage(download, lo, onProgress)), {
      onProgress: (progress) =>
        Actions.updateProgressLo(courseId, lo.id, { [lo.id]: Actions.toRunningStatus(toFraction(progress)) }),
      progressMs: PROGRESS_MS,
    });
  const isStop = (action: { type: string }) =>
    (action.type === Actions.STOP_DOWNLOAD_LO_REQUEST && (action as Stop).payload.loId === lo.id) ||
    (action.type === REMOVE_OFFLINE_CONTENT_REQUEST && (action as Removal).payload.courseId === courseId);
  const { stop } = yield* race({ stop: take(isStop), end: call(outlastingOutages, fetchOnce) });
  return (
    !stop ||
    (yield* call(async () =>
      transfer?.result.then(
        () => true,
        () => false,
      ),
    )) === true
  );
}

/** A failure is the object's own: the worker goes on with the next. */
function* downloadObject(download: CourseDownload, lo: DownloadCourseObject): SagaGenerator<boolean> {
  const { courseId } = download.course;
  try {
    if (lo.metadata.external) {
      yield* call(handOverDownload, download, lo);
    } else {
      // From now on the learner can stop it, also when the server never sends a byte.
      yield* put(Actions.updateProgressLo(courseId, lo.id, { [lo.id]: Actions.toRunningStatus(0) }));
      if (!(yield* fetchPackage(download, lo))) return false;
    }
    yield* put(Actions.updateLosCompleted(courseId, lo.id));
    return true;
  } catch (error) {
    if (isFault(error)) CrashReports.recordError(error);
    if ((yield* selectEntries(courseId))[lo.id]) yield* markFailed(courseId, [lo.id]);
    return false;
  }
}

const getRequestedIds = ({ payload }: DownloadStart) =>
  'downloadableIds' in payload ? payload.downloadableIds : Object.keys(payload.losStatus);

/** Fetches the objects of one request, one after the other. Every entry of the request comes to an end. */
export const downloadSagas = platformTask<DownloadStart>({
  *run(action, { originalDomain, userId }) {
    const { course, downloadCourse } = action.payload;
    const { courseId } = course;
    const download = { learner: { originalDomain, userId }, course, askedAt: downloadCourse.askedAt };
    const requested = getRequestedIds(action);
    // A package may be listed once for each of its chapters.
    const los = [...new Map(downloadCourse.los.map((lo) => [lo.id, lo])).values()];
    const queue = los.filter((lo) => requested.includes(lo.id) && canBeFetched(lo));

    const entries = yield* selectEntries(courseId);
    // The platform may leave out what has no files: of that the course knows the type.
    const objects = flattenCourseTree(course).map(({ loId, type }) => ({ id: extractLoId(loId), type }));
    const unlisted = objects.filter(({ id }) => requested.includes(id) && !los.some((lo) => lo.id === id));
    const notDownloadable = [...los, ...unlisted].flatMap(({ id, type }) =>
      TYPE_TO_DOWNLOAD.includes(type) ? [] : [id],
    );
    const notPacked = requested.filter((loId) => entries[loId] && !queue.some(({ id }) => id === loId));
    yield* markFailed(courseId, notPacked);
    yield* markFailed(courseId, notDownloadable, t('mobile.THIS_FILE_TYPE_CANNOT_BE_DOWNLOADED'));

    let hasThumbnail = false;
    let hasArrived = false;
    for (const lo of queue) {
      const wasStopped = !(yield* selectEntries(courseId))[lo.id];
      if (wasStopped) continue;
      hasArrived = yield* downloadObject(download, lo);
      if (!hasArrived || hasThumbnail) continue;
      hasThumbnail = true;
      void addCourseThumbnail(originalDomain, course);
    }

    const left = yield* selectEntries(courseId);
    const hasError = (loId: string) => left[loId]?.error ?? false;
    const hasFailed = requested.some((loId) => hasError(loId) && !notDownloadable.includes(loId));
    return { hasArrived, hasFailed, isPartial: notDownloadable.some(hasError) };
  },
  failure: (action) =>
    Actions.downloadLearningObjectFailure(action.payload.course.courseId, getRequestedIds(action), getFailureMessage()),
});
