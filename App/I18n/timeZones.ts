// Not dayjs's own plugin for zones: it leans on date parsing that the phones' engine lacks, and `Intl` there refuses
// names that the system doesn't know. This table holds ten years around its release, so keep the package up to date.
import type { Dayjs } from 'dayjs';
import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';

import { dayjs } from './dates';

type ZoneName = string | null | undefined;

/** Whoever asks about a zone that is missing or unknown gets UTC. */
const findZone = (name: ZoneName) => (name ? moment.tz.zone(name) : null);

/**
 * The instant at which the clocks of a zone, such as "Europe/Rome", show "YYYY-MM-DD HH:mm:ss"; it formats in the
 * device's time. A text that can't be read gives an invalid date, which is neither before nor after any other.
 */
export const readZonedTime = (text: string, zone: ZoneName): Dayjs => {
  // By itself dayjs would make some day of "0000-00-00".
  if (!dayjs(text.slice(0, 10), 'YYYY-MM-DD', true).isValid()) return dayjs(NaN);
  const onClock = dayjs.utc(text).valueOf();
  if (Number.isNaN(onClock)) return dayjs(NaN);
  return dayjs(onClock).add(findZone(zone)?.parse(onClock) ?? 0, 'minute');
};

/** Minutes east of UTC that are in force in a zone at an instant. The device's own are `instant.utcOffset()`. */
export const getZoneOffset = (instant: Dayjs, zone: ZoneName): number =>
  // The table counts westwards.
  0 - (findZone(zone)?.utcOffset(instant.valueOf()) ?? 0);

/** What the clocks of a zone show at an instant, in the reader's language. */
export const formatInZone = (instant: Dayjs, zone: ZoneName, pattern: string): string =>
  instant.utc().add(getZoneOffset(instant, zone), 'minute').format(pattern);

/** Minutes east of UTC as "+05:30". */
export const formatOffset = (minutes: number): string =>
  (minutes < 0 ? '-' : '+') + dayjs.utc(0).add(Math.abs(minutes), 'minute').format('HH:mm');
