import { LOStatus } from 'App/Mappers/Course/statuses';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';

import type { CourseMetadataRecord, CourseStatusRecord } from '../Database/DbRecords.types';

type StatusTree = CourseStatusRecord['tree'];

const { COMPLETED, IN_PROGRESS } = LOStatus;

const areChaptersCompleted = (tree: StatusTree, packageId: string) => {
  const chapters = tree.filter(({ loId }) => loId.startsWith(`${packageId}:`));
  return chapters.length > 0 && chapters.every(({ status }) => status === COMPLETED);
};

/** What is completed stays so: some content says "unknown" when it is opened again. */
const setStatus = (tree: StatusTree, loId: string, status: string) =>
  tree.map((entry) => (entry.loId !== loId || entry.status === COMPLETED ? entry : { ...entry, status }));

/** A package that has a status of its own is as far as its chapters are: nothing else reports for it. */
export const setLosTracking = (tree: StatusTree, status: string, loId: string): StatusTree => {
  const changed = setStatus(tree, loId, status);
  const packageId = extractLoId(loId);
  if (packageId === loId || !tree.some((entry) => entry.loId === packageId && entry.status)) return changed;
  return setStatus(changed, packageId, areChaptersCompleted(changed, packageId) ? COMPLETED : IN_PROGRESS);
};

/** Folders have no status. */
export const getCourseStatus = (tree: StatusTree): string =>
  tree.every(({ status }) => !status || status === COMPLETED) ? COMPLETED : IN_PROGRESS;

/** Opens the objects all of whose prerequisites are completed. */
export const unlockLo = (tree: StatusTree, metadata: CourseMetadataRecord | undefined): StatusTree => {
  const completed = new Set(tree.flatMap(({ loId, status }) => (status === COMPLETED ? [loId] : [])));
  const isMet = (loId: string) => completed.has(loId) || areChaptersCompleted(tree, loId);
  const open = new Set(
    metadata?.tree.flatMap(({ loId, prerequisites }) =>
      prerequisites.length && prerequisites.every(isMet) ? [loId] : [],
    ),
  );
  return tree.map((entry) => (open.has(entry.loId) ? { ...entry, locked: false } : entry));
};
