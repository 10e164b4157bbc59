import { afterEach, expect, test, vi } from 'vitest';

import { dayjs } from 'App/I18n/dates';

import { getWeek, toDayKey } from './days';

afterEach(() => void vi.unstubAllEnvs());

test.each([
  ['Europe/Rome', '2025-10-05', '2025/09/29', '2025/10/05'],
  ['Europe/Rome', '2026-03-29', '2026/03/23', '2026/03/29'],
  ['Europe/Rome', '2026-10-26', '2026/10/26', '2026/11/01'],
  ['America/Santiago', '2026-09-06', '2026/08/31', '2026/09/06'],
])('in %s the week of %s runs from %s to %s', (zone, day, monday, sunday) => {
  vi.stubEnv('TZ', zone);
  const week = getWeek(dayjs(day)).map(toDayKey);
  expect([week[0], week[6], new Set(week).size]).toEqual([monday, sunday, 7]);
});

test.each([
  ['en', 'Mon', 'Tue'],
  ['de', 'Mon', 'Die'],
  ['th', 'จ.', 'อ.'],
  ['km', 'ច', 'អ'],
  ['vi', 'T2', 'T3'],
])('the agenda of a reader of "%s" tells all days apart', async (language, monday, tuesday) => {
  vi.resetModules();
  vi.stubGlobal('navigator', { languages: [language], language });
  const { i18n } = await import('App/I18n/i18n');
  await i18n.config();
  const dates = await import('App/I18n/dates');
  const days = await import('./days');
  const marks = days.getWeek(dates.dayjs('2026-03-04')).map(days.getDayMark);
  expect(marks.slice(0, 2)).toEqual([monday, tuesday]);
  expect(new Set(marks).size).toBe(7);
});
