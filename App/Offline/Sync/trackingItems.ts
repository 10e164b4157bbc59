import type { CourseTreeNode } from 'App/Mappers/Course/records';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { flattenCourseTree } from 'App/Mappers/Course/tree';
import type { RawTrackingItem } from 'App/Mappers/Download/answer';
import { extractScoId } from 'App/Mappers/LearningObject/loIds';

import type { StoredRow } from '../Database/DbRecords.types';
import { changeRows, updateRecord } from '../Database/DbStore';
import {
  type CourseKey,
  getUnsentReports,
  readUnsent,
  toStatusKey,
  type TrackedNode,
  withProgress,
} from '../Progress/courseRows';
import { getUnsentMs, toPlatform, withTimeSent } from '../Progress/scoRecords';

type TrackingRow = StoredRow<'Tracking'>;

/** The progress of one object or chapter on its way to the platform. */
interface SyncItem {
  id: string;
  body: RawTrackingItem;
  node: TrackedNode;
  /** A chapter's study time that the item carries. */
  time?: { scoId: string; ms: number; version: string | undefined };
}

/** A clock that is set back meanwhile ends things before they began, and the platform refuses that. */
export const toPeriod = (startAt: string, endAt: string): [string, string] => [
  startAt < endAt ? startAt : endAt,
  endAt,
];

const toSyncItem = (node: TrackedNode): SyncItem => {
  const { loId, status, row, reportId } = node;
  const id = `${loId} ${reportId}`;
  const { type, scormVersion: version, tracks, firstAttempt = '', timestamp = firstAttempt } = row;
  const [first, last] = toPeriod(firstAttempt, timestamp);
  const head = { lo_id: loId, first_attempt: first, last_attempt: last };
  const complete = status === LOStatus.COMPLETED;
  const sco = tracks.scoItems?.find(({ scoId }) => scoId === extractScoId(loId));
  if (sco) {
    const time = { scoId: sco.scoId, ms: getUnsentMs(sco, version), version };
    return { id, node, time, body: { ...head, tracking: { cmi: toPlatform(sco, version), complete } } };
  }
  const hasPlace = type === 'video' || type === 'authoring';
  // Opening any other object completes it.
  return {
    id,
    node,
    body: { ...head, tracking: hasPlace ? { bookmark: tracks.bookmark, complete } : { complete: true } },
  };
};

export const getTrackableLoData = (key: CourseKey): Promise<SyncItem[]> =>
  withProgress(async () => (await readUnsent(key)).nodes.map(toSyncItem));

/** Gives up what was played of objects that have left the course's present tree. */
export const forgetRemoved = (key: CourseKey, tree: readonly CourseTreeNode[]): Promise<void> =>
  withProgress(async () => {
    const present = new Set(flattenCourseTree({ tree }).map(({ loId }) => loId));
    const { nodes, sessions } = await readUnsent(key);
    const removed = new Set([...nodes, ...sessions].flatMap(({ loId }) => (present.has(loId) ? [] : [loId])));
    if (!present.size || !removed.size) return;
    await updateRecord('CourseStatus', toStatusKey(key), (row) => ({
      ...row,
      tree: row.tree.filter(({ loId }) => !removed.has(loId)),
    }));
  });

/** Takes off the device's account what the platform has accepted. What the learner has played since is still unsent. */
const settleRow = (row: TrackingRow, accepted: readonly SyncItem[]): TrackingRow => {
  const scoItems = row.tracks.scoItems?.map((sco) => {
    const time = accepted.find((item) => item.time?.scoId === sco.scoId)?.time;
    return time ? withTimeSent(sco, time.ms, time.version) : sco;
  });
  const isLeft = ([loId, reportId]: [string, string]) =>
    !accepted.some(({ node }) => node.loId === loId && node.reportId === reportId);
  const left = Object.entries(getUnsentReports(row)).filter(isLeft);
  return {
    ...row,
    settledAt: Date.now(),
    tracks: { ...row.tracks, scoItems },
    ...(left.length
      ? { reports: Object.fromEntries(left) }
      : { reports: undefined, firstAttempt: undefined, timestamp: undefined }),
  };
};

export const settleItems = (accepted: readonly SyncItem[]): Promise<void> =>
  withProgress(() =>
    changeRows('Tracking', (rows) =>
      rows.map((row) => {
        const own = accepted.filter(({ node }) => node.row.primaryKey === row.primaryKey);
        return own.length && row.firstAttempt ? settleRow(row, own) : row;
      }),
    ),
  );
