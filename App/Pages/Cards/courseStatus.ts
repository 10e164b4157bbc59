import { toShortDate } from 'App/I18n/DateHelper';
import { dayjs } from 'App/I18n/dates';
import * as DeadlineHelpers from 'App/I18n/DeadlineHelpers';
import { t } from 'App/I18n/i18n';

import type { CourseAndLPCardItem } from './CardItem.types';
import { CardItemHelper } from './CardItemHelper';

const WARNING_DAYS = 14;
// Of the mean year, in which February has 28.2425 days.
const DAYS_PER_MONTH = 30.436875;
const DAYS_PER_YEAR = 365.2425;

const finished = new Set(['completed', 'done']);

/** The end of the enrolment counts only where the course has none. */
const getEndDate = (item: CourseAndLPCardItem) => item.courseEndDate || item.enrollEndDate || '';

const isExpired = (item: CourseAndLPCardItem): boolean => DeadlineHelpers.isExpired(getEndDate(item));

export const isExpiring = (item: CourseAndLPCardItem): boolean =>
  DeadlineHelpers.isExpiring(getEndDate(item), WARNING_DAYS);

const activeFrom = ({ courseBeginDate, enrollBeginDate }: CourseAndLPCardItem): string =>
  [courseBeginDate, enrollBeginDate].find(DeadlineHelpers.notStarted) ?? '';

const overdueTime = (item: CourseAndLPCardItem): string => {
  const late = dayjs().diff(dayjs(getEndDate(item)));
  const hours = Math.floor(late / 3_600_000);
  if (hours <= 24) return `${hours} ${hours > 1 ? t('webapp.hours') : t('app5813.hour')}`;
  const days = Math.floor(hours / 24);
  if (days <= 31) return `${days} ${days > 1 ? t('standard.days') : t('app5813.day')}`;
  const months = Math.floor(late / 86_400_000 / DAYS_PER_MONTH);
  if (months <= 12) return `${months} ${months > 1 ? t('standard.months') : t('app5813.month')}`;
  const years = Math.floor(late / 86_400_000 / DAYS_PER_YEAR);
  return `${years} ${years > 1 ? t('webapp.years') : t('app5813.year')}`;
};

/** What a card says about an enrolment's time, if anything. */
export const getStatusLabel = (item: CourseAndLPCardItem): string | undefined => {
  if ([item.status, item.statusId].some((word) => typeof word === 'string' && finished.has(word.toLowerCase())))
    return undefined;
  const expired = isExpired(item);
  if (item.canEnter) {
    if (expired) return t('standard.{overdue} overdue', { overdue: overdueTime(item) });
    return isExpiring(item) ? t('standard.Expires on {date}', { date: toShortDate(getEndDate(item)) }) : undefined;
  }
  if (expired) return t('standard.Expired');
  const start = activeFrom(item);
  if (start) return t('standard.Active from: {date}', { date: toShortDate(start) });
  return item.reason || undefined;
};

/** A locked item shows a lock and can't be opened. */
export const isLocked = (item: CourseAndLPCardItem): boolean =>
  (!item.canEnter && !!item.reason) || !(CardItemHelper.isCourse(item) || CardItemHelper.isLearningPlan(item));
