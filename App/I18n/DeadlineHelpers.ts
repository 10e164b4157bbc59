import { toShortDate } from './DateHelper';
import { dayjs } from './dates';
import { t } from './i18n';

// A date without a zone is the device's. Within the minute of a date it has neither passed nor lies ahead, and an
// unreadable date answers every question with no.

type Deadline = string | null | undefined;

const MINUTES_PER_DAY = 24 * 60;

const minutesSince = (date: Deadline): number => (date ? dayjs().diff(dayjs(date), 'minute') : Number.NaN);

export const notStarted = (date: Deadline): boolean => minutesSince(date) < 0;

export const isExpired = (date: Deadline): boolean => minutesSince(date) > 0;

/** The date lies ahead by less than so many days. */
export const isExpiring = (date: Deadline, days = 3): boolean =>
  notStarted(date) && -minutesSince(date) < days * MINUTES_PER_DAY;

/**
 * "Expires in 3 days", also "Expired 3 days ago"; nothing while that is more than 15 days away. Where whole days say
 * too little, or the words would be wrong for one day, it gives the date.
 */
export const getDeadlineText = (deadline: Deadline): string | undefined => {
  const days = Math.trunc(Math.abs(minutesSince(deadline)) / MINUTES_PER_DAY);
  if (!deadline || !(days <= 15)) return undefined;
  const date = toShortDate(deadline);
  if (isExpired(deadline))
    return days > 1
      ? t('mobile.Expired {{count}} days ago', { count: days })
      : t('standard.Expired on {date}', { date });
  if (days === 0) return t('standard.Expires on {date}', { date });
  return days === 1 ? t('mobile.Expires in 1 day') : t('mobile.Expires in {{count}} days', { count: days });
};
