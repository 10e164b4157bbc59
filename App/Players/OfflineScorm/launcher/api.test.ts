import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

import type { Cmi } from '../messages';
import { createRuntime } from './api';

type Call = (...inputs: unknown[]) => string;

/** The calls of either interface, by the names of SCORM 2004. */
const open = (version: string, cmi: Cmi = {}) => {
  const saved: [string, Cmi][] = [];
  const runtime = createRuntime(version, cmi, (request, record) => saved.push([request, record]));
  const calls = Object.entries(runtime.interfaces.API_1484_11 ?? runtime.interfaces.API ?? {});
  const api = Object.fromEntries(
    calls.map(([name, call]) => [name.replace('LMS', '').replace('Finish', 'Terminate'), call]),
  );
  type Name =
    | 'Initialize'
    | 'Terminate'
    | 'Commit'
    | 'SetValue'
    | `Get${'Value' | 'LastError' | 'ErrorString' | 'Diagnostic'}`;
  return { ...runtime, api: api as Record<Name, Call>, saved };
};

/** In their order. `[name, value, code]` sets; `[name, { reads }]` or `[name, code]` gets. */
type Step = [string, unknown, number] | [string, { reads: string } | number];

const follow = (version: string, cmi: Cmi, steps: Step[]) => {
  const { api } = open(version, cmi);
  api.Initialize('');
  for (const step of steps) {
    const [name, second, code] = step;
    const answer = step.length === 3 ? api.SetValue(name, second) : api.GetValue(name);
    const read = typeof second === 'number' ? ['', second] : [(second as { reads?: string })?.reads, 0];
    const [text, error] = step.length === 3 ? [String(code === 0), code] : read;
    expect.soft([answer, api.GetLastError()], JSON.stringify(step).slice(0, 200)).toEqual([text, String(error)]);
    expect.soft(api.GetErrorString(error)).not.toBe('');
  }
};

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

test.each([
  ['1.2', '301 301 301 301 201 0 101 201 201 0 301 301 301 301 101'],
  ['1.3', '122 132 142 112 201 0 103 201 201 0 123 133 143 113 104'],
])('a session of version %s refuses calls before its start and after its end', (version, codes) => {
  const { api, saved } = open(version);
  const everything = [
    () => api.GetValue('cmi.suspend_data'),
    () => api.SetValue('cmi.suspend_data', 'x'),
    () => api.Commit(''),
    () => api.Terminate(''),
  ];
  const calls = [
    ...everything,
    () => api.Initialize('now'),
    () => api.Initialize(),
    () => api.Initialize(''),
    () => api.Commit('now'),
    () => api.Terminate('now'),
    () => api.Terminate(null),
    ...everything,
    () => api.Initialize(''),
  ];
  const results = calls.map((call) => ({ isTrue: call() === 'true', code: api.GetLastError() }));
  expect(results.map(({ code }) => code).join(' ')).toBe(codes);
  expect(results.filter(({ isTrue, code }) => isTrue !== (code === '0'))).toEqual([]);
  expect(saved).toEqual([['Finish', {}]]);
});

