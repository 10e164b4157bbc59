import { getCalendars, getLocales } from 'expo-localization';

import type { Locales as Contract } from './types';

export const Locales: Contract = {
  getPreferredLanguages: () => getLocales().map(({ languageTag }) => languageTag),
  // A phone takes the device's language for granted.
  declareLanguage: () => undefined,
  getTimeZone: () => getCalendars()[0].timeZone ?? 'UTC',
  uses24HourClock: () => getCalendars()[0].uses24hourClock ?? true,
};
