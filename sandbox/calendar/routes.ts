import type { RawCalendarEvent, RawCalendarEvents } from 'App/Mappers/MyCalendar/answer';

import { Refusal, toPlatformTime } from '../answers';
import { type BookedEvent, getBookedEvents } from '../courseSessions/data';
import { getEnd } from '../courseSessions/schedule';
import { getPage } from '../queries';
import { signedIn } from '../routing';

/** Here the platform writes its times with slashes. */
const toTime = (time: number) => toPlatformTime(time).replaceAll('-', '/');

const toCalendarEvent = ({ course, session, event }: BookedEvent): RawCalendarEvent => ({
  date_id: event.id,
  date_name: event.name,
  start: toTime(event.begin),
  end: toTime(getEnd(event)),
  all_day: Boolean(event.isAllDay),
  location: event.venue ? `${event.venue.room.name}, ${event.venue.name}, ${event.venue.address}` : '',
  course_id: course.id,
  course_type: course.kind,
  title: course.name,
  session_id: session.id,
});

export const calendarRoutes = [
  signedIn.get('/manage/v1/user/events', (call): { data: RawCalendarEvents } => {
    const { query, person } = call;
    if (query.get('user_id') !== String(person.id)) throw new Refusal(403, 'This is not your calendar');
    const from = query.get('start_date') ?? '';
    const to = query.get('end_date') ?? '';
    if (![from, to].every((day) => /^\d{4}-\d\d-\d\d$/.test(day)))
      throw new Refusal(400, 'start_date and end_date are days such as 2026-12-24');
    const events = getBookedEvents(call).filter(({ event }) => {
      const day = toPlatformTime(event.begin).slice(0, 10);
      return day >= from && day <= to;
    });
    const { items, ...counts } = getPage(events, query);
    return { data: { ...counts, items: items.map(toCalendarEvent) } };
  }),
];
