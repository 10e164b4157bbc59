import { cmiListToObject } from 'App/Mappers/Download/mappers';
import { ScormVersion } from 'App/Mappers/Download/records';
import type { ResourceMetadata, StoredSco } from 'App/Offline/Database/DbRecords.types';
import { getUnsentMs } from 'App/Offline/Progress/scoRecords';
import { getTimeElements, readDuration, writeDuration } from 'App/Offline/Progress/scormTime';

import type { Cmi } from './messages';
import { getChapterStatus, isCompleted } from './rules';

export interface Learner {
  id: string;
  /** SCORM wants "Last, First". */
  name: string;
}

/** A chapter, ready to launch. */
export interface Chapter {
  scoId: string;
  version: string | undefined;
  launchUrl: string;
  masteryScore: number;
  cmi: Cmi;
}

/** For a package whose chapters the course doesn't list. Once all are done, the first. The order is that of a record's keys: whole numbers ascending, then the others. */
const findFirstIncomplete = (stored: readonly StoredSco[], version: string | undefined) => {
  const ordered = Object.values(Object.fromEntries(stored.map((sco) => [sco.scoId, sco])));
  return ordered.find(({ cmiList }) => !isCompleted(getChapterStatus(cmiListToObject(cmiList), version))) ?? ordered[0];
};

/** What a player has to tell content by itself, where the platform has sent nothing. */
const getDefaults = (version: string | undefined, status: string, learner: Learner, masteryScore: number): Cmi => {
  const entry = status === 'not attempted' ? 'ab-initio' : '';
  if (version !== ScormVersion.SCORM_12)
    return {
      'cmi.learner_id': learner.id,
      'cmi.learner_name': learner.name,
      'cmi.credit': 'credit',
      'cmi.entry': entry,
    };
  return {
    'cmi.core.student_id': learner.id,
    'cmi.core.student_name': learner.name,
    'cmi.core.credit': 'credit',
    'cmi.core.entry': entry,
    'cmi.core.lesson_status': status,
    ...(masteryScore > 0 && { 'cmi.student_data.mastery_score': String(masteryScore) }),
  };
};

/** The named chapter, else the one to go on with; nothing when the package doesn't know it. */
export const chooseChapter = (
  { scormVersion: version, scoItems }: Pick<ResourceMetadata, 'scormVersion' | 'scoItems'>,
  stored: readonly StoredSco[],
  learner: Learner,
  named?: string,
): Chapter | undefined => {
  const sco = named ? stored.find(({ scoId }) => scoId === named) : findFirstIncomplete(stored, version);
  const item = scoItems?.find(({ scoId }) => scoId === sco?.scoId);
  if (!sco || !item) return undefined;
  const { scoId, launchUrl, masteryScore } = item;
  const record = cmiListToObject(sco.cmiList);
  const cmi = {
    ...getDefaults(version, getChapterStatus(record, version) ?? 'not attempted', learner, masteryScore),
    ...record,
    [getTimeElements(version).total]: writeDuration(
      readDuration(sco.originalTotalTime) + getUnsentMs(sco, version),
      version,
    ),
  };
  return { scoId, version, launchUrl, masteryScore, cmi };
};
