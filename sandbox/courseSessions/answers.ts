import type { RawCourse } from 'App/Mappers/Course/answer';
import type * as Raw from 'App/Mappers/Course/sessionAnswer';

import { accountData, getAvatar } from '../account/data';
import { toPlatformTime } from '../answers';
import type { Offer } from '../courses/catalogue';
import { behindCdn, getPdfAddress, media, withoutScheme } from '../media/library';
import type { SignedInCall } from '../routing';
import { readClock } from './clocks';
import { countFreeSeats, countLearners, getPlace, getSessions } from './data';
import { type CourseSession, getEnd, type SessionEvent, tools } from './schedule';
import type { Venue } from './venues';

// The platform tells of a session twice, under different names: in the answer about its course, and in detail.

type Form = 'course' | 'details';

/** A course as one learner asks about it. */
interface CourseView {
  call: SignedInCall;
  course: Offer;
  instructors: Raw.RawInstructor[];
}

const MINUTES_EARLY = { learner: 15, instructor: 30 };

const getVenues = (sessions: readonly CourseSession[]): Venue[] => [
  ...new Set(sessions.flatMap(({ events }) => events.flatMap(({ venue }) => venue ?? []))),
];

/** The course's own instructors come without their pictures. */
const getSessionInstructors = ({ call, instructors }: CourseView, { guestIds = [] }: CourseSession) => [
  ...instructors.map((instructor): Raw.RawInstructor => ({ ...instructor, avatar_url: null })),
  ...call
    .data(accountData)
    .people.filter(({ id }) => guestIds.includes(id) && !instructors.some(({ instructor_id: own }) => own === id))
    .map((person) => ({
      idst: person.id,
      username: person.username,
      firstname: person.firstName,
      lastname: person.lastName,
      urlAvatar: getAvatar(person, call.platform),
    })),
];

const isTeaching = ({ call, instructors }: CourseView) =>
  instructors.some(({ instructor_id: id }) => id === call.person.id);

const getUserStatus = (event: SessionEvent) => {
  if (Date.now() < event.begin) return 'upcoming';
  return Date.now() < getEnd(event) ? 'live' : 'attended';
};

const toEvent = (view: CourseView, event: SessionEvent, form: Form, hasSeat: boolean): Raw.RawSessionDate => {
  const { day, hour } = readClock(event.begin, event.zone);
  const common = {
    name: event.name,
    description: event.description ?? '',
    timezone: event.zone,
    webinar_tool: event.tool ?? null,
    user_status: hasSeat ? getUserStatus(event) : null,
    join_in_advance_user: String(MINUTES_EARLY.learner),
  };
  if (view.course.kind === 'webinar') {
    const early = String(MINUTES_EARLY.instructor);
    return { ...common, day, date: day, start_hour: hour, duration: event.minutes, join_in_advance_instructor: early };
  }
  const end = readClock(getEnd(event), event.zone).hour;
  return {
    ...common,
    ...(form === 'course'
      ? { id_date: event.id, date: day, start_hour: hour, end_hour: end }
      : { id: event.id, day, time_begin: hour, time_end: end }),
    id_location: event.venue?.id ?? null,
    id_classroom: event.venue?.room.id ?? null,
    tool: event.tool ? tools[event.tool] : null,
    has_recording: Boolean(event.recording) && getEnd(event) < Date.now(),
    join_in_advance_teacher: MINUTES_EARLY.instructor,
    is_instructor: isTeaching(view),
    instructors: view.instructors.slice(0, 1),
  };
};

const toEvaluation = ({ call, course, instructors }: CourseView, session: CourseSession): Raw.RawEvaluation => {
  const [{ firstname, lastname, avatar_url: avatar } = {}] = instructors;
  const sheet = getPdfAddress(call.platform, 'Score sheet', course.name, 'Method: 44 of 50. Care: 42 of 50.');
  return {
    evaluator: { firstname: firstname ?? '', lastname: lastname ?? '', avatar },
    evaluation_date: toPlatformTime(session.events[0] ? getEnd(session.events[0]) : Date.now()),
    evaluation_status: 1,
    score: 86,
    comment: '<p>Calm and exact, also when it got busy.</p><p>Next time, <b>taste before you adjust</b>.</p>',
    evaluation_attachment: { url: behindCdn(sheet), name: 'Score sheet.pdf' },
  };
};

const toSession = (view: CourseView, session: CourseSession, form: Form): Raw.RawSession => {
  const { call, course } = view;
  const place = getPlace(call, course, session);
  const days = session.events.map(({ begin, zone }) => readClock(begin, zone).day);
  const common = {
    name: session.name,
    description: session.description ?? '',
    last_subscription_date: session.closesAt ? toPlatformTime(session.closesAt) : 0,
    start_date: days[0],
    end_date: days.at(-1),
    score_base: 100,
    dates: session.events.map((event) => toEvent(view, event, form, place === 'subscribed')),
    instructors: getSessionInstructors(view, session),
    is_instructor: isTeaching(view),
  };
  if (form === 'details') {
    const evaluation = session.isEvaluated && place === 'subscribed' ? toEvaluation(view, session) : null;
    return {
      ...common,
      id: session.id,
      is_enrolled: place ? '1' : '0',
      begin_day: days[0],
      end_day: days.at(-1),
      evaluation,
    };
  }
  return {
    ...common,
    id_session: session.id,
    uid_session: `${course.code}-${session.id % 10}`,
    max_enroll: session.seats,
    min_enroll: 4,
    enrolled: {
      is_enrolled: Boolean(place),
      status: place ?? null,
      count_learner: countLearners(call.data, course, session),
    },
    locations: getVenues([session]).map(({ id, name, address }) => ({ id_location: id, name, address })),
  };
};

/** What the answer about a course says of its sessions. */
export const toSessionFields = (view: CourseView): Partial<RawCourse> => {
  const { call, course } = view;
  const sessions = getSessions(call.data, course);
  return {
    sessions: sessions.map((session) => toSession(view, session, 'course')),
    available_seats: Object.fromEntries(
      sessions.map((session) => [session.id, countFreeSeats(call.data, course, session)]),
    ),
    allow_overbooking: course.terms.allowsOverbooking ? '1' : '0',
    can_session_change: true,
    can_session_self_unenroll: !course.terms.isCompulsory,
  };
};

export const toSessionsDetails = (view: CourseView): Raw.RawSessionsDetails => {
  const sessions = getSessions(view.call.data, view.course);
  const { classroom, showroom, cappuccino } = media(view.call.platform).pictures;
  const photos = [{ url: classroom }, { url: [withoutScheme(showroom)] }, { url: cappuccino }];
  return {
    sessions: sessions.map((session) => toSession(view, session, 'details')),
    locations: getVenues(sessions).map(({ id, name, address, country, telephone, email, hasPhotos }) => ({
      id_location: id,
      name,
      address,
      country_name: country,
      telephone,
      email,
      photos: hasPhotos ? photos : [],
    })),
    classrooms: getVenues(sessions).map(({ id, room: { id: roomId, name, seats, details, equipment } }) => ({
      id_classroom: roomId,
      id_location: id,
      name,
      seats,
      details,
      equipment,
    })),
  };
};
