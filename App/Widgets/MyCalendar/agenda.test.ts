import { expect, test } from 'vitest';

import { dayjs } from 'App/I18n/dates';
import { toMyCalendarResponse } from 'App/Mappers/MyCalendar/mappers';

import { type AgendaMonth, getFullAgenda, getShortAgenda } from './agenda';

const template = toMyCalendarResponse({ items: [{}] }).events;
const toEvents = (starts: readonly string[]) =>
  starts.flatMap((start) => template.map((event) => ({ ...event, start: `2025/${start}:00` })));
const toTexts = (agenda: readonly AgendaMonth[]) =>
  agenda.map(({ month, days }) => [month.format('MMM'), ...days.flat().map(({ start }) => start.slice(5, 16))]);

const coming = ['03/11 09:00', '03/20 10:00', '04/02 08:00', '04/03 09:00'];

test.each([
  [
    'the next three',
    ['03/10 13:59', ...coming],
    [
      ['Mar', '03/11 09:00', '03/20 10:00'],
      ['Apr', '04/02 08:00'],
    ],
  ],
  ['a full month alone', [...coming, '03/25 09:00'], [['Mar', '03/11 09:00', '03/20 10:00', '03/25 09:00']]],
  ['the first moment of the next month', ['04/01 00:00'], [['Mar'], ['Apr', '04/01 00:00']]],
  ['two free months', ['03/10 14:00', '05/01 00:00'], [['Mar'], ['Apr']]],
])('the short agenda lists %s', (_case, starts, expected) => {
  expect(toTexts(getShortAgenda(toEvents(starts), dayjs('2025-03-10 14:00:00')))).toEqual(expected);
});

test('the full agenda has thirteen months, past events of the first one too, and skips what has no time', () => {
  const events = [
    ...toEvents(['01/31 23:59', '01/01 00:00', '02/01 00:00', '01/31 09:00']),
    { ...template[0]!, start: '' },
  ];
  const agenda = getFullAgenda(events, dayjs('2025-01-31'));
  expect(toTexts(agenda).slice(0, 3)).toEqual([
    ['Jan', '01/01 00:00', '01/31 09:00', '01/31 23:59'],
    ['Feb', '02/01 00:00'],
    ['Mar'],
  ]);
  expect(agenda[0]?.days).toHaveLength(2);
  expect(agenda.at(-1)?.month.format('YYYY-MM')).toBe('2026-01');
  expect(agenda).toHaveLength(13);
});
