import type { TranslationKey } from 'App/I18n/i18n';
import { formatInZone, readZonedTime } from 'App/I18n/timeZones';
import type { Contest } from 'App/Mappers/Gamification/records';

type ContestDates = Pick<Contest, 'fromDate' | 'toDate' | 'timezone'>;

/** By the clocks of the contest's own zone, wherever the learner is. One without dates is always on. */
export const getContestStatus = ({ fromDate, toDate, timezone }: ContestDates, now: number): TranslationKey => {
  if (readZonedTime(toDate, timezone).isBefore(now)) return 'gamification.Finished';
  return readZonedTime(fromDate, timezone).isAfter(now) ? 'automation.Scheduled' : 'standard._USER_STATUS_BEGIN';
};

/** The last day as the contest's own calendar has it; empty without one. */
export const getDeadline = ({ toDate, timezone }: ContestDates): string => {
  const end = readZonedTime(toDate, timezone);
  return end.isValid() ? formatInZone(end, timezone, 'LL') : '';
};
