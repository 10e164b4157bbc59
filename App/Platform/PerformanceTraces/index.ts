import { getPerformance, trace } from '@react-native-firebase/perf';

import { hasFirebase } from '../shared/firebase';
import type { PerformanceTraces as Contract } from './types';

const MAX_VALUE = 100;

export const PerformanceTraces: Contract = {
  start(name) {
    if (!hasFirebase()) return { setAttribute: () => undefined, stop: () => undefined };
    const started = trace(getPerformance(), name);
    started.start();
    return {
      setAttribute: (attribute, value) => started.putAttribute(attribute, value.slice(0, MAX_VALUE)),
      stop: () => started.stop(),
    };
  },
};
