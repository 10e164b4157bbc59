import { dayjs } from './dates';

// A date without a zone is the device's. Within the minute of a date it has neither passed nor lies ahead, and an
// unreadable date answers every question with no.

type Deadline = string | null | undefined;

const MINUTES_PER_DAY = 24 * 60;

const minutesSince = (date: Deadline): number => (date ? dayjs().diff(dayjs(date), 'minute') : Number.NaN);

export const notStarted = (date: Deadline): boolean => minutesSince(date) < 0;

export const isExpired = (date: Deadline): boolean => minutesSince(date) > 0;

/** The date lies ahead by less than so many days. */
export const isExpiring = (date: Deadline, days = 3): boolean =>
  notStarted(date) && -minutesSince(date) < days * MINUTES_PER_DAY;

/** Whole periods of 24 hours, before or after. */
export const daysDiffToNow = (date: string): number => Math.trunc(Math.abs(minutesSince(date)) / MINUTES_PER_DAY);

/** Near enough, before or after, to be worth a word on a course's screen. */
export const isDaysDiffInRange = (date: string): boolean => daysDiffToNow(date) <= 15;
