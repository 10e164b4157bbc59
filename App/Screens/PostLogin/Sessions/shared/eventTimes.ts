import type { Dayjs } from 'dayjs';

import { dayjs } from 'App/I18n/dates';
import { readZonedTime } from 'App/I18n/timeZones';
import type {
  ClassroomSession,
  ClassroomSessionDate,
  WebinarSession,
  WebinarSessionDate,
} from 'App/Mappers/Course/sessionRecords';

// The platform gives the times of an event as the clocks at its place show them.

export const getEventTimeBegin = ({ date, timeBegin, timezone }: ClassroomSessionDate): Dayjs =>
  readZonedTime(`${date} ${timeBegin}`, timezone);

/** An event has only the day of its begin, also when it goes on past midnight. */
export const getEventTimeEnd = ({ date, timeBegin, timeEnd, timezone }: ClassroomSessionDate): Dayjs => {
  const day = timeEnd && timeEnd < timeBegin ? dayjs.utc(date).add(1, 'day').format('YYYY-MM-DD') : date;
  return readZonedTime(`${day} ${timeEnd}`, timezone);
};

export const isEventExpired = (now: Dayjs, event: ClassroomSessionDate): boolean => now.isAfter(getEventTimeEnd(event));

export const isEventJoinable = (now: Dayjs, event: ClassroomSessionDate, isInstructor: boolean): boolean => {
  const minutesEarly = isInstructor ? event.joinInAdvanceTeacher : event.joinInAdvanceUser;
  return now.isAfter(getEventTimeBegin(event).subtract(minutesEarly, 'minute'));
};

export const getWebinarStart = ({ day, startHour, timezone }: WebinarSessionDate): Dayjs =>
  readZonedTime(`${day} ${startHour}`, timezone);

/** Whole minutes, cut towards zero; negative once it has begun. */
export const getMinutesTo = (begin: Dayjs, now: Dayjs): number => begin.diff(now, 'minute');

/** What the learner could join, with the session that it belongs to. */
interface Meeting<Event> {
  sessionId: string;
  event: Event;
  begin: Dayjs;
}

const getMeetings = <Event>(
  sessions: readonly { id: string; isEnrolled: boolean; dates: Event[] }[],
  getBegin: (event: Event) => Dayjs,
): Meeting<Event>[] =>
  sessions
    .filter(({ isEnrolled }) => isEnrolled)
    .flatMap(({ id, dates }) => dates.map((event) => ({ sessionId: id, event, begin: getBegin(event) })))
    .filter(({ begin }) => begin.isValid())
    .sort((one, other) => one.begin.diff(other.begin));

/** The earliest web event of the learner's sessions that can be joined now; one that is running comes first. */
export const getNearestILTEvent = (sessions: readonly ClassroomSession[], now: Dayjs, isInstructor: boolean) =>
  getMeetings(sessions, getEventTimeBegin).find(
    ({ event }) => event.webinarTool && !isEventExpired(now, event) && isEventJoinable(now, event, isInstructor),
  );

/** The learner's next webinar, while it can be joined. Unlike a classroom's, its door opens by whole minutes. */
export const getJoinableWebinar = (sessions: readonly WebinarSession[], now: Dayjs, isInstructor: boolean) => {
  const next = getMeetings(sessions, getWebinarStart).find(
    ({ begin, event }) => !now.isAfter(begin.add(event.duration, 'minute')),
  );
  if (!next) return undefined;
  const minutesEarly = isInstructor ? next.event.joinInAdvanceInstructor : next.event.joinInAdvanceUser;
  return getMinutesTo(next.begin, now) <= minutesEarly ? next : undefined;
};
