import { dayjs } from 'App/I18n/dates';
import type { CourseExtended } from 'App/Mappers/Course/records';
import type { RawSession, RawSessionDate } from 'App/Mappers/Course/sessionAnswer';
import { toNewClassroomSession } from 'App/Mappers/Course/sessionMappers';

/** An instant, such as "2027-03-05 08:45:00" in UTC. */
export const at = (utc: string) => dayjs.utc(utc).local();

/** Unless they say otherwise, its events are on 5 March 2027 from nine to twelve, in UTC. */
export const testSession = (id: string, events: RawSessionDate[] = [{}], more: RawSession = {}) => {
  const usual = { date: '2027-03-05', start_hour: '09:00:00', end_hour: '12:00:00', timezone: 'UTC' };
  const dates = events.map((event) => ({ ...usual, ...event }));
  return toNewClassroomSession({ id_session: id, name: id, dates, ...more }, 'course', []);
};

export const enrolled = (status = 'subscribed'): RawSession => ({ enrolled: { is_enrolled: true, status } });

/** Only what the rules for sessions read. */
export const testCourse = (fields: Partial<CourseExtended>) =>
  ({ sessions: [], availableSeats: {}, enterStatus: { status: 'enroll' }, ...fields }) as CourseExtended;
