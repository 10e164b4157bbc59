import type { Dayjs } from 'dayjs';

import { t } from 'App/I18n/i18n';

import { getMinutesTo } from './eventTimes';

/** Goes on from the name of an event: "is starting in 5 minutes". */
export const toWebinarCountdownText = (minutes: number): string => {
  if (minutes > 120) return t('mobile.is starting in {{count}} hours', { count: Math.floor(minutes / 60) });
  if (minutes > 1) return t('mobile.is starting in {{count}} minutes', { count: minutes });
  if (minutes === 1) return t('mobile.is starting in 1 minute');
  if (minutes === 0) return t('mobile.is starting in less then 1 minute');
  if (minutes === -1) return t('mobile.started 1 minute ago');
  if (minutes > -60) return t('mobile.started {{count}} minutes ago', { count: -minutes });
  if (minutes > -120) return t('mobile.started 1 hour ago');
  return t('mobile.started {{count}} hours ago', { count: Math.floor(-minutes / 60) });
};

// By hours, then by minutes: none, one, more.
const before = [
  [
    'mobile.Your webinar starts in less than 1 minute',
    'mobile.Your webinar starts in 1 minute',
    'mobile.Your webinar starts in {{minutes}} minutes',
  ],
  [
    'mobile.Your webinar starts in 1 hour',
    'mobile.Your webinar starts in 1 hour and 1 minute',
    'mobile.Your webinar starts in 1 hour and {{counts}} minutes',
  ],
  [
    'mobile.Your webinar starts in {{count}} hours',
    'mobile.Your webinar starts in {{hours}} hours and 1 minute',
    'mobile.Your webinar starts in {{hours}} hours and {{minutes}} minutes',
  ],
] as const;

const after = [
  [
    'mobile.Your webinar started less than 1 minute ago',
    'mobile.Your webinar started 1 minute ago',
    'mobile.Your webinar started {{minutes}} minutes ago',
  ],
  [
    'mobile.Your webinar started 1 hour ago',
    'mobile.Your webinar started 1 hour and 1 minute ago',
    'mobile.Your webinar started 1 hour and {{counts}} minutes ago',
  ],
  [
    'mobile.Your webinar started {{count}} hours ago',
    'mobile.Your webinar started {{hours}} hours and 1 minute ago',
    'mobile.Your webinar started {{hours}} hours and {{minutes}} minutes ago',
  ],
] as const;

const MINUTES_A_DAY = 24 * 60;

/** A sentence about a start that is less than three days ahead or one day ago. */
export const getStartNotice = (start: Dayjs, now: Dayjs): string | undefined => {
  const distance = getMinutesTo(start, now);
  if (distance >= 3 * MINUTES_A_DAY || distance <= -MINUTES_A_DAY) return undefined;
  if (distance >= MINUTES_A_DAY) {
    const isTomorrow = start.isSame(now.add(1, 'day'), 'day');
    return t(isTomorrow ? 'mobile.Your webinar starts tomorrow' : 'mobile.Your webinar starts in 2 days');
  }
  const hours = Math.floor(Math.abs(distance) / 60);
  const minutes = Math.abs(distance) % 60;
  const key = (distance < 0 ? after : before)[Math.min(hours, 2)]?.[Math.min(minutes, 2)];
  return key && t(key, { hours, count: hours, minutes, counts: minutes });
};
