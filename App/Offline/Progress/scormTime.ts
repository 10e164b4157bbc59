import { ScormVersion } from 'App/Mappers/Download/records';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const CLOCK = /^(\d+):(\d+):(\d+(?:\.\d+)?)$/;
const CLOCK_UNITS = [HOUR, MINUTE, SECOND];
const ISO = /^P(?:(\d+)Y)?(?:(\d+)M)?(?:(\d+)D)?(?:T(?:(\d+)H)?(?:(\d+)M)?(?:(\d+(?:\.\d+)?)S)?)?$/;
const ISO_UNITS = [365 * DAY, 30 * DAY, DAY, HOUR, MINUTE, SECOND];

const elements12 = { total: 'cmi.core.total_time', session: 'cmi.core.session_time', zero: '0000:00:00.00' };
const elements2004 = { total: 'cmi.total_time', session: 'cmi.session_time', zero: 'PT0H0M0S' };

/** The names of a version's two times, and how it writes no time at all. */
export const getTimeElements = (version: string | undefined) =>
  version === ScormVersion.SCORM_12 ? elements12 : elements2004;

/** Milliseconds of "0001:30:00.5" or "PT1H30M0.5S"; 0 for anything else. */
export const readDuration = (text: string | undefined = ''): number => {
  const clock = CLOCK.exec(text);
  const parts = (clock ?? ISO.exec(text))?.slice(1) ?? [];
  const units = clock ? CLOCK_UNITS : ISO_UNITS;
  return Math.round(units.reduce((sum, unit, index) => sum + unit * Number(parts[index] ?? 0), 0));
};

const pad = (number: number) => String(number).padStart(2, '0');

/** "26:02:03.45" or "PT26H2M3.45S": hours never become days, and what is below a hundredth is cut off. */
export const writeDuration = (ms: number, version: string | undefined): string => {
  if (!(ms >= 10)) return getTimeElements(version).zero;
  const hours = Math.floor(ms / HOUR);
  const minutes = Math.floor((ms % HOUR) / MINUTE);
  const hundredths = Math.floor((ms % MINUTE) / 10);
  return version === ScormVersion.SCORM_12
    ? `${pad(hours)}:${pad(minutes)}:${pad(Math.floor(hundredths / 100))}.${pad(hundredths % 100)}`
    : `PT${hours}H${minutes}M${hundredths / 100}S`;
};
