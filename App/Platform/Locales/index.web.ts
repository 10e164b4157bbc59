import type { Locales as Contract } from './types';

export const Locales: Contract = {
  getPreferredLanguages() {
    const languages = typeof navigator === 'undefined' ? [] : navigator.languages;
    return languages?.length ? [...languages] : [new Intl.DateTimeFormat().resolvedOptions().locale];
  },
  declareLanguage(tag) {
    if (typeof document !== 'undefined') document.documentElement.lang = tag;
  },
  getTimeZone: () => new Intl.DateTimeFormat().resolvedOptions().timeZone,
  uses24HourClock: () => !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12,
};
