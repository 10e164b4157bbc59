import { describe, expect, test } from 'vitest';

import { cmiObjectToList } from 'App/Mappers/Download/mappers';

import { chooseChapter } from './chapters';
import { createChapterSession } from './chapterSession';
import type { Cmi } from './messages';

const learner = { id: '7', name: 'Lindqvist, Mara' };
const STATUS = 'cmi.core.lesson_status';
const RAW = 'cmi.core.score.raw';
const CREDIT = 'cmi.core.credit';
const TIME = 'cmi.core.session_time';
const COMPLETION = 'cmi.completion_status';

const choose = (scormVersion: string, records: [string, Cmi][], masteryScore = 0, named?: string) =>
  chooseChapter(
    { scormVersion, scoItems: records.map(([scoId]) => ({ scoId, launchUrl: '', masteryScore, requirements: [] })) },
    records.map(([scoId, cmi]) => ({ scoId, cmiList: cmiObjectToList(cmi), originalTotalTime: '0010:00:00.00' })),
    learner,
    named,
  );

/** Plays the content's part: it changes its own record, and never learns what was stored. */
const launch = (version: string, stored: Cmi, masteryScore = 0) => {
  const chapter = choose(version, [['3', stored]], masteryScore);
  if (!chapter) throw new Error('There is no chapter');
  const session = createChapterSession(chapter, '12');
  let own = session.start();
  const send = (request: 'Commit' | 'Finish') => (changes?: Cmi) => {
    own = { ...own, ...changes };
    const report = session.toReport(request, own);
    return report && { ...report, cmi: report.cmis?.['3'] };
  };
  return { session, given: own, commit: send('Commit'), finish: send('Finish') };
};

test.each([
  ['1.2', '1 passed,2 failed,3 incomplete', '2'],
  ['1.2', '1 completed,2 passed', '1'],
  ['1.2', '10 incomplete,b1 incomplete,2 completed', '10'],
  ['1.2', 'b1 incomplete,10 incomplete,2 incomplete', '2'],
  ['1.3', '1 completed,2 incomplete', '1'],
])('a package of version %s with the lesson statuses "%s" opens at %s', (version, statuses, scoId) => {
  const pairs = statuses.split(',').map((pair) => pair.split(' '));
  const records = pairs.map(([id = '', status = '']): [string, Cmi] => [id, { [STATUS]: status }]);
  expect(choose(version, records)?.scoId).toBe(scoId);
  expect(records.map(([id]) => choose(version, records, 0, id)?.scoId)).toEqual(records.map(([id]) => id));
  expect(choose(version, records, 0, 'unknown')).toBeUndefined();
});

test('a chapter is told its learner, its whole time so far, and no session time', () => {
  const stored = { [STATUS]: 'not attempted', 'cmi.core.total_time': '00:01:30.00', [TIME]: '00:01:30.00' };
  expect(launch('1.2', stored, 80).given).toMatchObject({
    'cmi.core.student_name': 'Lindqvist, Mara',
    'cmi.core.entry': 'ab-initio',
    'cmi.student_data.mastery_score': '80',
    'cmi.core.total_time': '10:01:30.00',
    [TIME]: '0000:00:00.00',
  });
});

