import * as DbDelete from '../Database/DbDelete';
import type { LearnerKeyFields } from '../Database/DbRecords.types';
import { isOf } from '../Database/DbSelect';
import { changeRows, readRecord, readRows } from '../Database/DbStore';
import { type CourseKey, isOfCourse, readUnsent, toMetadataKey, withProgress } from '../Progress/courseRows';
import { withContent } from './staging';
import { removeUnusedFiles } from './unusedFiles';

/** What a removal does with progress that the platform has not received. */
export type UnsentProgress = 'keep' | 'discard';

const removeFilesAndProgress = async (course: CourseKey, unsent: UnsentProgress) => {
  const { originalDomain, courseId, userId } = course;
  await removeUnusedFiles(originalDomain);
  await withProgress(async () => {
    const { nodes, sessions } = await readUnsent(course);
    if (unsent === 'keep' && nodes.length + sessions.length) return;
    await changeRows('Tracking', (rows) => rows.filter((row) => !isOfCourse(course)(row)));
    // This row goes last: as long as it is there, a later synchronisation finishes the work.
    await DbDelete.removeDataCourseStatus(originalDomain, courseId, userId);
  });
};

/** Takes a course off the learner's lists and frees its space. Progress that is kept goes when it has been sent. */
export const removeCourse = (course: CourseKey, unsent: UnsentProgress): Promise<void> =>
  withContent(async () => {
    await DbDelete.removeDataCourseMetadata(course.originalDomain, course.courseId, course.userId);
    await removeFilesAndProgress(course, unsent);
  });

/** The courses that are off the learner's lists, but still have rows. */
export const readRemovedCourses = async (learner: LearnerKeyFields): Promise<CourseKey[]> => {
  const listed = new Set((await readRows('CourseMetadata')).map(({ primaryKey }) => primaryKey));
  return (await readRows('CourseStatus')).filter((row) => isOf(learner)(row) && !listed.has(toMetadataKey(row)));
};

export const finishRemoval = (course: CourseKey): Promise<void> =>
  withContent(async () => {
    const isListedAgain = await readRecord('CourseMetadata', toMetadataKey(course));
    if (!isListedAgain) await removeFilesAndProgress(course, 'keep');
  });
