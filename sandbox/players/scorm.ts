import { findPersonByToken } from '../account/data';
import { escapeText, html, redirect, Refusal } from '../answers';
import type { LearningObject } from '../courses/objects';
import { findObject, getStatus, openObject } from '../courses/progress';
import { withoutScheme } from '../media/library';
import { foreign } from '../routing';
import type { ObjectKind } from './data';
import { findAttempt, getPackageAddress, issueTicket, type PackageName } from './packages';

export interface ScormPackage {
  name: PackageName;
  /** The platform calls SCORM 2004 "1.3". */
  version: '1.2' | '1.3';
  /** Of the chapters ":1", ":2" ... */
  launchUrls: string[];
  masteryScore?: number;
  completionThreshold?: number;
}

const threeChapters: ScormPackage = {
  name: 'dialling-in',
  version: '1.2',
  launchUrls: ['dose.html', 'time.html', 'routine.html'],
  masteryScore: 80,
};
const oneChapter: ScormPackage = {
  name: 'tamping',
  version: '1.3',
  launchUrls: ['index.html'],
  completionThreshold: 0.8,
};

const unruly: Partial<Record<PackageName, ScormPackage>> = {
  steaming: {
    name: 'steaming',
    version: '1.2',
    launchUrls: ['Kapitel 1/Milch schäumen 100%.html?lang=en'],
    masteryScore: 80,
  },
  cupping: { name: 'cupping', version: '1.3', launchUrls: ['index.html#start'], completionThreshold: 0.8 },
};

/**
 * The files behind a course's package: those that it names, or else by the number of its chapters. The named ones take
 * the liberties of authoring tools' exports, or worse; each says how in its pages.
 */
export const getScormPackage = ({ files, children }: LearningObject): ScormPackage => {
  if (files) return unruly[files] ?? { name: files, version: '1.2', launchUrls: ['index.html'] };
  return children.length === 1 ? oneChapter : threeChapters;
};

/** The object's status that a chapter's run-time data of either version stand for. */
export const toScormStatus = (cmi: Record<string, string>): string =>
  [cmi['cmi.core.lesson_status'], cmi['cmi.completion_status']].some(
    (word) => word === 'passed' || word === 'completed',
  )
    ? 'completed'
    : 'in_progress';

/** The calls are synchronous, so the page answers from memory and sends the whole record as a beacon. */
const drawPlayer = (title: string, lessonAddress: string, cmi: Record<string, string>) => `<!DOCTYPE html>
<html lang="en"><head><meta charset="utf-8"><meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title>
<script>
  const cmi = ${JSON.stringify(cmi).replaceAll('<', '\\u003c')};
  const count = (list) => new Set(Object.keys(cmi).flatMap((name) => name.startsWith(list) ? parseInt(name.slice(list.length)) : [])).size;
  const get = (name) => name.endsWith('._count') ? String(count(name.slice(0, -'_count'.length))) : cmi[name] ?? '';
  const set = (name, value) => ((cmi[name] = String(value)), 'true');
  const commit = () => String(navigator.sendBeacon(location.href, JSON.stringify(cmi)));
  const [yes, noError, nothing] = ['true', '0', ''].map((answer) => () => answer);
  window.API = { LMSInitialize: yes, LMSGetValue: get, LMSSetValue: set, LMSCommit: commit, LMSFinish: commit,
    LMSGetLastError: noError, LMSGetErrorString: nothing, LMSGetDiagnostic: nothing };
  window.API_1484_11 = { Initialize: yes, GetValue: get, SetValue: set, Commit: commit, Terminate: commit,
    GetLastError: noError, GetErrorString: nothing, GetDiagnostic: nothing };
</script></head>
<body><iframe id="sco" title="${escapeText(title)}" src="${lessonAddress}"
  style="position: fixed; inset: 0; width: 100%; height: 100%; border: 0"></iframe></body></html>`;

export const scorm: ObjectKind = {
  launch: ({ object, platform }) => ({
    launch_url: withoutScheme(
      `${platform.foreignAddress}/scorm/launch?id=${object.id}&player=html&auth_code=for_desktops`,
    ),
  }),
};

export const scormRoutes = [
  // The token is traded for a ticket at once: a package can read the address of the page around it.
  foreign.get('/scorm/launch', ({ data, query }) => {
    const person = findPersonByToken(data, query.get('auth_code') ?? '');
    if (!person) throw new Refusal(401, 'The launch names no learner');
    const { object, enrolment } = openObject({ data, person }, query.get('id') ?? '');
    const unfinished = object.children.find((chapter) => getStatus(enrolment, chapter) !== 'completed');
    return redirect(
      `/scorm/attempts/${issueTicket({ data, person }, (unfinished ?? object.children[0] ?? object).id)}`,
    );
  }),

  foreign.get('/scorm/attempts/:ticket', ({ data, params, platform }) => {
    const { person, loId, record } = findAttempt(data, params.ticket);
    const [packageId, place] = loId.split(':');
    const { name, version, launchUrls } = getScormPackage(findObject({ data, person }, packageId).object);
    const start =
      version === '1.2' ? { 'cmi.core.lesson_status': 'not attempted' } : { 'cmi.completion_status': 'unknown' };
    const lesson = getPackageAddress(platform, name, launchUrls[Number(place) - 1]);
    return html(drawPlayer(findObject({ data, person }, loId).object.name, lesson, Object.assign({}, start, record)));
  }),

  foreign.post('/scorm/attempts/:ticket', ({ data, params, bytes }) => {
    const { record, report } = findAttempt(data, params.ticket);
    Object.assign(record, JSON.parse(Buffer.from(bytes).toString()));
    report(toScormStatus(record));
  }),
];
