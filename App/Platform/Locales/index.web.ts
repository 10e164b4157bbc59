import type { Locales as Contract } from './types';

/** By the script of the language: the client speaks Arabic, Persian and Hebrew. */
const getDirection = (tag: string) => (/Arab|Hebr/.test(new Intl.Locale(tag).maximize().script ?? '') ? 'rtl' : 'ltr');

export const Locales: Contract = {
  getPreferredLanguages() {
    const languages = typeof navigator === 'undefined' ? [] : navigator.languages;
    return languages?.length ? [...languages] : [new Intl.DateTimeFormat().resolvedOptions().locale];
  },
  declareLanguage(tag) {
    if (typeof document === 'undefined') return;
    document.documentElement.lang = tag;
    document.documentElement.dir = getDirection(tag);
  },
  isRightToLeft: () => typeof document !== 'undefined' && document.documentElement.dir === 'rtl',
  getTimeZone: () => new Intl.DateTimeFormat().resolvedOptions().timeZone,
  uses24HourClock: () => !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12,
};
