import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { DownloadCourseObject } from 'App/Mappers/Download/records';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';

import * as DbKeys from '../Database/DbKeys';
import type { CourseStatusRecord, LearnerKeyFields, StoredNode } from '../Database/DbRecords.types';
import { changeRecord, readRecord } from '../Database/DbStore';
import {
  chooseStatus,
  isAheadOf,
  readTrackedNodes,
  toMetadataKey,
  toStatusKey,
  toTrackingKey,
  withProgress,
} from '../Progress/courseRows';
import { type PackageFile, toResourceMetadata, toTracks } from './packageRecords';
import { withContent } from './staging';

/** A course as the platform has described it to a learner. */
export interface CourseDownload {
  learner: LearnerKeyFields;
  course: CourseExtended;
  /** When the platform was asked, in milliseconds since 1970: its answer knows nothing that was sent later. */
  askedAt: number;
}

type StatusTree = CourseStatusRecord['tree'];

const toStatusTree = (nodes: readonly CourseTreeNode[]): StatusTree =>
  nodes.flatMap(({ loId, locked, status, children }) => [{ loId, locked, status }, ...toStatusTree(children)]);

const toStoredNode = ({ status: _status, locked: _locked, children, ...node }: CourseTreeNode): StoredNode => ({
  ...node,
  children: children.map(toStoredNode),
});

/** All learners of the platform share this row, so it holds nobody's progress. */
const writeCourse = ({ learner: { originalDomain }, course }: CourseDownload) => {
  const {
    status: _status,
    esignatureStatus: _signed,
    completionDate: _date,
    completionCertificate: _url,
    ...shared
  } = course;
  return changeRecord('Course', DbKeys.getKeyForCourse(originalDomain, course.courseId), (stored) => ({
    ...shared,
    originalDomain,
    thumbnail: course.thumbnail ? stored?.thumbnail : undefined,
    tree: course.tree.map(toStoredNode),
  }));
};

const toFreshStatus = ({ learner: { originalDomain, userId }, course }: CourseDownload): CourseStatusRecord => {
  const { courseId, status, canEnter, esignatureStatus, completionDate, tree } = course;
  const own = { status, canEnter, esignatureStatus, completionDate, tree: toStatusTree(tree) };
  return { originalDomain, userId, courseId, ...own, sessions: [] };
};

const byLoId = <Entry extends { loId: string }>(entries: readonly Entry[] = []) =>
  new Map(entries.map((entry) => [entry.loId, entry]));

/** The course in hand is as old as its download, so it only adds the entries that are missing. */
const addCourseStatus = (download: CourseDownload) => {
  const fresh = toFreshStatus(download);
  return changeRecord('CourseStatus', toStatusKey(fresh), (stored) => {
    const entries = byLoId(stored?.tree);
    return { ...(stored ?? fresh), tree: fresh.tree.map((entry) => entries.get(entry.loId) ?? entry) };
  });
};

const markDownloaded = ({ learner: { originalDomain, userId }, course }: CourseDownload, lo: DownloadCourseObject) => {
  const key = { originalDomain, userId, courseId: course.courseId };
  return changeRecord('CourseMetadata', toMetadataKey(key), (stored) => {
    const entries = byLoId(stored?.tree);
    const tree = flattenCourseTree(course).map(({ loId }) =>
      extractLoId(loId) === lo.id
        ? { loId, downloaded: true, prerequisites: lo.metadata.prerequisites }
        : (entries.get(loId) ?? { loId, downloaded: false, prerequisites: [] }),
    );
    return { ...key, tree };
  });
};

/** The rows of an object whose files are in place. It counts as downloaded with the last of them. */
export const insertObjectRecords = async (
  download: CourseDownload,
  lo: DownloadCourseObject,
  files: readonly PackageFile[],
): Promise<void> => {
  const { originalDomain, userId } = download.learner;
  const { resourceId, type } = lo;
  await changeRecord('Resource', DbKeys.getKeyForResource(originalDomain, resourceId, type), () => ({
    originalDomain,
    resourceId,
    type,
    metadata: toResourceMetadata(lo, files),
  }));
  await withProgress(async () => {
    await changeRecord('Tracking', toTrackingKey(download.learner, lo), (stored) =>
      stored && isAheadOf(stored, download.askedAt)
        ? stored
        : { originalDomain, userId, resourceId, type, tracks: toTracks(lo), settledAt: stored?.settledAt },
    );
    await writeCourse(download);
    await addCourseStatus(download);
  });
  await markDownloaded(download, lo);
};

const refreshCourseStatus = async (download: CourseDownload) => {
  const fresh = toFreshStatus(download);
  const nodes = await readTrackedNodes(download.learner, download.course);
  const ahead = new Set(nodes.flatMap(({ loId, row }) => (isAheadOf(row, download.askedAt) ? [loId] : [])));
  await changeRecord('CourseStatus', toStatusKey(fresh), (stored = { ...fresh, primaryKey: '' }) => {
    const entries = byLoId(stored.tree);
    const tree = fresh.tree.map(({ loId, status, locked }) => {
      const own = entries.get(loId) ?? { status, locked };
      // The platform still locks what waits for a completion that it has not heard of.
      return {
        loId,
        status: chooseStatus(own.status, status, ahead.has(loId)),
        locked: locked && (own.locked || !ahead.size),
      };
    });
    return {
      ...fresh,
      status: chooseStatus(stored.status, fresh.status, ahead.size > 0),
      tree,
      sessions: stored.sessions,
    };
  });
};

/** Lets the copy of a downloaded course follow the platform. Answers whether the learner has such a copy. */
export const refreshStoredCourse = async (download: CourseDownload): Promise<boolean> => {
  const key = toMetadataKey({ ...download.learner, courseId: download.course.courseId });
  // Asked twice: most courses have no copy and need not wait for the lock, and a removal may hold it.
  const isDownloaded = async () => Boolean(await readRecord('CourseMetadata', key));
  if (!(await isDownloaded())) return false;
  return withContent(async () => {
    if (!(await isDownloaded())) return false;
    await writeCourse(download);
    await withProgress(() => refreshCourseStatus(download));
    return true;
  });
};
