import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { Files } from 'App/Platform/Files';

import * as DbDelete from '../Database/DbDelete';
import * as DbKeys from '../Database/DbKeys';
import type { CourseStatusRecord, LearnerKeyFields, StoredNode } from '../Database/DbRecords.types';
import { isOf } from '../Database/DbSelect';
import { changeRows, readRecord, readRows } from '../Database/DbStore';
import {
  type CourseKey,
  isTrackable,
  readStoredCourse,
  readTrackedNodes,
  toMetadataKey,
  toStatusKey,
  toTrackingKey,
  withProgress,
} from '../Progress/courseRows';
import { getPackageFolder } from './fileLayout';
import { withContent } from './staging';

/** What a removal does with progress that the platform has not received. */
export type UnsentProgress = 'keep' | 'discard';

/** The course's objects that none of the `holders`' courses has as well: one resource may serve several courses. */
const withoutThoseOf = async (
  holders: readonly CourseStatusRecord[],
  { originalDomain }: CourseKey,
  nodes: StoredNode[],
) => {
  const toKey = ({ resourceId, type }: StoredNode) => DbKeys.getKeyForResource(originalDomain, resourceId, type);
  const held = new Set(holders.map(({ courseId }) => DbKeys.getKeyForCourse(originalDomain, courseId)));
  const courses = (await readRows('Course')).filter(({ primaryKey }) => held.has(primaryKey));
  const needed = new Set(courses.flatMap((course) => flattenCourseTree(course).map(toKey)));
  return nodes.filter((node) => node.resourceId && !needed.has(toKey(node)));
};

const removeRows = (list: 'Tracking' | 'Resource', keys: readonly string[]) => {
  const removed = new Set(keys);
  return changeRows(list, (rows) => rows.filter(({ primaryKey }) => !removed.has(primaryKey)));
};

const hasUnsent = async (key: CourseKey) => {
  const status = await readRecord('CourseStatus', toStatusKey(key));
  const nodes = await readTrackedNodes(key, await readStoredCourse(key));
  return Boolean(status?.sessions.length) || nodes.some(({ row }) => isTrackable(row));
};

/** The `CourseStatus` row goes last: as long as it is there, a later synchronisation finishes the work. */
const removeFilesAndRows = async (key: CourseKey, mayRemoveRows: () => Promise<boolean>) => {
  const { originalDomain, courseId, userId } = key;
  const others = (await readRows('CourseStatus')).filter(
    (row) => row.originalDomain === originalDomain && row.primaryKey !== toStatusKey(key),
  );
  const nodes = flattenCourseTree(await readStoredCourse(key));
  const unused = await withoutThoseOf(others, key, nodes);
  const unusedByLearner = await withoutThoseOf(others.filter(isOf(key)), key, nodes);

  for (const { type, resourceId } of unused) await Files.remove(getPackageFolder(originalDomain, type, resourceId));
  await withProgress(async () => {
    if (!(await mayRemoveRows())) return;
    await removeRows(
      'Tracking',
      unusedByLearner.map((node) => toTrackingKey(key, node)),
    );
    await removeRows(
      'Resource',
      unused.map(({ resourceId, type }) => DbKeys.getKeyForResource(originalDomain, resourceId, type)),
    );
    if (!others.some((row) => row.courseId === courseId)) await DbDelete.removeDataCourse(originalDomain, courseId);
    await DbDelete.removeDataCourseStatus(originalDomain, courseId, userId);
  });
};

/**
 * Takes a course off the learner's lists and frees its space. Rows that hold unsent progress stay, and so do those that
 * a running download builds on; `finishRemoval` takes them later.
 */
export const removeCourse = (
  key: CourseKey,
  options: { unsent: UnsentProgress; isDownloading: boolean },
): Promise<void> =>
  withContent(async () => {
    await DbDelete.removeDataCourseMetadata(key.originalDomain, key.courseId, key.userId);
    await removeFilesAndRows(
      key,
      async () => options.unsent === 'discard' || !(options.isDownloading || (await hasUnsent(key))),
    );
  });

/** The courses that are off the learner's lists, but still have rows. */
export const readRemovedCourses = async (learner: LearnerKeyFields): Promise<CourseKey[]> => {
  const listed = new Set((await readRows('CourseMetadata')).map(({ primaryKey }) => primaryKey));
  return (await readRows('CourseStatus')).filter((row) => isOf(learner)(row) && !listed.has(toMetadataKey(row)));
};

export const finishRemoval = (key: CourseKey): Promise<void> =>
  withContent(async () => {
    const isListedAgain = await readRecord('CourseMetadata', toMetadataKey(key));
    if (!isListedAgain) await removeFilesAndRows(key, async () => !(await hasUnsent(key)));
  });
