import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { Files } from 'App/Platform/Files';

import * as DbKeys from '../Database/DbKeys';
import { changeRows, readRows } from '../Database/DbStore';
import { getPackageFolder } from './fileLayout';

/**
 * Frees the space of what no learner's copy of a course holds: the copy has been removed, the company has removed or
 * replaced the object, or its download was not stored to the end. Call it within `withContent`.
 */
export const removeUnusedFiles = async (originalDomain: string): Promise<void> => {
  const downloaded = new Map<string, Set<string>>();
  for (const { originalDomain: domain, courseId, tree } of await readRows('CourseMetadata')) {
    const key = DbKeys.getKeyForCourse(domain, courseId);
    const loIds = tree.flatMap((entry) => (entry.downloaded ? [entry.loId] : []));
    downloaded.set(key, new Set([...(downloaded.get(key) ?? []), ...loIds]));
  }
  await changeRows('Course', (rows) => rows.filter(({ primaryKey }) => downloaded.has(primaryKey)));

  const needed = new Set(
    (await readRows('Course')).flatMap((course) =>
      flattenCourseTree(course)
        .filter(({ loId }) => downloaded.get(course.primaryKey)?.has(loId))
        .flatMap((node) => DbKeys.getKeysForNode(course.originalDomain, node)),
    ),
  );
  const isUnused = (row: { originalDomain: string; primaryKey: string }) =>
    row.originalDomain === originalDomain && !needed.has(row.primaryKey);
  for (const { type, resourceId } of (await readRows('Resource')).filter(isUnused))
    await Files.remove(getPackageFolder(originalDomain, type, resourceId));
  await changeRows('Resource', (rows) => rows.filter((row) => !isUnused(row)));
};
