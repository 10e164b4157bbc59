import { LOStatus } from 'App/Mappers/Course/statuses';
import type { RawTrackingItem } from 'App/Mappers/Download/answer';
import { extractScoId } from 'App/Mappers/LearningObject/loIds';

import type { StoredRow } from '../Database/DbRecords.types';
import { changeRows, readRecord } from '../Database/DbStore';
import {
  type CourseKey,
  isTrackable,
  readScormVersion,
  readStoredCourse,
  readTrackedNodes,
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

const toSyncItems = async ({ loId, row }: TrackedNode, complete: boolean): Promise<SyncItem[]> => {
  const { type, tracks, firstAttempt = '', timestamp = firstAttempt } = row;
  const head = { lo_id: loId, first_attempt: firstAttempt, last_attempt: timestamp };
  if (type === 'video' || type === 'authoring')
    return [{ row, body: { ...head, tracking: { bookmark: tracks.bookmark, complete } } }];
  // Opening any other object completes it.
  if (type !== 'scormorg') return [{ row, body: { ...head, tracking: { complete: true } } }];

  const sco = tracks.scoItems?.find(({ scoId }) => scoId === extractScoId(loId));
  if (!sco) return [];
  const version = await readScormVersion(row, row);
  const time = { scoId: sco.scoId, ms: getUnsentMs(sco, version), version };
  return [{ row, time, body: { ...head, tracking: { cmi: toPlatform(sco, version), complete } } }];
};

export const getTrackableLoData = (key: CourseKey): Promise<SyncItem[]> =>
  withProgress(async () => {
    const status = await readRecord('CourseStatus', toStatusKey(key));
    if (!status) return [];
    const completed = new Set(
      status.tree.flatMap((entry) => (entry.status === LOStatus.COMPLETED ? [entry.loId] : [])),
    );
    const items: SyncItem[] = [];
    for (const node of await readTrackedNodes(key, await readStoredCourse(key)))
      if (isTrackable(node.row)) items.push(...(await toSyncItems(node, completed.has(node.loId))));
    return items;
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
