import { report } from '../shared/usageReports';
import type { PerformanceTraces as Contract } from './types';

export const PerformanceTraces: Contract = {
  start(name) {
    const startedAt = performance.now();
    const attributes: Record<string, string> = {};
    return {
      setAttribute(attribute, value) {
        attributes[attribute] = value;
      },
      stop: () => report('trace', name, { ...attributes, milliseconds: Math.round(performance.now() - startedAt) }),
    };
  },
};
