import { useEffect, useEffectEvent } from 'react';

import { AppActivity } from 'App/Platform/AppActivity';
import { THIRTY_MINUTES } from 'App/Utils/Constants/platform';

/** Tells when the learner comes back to the app, and whether it was a long while. */
export const useReturnToApp = (onReturn: (isLate: boolean) => void) => {
  const returned = useEffectEvent(onReturn);
  useEffect(() => {
    let leftAt: number | undefined;
    return AppActivity.addListener((activity) => {
      if (activity === 'background') leftAt = Date.now();
      if (activity !== 'active') return;
      const isLate = leftAt !== undefined && Date.now() - leftAt > THIRTY_MINUTES;
      if (isLate) leftAt = undefined;
      returned(isLate);
    });
  }, []);
};
