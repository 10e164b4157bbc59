import { useRef, useState } from 'react';

import { useSteady } from 'App/Components/hooks/useSteady';
import type { StoreAction } from 'App/Store/core/action';
import { useAppDispatch } from 'App/Store/hooks';
import { abortCurrentStepPostLogin, goToNextStepPostLogin } from 'App/Store/Session/actions';

export type Step = ReturnType<typeof useStep>;

/**
 * How the screen of a mandatory step reports: `next` when it is done, `abort` to sign out. Only the first report
 * counts, as a second would decide the step that follows.
 */
export const useStep = () => {
  const dispatch = useAppDispatch();
  const [isOver, setIsOver] = useState(false);
  // A second press can come before the screen is drawn again.
  const hasReported = useRef(false);
  const report = (outcome: StoreAction) => {
    if (hasReported.current) return;
    hasReported.current = true;
    setIsOver(true);
    dispatch(outcome);
  };
  const next = useSteady(() => report(goToNextStepPostLogin()));
  const abort = useSteady(() => report(abortCurrentStepPostLogin()));
  return { next, abort, isOver };
};
