import type { RawRecording } from 'App/Mappers/Course/sessionAnswer';

import { escapeText, html, Refusal } from '../answers';
import type { Offer } from '../courses/catalogue';
import { getInstructors } from '../courses/courseAnswer';
import { findCourse, findEnrolment } from '../courses/data';
import type { ReadData } from '../data';
import { cdnMedia, media } from '../media/library';
import { foreign, type SignedInCall, signedIn } from '../routing';
import { toSessionsDetails } from './answers';
import { readClock } from './clocks';
import { book, type BookedEvent, findSession, getPlace, getPlaces, getSessionRefusal } from './data';
import { type CourseSession, toCourseId, tools, toSessionId } from './schedule';

const findEvent = (data: ReadData, id: string | undefined): BookedEvent => {
  const sessionId = toSessionId(Number(id));
  const course = findCourse(data, toCourseId(sessionId));
  const session = findSession(data, course, sessionId);
  const event = session.events.find((candidate) => candidate.id === Number(id));
  if (!event) throw new Refusal(404, 'This event does not exist');
  return { course, session, event };
};

const requireSeat = (call: SignedInCall, course: Offer, session: CourseSession) => {
  if (getPlace(call, course, session) !== 'subscribed') throw new Refusal(403, 'You have no seat in this session');
};

const join = (call: SignedInCall, { course, session, event }: BookedEvent) => {
  requireSeat(call, course, session);
  if (!event.tool) throw new Refusal(400, 'This event takes place in a room only');
  const query = new URLSearchParams({ name: call.person.firstName }).toString();
  return { data: { join_url: `${call.platform.strangerAddress}/meetings/${event.id}?${query}` } };
};

const drawPage = (title: string, line: string, stage: string) =>
  html(
    `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${escapeText(title)}</title>` +
      '<body style="margin:0;background:#14181f;color:#fff;font:16px/1.5 system-ui"><main style="max-width:720px;margin:auto;padding:24px">' +
      `<h1>${escapeText(title)}</h1><p>${escapeText(line)}</p>${stage}</main>`,
  );

const STAGE = 'style="width:100%;border-radius:16px"';

export const courseSessionRoutes = [
  signedIn.get('/learn/v1/courses/:id/sessions', (call) => {
    const course = findCourse(call.data, call.params.id);
    return { data: toSessionsDetails({ call, course, instructors: getInstructors(call, course) }) };
  }),

  signedIn.put<Record<'course_id' | 'old_session_id' | 'new_session_id', string>>(
    '/learn/v1/courses/switch_sessions',
    (call) => {
      const { data, body } = call;
      const course = findCourse(data, body.course_id);
      const enrolment = findEnrolment(call, course.id);
      const places = getPlaces(data, enrolment);
      const from = findSession(data, course, body.old_session_id);
      const to = findSession(data, course, body.new_session_id);
      if (!enrolment || !places.has(from.id))
        throw new Refusal(400, 'You are not in the session that you want to leave');
      const refusal = places.has(to.id) ? 'You are in this session already' : getSessionRefusal(data, course, to);
      if (refusal) throw new Refusal(400, refusal);
      places.delete(from.id);
      book(data, enrolment, to);
      return { data: { success: true } };
    },
  ),

  signedIn.delete('/learn/v1/enrollments/:courseId/:userId/session/:sessionId', (call) => {
    const { data, params, person } = call;
    const course = findCourse(data, params.courseId);
    if (params.userId !== String(person.id)) throw new Refusal(403, 'You cannot decide for somebody else');
    if (course.terms.isCompulsory) throw new Refusal(403, 'You cannot leave this session');
    if (!getPlaces(data, findEnrolment(call, course.id)).delete(Number(params.sessionId)))
      throw new Refusal(404, 'You are not enrolled in this session');
    return { data: { success: true } };
  }),

  signedIn.get('/learn/v1/courses/:id/session/:sessionId/date/:day/join', (call) => {
    const course = findCourse(call.data, call.params.id);
    const session = findSession(call.data, course, call.params.sessionId);
    const event = session.events.find(({ begin, zone }) => readClock(begin, zone).day === call.params.day);
    if (!event) throw new Refusal(404, 'There is no webinar on this day');
    return join(call, { course, session, event });
  }),

  signedIn.get('/course/v1/events/:id/join_webtool', (call) => join(call, findEvent(call.data, call.params.id))),

  signedIn.get('/course/v1/events/:id/watch_recording', (call): { data: { recording: RawRecording } } => {
    const { platform } = call;
    const { course, session, event } = findEvent(call.data, call.params.id);
    requireSeat(call, course, session);
    if (!event.recording) throw new Refusal(404, 'This event was not recorded');
    const page = `${platform.strangerAddress}/meetings/${event.id}/recording`;
    const url = event.recording === 'video' ? cdnMedia(platform).video : page;
    return { data: { recording: { type: event.recording, url } } };
  }),

  // These two stand in for the web tools.
  foreign.get('/meetings/:id', ({ data, params, query, platform }) => {
    const { event } = findEvent(data, params.id);
    const line = `Welcome to ${tools[event.tool ?? 'custom']}, ${query.get('name') ?? 'guest'}. Your microphone is off.`;
    return drawPage(event.name, line, `<img ${STAGE} alt="" src="${media(platform).pictures.classroom}">`);
  }),
  foreign.get('/meetings/:id/recording', ({ data, params, platform }) => {
    const { event } = findEvent(data, params.id);
    return drawPage(event.name, 'The recording', `<video ${STAGE} controls src="${media(platform).video}"></video>`);
  }),
];
