import type { Dayjs } from 'dayjs';

import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';

import { groupByDay } from './days';

export interface AgendaMonth {
  month: Dayjs;
  days: MyCalendarEvent[][];
}

const MONTHS = 13;
const SHORT_LENGTH = 3;

export const sortEvents = (events: readonly MyCalendarEvent[]): MyCalendarEvent[] =>
  [...events].sort((one, other) => (one.start < other.start ? -1 : Number(one.start > other.start)));

const getEventsOfMonth = (events: readonly MyCalendarEvent[], month: Dayjs) =>
  events.filter(({ start }) => start.startsWith(month.format('YYYY/MM/')));

const toAgenda = (events: readonly MyCalendarEvent[], months: readonly Dayjs[]): AgendaMonth[] =>
  months.map((month) => ({ month, days: [...groupByDay(getEventsOfMonth(events, month)).values()] }));

/** All events of this month and the twelve after it. */
export const getFullAgenda = (events: readonly MyCalendarEvent[], today: Dayjs): AgendaMonth[] => {
  const first = today.startOf('month');
  return toAgenda(
    sortEvents(events),
    Array.from({ length: MONTHS }, (_, place) => first.add(place, 'month')),
  );
};

/** The next three events of this month and the following one, which only shows when this month has fewer. */
export const getShortAgenda = (events: readonly MyCalendarEvent[], now: Dayjs): AgendaMonth[] => {
  const months = [now, now.startOf('month').add(1, 'month')];
  const coming = sortEvents(events).filter(({ start }) => start > now.format('YYYY/MM/DD HH:mm:ss'));
  const next = months.flatMap((month) => getEventsOfMonth(coming, month)).slice(0, SHORT_LENGTH);
  const isFull = getEventsOfMonth(next, now).length === SHORT_LENGTH;
  return toAgenda(next, isFull ? [now] : months);
};
