import type { Dayjs } from 'dayjs';

import { dayNames, monthNames } from 'App/I18n/DateHelper';
import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';

/** A day of the device's calendar, "2026/12/24": what the texts of its events begin with. */
export const toDayKey = (date: Dayjs): string => date.format('YYYY/MM/DD');

/** By day. What begins at no readable time lies on none. */
export const groupByDay = (events: readonly MyCalendarEvent[]): ReadonlyMap<string, MyCalendarEvent[]> => {
  const days = new Map<string, MyCalendarEvent[]>();
  for (const event of events) {
    const day = event.start.slice(0, 10);
    const others = days.get(day);
    if (others) others.push(event);
    else if (day) days.set(day, [event]);
  }
  return days;
};

const getMonthName = (date: Dayjs): string => monthNames()[date.month()] ?? '';

export const getMonthTitle = (date: Dayjs): string => `${getMonthName(date)} ${date.year()}`;

/** Some languages write a point after it. */
export const getDayNumber = (day: Dayjs): string => {
  const pointed = `${day.date()}.`;
  return day.format('LL').includes(pointed) ? pointed : String(day.date());
};

/** "Monday 5" */
export const getDayLabel = (day: Dayjs): string => `${dayNames()[day.day()]} ${getDayNumber(day)}`;

/** "March 5, 2026" */
export const getDayTitle = (day: Dayjs): string => `${getMonthName(day)} ${day.date()}, ${day.year()}`;

/** Three letters each, but the date library's shortest names where three would not tell all days apart. */
export const getDayMark = (day: Dayjs): string => {
  const names = dayNames().map((name) => name.slice(0, 3));
  return (new Set(names).size === names.length && names[day.day()]) || day.format('dd');
};

/** From Monday to Sunday. */
export const getWeek = (day: Dayjs): Dayjs[] => {
  const monday = day.subtract((day.day() + 6) % 7, 'day');
  return Array.from({ length: 7 }, (_, place) => monday.add(place, 'day'));
};
