import type { Dayjs } from 'dayjs';

import { dayjs } from 'App/I18n/dates';
import { t } from 'App/I18n/i18n';
import { formatInZone, formatOffset, getZoneOffset } from 'App/I18n/timeZones';
import type { ClassroomSessionDate, WebinarSessionDate } from 'App/Mappers/Course/sessionRecords';
import { Locales } from 'App/Platform/Locales';

import { getEventTimeBegin, getEventTimeEnd, getWebinarStart } from './eventTimes';

// Offsets are those at the event's begin: until then either side may change its clocks.

const DAY = 'YYYY-MM-DD';

const getClockPattern = (noon = 'A') => (Locales.uses24HourClock() ? 'HH:mm' : `hh:mm ${noon}`);

const inDeviceZone = (instant: Dayjs, pattern: string) => (instant.isValid() ? instant.format(pattern) : '');

/** The device's day, where it is not the one on the event's tile. */
const toOtherDay = (begin: Dayjs, day: string) =>
  begin.isValid() && begin.format(DAY) !== day ? `${begin.format('L')} ` : '';

/** "5 hours behind you"; nothing for less than an hour. */
const toDistance = (hours: number) => {
  if (hours === 0) return undefined;
  if (hours === 1) return t('mobile.1 hour ahead of you');
  if (hours === -1) return t('mobile.1 hour behind you');
  return t(hours > 0 ? 'standard.{time} hours ahead of you' : 'standard.{time} hours behind you', {
    time: Math.abs(hours),
  });
};

const toZoneText = (offset: number, remark?: string) =>
  [`GMT ${formatOffset(offset)}`, remark].filter(Boolean).join(' | ');

export interface ClockTexts {
  /** "March 5, 2027" */
  date: string;
  /** "09:00 - 12:00" */
  times: string;
  /** "GMT -05:00 | 6 hours behind you" */
  zone: string;
}

const noTexts: ClockTexts = { date: '', times: '', zone: '' };

const toClockTexts = (event: ClassroomSessionDate, format: (instant: Dayjs, pattern: string) => string) => ({
  date: format(getEventTimeBegin(event), 'LL'),
  times: [getEventTimeBegin(event), getEventTimeEnd(event)]
    .filter((instant) => instant.isValid())
    .map((instant) => format(instant, getClockPattern()))
    .join(' - '),
});

/** An event by the clocks at its place, and by the learner's own where those differ. */
interface EventClocks {
  venue: ClockTexts;
  own?: ClockTexts;
}

const readClocks = (event: ClassroomSessionDate) => {
  const begin = getEventTimeBegin(event);
  if (!begin.isValid()) return undefined;
  const offset = getZoneOffset(begin, event.timezone);
  return {
    begin,
    offset,
    hoursAhead: (offset - begin.utcOffset()) / 60,
    venue: toClockTexts(event, (instant, pattern) => formatInZone(instant, event.timezone, pattern)),
    own: toClockTexts(event, inDeviceZone),
  };
};

/** For a screen that shows one of the two at a time, each with its own date. */
export const getEventClocks = (event: ClassroomSessionDate): EventClocks => {
  const clocks = readClocks(event);
  if (!clocks) return { venue: noTexts };
  const { begin, offset, hoursAhead, venue, own } = clocks;
  const ownTexts = { ...own, zone: toZoneText(begin.utcOffset(), t('mobile.Your timezone')) };
  if (hoursAhead === 0) return { venue: ownTexts };
  return { venue: { ...venue, zone: toZoneText(offset, toDistance(Math.round(hoursAhead))) }, own: ownTexts };
};

/** For both side by side, below the day at the venue. */
export const getSessionDateClocks = (event: ClassroomSessionDate): EventClocks => {
  const clocks = readClocks(event);
  if (!clocks) return { venue: noTexts };
  const { begin, offset, hoursAhead, venue, own } = clocks;
  const ownTexts = { ...own, times: toOtherDay(begin, event.date) + own.times, zone: toZoneText(begin.utcOffset()) };
  return {
    venue: { ...venue, zone: toZoneText(offset, toDistance(Math.trunc(hoursAhead))) },
    ...(hoursAhead !== 0 && { own: ownTexts }),
  };
};

/** By the clocks at the venue, whose zone it names where it isn't the learner's: "09:00 GMT -05:00". */
export const getBeginTime = (event: ClassroomSessionDate): string => {
  const begin = getEventTimeBegin(event);
  if (!begin.isValid()) return '';
  const offset = getZoneOffset(begin, event.timezone);
  const time = formatInZone(begin, event.timezone, getClockPattern());
  return offset === begin.utcOffset() ? time : `${time} ${toZoneText(offset)}`;
};

/** "March 5, 2027, 16:05", by the learner's clock. */
export const getOwnBeginText = (event: ClassroomSessionDate): string =>
  inDeviceZone(getEventTimeBegin(event), `LL, ${getClockPattern('a')}`);

export const getWebinarStartText = (date: WebinarSessionDate): string => {
  const start = getWebinarStart(date);
  return toOtherDay(start, date.day) + inDeviceZone(start, getClockPattern());
};

export const toDurationText = (minutes: number): string => `${Math.floor(minutes / 60)}h ${Math.round(minutes % 60)}m`;

/** Today or a day of the last week with its time, otherwise the date. */
export const toRecentDate = (text: string, now: Dayjs): string => {
  const date = dayjs(text || null);
  const daysAgo = now.startOf('day').diff(date.startOf('day'), 'day');
  if (daysAgo === 0) return `${t('standard.Today')}, ${date.format(getClockPattern())}`;
  return inDeviceZone(date, daysAgo > 0 && daysAgo < 7 ? `dddd, ${getClockPattern()}` : 'L');
};
