import type { CourseTrackingSnapshot } from 'App/Mappers/Course/records';
import { LOStatus } from 'App/Mappers/Course/statuses';
import { cmiObjectToList, toLeadingNumber } from 'App/Mappers/Download/mappers';
import { extractScoId } from 'App/Mappers/LearningObject/loIds';
import { isDeepEqual } from 'App/Utils/Basics/isDeepEqual';
import { isRecord } from 'App/Utils/Basics/records';

import type { StoredRow } from '../Database/DbRecords.types';
import { changeRows, readRecord, updateRecord } from '../Database/DbStore';
import {
  chooseStatus,
  type CourseKey,
  isUnsent,
  readTrackedNodes,
  toLoIds,
  toStatusKey,
  type TrackedNode,
  withProgress,
} from '../Progress/courseRows';
import { fromPlatform, getUnsentMs, isFinished, keepResult, withUnsentTime } from '../Progress/scoRecords';

type Chapter = CourseTrackingSnapshot['chapters'][number];
type TrackingRow = StoredRow<'Tracking'>;

const withChapter = (row: TrackingRow, { loId, trackings = {} }: Chapter, isRepeated: boolean): TrackingRow => {
  const { scormVersion: version } = row;
  const { bookmark: _former, ...tracks } = row.tracks;
  const bookmark = trackings.bookmark ?? undefined;
  const cmiList = isRecord(trackings.cmi) ? cmiObjectToList(trackings.cmi) : undefined;
  if (cmiList && tracks.scoItems) {
    tracks.scoItems = tracks.scoItems.map((sco) => {
      if (sco.scoId !== extractScoId(loId)) return sco;
      const known = fromPlatform({ scoId: sco.scoId, cmiList }, version);
      if (isRepeated) return keepResult(known, { ...sco, originalTotalTime: known.originalTotalTime });
      return withUnsentTime(known, getUnsentMs(sco, version), version);
    });
  }
  return { ...row, tracks: bookmark === undefined ? tracks : { ...tracks, bookmark: toLeadingNumber(bookmark) } };
};

/**
 * Only the platform has a finished chapter's result when she has opened the chapter again, or when the course's page has told no
 * more than that it is finished.
 */
const lacksResult = ({ trackings }: Chapter, { loId, row }: TrackedNode) => {
  const sco = row.tracks.scoItems?.find(({ scoId }) => scoId === extractScoId(loId));
  const cmi = trackings?.cmi;
  return sco !== undefined && !isFinished(sco.cmiList) && isRecord(cmi) && isFinished(cmiObjectToList(cmi));
};

/** Of a film or slides that she has yet to finish, a place beyond all that the device has known is one from elsewhere. */
const isFurther = ({ trackings }: Chapter, { status, row: { tracks, furthestBefore = 0 } }: TrackedNode) => {
  const known = Math.max(furthestBefore, tracks.bookmark ?? 0);
  return !tracks.scoItems && status !== LOStatus.COMPLETED && toLeadingNumber(trackings?.bookmark) > known;
};

/** Most answers tell nothing new, and a row that stays the same one is not written. */
const ifChanged = <Row>(stored: Row, fresh: Row = stored): Row => (isDeepEqual(stored, fresh) ? stored : fresh);

/**
 * Takes over what the platform knows of a course, but for the objects whose progress it has yet to hear of. What was finished
 * elsewhere is finished here: of what was played on this device meanwhile, only the time counts, unless she repeats it.
 */
export const updateCourseTracking = (key: CourseKey, snapshot: CourseTrackingSnapshot): Promise<void> =>
  withProgress(async () => {
    const chapters = new Map(snapshot.chapters.map((chapter) => [chapter.loId, chapter]));
    const { tree = [] } = (await readRecord('CourseStatus', toStatusKey(key))) ?? {};
    const nodes = await readTrackedNodes(key, tree);
    const unsent = toLoIds(nodes.filter(isUnsent));
    const freshRows = new Map<string, TrackingRow>();
    for (const node of nodes) {
      const { loId, status, row } = node;
      const chapter = chapters.get(loId);
      const isFinishedElsewhere =
        chapter?.status === LOStatus.COMPLETED && (status !== LOStatus.COMPLETED || lacksResult(chapter, node));
      const isRepeated = isUnsent(node) && status === LOStatus.COMPLETED;
      if (chapter && (isFinishedElsewhere || isFurther(chapter, node) || !isUnsent(node)))
        freshRows.set(row.primaryKey, withChapter(freshRows.get(row.primaryKey) ?? row, chapter, isRepeated));
    }

    // These first: an object that reads "completed" without its result would be sent with the device's.
    await changeRows('Tracking', (rows) => rows.map((row) => ifChanged(row, freshRows.get(row.primaryKey))));
    await updateRecord('CourseStatus', toStatusKey(key), (row) =>
      ifChanged(row, {
        ...row,
        status: chooseStatus(row.status, snapshot.course.status, unsent.size > 0),
        tree: row.tree.map((entry) => {
          const fresh = chapters.get(entry.loId)?.status ?? entry.status;
          return { ...entry, status: chooseStatus(entry.status, fresh, unsent.has(entry.loId)) };
        }),
      }),
    );
  });
