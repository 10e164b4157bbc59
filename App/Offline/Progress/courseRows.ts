import { LOStatus } from 'App/Mappers/Course/statuses';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import { exclusively } from 'App/Utils/Device/exclusively';

import * as DbKeys from '../Database/DbKeys';
import type { LearnerKeyFields, StoredNode, StoredRow, TrackingRecord } from '../Database/DbRecords.types';
import { readRecord, readRows } from '../Database/DbStore';

/** One learner's copy of one course. */
export interface CourseKey extends LearnerKeyFields {
  courseId: string;
}

type ResourceKey = Pick<StoredNode, 'resourceId' | 'type'>;

/**
 * Progress lies in two lists, `Tracking` and `CourseStatus`. Whoever reads or changes both does it in here, or a
 * synchronisation between the two writes of a report would send the object without its completion.
 */
export const withProgress = <Result>(work: () => Promise<Result>) => exclusively('progress', work);

export const toStatusKey = ({ originalDomain, courseId, userId }: CourseKey) =>
  DbKeys.getKeyForCourseStatus(originalDomain, courseId, userId);

export const toMetadataKey = ({ originalDomain, courseId, userId }: CourseKey) =>
  DbKeys.getKeyForCourseMetadata(originalDomain, courseId, userId);

export const toTrackingKey = ({ originalDomain, userId }: LearnerKeyFields, { resourceId, type }: ResourceKey) =>
  DbKeys.getKeyForTracking({ originalDomain, userId, resourceId, type });

export const isTrackable = (row: TrackingRecord | undefined): boolean => Boolean(row?.firstAttempt);

/** Whether an answer of the platform that was asked for at that time may lack some of the row's progress. */
export const isAheadOf = (row: TrackingRecord | undefined, askedAt: number): boolean =>
  isTrackable(row) || (row?.settledAt ?? 0) >= askedAt;

/** The device's status stands while it is ahead, but what the platform has completed is completed. */
export const chooseStatus = (stored: string, fresh: string, isDeviceAhead: boolean): string =>
  isDeviceAhead && fresh !== LOStatus.COMPLETED ? stored : fresh;

export const readStoredCourse = ({ originalDomain, courseId }: CourseKey) =>
  readRecord('Course', DbKeys.getKeyForCourse(originalDomain, courseId));

export const readScormVersion = async ({ originalDomain }: LearnerKeyFields, { resourceId, type }: ResourceKey) =>
  type === 'scormorg'
    ? (await readRecord('Resource', DbKeys.getKeyForResource(originalDomain, resourceId, type)))?.metadata.scormVersion
    : undefined;

export interface TrackedNode {
  loId: string;
  /** The chapters of a package share one. */
  row: StoredRow<'Tracking'>;
}

/** The objects of a course for which the learner has a `Tracking` row, in their order. */
export const readTrackedNodes = async (
  learner: LearnerKeyFields,
  course: { tree: readonly StoredNode[] } | undefined,
): Promise<TrackedNode[]> => {
  const rows = new Map((await readRows('Tracking')).map((row) => [row.primaryKey, row]));
  return flattenCourseTree(course).flatMap((node) => {
    const row = rows.get(toTrackingKey(learner, node));
    return row ? [{ loId: node.loId, row }] : [];
  });
};
