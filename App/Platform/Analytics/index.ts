import { getAnalytics, logEvent } from '@react-native-firebase/analytics';

import { hasFirebase } from '../shared/firebase';
import type { Analytics as Contract, AnalyticsValue } from './types';

/** The service refuses longer names, and values that are neither texts nor numbers. */
const MAX_NAME = 40;
const MAX_TEXT = 100;

const toParameter = (value: AnalyticsValue) => (typeof value === 'number' ? value : String(value).slice(0, MAX_TEXT));

export const Analytics: Contract = {
  logEvent(name, parameters = {}) {
    if (!hasFirebase()) return;
    const sent = Object.entries(parameters).map(([key, value]) => [key.slice(0, MAX_NAME), toParameter(value)]);
    logEvent(getAnalytics(), name.slice(0, MAX_NAME), Object.fromEntries(sent));
  },
};
