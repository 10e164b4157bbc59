import { dayjs } from './dates';
import { t } from './i18n';

/** The platform's form of a date and time. */
export const PLATFORM_FORMAT = 'YYYY-MM-DD HH:mm:ss';
const DAY_FORMAT = 'YYYY-MM-DD';
/** How the date fields of forms keep a day and hand it over. */
const PICKER_FORMAT = 'MM-DD-YYYY';

type DateInput = string | number | Date;

/** Platform time (UTC) as device time, in the same form. */
export const toLocaleDate = (text: string): string => dayjs.utc(text).local().format(PLATFORM_FORMAT);

/** A UTC date in device time, "LL" by default: the reader's long date. */
export const castDateToDeviceUtc = (date: DateInput, format = 'LL'): string => dayjs.utc(date).local().format(format);

const toDay = (input: DateInput | undefined, format: 'L' | 'LL') => {
  const date = dayjs(input || null);
  return date.isValid() ? date.format(format) : '';
};
/** The day of a date as it is written, in the reader's figures; empty without one. */
export const toShortDate = (date: DateInput | undefined): string => toDay(date, 'L');
/** The same in words. */
export const toFullDate = (date: DateInput | undefined): string => toDay(date, 'LL');

/** A UTC date as "2 days ago"; empty without one. */
export const toTimeAgo = (text: string): string => (text ? dayjs.utc(text).fromNow() : '');

/** Reads a text as the time that a clock on this device's wall would show. */
export const castStringToDateTZ = (text: string): Date => dayjs(text.replaceAll('/', '-')).toDate();

export const formatDateTZ = (date: DateInput): string => dayjs(date).format(DAY_FORMAT);

export const getFormattedHoursAndMinutes = (date: DateInput): string => dayjs(date).format('HH:mm');

export const getTimestamp = (): string => dayjs.utc().format(PLATFORM_FORMAT);

/** Whole minutes since the date, negative while it lies ahead. */
export const getDiffMinutes = (date: DateInput): number => dayjs().diff(dayjs(date), 'minute');

/** Today on this device. */
export const getDatePickerFormat = (): string => toPickerDay(new Date());

export const readPickerDay = (text: string | undefined): Date | undefined =>
  text ? dayjs(text, PICKER_FORMAT).toDate() : undefined;
export const toPickerDay = (date: DateInput): string => dayjs(date).format(PICKER_FORMAT);

export const toLongDate = (text: string): string => dayjs(text, PICKER_FORMAT).format(PLATFORM_FORMAT);

export const getLastWeekDate = (): Date => dayjs().subtract(7, 'day').startOf('day').toDate();

const toEndOfDay = (date: dayjs.Dayjs): string => `${date.format(DAY_FORMAT)} 23:59:59`;

/** The Saturday, whatever day the reader's week begins with: the platform's weeks run from Sunday. */
export const getEndCurrentWeek = (): string => toEndOfDay(dayjs().day(6));
export const getEndCurrentMonth = (): string => toEndOfDay(dayjs().endOf('month'));
export const getEndCurrentYear = (): string => toEndOfDay(dayjs().endOf('year'));

/** The same day of another month, or that month's last one when it is shorter. */
export const addMonths = (date: DateInput, count: number): Date => dayjs(date).add(count, 'month').toDate();

export const monthNames = (): string[] => [
  t('calendar._JANUARY'),
  t('calendar.February'),
  t('calendar._MARCH'),
  t('calendar._APRIL'),
  t('calendar._MAY'),
  t('calendar._JUNE'),
  t('calendar._JULY'),
  t('calendar._AUGUST'),
  t('calendar._SEPTEMBER'),
  t('calendar._OCTOBER'),
  t('calendar._NOVEMBER'),
  t('calendar._DECEMBER'),
];

/** Sunday first. */
export const dayNames = (): string[] => [
  t('calendar._SUNDAY'),
  t('calendar._MONDAY'),
  t('calendar._TUESDAY'),
  t('calendar._WEDNESDAY'),
  t('calendar._THURSDAY'),
  t('calendar._FRIDAY'),
  t('calendar._SATURDAY'),
];

export const hoursSlot: readonly string[] = Array.from(
  { length: 24 },
  (_, hour) => `${String(hour).padStart(2, '0')}:00`,
);