describe('SCORM 1.2', () => {
  test('knows its elements, and who may read and write them', () =>
    follow('1.2', { 'cmi.core.student_name': 'Lindqvist, Mara' }, [
      ['cmi._version', { reads: '3.4' }],
      ['cmi.core.student_name', { reads: 'Lindqvist, Mara' }],
      ['cmi.core.lesson_location', { reads: '' }],
      ['cmi.core.score._children', { reads: 'raw,min,max' }],
      ['cmi.objectives._children', { reads: 'id,score,status' }],
      ['cmi.core.student_id._children', 202],
      ['cmi.core._count', 203],
      ['cmi.core.session_time', 404],
      ['cmi.core.progress', 201],
      ['', 201],
      ['cmi.core.credit', 'credit', 403],
      ['cmi.core._children', 'x', 402],
      ['cmi._version', '1', 402],
      ['cmi.core.progress', '1', 201],
      ['nav.event', '', 401],
      ['constructor', 'x', 401],
    ]));

  test('checks types and ranges, takes numbers for texts, and keeps long suspend data', () =>
    follow('1.2', {}, [
      ['cmi.core.score.raw', 66.66666666666667, 0],
      ['cmi.core.score.raw', NaN, 405],
      ['cmi.core.score.raw', 101, 405],
      ['cmi.core.score.raw', { reads: '66.66666666666667' }],
      ['cmi.core.score.raw', '', 0],
      ['cmi.core.lesson_status', 'not attempted', 405],
      ['cmi.core.lesson_location', NaN, 0],
      ['cmi.core.lesson_location', { reads: 'NaN' }],
      ['cmi.core.lesson_location', 'x'.repeat(256), 405],
      ['cmi.core.session_time', '0026:01:30.5', 0],
      ['cmi.core.session_time', 'PT1S', 405],
      ['cmi.student_preference.audio', 0.5, 405],
      ['cmi.suspend_data', 'x'.repeat(80_000), 0],
      ['cmi.suspend_data', { reads: 'x'.repeat(80_000) }],
      ['cmi.comments', 'Good. ', 0],
      ['cmi.comments', 'Short.', 0],
      ['cmi.comments', { reads: 'Good. Short.' }],
    ]));

  test('lets lists grow one entry at a time, from what is stored', () =>
    follow('1.2', { 'cmi.interactions.0.id': 'first' }, [
      ['cmi.interactions._count', { reads: '1' }],
      ['cmi.interactions.2.id', 'third', 201],
      ['cmi.interactions.1.id', 'has blanks', 405],
      ['cmi.interactions._count', { reads: '1' }],
      ['cmi.interactions.1.objectives.0.id', 'grind', 0],
      ['cmi.interactions.1.objectives._count', { reads: '1' }],
      ['cmi.interactions.1.result', 'incorrect', 405],
      ['cmi.interactions.1.result', 'wrong', 0],
      ['cmi.interactions.1.result', 404],
      ['cmi.interactions.n.id', 'x', 201],
      ['cmi.objectives.0.id', 201],
      ['cmi.objectives.0.score.raw', 5, 0],
      ['cmi.objectives.0.status', { reads: 'not attempted' }],
    ]));
});

describe('SCORM 2004', () => {
  test('knows its elements, their types and their ranges', () =>
    follow('1.3', {}, [
      ['cmi._version', { reads: '1.0' }],
      ['cmi.success_status', { reads: 'unknown' }],
      ['cmi.score._children', { reads: 'scaled,raw,min,max' }],
      ['cmi.location', 403],
      ['cmi.exit', 405],
      ['cmi.learner_id._children', 301],
      ['cmi.score._count', 301],
      ['cmi.score._version', 301],
      ['cmi.core.lesson_status', 401],
      ['adl.data._count', 402],
      ['', 301],
      ['', 'x', 351],
      ['cmi.total_time', 'PT1S', 404],
      ['cmi.objectives._count', 1, 404],
      ['cmi.score.scaled', NaN, 406],
      ['cmi.score.scaled', 1.5, 407],
      ['cmi.score.scaled', -0.5, 0],
      ['cmi.session_time', 'P1DT2H0.25S', 0],
      ['cmi.session_time', 'PT', 406],
      ['cmi.comments_from_learner.0.timestamp', '2026-13-01', 406],
      ['cmi.comments_from_learner.0.timestamp', '2026-03-01T09:30:00.5+01:00', 0],
      ['cmi.comments_from_learner.0.comment', '{lang=de-AT}Gut', 0],
      ['cmi.comments_from_learner.0.comment', '{lang=}Gut', 406],
      ['cmi.comments_from_lms.0.comment', 301],
      ['adl.nav.request', '{target=part.2}choice', 0],
      ['adl.nav.request_valid.choice.{target=part.2.a}', { reads: 'unknown' }],
    ]));

  test('reads statuses by the marks of the package', () =>
    follow('1.3', { 'cmi.completion_threshold': '0.8', 'cmi.scaled_passing_score': '0.5' }, [
      ['cmi.completion_status', 'completed', 0],
      ['cmi.completion_status', { reads: 'unknown' }],
      ['cmi.progress_measure', 0.75, 0],
      ['cmi.completion_status', { reads: 'incomplete' }],
      ['cmi.score.scaled', '0.50', 0],
      ['cmi.success_status', { reads: 'passed' }],
    ]));

  test('wants the id of an entry first, and only once', () =>
    follow('1.3', {}, [
      ['cmi.objectives.0.success_status', 'passed', 408],
      ['cmi.objectives.1.id', 'tamp', 351],
      ['cmi.objectives.0.id', 'grind', 0],
      ['cmi.objectives.0.id', 'grind', 0],
      ['cmi.objectives.0.id', 'tamp', 351],
      ['cmi.objectives.1.id', 'grind', 351],
      ['cmi.objectives._count', { reads: '1' }],
      ['cmi.objectives.0.score._children', { reads: 'scaled,raw,min,max' }],
      ['cmi.objectives.0.score.raw', 403],
      ['cmi.interactions.0.objectives.0.id', 'grind', 408],
      ['cmi.interactions.0.id', 'q1', 0],
      ['cmi.interactions.0.learner_response', 'true', 408],
      ['cmi.interactions.0.objectives._children', 301],
      ['cmi.interactions.1.objectives._count', 301],
    ]));

  test.each([
    ['true-false', 'true', 't', 'false', 351],
    ['choice', 'a[,]b', 'a[,]a', '', 0],
    ['fill-in', 'fine[,]{lang=de}fein', '{lang=?}x', '{case_matters=true}{order_matters=false}fine', 0],
    ['likert', 'agree', 'agree fully', 'agree', 351],
    ['matching', 'a[.]1[,]b[.]2', 'a[,]b', 'a[.]1', 0],
    ['performance', 'tamp[.]hard[,][.]wipe', '[.]', '{order_matters=true}dose[.]17[:]19', 0],
    ['sequencing', 'b[,]a[,]b', 'b[,]', 'a[,]b', 0],
    ['numeric', '18.5', '17[:]19', '17[:]', 351],
  ])('checks the responses of a "%s" interaction', (type, response, malformed, pattern, secondPattern) =>
    follow('1.3', { 'cmi.interactions.0.id': 'q' }, [
      ['cmi.interactions.0.type', type, 0],
      ['cmi.interactions.0.learner_response', response, 0],
      ['cmi.interactions.0.learner_response', malformed, 406],
      ['cmi.interactions.0.correct_responses.0.pattern', pattern, 0],
      ['cmi.interactions.0.correct_responses.1.pattern', type === 'numeric' ? '[:]3' : response, secondPattern],
    ]),
  );
});

