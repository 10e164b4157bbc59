import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';

import type { RawSessionDate } from 'App/Mappers/Course/sessionAnswer';
import { toWebinarSession } from 'App/Mappers/Course/sessionMappers';
import type { ClassroomSessionDate } from 'App/Mappers/Course/sessionRecords';
import { Locales } from 'App/Platform/Locales';

import { getStartNotice, toWebinarCountdownText } from './countdown';
import { getJoinableWebinar, getNearestILTEvent } from './eventTimes';
import { at, enrolled, testSession } from './testSessions';
import { getBeginTime, getEventClocks, getOwnBeginText, getSessionDateClocks, getWebinarStartText } from './timeTexts';

beforeEach(() => {
  vi.stubEnv('TZ', 'Europe/Rome');
  vi.spyOn(Locales, 'uses24HourClock').mockReturnValue(true);
});
afterEach(() => vi.unstubAllEnvs());

const toEvent = (raw: RawSessionDate) => testSession('1', [raw]).dates[0] as ClassroomSessionDate;
const toWebinar = (...dates: RawSessionDate[]) => toWebinarSession({ id_session: 1, ...enrolled(), dates }, 'course');

describe('a learner in Rome', () => {
  test.each([
    ['America/New_York', '2027-03-05', 'GMT -05:00 | 6 hours behind you', '15:00 - 18:00', '+01:00'],
    // Only New York has changed its clocks yet.
    ['America/New_York', '2027-03-20', 'GMT -04:00 | 5 hours behind you', '14:00 - 17:00', '+01:00'],
    ['Asia/Kolkata', '2027-03-05', 'GMT +05:30 | 5 hours ahead of you', '04:30 - 07:30', '+01:00'],
    // Level with Rome in winter only.
    ['Africa/Lagos', '2027-07-05', 'GMT +01:00 | 1 hour behind you', '10:00 - 13:00', '+02:00'],
    ['Africa/Lagos', '2027-01-05', 'GMT +01:00 | Your timezone', undefined, undefined],
    ['Middle/Earth', '2027-03-05', 'GMT +00:00 | 1 hour behind you', '10:00 - 13:00', '+01:00'],
  ])('reads an event in %s on %s', (timezone, date, zone, ownTimes, ownOffset) => {
    const event = toEvent({ timezone, date });
    const { venue, own } = getEventClocks(event);
    expect(venue).toMatchObject({ times: '09:00 - 12:00', zone });
    expect(getBeginTime(event)).toBe(own ? `09:00 ${zone.split(' | ')[0]}` : '09:00');
    expect([own?.times, own?.zone]).toEqual([ownTimes, ownOffset && `GMT ${ownOffset} | Your timezone`]);
  });

  test('is told the day that an evening overseas is at home', () => {
    const event = toEvent({ timezone: 'America/New_York', start_hour: '19:00:00', end_hour: '21:00:00' });
    expect(getEventClocks(event)).toMatchObject({ venue: { date: 'March 5, 2027' }, own: { date: 'March 6, 2027' } });
    expect(getSessionDateClocks(event).own?.times).toBe('03/06/2027 01:00 - 03:00');
    const [date] = toWebinar({ day: '2027-03-05', start_hour: '19:00:00', timezone: 'America/New_York' }).dates;
    expect(date && getWebinarStartText(date)).toBe('03/06/2027 01:00');
    vi.spyOn(Locales, 'uses24HourClock').mockReturnValue(false);
    expect(getOwnBeginText(event)).toBe('March 6, 2027, 01:00 am');
  });

  test('reads nothing of an event without a day', () => {
    const event = toEvent({ date: '0000-00-00' });
    expect([getEventClocks(event), getOwnBeginText(event)]).toEqual([{ venue: { date: '', times: '', zone: '' } }, '']);
  });
});

test('a zone half an hour away is neither the learner’s own nor 0 hours behind', () => {
  vi.stubEnv('TZ', 'Asia/Kolkata');
  const event = toEvent({ timezone: 'Asia/Karachi' });
  for (const { venue, own } of [getEventClocks(event), getSessionDateClocks(event)])
    expect([venue.zone, own?.times]).toEqual(['GMT +05:00', '09:30 - 12:30']);
});

describe('the event that can be joined', () => {
  const web = { webinar_tool: 'zoom', join_in_advance_user: '15', join_in_advance_teacher: 30 };
  const sessions = [
    testSession('not mine', [{ ...web, name: 'foreign', start_hour: '07:00:00' }]),
    testSession(
      'mine',
      [
        { ...web, name: 'late', start_hour: '11:00:00', end_hour: '13:00:00' },
        { name: 'in a room', start_hour: '08:00:00' },
        { ...web, name: 'early' },
        { ...web, name: 'night', start_hour: '23:00:00', end_hour: '01:00:00' },
      ],
      enrolled(),
    ),
  ];
  test.each([
    ['05 08:45:00', false, undefined],
    ['05 08:45:01', false, 'early'],
    ['05 08:30:01', true, 'early'],
    ['05 12:00:00', false, 'early'],
    ['05 12:00:01', false, 'late'],
    ['06 00:30:00', false, 'night'],
    ['06 01:00:01', false, undefined],
  ])('on March %s (instructor: %s) is %s', (time, isInstructor, name) => {
    expect(getNearestILTEvent(sessions, at(`2027-03-${time}`), isInstructor)?.event.name).toBe(name);
  });

  const early = { day: '2027-03-05', duration: 60, join_in_advance_user: '15', join_in_advance_instructor: '30' };
  const webinar = toWebinar(
    { ...early, name: 'ten', start_hour: '10:00:00' },
    { ...early, name: 'nine', start_hour: '09:00:00' },
  );
  test.each([
    ['08:44:00', false, undefined],
    ['08:44:01', false, 'nine'],
    ['08:30:00', true, 'nine'],
    ['10:00:01', false, 'ten'],
    ['11:00:01', false, undefined],
  ])('of a webinar at %s (instructor: %s) is %s', (time, isInstructor, name) => {
    expect(getJoinableWebinar([webinar], at(`2027-03-05 ${time}`), isInstructor)?.event.name).toBe(name);
  });
});

test('a countdown turns to hours at two before and at one after', () => {
  expect([121, 120, -59, -60, -120].map(toWebinarCountdownText)).toEqual([
    'is starting in 2 hours',
    'is starting in 120 minutes',
    'started 59 minutes ago',
    'started 1 hour ago',
    'started 2 hours ago',
  ]);
});

// It is Monday, eight in the evening in Rome.
test.each([
  [72 * 60, undefined],
  [37 * 60, 'starts in 2 days'],
  [25 * 60, 'starts tomorrow'],
  [125, 'starts in 2 hours and 5 minutes'],
  [180, 'starts in 3 hours'],
  [62, 'starts in 1 hour and 2 minutes'],
  [0, 'starts in less than 1 minute'],
  [-61, 'started 1 hour and 1 minute ago'],
  [-24 * 60, undefined],
])('a webinar %i minutes ahead %s', (minutes, text) => {
  const now = at('2027-03-01 19:00:00');
  expect(getStartNotice(now.add(minutes, 'minute'), now)).toBe(text && `Your webinar ${text}`);
});
