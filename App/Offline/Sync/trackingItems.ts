import type { CourseTreeNode } from 'App/Mappers/Course/records';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { RawTrackingItem } from 'App/Mappers/Download/answer';
import { extractScoId } from 'App/Mappers/LearningObject/loIds';

import type { StoredRow } from '../Database/DbRecords.types';
import { changeRows, updateRecord } from '../Database/DbStore';
import {
  type CourseKey,
  isTrackable,
  readUnsent,
  toStatusKey,
  type TrackedNode,
  withProgress,
} from '../Progress/courseRows';
import { getUnsentMs, toPlatform, withTimeSent } from '../Progress/scoRecords';

type TrackingRow = StoredRow<'Tracking'>;

/** The progress of one object or chapter on its way to the platform. */
interface SyncItem {
  body: RawTrackingItem;
  /** As it was when the item was built. */
  row: TrackingRow;
  /** A chapter's study time that the item carries. */
  time?: { scoId: string; ms: number; version: string | undefined };
}

const toSyncItem = ({ loId, status, row }: TrackedNode): SyncItem => {
  const { type, scormVersion: version, tracks, firstAttempt = '', timestamp = firstAttempt } = row;
  const head = { lo_id: loId, first_attempt: firstAttempt, last_attempt: timestamp };
  const complete = status === LOStatus.COMPLETED;
  const sco = tracks.scoItems?.find(({ scoId }) => scoId === extractScoId(loId));
  if (sco) {
    const time = { scoId: sco.scoId, ms: getUnsentMs(sco, version), version };
    return { row, time, body: { ...head, tracking: { cmi: toPlatform(sco, version), complete } } };
  }
  const hasPlace = type === 'video' || type === 'authoring';
  // Opening any other object completes it.
  return { row, body: { ...head, tracking: hasPlace ? { bookmark: tracks.bookmark, complete } : { complete: true } } };
};

export const getTrackableLoData = (key: CourseKey): Promise<SyncItem[]> =>
  withProgress(async () => (await readUnsent(key)).nodes.map(toSyncItem));

/** Gives up what was played of objects that have left the course's present tree. Answers whether there was any. */
export const forgetRemoved = (key: CourseKey, tree: readonly CourseTreeNode[]): Promise<boolean> =>
  withProgress(async () => {
    const present = new Set(flattenCourseTree({ tree }).map(({ loId }) => loId));
    const { nodes, sessions } = await readUnsent(key);
    const removed = new Set([...nodes, ...sessions].flatMap(({ loId }) => (present.has(loId) ? [] : [loId])));
    if (!present.size || !removed.size) return false;
    await updateRecord('CourseStatus', toStatusKey(key), (row) => ({
      ...row,
      tree: row.tree.filter(({ loId }) => !removed.has(loId)),
    }));
    return true;
  });

const toKey = ({ row }: SyncItem) => row.primaryKey;

const settleRow = (row: TrackingRow, accepted: readonly SyncItem[], isWhole: boolean): TrackingRow => {
  const scoItems = row.tracks.scoItems?.map((sco) => {
    const time = accepted.find((item) => item.time?.scoId === sco.scoId)?.time;
    return time ? withTimeSent(sco, time.ms, time.version) : sco;
  });
  const settled = { ...row, settledAt: Date.now(), tracks: { ...row.tracks, scoItems } };
  const hasNewReport = row.reportId !== accepted[0]?.row.reportId;
  return isWhole && !hasNewReport ? { ...settled, firstAttempt: undefined, timestamp: undefined } : settled;
};

/**
 * Takes off the device's account what the platform has accepted. `open` holds the items of this upload that have not
 * been settled; a row is done when none of its items is left there, unless the learner has played on.
 */
export const settleItems = (accepted: readonly SyncItem[], open: Set<SyncItem>): Promise<void> =>
  withProgress(async () => {
    const settledRows = new Set(accepted.map(toKey));
    const openRows = new Set([...open].filter((item) => !accepted.includes(item)).map(toKey));
    await changeRows('Tracking', (rows) =>
      rows.map((row) => {
        if (!settledRows.has(row.primaryKey) || !isTrackable(row)) return row;
        return settleRow(
          row,
          accepted.filter((item) => toKey(item) === row.primaryKey),
          !openRows.has(row.primaryKey),
        );
      }),
    );
    for (const item of accepted) open.delete(item);
  });
