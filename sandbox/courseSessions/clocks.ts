// The platform has its own knowledge of zones: the system's, where the client carries a table.

export const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const formats = new Map<string, Intl.DateTimeFormat>();

/** What the clocks of a zone show: "2026-12-24" and "18:00:00". */
export const readClock = (time: number, timeZone: string): { day: string; hour: string } => {
  const format =
    formats.get(timeZone) ?? new Intl.DateTimeFormat('sv-SE', { timeZone, dateStyle: 'short', timeStyle: 'medium' });
  formats.set(timeZone, format);
  const [day = '', hour = ''] = format.format(time).split(' ');
  return { day, hour };
};

const getOffset = (time: number, zone: string) => {
  const { day, hour } = readClock(time, zone);
  return Date.parse(`${day}T${hour}Z`) - time;
};

/** When the clocks of a zone show "09:30", so many days from today. */
export const atClock = (days: number, hour: string, zone: string): number => {
  const onClock = Date.parse(`${readClock(Date.now(), zone).day}T${hour}Z`) + days * DAY;
  return onClock - getOffset(onClock - getOffset(onClock, zone), zone);
};

/** The first full five minutes that are at least so many minutes away. */
export const inMinutes = (minutes: number): number =>
  Math.ceil((Date.now() + minutes * MINUTE) / (5 * MINUTE)) * 5 * MINUTE;
