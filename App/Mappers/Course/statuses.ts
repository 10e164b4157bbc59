import { t } from 'App/I18n/i18n';

import type { CourseEnterStatus } from './records';

/** What the platform lets the learner do with a course or a learning plan. */
export const EnterStatus = {
  PLAY: 'play',
  BUY: 'buy',
  ENROLL: 'enroll',
  LOCKED: 'locked',
  IN_WAITING_LIST: 'in_waiting_list',
  IN_WAITING_LIST_PLAY: 'in_waiting_list_play',
  IN_WAITING_LIST_ENROLL: 'in_waiting_list_enroll',
} as const;
export type EnterStatus = (typeof EnterStatus)[keyof typeof EnterStatus];

/** The enter status together with reasons and deadlines, in the five cases that screens tell apart. */
export const InternalStatus = {
  PLAY: 'play',
  BUY: 'buy',
  ENROLL: 'enroll',
  LOCKED: 'locked',
  CANT_ENTER: 'cant_enter',
} as const;
export type InternalStatus = (typeof InternalStatus)[keyof typeof InternalStatus];

/** The progress in a learning object or a course. The platform has more words; these are the ones that decide anything. */
export const LOStatus = { IN_PROGRESS: 'in_progress', NOT_STARTED: 'not_started', COMPLETED: 'completed' } as const;

/** A course or a learning plan. */
interface Enterable {
  enterStatus?: CourseEnterStatus | undefined;
  canEnterReason?: string | undefined;
  inSoftDeadline?: boolean | undefined;
}

const internalStatuses: Record<EnterStatus, InternalStatus> = {
  play: 'play',
  buy: 'buy',
  enroll: 'enroll',
  locked: 'locked',
  in_waiting_list: 'locked',
  in_waiting_list_play: 'locked',
  in_waiting_list_enroll: 'enroll',
};

/** Nothing for a word that the client doesn't know. */
export const getEnterStatus = (record: Enterable | undefined): EnterStatus | undefined =>
  Object.values(EnterStatus).find((status) => status === record?.enterStatus?.status);

export const checkEnterStatus = (record: Enterable | undefined, statuses: readonly EnterStatus[]): boolean =>
  statuses.some((status) => status === record?.enterStatus?.status);

export const getInternalStatus = (record: Enterable | undefined): InternalStatus | undefined => {
  if (record?.canEnterReason) return InternalStatus.CANT_ENTER;
  if (record?.inSoftDeadline) return InternalStatus.PLAY;
  const status = getEnterStatus(record);
  if (status === EnterStatus.IN_WAITING_LIST && record?.enterStatus?.price) return InternalStatus.BUY;
  return status && internalStatuses[status];
};

export const isOnWaitingList = (record: Enterable | undefined): boolean =>
  checkEnterStatus(record, [EnterStatus.IN_WAITING_LIST, EnterStatus.IN_WAITING_LIST_PLAY]);

interface SearchAccess {
  canEnter?: boolean | undefined;
  canEnterReason?: string | undefined;
  itemCanEnroll?: string | undefined;
  waiting?: boolean;
  isUserEnrolled?: boolean;
}

/** Why a result of the search can't be opened; nothing when it can. */
export const itemCanNotEnterReasonFromSearch = (item: SearchAccess): string | undefined => {
  const locked = t('mobile.The Course Is Now Locked');
  if (item.canEnter === false && (!item.waiting || item.itemCanEnroll === undefined))
    return item.canEnterReason || locked;
  return item.itemCanEnroll === '0' && !item.isUserEnrolled ? locked : undefined;
};
