import { LOStatus } from 'App/Mappers/Course/statuses';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';
import { exclusively } from 'App/Utils/Device/exclusively';

import * as DbKeys from '../Database/DbKeys';
import type {
  CourseStatusRecord,
  LearnerKeyFields,
  StoredRow,
  StudySession,
  TrackingRecord,
} from '../Database/DbRecords.types';
import { isOf } from '../Database/DbSelect';
import { readRecord, readRows } from '../Database/DbStore';

/** One learner's copy of one course. */
export interface CourseKey extends LearnerKeyFields {
  courseId: string;
}

/**
 * Progress lies in two lists, `Tracking` and `CourseStatus`. Whoever reads or changes both does it in here, or a
 * synchronisation between the two writes of a report would send the object without its completion.
 */
export const withProgress = <Result>(work: () => Promise<Result>) => exclusively('progress', work);

export const toStatusKey = ({ originalDomain, courseId, userId }: CourseKey) =>
  DbKeys.getKeyForCourseStatus(originalDomain, courseId, userId);

export const toMetadataKey = ({ originalDomain, courseId, userId }: CourseKey) =>
  DbKeys.getKeyForCourseMetadata(originalDomain, courseId, userId);

export const toTrackingKey = ({ originalDomain, userId, courseId }: CourseKey, loId: string) =>
  DbKeys.getKeyForTracking({ originalDomain, userId, courseId, loId: extractLoId(loId) });

export const isOfCourse =
  (course: CourseKey) =>
  (row: CourseKey): boolean =>
    isOf(course)(row) && row.courseId === course.courseId;

const getLoIds = ({ loId, tracks }: TrackingRecord) =>
  tracks.scoItems ? tracks.scoItems.map(({ scoId }) => `${loId}:${scoId}`) : [loId];

/**
 * The latest report on each chapter, or on the object itself, that the platform has yet to take. A chapter without one may
 * have been played elsewhere since. Rows of earlier builds don't tell them apart.
 */
export const getUnsentReports = (row: TrackingRecord | undefined): Record<string, string> => {
  if (!row?.firstAttempt) return {};
  return row.reports ?? Object.fromEntries(getLoIds(row).map((loId) => [loId, '']));
};

/** Whether an answer of the platform that was asked for at that time may lack some of the row's progress. */
export const isAheadOf = (row: TrackingRecord | undefined, askedAt: number): boolean =>
  row?.firstAttempt !== undefined || (row?.settledAt ?? 0) >= askedAt;

/** The device's status stands while it is ahead, but what the platform has completed is completed. */
export const chooseStatus = (stored: string, fresh: string, isDeviceAhead: boolean): string =>
  isDeviceAhead && fresh !== LOStatus.COMPLETED ? stored : fresh;

/** An object or a chapter of a course's tree, and the learner's progress on it. */
export interface TrackedNode {
  loId: string;
  status: string;
  /** The chapters of a package share one. */
  row: StoredRow<'Tracking'>;
  /** Of the latest report that the platform has yet to take, if there is one. */
  reportId: string | undefined;
}

/** Without the progress on what has left the tree. */
export const readTrackedNodes = async (course: CourseKey, tree: CourseStatusRecord['tree']): Promise<TrackedNode[]> => {
  const entries = new Map(tree.map((entry) => [entry.loId, entry]));
  const rows = (await readRows('Tracking')).filter(isOfCourse(course));
  return rows.flatMap((row) => {
    const reports = getUnsentReports(row);
    return getLoIds(row).flatMap((loId) => {
      const entry = entries.get(loId);
      return entry ? [{ loId, status: entry.status, row, reportId: reports[loId] }] : [];
    });
  });
};

export const isUnsent = ({ reportId }: TrackedNode): boolean => reportId !== undefined;

/**
 * What the platform has yet to hear of a course. It takes nothing on an object that the company has removed, and would
 * refuse the rest along with it.
 */
export const readUnsent = async (course: CourseKey): Promise<{ nodes: TrackedNode[]; sessions: StudySession[] }> => {
  const { tree = [], sessions = [] } = (await readRecord('CourseStatus', toStatusKey(course))) ?? {};
  const loIds = new Set(tree.map(({ loId }) => loId));
  return {
    nodes: (await readTrackedNodes(course, tree)).filter(isUnsent),
    sessions: sessions.filter(({ loId }) => loIds.has(loId)),
  };
};

/** Their ids, and those of the packages whose chapters they are: a package is as far as its chapters. */
export const toLoIds = (nodes: readonly TrackedNode[]): Set<string> =>
  new Set(nodes.flatMap(({ loId }) => [loId, extractLoId(loId)]));
