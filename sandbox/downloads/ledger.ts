import type { RawTrackingSnapshot } from 'App/Mappers/Course/answer';
import type { RawSessionTime, RawTrackingItem } from 'App/Mappers/Download/answer';

import { Refusal } from '../answers';
import { toCourseAnswer } from '../courses/courseAnswer';
import { findCourse, type Learner } from '../courses/data';
import { getObjects, type LearningObject } from '../courses/objects';
import { findObject, getStatus, setObjectStatus } from '../courses/progress';
import { playersData } from '../players/data';
import { getRecord } from '../players/packages';
import { getScormPackage } from '../players/scorm';
import { signedIn, type SignedInCall } from '../routing';
import { downloadsData, getLedgerEntry } from './data';

const MAX_ITEMS = 99;
const TIME = /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/;

const pad = (number: number, length: number) => String(number).padStart(length, '0');

/** How each version of SCORM names and writes its times. The platform has its own reading of them, and it is strict. */
const clocks = [
  {
    session: 'cmi.core.session_time',
    total: 'cmi.core.total_time',
    form: /^(\d{2,4}):(\d\d):(\d\d(?:\.\d\d?)?)$/,
    write: (hours: number, minutes: number, seconds: number) =>
      `${pad(hours, 4)}:${pad(minutes, 2)}:${seconds.toFixed(2).padStart(5, '0')}`,
  },
  {
    session: 'cmi.session_time',
    total: 'cmi.total_time',
    form: /^PT(?:(\d+)H)?(?:(\d+)M)?(?:(\d+(?:\.\d\d?)?)S)?$/,
    write: (hours: number, minutes: number, seconds: number) => `PT${hours}H${minutes}M${seconds}S`,
  },
];

const readMs = (form: RegExp, text: string) => {
  const parts = form.exec(text);
  if (!parts) throw new Refusal(400, `"${text}" is no duration`);
  const [, hours = 0, minutes = 0, seconds = 0] = parts;
  return Math.round((Number(hours) * 3600 + Number(minutes) * 60 + Number(seconds)) * 1000);
};

export const findBookmark = ({ data, person }: Learner, loId: string): number | undefined =>
  data(playersData).bookmarks.get(`${person.id}/${loId}`);

/** A chapter's run-time data; nothing when it was never started and its package sets no element beforehand. */
export const getChapterData = ({ data, person }: Learner, object: LearningObject, chapter: LearningObject) => {
  const { completionThreshold } = getScormPackage(object);
  const cmi = {
    ...(completionThreshold && { 'cmi.completion_threshold': String(completionThreshold) }),
    ...getRecord(data, person.id, chapter.id),
  };
  return Object.keys(cmi).length ? cmi : undefined;
};

/** The objects of a course that the learner may enter. */
export const openObjects = (learner: Learner, courseId: string | undefined): LearningObject[] => {
  const objects = getObjects(findCourse(learner.data, courseId));
  findObject(learner, objects[0]?.id);
  return objects;
};

/** The session time is added to the platform's own total, whatever total the device names. */
const addChapterData = ({ data, person }: Learner, loId: string, cmi: Record<string, string>) => {
  const record = getRecord(data, person.id, loId);
  const totals = clocks.flatMap(({ session, total, form, write }) => {
    if (cmi[session] === undefined) return [];
    const added = readMs(form, cmi[session]);
    const sum = (record[total] ? readMs(form, record[total]) : 0) + added;
    getLedgerEntry(data, person.id, loId).scormMs += added;
    return [[total, write(Math.floor(sum / 3_600_000), Math.floor(sum / 60_000) % 60, (sum % 60_000) / 1000)]];
  });
  Object.assign(record, cmi, Object.fromEntries(totals));
};

const addTracking = (learner: Learner, { lo_id: loId, tracking: { complete, bookmark, cmi } }: RawTrackingItem) => {
  if (cmi) addChapterData(learner, loId, cmi);
  if (bookmark !== undefined) learner.data(playersData).bookmarks.set(`${learner.person.id}/${loId}`, bookmark);
  // The chapters that were never opened come along with the others.
  const isUntouched =
    cmi && (cmi['cmi.core.lesson_status'] ?? cmi['cmi.completion_status'] ?? 'not attempted') === 'not attempted';
  if (complete || !isUntouched) setObjectStatus(learner, loId, complete ? 'completed' : 'in_progress');
};

/** A batch is taken as a whole or not at all. */
const readBatch = <Item extends { lo_id: string }>(
  call: SignedInCall<{ items?: Item[] }>,
  getPeriod: (item: Item) => [start: string, end: string],
) => {
  const ids = new Set(openObjects(call, call.params.id).map(({ id }) => id));
  const { items = [] } = call.body;
  if (!items.length || items.length > MAX_ITEMS) throw new Refusal(400, `A batch holds 1 to ${MAX_ITEMS} items`);
  for (const item of items) {
    if (!ids.has(item.lo_id)) throw new Refusal(400, `The course has no object ${item.lo_id}`);
    if (call.data(downloadsData).refused.has(item.lo_id)) throw new Refusal(400, 'This progress is not accepted');
    const [start, end] = getPeriod(item);
    if (!TIME.test(start) || !TIME.test(end)) throw new Refusal(400, 'A time is malformed');
    if (end < start) throw new Refusal(400, 'It ends before it begins');
  }
  return items;
};

const toSnapshot = (call: SignedInCall): RawTrackingSnapshot => {
  const { status, completion_date } = toCourseAnswer(call, findCourse(call.data, call.params.id));
  const objects = openObjects(call, call.params.id);
  const { enrolment } = findObject(call, objects[0]?.id);
  const chapters = objects.map((object) => {
    const parent = objects.find(({ children }) => children.some(({ id }) => id === object.id));
    const trackings = { bookmark: findBookmark(call, object.id), cmi: parent && getChapterData(call, parent, object) };
    return { lo_id: object.id, status: getStatus(enrolment, object), trackings };
  });
  return { course: { status: status ?? '', completion_date }, chapters };
};

export const ledgerRoutes = [
  signedIn.post<{ items?: RawTrackingItem[] }>('/course/v1/courses/:id/los/track/batch', (call) => {
    if (call.headers['x-varnex-mobile'] !== 'TWl2b3Jh') throw new Refusal(400, 'Only the app reports in batches');
    for (const item of readBatch(call, (other) => [other.first_attempt, other.last_attempt])) addTracking(call, item);
    return { data: { success: true } };
  }),
  signedIn.post<{ items?: RawSessionTime[] }>('/course/v1/courses/:id/los/sessiontime/batch', (call) => {
    const items = readBatch(call, (item) => [item.start_at, item.end_at]);
    if (items.some(({ context }) => context !== 'mivora')) throw new Refusal(400, 'The context is missing');
    for (const item of items)
      getLedgerEntry(call.data, call.person.id, item.lo_id).sessions.add(`${item.start_at} ${item.end_at}`);
    return { data: { success: true } };
  }),
  signedIn.put('/learn/v1/courses/:id/trackings', (call) => ({ data: toSnapshot(call) })),
];
