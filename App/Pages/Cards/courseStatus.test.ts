import { afterAll, beforeAll, expect, it, vi } from 'vitest';

import { dayjs } from 'App/I18n/dates';
import { CardType } from 'App/Utils/Constants/CardType';

import type { CourseAndLPCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';
import { getStatusLabel, isExpiring, isLocked } from './courseStatus';

const course: CourseAndLPCardItem = {
  _type: CardType.COURSE_AND_LP,
  id: '1',
  title: 'First aid',
  type: 'elearning',
  typeIcon: 'e-learning',
  isNew: false,
  canEnter: true,
  actions: [],
};

const now = new Date(2026, 2, 31, 12);
/** A clock on the wall so many hours from now. */
const hoursAway = (hours: number): string =>
  dayjs(now)
    .add(hours * 60, 'minute')
    .format('YYYY-MM-DD HH:mm:ss');
const days = 24;

beforeAll(() => vi.useFakeTimers({ now, toFake: ['Date'] }));
afterAll(() => vi.useRealTimers());

it.each<[string, Partial<CourseAndLPCardItem>, string | undefined]>([
  ['a finished course is never late', { status: 'COMPLETED', courseEndDate: hoursAway(-48) }, undefined],
  ['half an hour late', { courseEndDate: hoursAway(-0.5) }, '0 hour overdue'],
  ['24 hours are hours', { courseEndDate: hoursAway(-24) }, '24 hours overdue'],
  ['25 hours are a day', { courseEndDate: hoursAway(-25) }, '1 day overdue'],
  ['32 days are a month', { courseEndDate: hoursAway(-32 * days) }, '1 month overdue'],
  ['395 days are twelve months', { courseEndDate: hoursAway(-395 * days) }, '12 months overdue'],
  ['396 days are a year', { courseEndDate: hoursAway(-396 * days) }, '1 year overdue'],
  ['the enrolment ends soon', { enrollEndDate: hoursAway(10 * days) }, 'Expires on 04/10/2026'],
  ['it ends later', { enrollEndDate: hoursAway(15 * days) }, undefined],
  [
    'the end of the course counts before that of the enrolment',
    { courseEndDate: hoursAway(20 * days), enrollEndDate: hoursAway(-24) },
    undefined,
  ],
  ['an unreadable date is none', { courseEndDate: 'soon' }, undefined],
  ['closed and over', { canEnter: false, courseEndDate: hoursAway(-24), reason: 'Closed' }, 'Expired'],
  [
    'closed until it begins',
    { canEnter: false, courseBeginDate: hoursAway(24), reason: 'Closed' },
    'Active from: 04/01/2026',
  ],
  ['closed for a reason', { canEnter: false, courseBeginDate: hoursAway(-24), reason: 'Closed' }, 'Closed'],
])('tells what time does to a course: %s', (_, fields, label) => {
  expect(getStatusLabel({ ...course, ...fields })).toBe(label);
});

it('warns two weeks before the end', () => {
  expect([13.9, 14.1, -1].map((count) => isExpiring({ ...course, courseEndDate: hoursAway(count * days) }))).toEqual([
    true,
    false,
    false,
  ]);
});

it.each<[boolean, Partial<CourseAndLPCardItem>]>([
  [false, { canEnter: false }],
  [true, { canEnter: false, reason: 'Closed' }],
  [true, { type: 'playlist' }],
])('locks a course: %s for %o', (locked, fields) => {
  expect(isLocked({ ...course, ...fields })).toBe(locked);
});

it.each<[string | undefined, Partial<CourseAndLPCardItem>]>([
  ['Not started', { status: 'Enrolled', isNew: true }],
  ['Not started', { statusId: 'subscribed', canEnter: false }],
  [undefined, { status: 'subscribed' }],
  ['On the waiting list', { status: 'waiting' }],
  ['In progress', { status: 'IN PROGRESS' }],
  ['Completed', { statusId: 'done' }],
  [undefined, { status: 'completed', canEnter: false }],
])('names the state of an enrolment: %s for %o', (text, fields) => {
  expect(CardItemHelper.getBadge({ ...course, ...fields })?.text).toBe(text);
});
