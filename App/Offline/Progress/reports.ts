import { getTimestamp } from 'App/I18n/DateHelper';
import { LOStatus } from 'App/Mappers/Course/statuses';
import type { LoItem } from 'App/Mappers/LearningObject/records';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';

import * as DbKeys from '../Database/DbKeys';
import type { LearnerKeyFields, TrackingRecord } from '../Database/DbRecords.types';
import { readRecord, updateRecord } from '../Database/DbStore';
import { getUnsentReports, toMetadataKey, toStatusKey, toTrackingKey, withProgress } from './courseRows';
import { keepResult, notAttempted, withCommit } from './scoRecords';
import { endSession, findRunning } from './sessions';
import { getCourseStatus, setLosTracking, unlockLo } from './statusRules';

export interface OfflineReport {
  trackStatus: string;
  /** A slide's index or a video's second; 0 says nothing. */
  bookmark?: number;
  /** "12:3", for a chapter of a SCORM package. */
  scoId?: string;
  /** SCORM run-time data by chapter: `{ 3: { 'cmi.core.lesson_status': 'passed' } }`. */
  cmis?: Record<string, object>;
  /** The chapter's study time that no earlier report of this launch has counted. */
  addedMs?: number;
}

/** Who reports on what. By the time a report is stored the player may have moved on, or the learner may have left. */
export type Reporter = LearnerKeyFields & Pick<LoItem, 'id' | 'courseId'>;

type Tracks = TrackingRecord['tracks'];

const toTracks = (row: TrackingRecord, loId: string, { bookmark, cmis, addedMs = 0 }: OfflineReport): Tracks => {
  const { tracks, scormVersion: version } = row;
  if (!cmis) return bookmark ? { bookmark } : tracks;
  // A result that the platform has heard of comes back from there: it may have a better one by then.
  const isUnsent = loId in getUnsentReports(row);
  const chapters = new Map(tracks.scoItems?.map((sco) => [sco.scoId, sco]));
  for (const [scoId, cmi] of Object.entries(cmis)) {
    const former = chapters.get(scoId) ?? notAttempted(scoId, version);
    const sco = withCommit(former, cmi, addedMs, version);
    chapters.set(scoId, isUnsent ? keepResult(former, sco) : sco);
  }
  return { ...tracks, scoItems: [...chapters.values()] };
};

/** Stores reports in the order in which they come. What has not been downloaded has no rows, and gets none. */
export const storeReport = (reporter: Reporter, report: OfflineReport): Promise<void> =>
  withProgress(async () => {
    const { trackStatus, scoId: loId = reporter.id } = report;
    const now = getTimestamp();
    const metadata = await readRecord('CourseMetadata', toMetadataKey(reporter));
    const sessionId = await findRunning(reporter, loId);

    // This row first: it is what gets a status sent, so no object reads "completed" that the platform never hears of.
    await updateRecord('Tracking', toTrackingKey(reporter, reporter.id), (row) => ({
      ...row,
      firstAttempt: row.firstAttempt ?? now,
      furthestBefore: Math.max(row.firstAttempt ? (row.furthestBefore ?? 0) : 0, row.tracks.bookmark ?? 0),
      timestamp: now,
      reports: { ...getUnsentReports(row), [loId]: generateUUID() },
      tracks: toTracks(row, loId, report),
    }));
    await updateRecord('CourseStatus', toStatusKey(reporter), (row) => {
      const tree = setLosTracking(row.tree, trackStatus, loId);
      return {
        ...row,
        status: getCourseStatus(tree),
        tree: trackStatus === LOStatus.COMPLETED ? unlockLo(tree, metadata) : tree,
        // So that little of the time is lost when the process ends with the player open.
        sessions: endSession(row.sessions, sessionId, now),
      };
    });
  });

/** Notes that a downloaded asset has been opened in offline mode; the synchronisation tells the platform. */
export const markAssetOpened = ({ originalDomain, userId }: LearnerKeyFields, assetId: string): Promise<void> =>
  updateRecord('AssetStatus', DbKeys.getKeyForAssetStatus(originalDomain, assetId, userId), (row) => ({
    ...row,
    status: 'done',
  }));
