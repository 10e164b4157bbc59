import { t } from 'App/I18n/i18n';
import type { TranslationKey } from 'App/I18n/i18n';
import type { GlyphName } from 'App/Theme/Icons';
import { getOwn } from 'App/Utils/Basics/getOwn';

import type { BadgeTheme } from './looks';

export interface StatusBadge {
  text: string;
  theme: BadgeTheme;
}

export interface IconBadge {
  icon: GlyphName;
  theme: BadgeTheme;
}

/** The theme of a word's badge and its text: a translation key, or a function for the few that are put together. */
const statuses: Readonly<Record<string, readonly [BadgeTheme, TranslationKey | (() => string)]>> = {
  new: ['success', 'standard.new'],
  completed: ['success', 'standard.Completed'],
  attended: ['success', 'webinar.Attended'],
  upcoming: ['success', 'webinar.Upcoming'],
  live: ['success', 'mobile.live'],
  evaluation_passed: ['success', 'standard.passed'],
  expiring: ['alert', 'mobile.Expiring'],
  waiting: ['alert', 'standard.in waiting list'],
  overbooking: ['alert', 'standard.Overbooking'],
  moderated: ['alert', () => 'MODERATED'],
  evaluation_waiting: ['alert', 'classroom.Waiting for evaluation'],
  progress: ['light', 'learn.In progress'],
  incomplete: ['light', 'learn.In progress'],
  unpublished: ['light', () => 'NOT PUBLISHED'],
  preparing: ['light', () => 'PREPARING'],
  uploading: ['light', () => 'UPLOADING'],
  mention_user: ['light', () => `${t('mobile.Or type')} @`],
  mention_asset: ['light', () => `${t('mobile.Or type')} #`],
  mention_channel: ['light', () => `${t('mobile.Or type')} /`],
  done: ['dark', 'standard.Done'],
  locked: ['dark', 'standard.locked'],
  private: ['dark', () => 'PRIVATE'],
  not_attended: ['dark', 'webinar.Not attended'],
  outdated: ['error', 'standard.Outdated'],
  evaluation_failed: ['error', 'standard.failed'],
  failed: ['error', 'standard.failed'],
  expired: ['error', 'standard.Expired'],
};

/** The badge for the platform's word of a state; unknown words count as new. */
export const toBadgeStatus = (word: string): StatusBadge => {
  const [theme, text] = getOwn(statuses, word) ?? (['success', 'standard.new'] as const);
  return { text: typeof text === 'function' ? text() : t(text), theme };
};

/** What screen readers call the mark that stands for such a word. */
export const getMarkName = (word: string): string | undefined =>
  getOwn(statuses, word) ? toBadgeStatus(word).text : undefined;

const icons: Readonly<Record<string, IconBadge>> = {
  alert: { icon: 'alert', theme: 'dark' },
  locked: { icon: 'lock', theme: 'dark' },
  progress: { icon: 'in-progress', theme: 'alert' },
  incomplete: { icon: 'in-progress', theme: 'alert' },
  failed: { icon: 'close', theme: 'error' },
  error: { icon: 'error', theme: 'error' },
};
const done: IconBadge = { icon: 'check', theme: 'success' };

export const toBadgeIcon = (word: string): IconBadge => getOwn(icons, word) ?? done;

const taskStates: Readonly<Record<string, readonly [BadgeTheme, TranslationKey]>> = {
  not_started: ['success', 'standard.Not started'],
  in_progress: ['light', 'standard.In progress'],
  enrolled: ['success', 'standard.Enrolled'],
  locked: ['success', 'standard.locked'],
};

export const toTaskListBadge = (status: string): StatusBadge | undefined => {
  const found = getOwn(taskStates, status);
  return found && { theme: found[0], text: t(found[1]) };
};

export const toChecklistBadge = (status: string): StatusBadge => {
  if (status === 'completed') return { text: t('standard.Completed'), theme: 'success' };
  if (status === 'todo') return { text: t('standard.To Do'), theme: 'success' };
  if (status === 'to_approve') return { text: t('skill.To approve'), theme: 'alert' };
  return { text: t('standard.In progress'), theme: 'light' };
};
