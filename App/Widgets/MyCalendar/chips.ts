import { dayjs } from 'App/I18n/dates';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';

export interface Chip {
  event: MyCalendarEvent;
  /** Beside which others it stands, from 0. */
  lane: number;
  /** Hours since midnight, and at least one long. */
  begin: number;
  length: number;
}

export const LANES = 3;
const HOURS = 24;

/** As the clocks count it: on the day when they change, an hour is missing or comes twice. */
const getHoursBetween = (start: string, end: string): number => dayjs.utc(end).diff(dayjs.utc(start), 'hour', true);

/** How far an event has to make way for those before it that are still going on. */
const getLane = ({ start }: MyCalendarEvent, placed: readonly Chip[]): number => {
  let lane = 0;
  for (const { event, lane: other } of placed) {
    if (event.start <= start && event.end >= start) lane += other === lane + 1 ? 2 : 1;
  }
  return lane;
};

/** Where the events of one day stand on its timeline. There is room for three at a time. */
export const placeChips = (events: readonly MyCalendarEvent[]): Chip[] => {
  const placed: Chip[] = [];
  for (const event of events) {
    if (!event.eventId) continue;
    const begin = getHoursBetween(`${event.start.slice(0, 10)} 00:00:00`, event.start);
    // What goes on past midnight is shown up to there.
    const length = Math.min(getHoursBetween(event.start, event.end) || 0, HOURS - begin);
    placed.push({ event, lane: getLane(event, placed), begin, length: Math.max(length, 1) });
  }
  return placed.filter(({ lane }) => lane < LANES);
};