test('asking about an error leaves it, and names its element', () => {
  const { api } = open('1.3');
  api.Initialize('');
  api.SetValue('cmi.score.raw', 'many');
  expect([api.GetDiagnostic(''), api.GetDiagnostic('403'), api.GetErrorString('7'), api.GetLastError()]).toEqual([
    'cmi.score.raw',
    'Data Model Element Value Not Initialized',
    '',
    '406',
  ]);
});

test('changes are committed for content that never does: after a while, at once while it unloads, and before Finish', () => {
  const { api, saved, prepareToEnd } = open('1.3', { 'cmi.of_the_platform': 'kept' });
  const takeSaved = () => saved.splice(0).map(([request, cmi]) => `${request} ${cmi['cmi.location']}`);
  api.Initialize('');
  api.SetValue('adl.nav.request', 'exit');
  api.SetValue('cmi.location', 1);
  api.SetValue('cmi.location', 2);
  vi.advanceTimersByTime(60_000);
  expect(saved[0]?.[1]).toEqual({ 'cmi.of_the_platform': 'kept', 'cmi.location': '2' });
  expect(takeSaved()).toEqual(['Commit 2']);

  api.SetValue('cmi.location', 3);
  prepareToEnd?.();
  api.SetValue('cmi.location', 4);
  vi.advanceTimersByTime(1);
  api.SetValue('cmi.location', 5);
  api.Terminate('');
  vi.advanceTimersByTime(60_000);
  expect(takeSaved()).toEqual(['Commit 3', 'Commit 4', 'Commit 5', 'Finish 5']);
});

test('a package finds only the interface of its version; one of an unknown version plays but cannot save', () => {
  expect(['1.2', '1.3', '1.4'].map((version) => Object.keys(open(version).interfaces))).toEqual([
    ['API'],
    ['API_1484_11'],
    ['API', 'API_1484_11'],
  ]);
  const { api, saved } = open('1.4');
  const answers = [api.Initialize(''), api.SetValue('cmi.location', 1), api.Commit(''), api.Terminate('')];
  vi.runAllTimers();
  expect([...answers, api.GetDiagnostic(''), saved]).toEqual(['true', 'true', 'false', 'false', 'API is NULL', []]);
});
