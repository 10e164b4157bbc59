import { t } from './i18n';

// A number with its word, which is another for one. Zero takes the plural.

export const countItems = (count: number): string => `${count} ${t(count === 1 ? 'standard.item' : 'standard.items')}`;

export const countCourses = (count: number): string =>
  `${count} ${t(count === 1 ? 'standard.course' : 'standard.courses')}`;

export const countChannels = (count: number): string =>
  count === 1 ? t('mobile.1 channel') : t('mobile.{{count}} channels', { count });

export const countSkills = (count: number): string =>
  count === 1 ? t('mobile.1 skill') : t('mobile.{{count}} skills', { count });

export const countPeople = (count: number): string =>
  count === 1 ? t('mobile.1 person') : t('mobile.{{count}} people', { count });

export const countViews = (count: number): string =>
  count === 1 ? t('standard.{viewsCount} view', { viewsCount: 1 }) : `${count} ${t('app5813.views')}`;

/** "2 results for milk" */
export const countResults = (count: number, text: string): string =>
  count === 1
    ? t('mobile.1 result for {{text}}', { text })
    : t('mobile.{{count}} results for {{text}}', { count, text });
