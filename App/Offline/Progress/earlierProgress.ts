import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';

import { ownCourseFields, pickFields } from '../Database/courseFields';
import * as DbKeys from '../Database/DbKeys';
import type { CourseRecord, StoredRow } from '../Database/DbRecords.types';
import { changeRows, readRows } from '../Database/DbStore';
import { toTrackingKey, withProgress } from './courseRows';

type TrackingRow = StoredRow<'Tracking'>;
type CourseRow = StoredRow<'Course'>;

const isEarlier = (row: TrackingRow) => !(row as Partial<TrackingRow>).courseId;

/**
 * Earlier builds kept progress by its files, and what is a learner's own of a course in the row of all. Gives each to
 * whom it belongs. Several courses may hold the files; what has not been sent goes to the first of them.
 */
export const adoptEarlierProgress = async (): Promise<void> => {
  if (!(await readRows('Tracking')).some(isEarlier)) return;
  await withProgress(async () => {
    const courses = new Map((await readRows('Course')).map((row) => [row.primaryKey, row]));
    const resources = new Map((await readRows('Resource')).map((row) => [row.primaryKey, row]));
    const findCourse = (key: Pick<CourseRecord, 'originalDomain' | 'courseId'>) =>
      courses.get(DbKeys.getKeyForCourse(key.originalDomain, key.courseId));
    await changeRows('CourseStatus', (rows) =>
      rows.map((row) => {
        const course = findCourse(row);
        return course ? { ...pickFields(course as CourseRow & typeof row, ownCourseFields), ...row } : row;
      }),
    );

    const copies = await readRows('CourseStatus');
    const adopt = (row: TrackingRow): TrackingRow[] => {
      const { originalDomain, userId, resourceId, type } = row;
      const resourceKey = DbKeys.getKeyForResource(originalDomain, resourceId, type);
      const owners = copies
        .filter((copy) => copy.originalDomain === originalDomain && copy.userId === userId)
        .flatMap(({ courseId }) => {
          const nodes = flattenCourseTree(findCourse({ originalDomain, courseId }));
          const node = nodes.find((other) => DbKeys.getKeysForNode(originalDomain, other).includes(resourceKey));
          return node ? [{ courseId, loId: extractLoId(node.loId) }] : [];
        });
      const { scormVersion } = resources.get(resourceKey)?.metadata ?? {};
      const toOwned = (owner: (typeof owners)[number], index: number): TrackingRow => ({
        ...row,
        ...owner,
        scormVersion,
        primaryKey: toTrackingKey({ originalDomain, userId, courseId: owner.courseId }, owner.loId),
        ...(index > 0 && { firstAttempt: undefined, timestamp: undefined }),
      });
      return owners.map(toOwned);
    };
    await changeRows('Tracking', (rows) => rows.flatMap((row) => (isEarlier(row) ? adopt(row) : [row])));
  });
};
