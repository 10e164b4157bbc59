import { getCalendars, getLocales } from 'expo-localization';
import { I18nManager } from 'react-native';

import type { Locales as Contract } from './types';

export const Locales: Contract = {
  getPreferredLanguages: () => getLocales().map(({ languageTag }) => languageTag),
  // A phone takes the device's language for granted.
  declareLanguage: () => undefined,
  isRightToLeft: () => I18nManager.getConstants().isRTL,
  getTimeZone: () => getCalendars()[0].timeZone ?? 'UTC',
  uses24HourClock: () => getCalendars()[0].uses24hourClock ?? true,
};
