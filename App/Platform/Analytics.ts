import type { Analytics as Contract } from './Analytics.types';
import { report } from './usageReports';

export const Analytics: Contract = {
  logEvent: (name, parameters) => report('event', name, parameters),
};
