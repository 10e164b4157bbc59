import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { EnterStatus } from 'App/Mappers/Course/statuses';
import type { CourseStatusRecord, StoredNode } from 'App/Offline/Database/DbRecords.types';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { quietly } from 'App/Offline/Database/DbStore';
import { type CourseDownload, refreshStoredCourse } from 'App/Offline/Downloads/courseRecords';
import { addCourseThumbnail } from 'App/Offline/Downloads/thumbnails';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RequestAction } from '../core/action';
import { platformStep } from '../core/platformTask';
import * as Actions from './actions';

type CourseRequest = RequestAction<string, { courseId: string }, never>;

/** The stored course belongs to all learners of the device; statuses and locks are each learner's own. */
const setCourseStatusOffline = (tree: readonly StoredNode[], statuses: CourseStatusRecord | undefined) => {
  const entries = new Map(statuses?.tree.map((entry) => [entry.loId, entry]));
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
    if (!row) throw new Error('The course is not on the device');
    const statuses = yield* call(DbSelect.getCourseStatusByKey, originalDomain, courseId, userId);
    const course: CourseExtended = {
      ...row,
      status: statuses?.status ?? '',
      canEnter: statuses?.canEnter ?? false,
      esignatureStatus: statuses?.esignatureStatus || undefined,
      completionDate: statuses?.completionDate,
      enterStatus: { status: EnterStatus.PLAY },
      tree: setCourseStatusOffline(row.tree, statuses),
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
export const updateCourseOnDB = async (read: CourseDownload): Promise<void> => {
  if (await quietly(() => refreshStoredCourse(read), false))
    void addCourseThumbnail(read.learner.originalDomain, read.course);
};
