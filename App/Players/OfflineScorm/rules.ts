import { LOStatus } from 'App/Mappers/Course/statuses';
import { ScormVersion } from 'App/Mappers/Download/records';

import type { Cmi } from './messages';

/** What the player makes of a record that the content sends. `previous` is the stored one. Times are not their matter. */
interface ScormRules {
  commit: (cmi: Cmi, previous: Cmi, masteryScore: number) => Cmi;
  finish: (cmi: Cmi, previous: Cmi) => Cmi;
}

const STATUS_12 = 'cmi.core.lesson_status';
const STATUS_2004 = 'cmi.completion_status';

export const isCompleted = (status: string | undefined) => status === 'passed' || status === 'completed';

export const getChapterStatus = (cmi: Cmi, version: string | undefined) =>
  cmi[version === ScormVersion.SCORM_12 ? STATUS_12 : STATUS_2004];

export const toTrackStatus = (status = '') => {
  if (isCompleted(status)) return LOStatus.COMPLETED;
  return ['incomplete', 'failed', 'browsed'].includes(status) ? LOStatus.IN_PROGRESS : LOStatus.NOT_STARTED;
};

const toEntry = (exit: string | undefined) => (exit === 'suspend' ? 'resume' : '');

const Scorm12Rules: ScormRules = {
  commit(cmi, previous, masteryScore) {
    const score = cmi['cmi.core.score.raw'];
    const isOpen = !isCompleted(previous[STATUS_12]) && !isCompleted(cmi[STATUS_12]);
    if (!isOpen || cmi['cmi.core.credit'] !== 'credit' || !score || !(masteryScore > 0)) return cmi;
    return Number(score) >= masteryScore
      ? { ...cmi, [STATUS_12]: 'passed', 'cmi.core.credit': 'no-credit' }
      : { ...cmi, [STATUS_12]: 'failed' };
  },
  finish: (cmi) => ({
    ...cmi,
    ...(cmi[STATUS_12] === 'not attempted' && { [STATUS_12]: 'completed' }),
    'cmi.core.entry': toEntry(cmi['cmi.core.exit']),
  }),
};

const commit2004 = (cmi: Cmi, previous: Cmi): Cmi => {
  if (isCompleted(previous[STATUS_2004])) return cmi;
  if (cmi['cmi.credit'] !== 'credit') {
    if (cmi[STATUS_2004] !== 'completed') return cmi;
    return { ...cmi, 'cmi.success_status': cmi['cmi.success_status'] || 'unknown', 'cmi.credit': 'no-credit' };
  }
  const threshold = Number(cmi['cmi.completion_threshold']);
  if (!(threshold > 0)) return cmi;
  const measure = cmi['cmi.progress_measure'];
  if (!measure) return { ...cmi, [STATUS_2004]: 'unknown' };
  return { ...cmi, [STATUS_2004]: Number(measure) >= threshold ? 'completed' : 'incomplete' };
};

const Scorm2004Rules: ScormRules = {
  commit: commit2004,
  finish: (cmi, previous) => commit2004({ ...cmi, 'cmi.entry': toEntry(cmi['cmi.exit']) }, previous),
};

export const getRules = (version: string | undefined): ScormRules | undefined => {
  if (version === ScormVersion.SCORM_12) return Scorm12Rules;
  return version === ScormVersion.SCORM_2004 ? Scorm2004Rules : undefined;
};
