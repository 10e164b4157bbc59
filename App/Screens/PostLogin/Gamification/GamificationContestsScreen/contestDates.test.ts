import { afterEach, expect, test, vi } from 'vitest';

import { getContestStatus, getDeadline } from './contestDates';

afterEach(() => void vi.unstubAllEnvs());

const COMING = 'automation.Scheduled';
const RUNNING = 'standard._USER_STATUS_BEGIN';
const OVER = 'gamification.Finished';

const cases = [
  ['America/Toronto', '2027-03-01T04:59:59Z', COMING],
  ['America/Toronto', '2027-03-01T05:00:00Z', RUNNING],
  ['Asia/Tokyo', '2027-02-28T15:00:00Z', RUNNING],
  // The clocks have changed since the contest began.
  ['America/Toronto', '2027-04-01T03:59:59Z', RUNNING],
  ['America/Toronto', '2027-04-01T04:00:00Z', OVER],
  ['Asia/Tokyo', '2027-03-31T15:00:00Z', OVER],
  ['', '2027-03-31T23:59:59Z', RUNNING],
  ['Mars/Olympus', '2027-04-01T00:00:00Z', OVER],
] as const;

test.each(['Pacific/Auckland', 'America/Los_Angeles'])(
  'a contest begins and ends by the clocks of its own zone, on a device in %s',
  (own) => {
    vi.stubEnv('TZ', own);
    for (const [timezone, now, status] of cases) {
      const contest = { fromDate: '2027-03-01 00:00:00', toDate: '2027-03-31 23:59:59', timezone };
      expect([timezone, now, getContestStatus(contest, Date.parse(now)), getDeadline(contest)]).toEqual([
        timezone,
        now,
        status,
        'March 31, 2027',
      ]);
    }
  },
);

test('a contest without dates is on', () => {
  const contest = { fromDate: '', toDate: '', timezone: 'Europe/Rome' };
  expect([getContestStatus(contest, Date.now()), getDeadline(contest)]).toEqual([RUNNING, '']);
});
