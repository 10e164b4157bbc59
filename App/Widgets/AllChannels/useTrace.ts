import { useEffect } from 'react';

import { PerformanceTraces } from 'App/Platform/PerformanceTraces';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';

/** Measures how long `isRunning` holds, each time that it does. */
export const useTrace = (name: string, isRunning: boolean) => {
  const domain = useAppSelector((state) => AppConfigReducerSelectors.getBootstrap(state)?.originalDomain);
  useEffect(() => {
    if (!isRunning) return undefined;
    const trace = PerformanceTraces.start(name);
    if (domain) trace.setAttribute('originalDomain', domain);
    return () => trace.stop();
  }, [name, isRunning, domain]);
};
