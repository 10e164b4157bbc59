import { Refusal } from '../answers';
import type { Offer } from '../courses/catalogue';
import { coursesData, findEnrolment, getEnrolments, type Learner } from '../courses/data';
import type { Enrolment } from '../courses/enrolments';
import { isWaiting } from '../courses/progress';
import { defineData, type ReadData } from '../data';
import { type CourseSession, createSessions, isOver, type SessionEvent } from './schedule';

type Place = 'subscribed' | 'waiting';

const sessionsData = defineData(() => ({
  /** By course; dated from the moment when somebody first asks for them. */
  sessions: new Map<number, CourseSession[]>(),
  /** By session id. They hang on the enrolment, and so end with it. */
  places: new WeakMap<Enrolment, Map<number, Place>>(),
}));

export const getSessions = (data: ReadData, course: Offer): CourseSession[] => {
  const { sessions } = data(sessionsData);
  const own = sessions.get(course.id) ?? createSessions(course);
  sessions.set(course.id, own);
  return own;
};

export const findSession = (data: ReadData, course: Offer, id: unknown): CourseSession => {
  const session = getSessions(data, course).find((candidate) => String(candidate.id) === String(id));
  if (!session) throw new Refusal(404, 'This session does not exist');
  return session;
};

/** Who has completed a course was in a session that is over; some who have not begun have yet to choose one. */
const getFirstSessions = (data: ReadData, { offer, item, answers }: Enrolment): CourseSession[] => {
  const hasEnrolledHere = answers !== undefined;
  if (hasEnrolledHere) return [];
  const sessions = getSessions(data, offer);
  const preBooked = sessions.filter(({ isPreBooked }) => isPreBooked);
  if (preBooked.length) return preBooked;
  if (item.can_enter === false || (item.is_new && offer.kind === 'classroom')) return [];
  return sessions.filter((session) => isOver(session) === (item.status === 'completed')).slice(0, 1);
};

/** The learner's seats and places on waiting lists, by session id. */
export const getPlaces = (data: ReadData, enrolment: Enrolment | undefined): Map<number, Place> => {
  if (!enrolment) return new Map();
  const { places } = data(sessionsData);
  const place: Place = isWaiting(enrolment) ? 'waiting' : 'subscribed';
  const own = places.get(enrolment) ?? new Map(getFirstSessions(data, enrolment).map(({ id }) => [id, place]));
  places.set(enrolment, own);
  return own;
};

export const getPlace = (learner: Learner, course: Offer, session: CourseSession): Place | undefined =>
  getPlaces(learner.data, findEnrolment(learner, course.id)).get(session.id);

export const countLearners = (data: ReadData, course: Offer, session: CourseSession): number => {
  const people = [...data(coursesData).enrolments.keys()];
  const seated = people.filter((id) => getPlace({ data, person: { id } }, course, session) === 'subscribed');
  return Math.min(session.seats, session.taken + seated.length);
};

export const countFreeSeats = (data: ReadData, course: Offer, session: CourseSession): number =>
  session.seats - countLearners(data, course, session);

/** Why the session takes nobody more, not even on its waiting list. */
export const getSessionRefusal = (data: ReadData, course: Offer, session: CourseSession): string | undefined => {
  if (session.closesAt ? session.closesAt < Date.now() : isOver(session)) return 'This session is closed';
  const hasRoom = course.terms.allowsOverbooking || countFreeSeats(data, course, session) > 0;
  return hasRoom ? undefined : 'The last seat of this session has been taken';
};

/** Gives a seat, or a place on the waiting list to somebody who still waits for the course or finds no seat. */
export const book = (data: ReadData, enrolment: Enrolment, session: CourseSession): Place => {
  const isSeated = !isWaiting(enrolment) && countFreeSeats(data, enrolment.offer, session) > 0;
  const place = isSeated ? 'subscribed' : 'waiting';
  getPlaces(data, enrolment).set(session.id, place);
  return place;
};

export interface BookedEvent {
  course: Offer;
  session: CourseSession;
  event: SessionEvent;
}

/** All events, past and coming, for which the learner has a seat; the earliest first. */
export const getBookedEvents = ({ data, person }: Learner): BookedEvent[] =>
  getEnrolments(data, person.id)
    .flatMap((enrolment) =>
      getSessions(data, enrolment.offer)
        .filter(({ id }) => getPlaces(data, enrolment).get(id) === 'subscribed')
        .flatMap((session) => session.events.map((event) => ({ course: enrolment.offer, session, event }))),
    )
    .toSorted((one, other) => one.event.begin - other.event.begin);
