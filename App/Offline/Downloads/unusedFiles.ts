import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { Files } from 'App/Platform/Files';

import * as DbKeys from '../Database/DbKeys';
import { changeRows, readRows } from '../Database/DbStore';
import { getPackageFolder } from './fileLayout';

/**
 * Frees the space of what no learner's copy of a course holds any more: the copy has been removed, or the company has
 * removed or replaced the object. Call it within `withContent`.
 */
export const removeUnusedFiles = async (originalDomain: string): Promise<void> => {
  const copies = new Set(
    (await readRows('CourseMetadata')).map((row) => DbKeys.getKeyForCourse(row.originalDomain, row.courseId)),
  );
  await changeRows('Course', (rows) => rows.filter(({ primaryKey }) => copies.has(primaryKey)));

  const needed = new Set(
    (await readRows('Course')).flatMap((course) =>
      flattenCourseTree(course).flatMap((node) => DbKeys.getKeysForNode(course.originalDomain, node)),
    ),
  );
  const isUnused = (row: { originalDomain: string; primaryKey: string }) =>
    row.originalDomain === originalDomain && !needed.has(row.primaryKey);
  for (const { type, resourceId } of (await readRows('Resource')).filter(isUnused))
    await Files.remove(getPackageFolder(originalDomain, type, resourceId));
  await changeRows('Resource', (rows) => rows.filter((row) => !isUnused(row)));
};
