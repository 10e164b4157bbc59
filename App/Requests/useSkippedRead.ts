import { useEffect, useRef } from 'react';

import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppStore } from 'App/Store/hooks';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

/**
 * For a screen that reads whenever it comes into view, with the `status` of that read. A read right after the notice of
 * a lost connection would bring the notice back, and the learner could never leave: that one read is skipped.
 */
export const useSkippedRead = (status: LoadStatus) => {
  const store = useAppStore();
  const isDue = useRef(false);
  useEffect(() => {
    if (status === 'failed' && AppConfigReducerSelectors.getSlice(store.getState()).haveNetworkIssue)
      isDue.current = true;
  }, [status, store]);

  return {
    /** Whether to skip the read at hand. Asking uses the skip up. */
    takeSkip: () => {
      const wasDue = isDue.current;
      isDue.current = false;
      return wasDue;
    },
    /** For a screen that has a reason of its own. */
    skipNext: () => void (isDue.current = true),
  };
};