describe('SCORM 1.2', () => {
  test.each<[string, Cmi, number, string, string, string]>([
    ['incomplete', { [RAW]: '80' }, 80, 'passed', 'no-credit', 'completed'],
    ['incomplete', { [RAW]: '79' }, 80, 'failed', 'credit', 'in_progress'],
    ['incomplete', { [RAW]: 'many' }, 80, 'failed', 'credit', 'in_progress'],
    ['incomplete', { [RAW]: '79' }, 0, 'incomplete', 'credit', 'in_progress'],
    ['incomplete', { [RAW]: '' }, 80, 'incomplete', 'credit', 'in_progress'],
    ['incomplete', { [RAW]: '90', [CREDIT]: 'no-credit' }, 80, 'incomplete', 'no-credit', 'in_progress'],
    ['incomplete', { [RAW]: '10', [STATUS]: 'completed' }, 80, 'completed', 'credit', 'completed'],
    ['passed', { [RAW]: '90', [STATUS]: 'failed' }, 80, 'failed', 'credit', 'in_progress'],
    ['not attempted', {}, 80, 'not attempted', 'credit', 'not_started'],
  ])('after "%s", a commit of %j with the mastery score %i stores "%s"', (before, sent, mastery, ...expected) => {
    const [status, credit, trackStatus] = expected;
    expect(launch('1.2', { [STATUS]: before }, mastery).commit(sent)).toMatchObject({
      scoId: '12:3',
      trackStatus,
      cmi: { [STATUS]: status, [CREDIT]: credit },
    });
  });

  test.each([
    ['suspend', 'resume'],
    ['logout', ''],
  ])('Finish with the exit "%s" completes a chapter that has set no status', (exit, entry) => {
    const report = launch('1.2', {}, 80).finish({ 'cmi.core.exit': exit, [RAW]: '0' });
    expect(report?.cmi).toMatchObject({ [STATUS]: 'completed', 'cmi.core.entry': entry });
  });

  test('what the mastery score has decided stays until the content says something new', () => {
    const { commit, finish } = launch('1.2', {}, 80);
    const reports = [commit({ [RAW]: '50' }), finish(), commit({ [RAW]: '90' }), commit(), finish()];
    expect(reports.map((report) => report?.cmi)).toMatchObject(
      ['failed', 'failed', 'passed', 'passed', 'passed'].map((status) => ({ [STATUS]: status })),
    );
    expect(commit({ [STATUS]: 'browsed' })?.cmi).toMatchObject({ [STATUS]: 'browsed', [CREDIT]: 'no-credit' });
  });
});

test.each<[Cmi, Cmi, string]>([
  [{ 'cmi.completion_threshold': '0.8' }, { 'cmi.progress_measure': '0.80' }, 'completed'],
  [{ 'cmi.completion_threshold': '0.8' }, { 'cmi.progress_measure': '0.75', [COMPLETION]: 'completed' }, 'incomplete'],
  [{ 'cmi.completion_threshold': '0.8' }, { [COMPLETION]: 'completed' }, 'unknown'],
  [{ 'cmi.completion_threshold': '0' }, { [COMPLETION]: 'completed' }, 'completed'],
  [{ 'cmi.completion_threshold': '0.8', 'cmi.credit': 'no-credit' }, { [COMPLETION]: 'completed' }, 'completed'],
  [{ 'cmi.completion_threshold': '0.8', [COMPLETION]: 'completed' }, { [COMPLETION]: 'incomplete' }, 'incomplete'],
])('SCORM 2004 with %j stores %j as "%s", at Commit and at Finish', (stored, sent, status) => {
  expect(launch('1.3', stored).commit(sent)?.cmi).toMatchObject({ [COMPLETION]: status });
  const { cmi } = launch('1.3', stored).finish({ ...sent, 'cmi.exit': 'suspend' }) ?? {};
  expect(cmi).toMatchObject({ [COMPLETION]: status, 'cmi.entry': 'resume' });
});

test('each second of a session counts once, also after a failed write and in a reloaded launcher', () => {
  const { session, commit, finish } = launch('1.2', { [TIME]: '01:00:00' });
  const reports = [
    commit(),
    commit({ [TIME]: '00:00:10' }),
    commit({ [TIME]: '00:00:04' }),
    commit({ [TIME]: '00:00:15' }),
  ];
  session.takeBack(reports[3] ?? { trackStatus: '' });
  reports.push(finish({ [TIME]: '00:00:16' }), finish());
  reports.push(commit({ ...session.start(), [TIME]: '00:00:02' }));
  expect(reports.map((report) => report?.addedMs)).toEqual([0, 10_000, 0, 5000, 6000, 0, 2000]);
});

test('a package of an unknown version reports nothing', () => {
  expect(launch('1.4', {}).commit({ [COMPLETION]: 'completed' })).toBeUndefined();
});
