import { call, put, select, spawn, type SagaGenerator } from 'typed-redux-saga';

import type { Session } from 'App/Api/HttpClient';
import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import { ownCourseFields, pickFields } from 'App/Offline/Database/courseFields';
import type { CourseStatusRecord, StoredNode } from 'App/Offline/Database/DbRecords.types';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { quietly } from 'App/Offline/Database/DbStore';
import { type CourseDownload, refreshStoredCourse } from 'App/Offline/Downloads/courseRecords';
import { addCourseThumbnail } from 'App/Offline/Downloads/thumbnails';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RequestAction } from '../core/action';
import { platformStep } from '../core/platformTask';
import { addLosDownloadAfterLogin } from '../Download/actions';
import { readBackCourse } from '../OfflineContent/sync';
import * as Actions from './actions';

type CourseRequest = RequestAction<string, { courseId: string }, never>;

/** The stored course belongs to all learners of the device; statuses and locks are each learner's own. */
const setCourseStatusOffline = (tree: readonly StoredNode[], statuses: CourseStatusRecord) => {
  const entries = new Map(statuses.tree.map((entry) => [entry.loId, entry]));
  const withStatus = (node: StoredNode): CourseTreeNode => ({
    ...node,
    status: entries.get(node.loId)?.status ?? '',
    locked: entries.get(node.loId)?.locked ?? false,
    children: node.children.map(withStatus),
  });
  return tree.map(withStatus);
};

const getCourseFromDB = platformStep<CourseRequest>({
  *run({ payload: { courseId } }, { originalDomain, userId }) {
    const row = yield* call(DbSelect.getCourseByKey, originalDomain, courseId);
    const own = yield* call(DbSelect.getCourseStatusByKey, originalDomain, courseId, userId);
    if (!row || !own) throw new RefusedError(undefined, 'The course is not on the device');
    const course: CourseExtended = {
      ...row,
      ...pickFields(own, ownCourseFields),
      enterStatus: { status: EnterStatus.PLAY },
      tree: setCourseStatusOffline(row.tree, own),
    };
    yield* put(Actions.getCourseSuccess(course, courseId));
  },
  failure: ({ payload }) => Actions.getCourseFailure(payload.courseId),
});

/** In offline mode every read of a course gives its downloaded copy, and calls no `onSuccess`. */
export const orStoredCopy = <Action extends CourseRequest>(read: (action: Action) => SagaGenerator<void>) =>
  function* task(action: Action): SagaGenerator<void> {
    const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
    yield* isOfflineMode ? getCourseFromDB(action) : read(action);
  };

/** Lets a downloaded copy follow a fresh read. It never fails, and does not wait for the picture. */
export function* updateCourseOnDB(read: CourseDownload & { learner: Session }): SagaGenerator<void> {
  const downloaded = yield* call(() => quietly(() => refreshStoredCourse(read), undefined));
  if (!downloaded) return;
  void addCourseThumbnail(read.learner.originalDomain, read.course);
  yield* put(addLosDownloadAfterLogin(downloaded));
  // The course tells what she has finished elsewhere, but neither how nor where she has stopped, and she may go offline next.
  yield* spawn(readBackCourse, read.learner, read.course.courseId);
}
