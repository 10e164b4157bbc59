import { afterEach, expect, test, vi } from 'vitest';

import { toMyCalendarResponse } from './mappers';

afterEach(() => void vi.unstubAllEnvs());

const toEvents = (...items: object[]) => toMyCalendarResponse({ items }).events;

test.each([
  ['Europe/Rome', '2025/03/05 23:30:00', '2025/03/06 00:30:00'],
  ['Europe/Rome', '2025/03/05 22:59:59', '2025/03/05 23:59:59'],
  ['America/New_York', '2025/07/01 12:00:00', '2025/07/01 08:00:00'],
  // Around the change of clocks, when a day has 23 or 25 hours.
  ['Europe/Rome', '2026/03/28 23:00:00', '2026/03/29 00:00:00'],
  ['Europe/Rome', '2026/03/29 01:00:00', '2026/03/29 03:00:00'],
  ['Europe/Rome', '2026/03/29 22:00:00', '2026/03/30 00:00:00'],
  ['Europe/Rome', '2026/10/25 22:59:00', '2026/10/25 23:59:00'],
  // Here clocks change at midnight, so that the day begins at one.
  ['America/Santiago', '2026/09/06 04:00:00', '2026/09/06 01:00:00'],
  ['Asia/Kolkata', '2026/12/31 18:30:00', '2027/01/01 00:00:00'],
  ['Europe/Rome', '2025-03-05 23:30:00', ''],
  ['Europe/Rome', '2025/03/05 23:30', ''],
])('in %s an event at %s UTC stands at "%s"', (zone, start, shown) => {
  vi.stubEnv('TZ', zone);
  expect(toEvents({ start, end: start })).toEqual([expect.objectContaining({ start: shown, end: shown })]);
});

test('an event keeps its ids as texts, and has none where the platform gives none', () => {
  vi.stubEnv('TZ', 'Europe/Rome');
  const event = { course_id: 123, session_id: 4, date_id: 77, date_name: 'Day 1', start: '2025/03/05 09:00:00' };
  const [whole, bare] = toEvents(event, { ...event, session_id: 0, date_id: null });
  expect(whole).toMatchObject({ courseId: '123', sessionId: '4', eventId: '77-Day 1-2025/03/05 09:00:00' });
  expect([bare?.sessionId, bare?.eventId]).toEqual([undefined, undefined]);
});

test('what lasts all day is left out, and an empty page is the last one', () => {
  const items = [true, 1, '1', false, 0, '', null].map((all_day) => ({ all_day }));
  expect(toMyCalendarResponse({ items, has_more_data: true })).toMatchObject({
    events: { length: 4 },
    hasMoreData: true,
  });
  expect(toMyCalendarResponse({ items: [], has_more_data: true }).hasMoreData).toBe(false);
});
