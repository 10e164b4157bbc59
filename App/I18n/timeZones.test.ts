import { afterEach, expect, it, vi } from 'vitest';

import { dayjs } from './dates';
import { formatInZone, formatOffset, getZoneOffset, readZonedTime } from './timeZones';

afterEach(() => void vi.unstubAllEnvs());

const cases = [
  ['Europe/Rome', '2027-01-15 09:00:00', '2027-01-15T08:00', '+01:00'],
  ['Europe/Rome', '2027-07-15 09:00:00', '2027-07-15T07:00', '+02:00'],
  // The hour that comes twice counts the first time.
  ['Europe/Rome', '2026-10-25 02:30:00', '2026-10-25T00:30', '+02:00'],
  ['US/Eastern', '2027-03-05 22:00:00', '2027-03-06T03:00', '-05:00'],
  // In Rome this hour doesn't exist.
  ['America/St_Johns', '2027-03-28 02:30:00', '2027-03-28T05:00', '-02:30'],
  ['Asia/Calcutta', '2027-03-05 00:10:00', '2027-03-04T18:40', '+05:30'],
  ['Asia/Kathmandu', '2027-03-05 12:00:00', '2027-03-05T06:15', '+05:45'],
  ['Europe/Kyiv', '2027-03-05 12:00:00', '2027-03-05T10:00', '+02:00'],
  ['Mars/Olympus', '2027-03-05 12:00:00', '2027-03-05T12:00', '+00:00'],
  [undefined, '2027-03-05 12:00:00', '2027-03-05T12:00', '+00:00'],
] as const;

it.each(['Europe/Rome', 'America/Los_Angeles'])(
  'reads and writes the clocks of other zones on a device in %s',
  (own) => {
    vi.stubEnv('TZ', own);
    for (const [zone, onClock, utc, offset] of cases) {
      const instant = readZonedTime(onClock, zone);
      expect([
        instant.toISOString(),
        formatInZone(instant, zone, 'YYYY-MM-DD HH:mm:ss'),
        formatOffset(getZoneOffset(instant, zone)),
      ]).toEqual([`${utc}:00.000Z`, onClock, offset]);
    }
  },
);

it('takes an hour that is skipped for the one after it', () => {
  const instant = readZonedTime('2027-03-28 02:30:00', 'Europe/Rome');
  expect(formatInZone(instant, 'Europe/Rome', 'Do, MMMM HH:mm')).toBe('28th, March 03:30');
});

it.each(['', ' ', 'undefined undefined', '0000-00-00 00:00:00', '2027-02-30 10:00:00'])(
  'makes no time of "%s"',
  (text) => {
    const instant = readZonedTime(text, 'Europe/Rome');
    expect([instant.isValid(), instant.isBefore(dayjs()), instant.isAfter(dayjs())]).toEqual([false, false, false]);
  },
);
