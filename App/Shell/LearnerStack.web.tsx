// A browser fetches all that only a signed-in learner sees as one script, which the first screen doesn't wait for.
// One script, so that no screen is missing when the connection goes.
import { type ComponentType, useEffect, useState } from 'react';

import { LoadState } from 'App/Components/Feedback/LoadState';

let Stack: ComponentType | undefined;

const fetchStack = async () => {
  try {
    Stack = (await import('./MyStackNavigation')).MyStackNavigation;
  } catch {
    // `LearnerStack` offers another try.
  }
};

export const loadLearnerStack = (): Promise<void> | undefined => (Stack ? undefined : fetchStack());

export const LearnerStack = () => {
  const [isTrying, setIsTrying] = useState(!Stack);
  useEffect(() => {
    if (isTrying) void fetchStack().then(() => setIsTrying(false));
  }, [isTrying]);
  return Stack ? (
    <Stack />
  ) : (
    <LoadState isEmpty status={isTrying ? 'loading' : 'failed'} onTryAgain={() => setIsTrying(true)} />
  );
};
