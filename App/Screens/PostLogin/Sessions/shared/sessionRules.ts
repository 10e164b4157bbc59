import type { Dayjs } from 'dayjs';

import { dayjs } from 'App/I18n/dates';
import type { CourseExtended } from 'App/Mappers/Course/records';
import type { ClassroomSession, ClassroomSessionDate, CourseSession } from 'App/Mappers/Course/sessionRecords';

import { getEventTimeBegin, getEventTimeEnd } from './eventTimes';

type WithSessions = Pick<CourseExtended, 'sessions'> | undefined;

export const getClassroomSessions = (course: WithSessions) =>
  course?.sessions.filter((session) => session.type === 'classroom') ?? [];

export const getWebinarSessions = (course: WithSessions) =>
  course?.sessions.filter((session) => session.type === 'webinar') ?? [];

const eventMoments = {
  day: ({ date }: ClassroomSessionDate) => dayjs(date),
  begin: getEventTimeBegin,
  end: getEventTimeEnd,
};

/** Up to which moment of its last event a session takes enrolments. */
export type OpenUntil = keyof typeof eventMoments;

/** A last day to enrol decides alone, and is meant in the device's zone. */
export const isSessionOpen = (session: ClassroomSession, now: Dayjs, until: OpenUntil): boolean => {
  const deadline = dayjs(session.lastSubscriptionDate ?? null);
  if (deadline.isValid()) return now.isBefore(deadline);
  return session.dates.some((event) => now.isBefore(eventMoments[until](event)));
};

export const isWaiting = ({ enrollment }: CourseSession): boolean => enrollment?.status === 'waiting';

export const holdsSeat = (session: CourseSession): boolean => session.isEnrolled && !isWaiting(session);

/** The learner has a seat in the session, or could have one. */
export const isSeatAvailable = ({ availableSeats }: CourseExtended, session: CourseSession): boolean =>
  holdsSeat(session) || (availableSeats[session.id] ?? 0) > 0;

export const findLocation = ({ locations }: ClassroomSession, { locationId }: ClassroomSessionDate) =>
  locations.find(({ id }) => id === locationId);
