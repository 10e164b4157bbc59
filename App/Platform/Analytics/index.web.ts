import { report } from '../shared/usageReports';
import type { Analytics as Contract } from './types';

export const Analytics: Contract = {
  logEvent: (name, parameters) => report('event', name, parameters),
};
