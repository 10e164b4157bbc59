import { cmiListToObject, cmiObjectToList } from 'App/Mappers/Download/mappers';
import { type ScoTracking, ScormVersion } from 'App/Mappers/Download/records';

import type { StoredSco } from '../Database/DbRecords.types';
import { getTimeElements, readDuration, writeDuration } from './scormTime';

// The platform adds the session time that it receives to its own total. So the device keeps two sums for a chapter:
// what the platform knows, in `originalTotalTime`, and what it doesn't, in the place of the total time.

type Version = string | undefined;

export const getUnsentMs = ({ cmiList }: StoredSco, version: Version): number =>
  readDuration(cmiListToObject(cmiList)[getTimeElements(version).total]);

export const fromPlatform = ({ scoId, cmiList }: ScoTracking, version: Version): StoredSco => {
  const { total, session, zero } = getTimeElements(version);
  return {
    scoId,
    cmiList: cmiList.map((item) => (item.key === total || item.key === session ? { ...item, value: zero } : item)),
    originalTotalTime: cmiListToObject(cmiList)[total] || zero,
  };
};

export const notAttempted = (scoId: string, version: Version): StoredSco => {
  const key = version === ScormVersion.SCORM_12 ? 'cmi.core.lesson_status' : 'cmi.completion_status';
  return fromPlatform({ scoId, cmiList: [{ key, value: 'not attempted' }] }, version);
};

/** By the words of either version. */
export const isFinished = (cmiList: StoredSco['cmiList']): boolean =>
  cmiList.some(
    ({ key, value }) => /^cmi\.(?:core\.lesson|completion)_status$/.test(key) && /^(?:passed|completed)$/.test(value),
  );

const COMPLETION = /^cmi\.(?:completion_status|progress_measure)$/;
const VERDICT = /^cmi\.(?:core\.lesson_status|success_status|(?:core\.)?score\.\w+)$/;

const getVerdict = (cmi: Record<string, string>) => cmi['cmi.success_status'] ?? cmi['cmi.core.lesson_status'];
const getScore = (cmi: Record<string, string>) => cmi['cmi.score.raw'] ?? cmi['cmi.core.score.raw'];

/**
 * Some content calls a finished chapter unfinished as soon as it is opened again. The chapter stays finished, and its result
 * stands until the content finishes it anew or its test is passed. A failed test counts only where there was no result.
 */
export const keepResult = (former: StoredSco, sco: StoredSco): StoredSco => {
  if (!isFinished(former.cmiList) || isFinished(sco.cmiList)) return sco;
  const before = cmiListToObject(former.cmiList);
  const verdict = getVerdict(cmiListToObject(sco.cmiList));
  const hadResult = getVerdict(before) === 'passed' || Number(getScore(before)) > 0;
  const hasResult = verdict === 'passed' || (verdict === 'failed' && !hadResult);
  const isKept = ({ key }: { key: string }) => COMPLETION.test(key) || (!hasResult && VERDICT.test(key));
  return { ...sco, cmiList: [...sco.cmiList.filter((item) => !isKept(item)), ...former.cmiList.filter(isKept)] };
};

/** The content's own total is not taken: an upload may have changed the stored one since the launch. */
export const withCommit = (sco: StoredSco, cmi: object, addedMs: number, version: Version): StoredSco => {
  const total = writeDuration(getUnsentMs(sco, version) + addedMs, version);
  return { ...sco, cmiList: cmiObjectToList({ ...cmi, [getTimeElements(version).total]: total }) };
};

export const toPlatform = (sco: StoredSco, version: Version): Record<string, string> => {
  const { total, session } = getTimeElements(version);
  const cmi = cmiListToObject(sco.cmiList);
  if (!(total in cmi)) return cmi;
  return { ...cmi, [session]: writeDuration(getUnsentMs(sco, version), version), [total]: sco.originalTotalTime };
};

export const withUnsentTime = (sco: StoredSco, addedMs: number, version: Version): StoredSco =>
  addedMs ? withCommit(sco, cmiListToObject(sco.cmiList), addedMs, version) : sco;

/** After the platform has accepted so much time. What was played meanwhile is still unsent. */
export const withTimeSent = (sco: StoredSco, sentMs: number, version: Version): StoredSco => ({
  ...withUnsentTime(sco, -sentMs, version),
  originalTotalTime: sentMs
    ? writeDuration(readDuration(sco.originalTotalTime) + sentMs, version)
    : sco.originalTotalTime,
});
