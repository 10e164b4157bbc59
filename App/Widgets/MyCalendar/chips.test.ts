import { expect, test } from 'vitest';

import type { MyCalendarEvent } from 'App/Mappers/MyCalendar/records';

import { placeChips } from './chips';

const toEvent = (start: string, end: string, eventId = '1'): MyCalendarEvent => ({
  eventId,
  start,
  end,
  sessionName: '',
  courseId: '',
  courseTitle: '',
  courseType: '',
  location: '',
});
const place = (day: string, ...times: string[]) =>
  placeChips(
    times.map((time, index) => {
      const [start, end] = time.split('-');
      return toEvent(`${day} ${start}:00`, end ? `${day} ${end}:00` : '', String(index));
    }),
  ).map(({ lane, begin, length }) => [lane, begin, length]);

test.each([
  [
    'four at once: the last finds no room',
    ['10:00-12:00', '10:00-12:00', '10:00-12:00', '10:00-12:00'],
    [
      [0, 10, 2],
      [1, 10, 2],
      [2, 10, 2],
    ],
  ],
  [
    'one that outlasts another',
    ['08:00-09:00', '08:30-12:00', '10:00-11:00'],
    [
      [0, 8, 1],
      [1, 8.5, 3.5],
      [2, 10, 1],
    ],
  ],
  [
    'a short one, and one without an end',
    ['14:15-14:35', '17:00'],
    [
      [0, 14.25, 1],
      [0, 17, 1],
    ],
  ],
])('the timeline places %s', (_case, times, expected) => {
  expect(place('2025/03/05', ...times)).toEqual(expected);
});

test('an event is as long as the clocks say on the days when they change', () => {
  expect(place('2026/03/29', '01:00-05:00')).toEqual([[0, 1, 4]]);
  expect(place('2026/10/25', '01:00-05:00')).toEqual([[0, 1, 4]]);
});

test('what goes on past midnight ends with the day, as long as an hour is left', () => {
  const end = '2025/03/08 17:00:00';
  expect(placeChips([toEvent('2025/03/05 20:00:00', end)])[0]?.length).toBe(4);
  expect(placeChips([toEvent('2025/03/05 23:30:00', end)])[0]?.length).toBe(1);
});
