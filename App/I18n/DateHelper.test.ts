import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';

import * as DateHelper from './DateHelper';
import { dayjs, loadDateLocale } from './dates';

const zones = {
  // Summer time ends in the night to 2026-10-25.
  rome: 'Europe/Rome',
  losAngeles: 'America/Los_Angeles',
  kolkata: 'Asia/Kolkata',
};

const setClock = (zone: string, now: string) => {
  vi.stubEnv('TZ', zone);
  vi.setSystemTime(now);
};

describe('dates', () => {
  beforeEach(() => void vi.useFakeTimers());
  afterEach(() => {
    vi.useRealTimers();
    vi.unstubAllEnvs();
  });

  it.each([
    [zones.rome, '2026-07-01 23:30:00', '2026-07-02 01:30:00', '2026-07-02'],
    [zones.rome, '2026-10-25 01:30:00', '2026-10-25 02:30:00', '2026-10-25'],
    [zones.losAngeles, '2026-01-01 05:00:00', '2025-12-31 21:00:00', '2025-12-31'],
    [zones.kolkata, '2026-02-28 18:30:00', '2026-03-01 00:00:00', '2026-03-01'],
  ])('in %s, %s UTC is %s', (zone, text, local, day) => {
    setClock(zone, '2026-06-01T12:00:00Z');
    expect(DateHelper.toLocaleDate(text)).toBe(local);
    expect(DateHelper.castDateToDeviceUtc(text, 'YYYY-MM-DD')).toBe(day);
    expect(DateHelper.formatDateTZ(new Date(`${text.replace(' ', 'T')}Z`))).toBe(day);
  });

  it('reads wall-clock times', () => {
    setClock(zones.losAngeles, '2026-06-01T12:00:00Z');
    for (const text of ['2026/03/04 09:05:00', '2026-03-04 09:05:00']) {
      expect(DateHelper.getFormattedHoursAndMinutes(DateHelper.castStringToDateTZ(text))).toBe('09:05');
      expect(DateHelper.castStringToDateTZ(text).toISOString()).toBe('2026-03-04T17:05:00.000Z');
    }
  });

  it('knows the current day, week, month and year', () => {
    // Saturday evening here, Sunday in UTC.
    setClock(zones.losAngeles, '2026-03-01T03:00:00Z');
    expect(DateHelper.getTimestamp()).toBe('2026-03-01 03:00:00');
    expect(DateHelper.getDatePickerFormat()).toBe('02-28-2026');
    expect(DateHelper.getEndCurrentWeek()).toBe('2026-02-28 23:59:59');
    expect(DateHelper.getEndCurrentMonth()).toBe('2026-02-28 23:59:59');
    expect(DateHelper.getEndCurrentYear()).toBe('2026-12-31 23:59:59');
    expect(DateHelper.getLastWeekDate().toISOString()).toBe('2026-02-21T08:00:00.000Z');
  });

  it('counts whole minutes, cut toward zero', () => {
    setClock(zones.rome, '2026-06-01T12:00:00Z');
    expect(DateHelper.getDiffMinutes('2026-06-01 13:58:01')).toBe(1);
    expect(DateHelper.getDiffMinutes('2026-06-01 14:01:59')).toBe(-1);
    expect(DateHelper.getDiffMinutes('2026-06-01T11:00:00Z')).toBe(60);
    expect(DateHelper.getDiffMinutes('soon')).toBeNaN();
  });

  it('moves and converts days', () => {
    setClock(zones.rome, '2026-06-01T12:00:00Z');
    expect(DateHelper.formatDateTZ(DateHelper.addMonths(new Date(2026, 0, 31, 8), 1))).toBe('2026-02-28');
    expect(DateHelper.formatDateTZ(DateHelper.addMonths(new Date(2026, 2, 31, 8), -1))).toBe('2026-02-28');
    expect(DateHelper.toLongDate('02-28-2026')).toBe('2026-02-28 00:00:00');
    expect(DateHelper.monthNames()).toHaveLength(12);
    expect(DateHelper.dayNames()[0]).toBe('Sunday');
  });

  it.each([
    ['en', 'March 4, 2026'],
    ['it', '4 marzo 2026'],
    ['es-CO', '4 de marzo de 2026'],
    ['no', '4. mars 2026'],
    ['cs', '4. března 2026'],
    ['hr', '4. ožujka 2026'],
    ['el', '4 Μαρτίου 2026'],
    ['zh-Hans', '2026年3月4日'],
    ['ti', '4 March 2026'],
  ])('writes dates for %s', (tag, text) =>
    expect(dayjs('2026-03-04').locale(loadDateLocale(tag)).format('LL')).toBe(text),
  );
});
