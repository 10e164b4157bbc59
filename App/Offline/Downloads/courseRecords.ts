import type { CourseExtended, CourseTreeNode } from 'App/Mappers/Course/records';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { DownloadCourseObject } from 'App/Mappers/Download/records';
import { extractLoId } from 'App/Mappers/LearningObject/loIds';

import { ownCourseFields, pickFields, sharedCourseFields } from '../Database/courseFields';
import * as DbKeys from '../Database/DbKeys';
import type { CourseRecord, CourseStatusRecord, LearnerKeyFields, StoredNode } from '../Database/DbRecords.types';
import { getCourseMetadataDownloaded } from '../Database/DbSelect';
import { changeRecord, readRecord } from '../Database/DbStore';
import {
  chooseStatus,
  type CourseKey,
  isAheadOf,
  isUnsent,
  readTrackedNodes,
  toLoIds,
  toMetadataKey,
  toStatusKey,
  toTrackingKey,
  withProgress,
} from '../Progress/courseRows';
import { type PackageFile, toResourceMetadata, toTracks } from './packageRecords';
import { withContent } from './staging';
import { removeUnusedFiles } from './unusedFiles';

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

const toCourseKey = ({ learner: { originalDomain, userId }, course: { courseId } }: CourseDownload): CourseKey => ({
  originalDomain,
  userId,
  courseId,
});

const toCourseRowKey = ({ originalDomain, courseId }: CourseKey) => DbKeys.getKeyForCourse(originalDomain, courseId);

const toCourseRecord = (
  { learner: { originalDomain }, course }: CourseDownload,
  stored: CourseRecord | undefined,
): CourseRecord => ({
  ...pickFields(course, sharedCourseFields),
  originalDomain,
  thumbnail: course.thumbnail ? stored?.thumbnail : undefined,
  tree: course.tree.map(toStoredNode),
});

const toFreshStatus = (download: CourseDownload): CourseStatusRecord => ({
  ...pickFields(download.course, ownCourseFields),
  ...toCourseKey(download),
  tree: toStatusTree(download.course.tree),
  sessions: [],
});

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

const markDownloaded = async (key: CourseKey, lo: DownloadCourseObject) => {
  const nodes = flattenCourseTree(await readRecord('Course', toCourseRowKey(key)));
  await changeRecord('CourseMetadata', toMetadataKey(key), (stored) => {
    const entries = byLoId(stored?.tree);
    const tree = nodes.map(({ loId }) =>
      extractLoId(loId) === lo.id
        ? { loId, downloaded: true, prerequisites: lo.metadata.prerequisites }
        : (entries.get(loId) ?? { loId, downloaded: false, prerequisites: [] }),
    );
    return { ...key, tree };
  });
};

/** The company may have replaced the object after its course was read. */
const nameFiles = (lo: DownloadCourseObject, nodes: readonly StoredNode[]): StoredNode[] =>
  nodes.map((node) => ({
    ...node,
    resourceId: extractLoId(node.loId) === lo.id ? lo.resourceId : node.resourceId,
    children: nameFiles(lo, node.children),
  }));

/** Should the process end before the files have all their rows, this one tells `removeUnusedFiles` of them. */
export const claimFiles = (originalDomain: string, { resourceId, type }: DownloadCourseObject): Promise<void> =>
  changeRecord(
    'Resource',
    DbKeys.getKeyForResource(originalDomain, resourceId, type),
    (stored = { originalDomain, resourceId, type, metadata: { presentationOrder: [] }, primaryKey: '' }) => stored,
  );

/** The rows of an object whose files are in place. It counts as downloaded with the last of them. */
export const insertObjectRecords = async (
  download: CourseDownload,
  lo: DownloadCourseObject,
  files: readonly PackageFile[],
): Promise<void> => {
  const key = toCourseKey(download);
  const { originalDomain } = key;
  const { id: loId, resourceId, type } = lo;
  await changeRecord('Resource', DbKeys.getKeyForResource(originalDomain, resourceId, type), () => ({
    originalDomain,
    resourceId,
    type,
    metadata: toResourceMetadata(lo, files),
  }));
  // From its first object on, a copy follows every read of its course. The one in hand is as old as the download.
  const hasCopy = await readRecord('CourseMetadata', toMetadataKey(key));
  await withProgress(async () => {
    await changeRecord('Tracking', toTrackingKey(key, loId), (stored) => {
      const version = { resourceId, type, scormVersion: lo.metadata.scormVersion };
      const tracks = toTracks(lo);
      if (!stored || !isAheadOf(stored, download.askedAt))
        return { ...key, loId, ...version, tracks, settledAt: stored?.settledAt };
      const chapters = new Map(stored.tracks.scoItems?.map((sco) => [sco.scoId, sco]));
      const scoItems = tracks.scoItems?.map((sco) => chapters.get(sco.scoId) ?? sco);
      return { ...stored, ...version, tracks: { ...stored.tracks, scoItems } };
    });
    await changeRecord('Course', toCourseRowKey(key), (stored) => {
      const course = hasCopy && stored ? stored : toCourseRecord(download, stored);
      return { ...course, tree: nameFiles(lo, course.tree) };
    });
    if (!hasCopy) await addCourseStatus(download);
  });
  await markDownloaded(key, lo);
};

const refreshCourseStatus = async (download: CourseDownload) => {
  const fresh = toFreshStatus(download);
  const nodes = await readTrackedNodes(fresh, fresh.tree);
  const ahead = toLoIds(nodes.filter(({ row }) => isAheadOf(row, download.askedAt)));
  const unsent = toLoIds(nodes.filter(isUnsent));
  await changeRecord('CourseStatus', toStatusKey(fresh), (stored = { ...fresh, primaryKey: '' }) => {
    const entries = byLoId(stored.tree);
    const tree = fresh.tree.map(({ loId, status, locked }) => {
      const own = entries.get(loId) ?? { status, locked };
      // The platform still locks what waits for a completion that it has not heard of.
      return {
        loId,
        // What was finished elsewhere too comes from a synchronisation, along with its result.
        status: unsent.has(loId) ? own.status : chooseStatus(own.status, status, ahead.has(loId)),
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

/** Lets the copy of a downloaded course follow the platform. Answers the learner's downloads, or nothing without a copy. */
export const refreshStoredCourse = async (download: CourseDownload): Promise<string[] | undefined> => {
  const key = toCourseKey(download);
  // Nobody's files go because of an answer without objects.
  if (!download.course.tree.length) return undefined;
  // Asked twice: most courses have no copy and need not wait for the lock, and a removal may hold it.
  const isDownloaded = () => readRecord('CourseMetadata', toMetadataKey(key));
  if (!(await isDownloaded())) return undefined;
  return withContent(async () => {
    if (!(await isDownloaded())) return undefined;
    await changeRecord('Course', toCourseRowKey(key), (stored) => toCourseRecord(download, stored));
    await withProgress(() => refreshCourseStatus(download));
    await removeUnusedFiles(key.originalDomain);
    return getCourseMetadataDownloaded(key.originalDomain, key.userId);
  });
};
