import { select, take, type SagaGenerator } from 'typed-redux-saga';

import { isPassing } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { SET_ONLINE_MODE } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { AnyRequest } from './action';
import { pauseAfter } from './lostConnection';
import { type PlatformTask, platformTask } from './platformTask';
import { untilLogout } from './untilLogout';

/** The third of the pauses, which is 40 seconds. */
const LONGEST_PAUSE = 3;

/**
 * Like `platformTask`, for what the learner has done by the way and will not do again, such as watching a film. While the
 * platform can't be reached or is busy it goes again and again, until it has been heard or she signs out. No notice covers the film.
 */
export const lastingTask = <Action extends AnyRequest>(frame: PlatformTask<Action>) => {
  const send = platformTask<Action>({ ...frame, skipNetworkError: true });

  return function* untilHeard(action: Action): SagaGenerator<void> {
    let isUnheard: boolean;
    const onError = (failure: TaskFailure) => {
      isUnheard = isPassing(failure.code);
      if (!isUnheard) action.callbacks?.onError?.(failure);
    };
    const onMaintenance = () => {
      isUnheard = true;
    };
    const followed: Action = { ...action, callbacks: { ...action.callbacks, onError, onMaintenance } };

    yield* untilLogout(function* repeat() {
      for (let failures = 1; ; failures += 1) {
        isUnheard = false;
        yield* send(followed);
        if (!isUnheard) return;
        // Whoever closes the app takes it along unheard, so the return of the platform must not be missed for long.
        yield* pauseAfter(Math.min(failures, LONGEST_PAUSE));
        if (yield* select(AppConfigReducerSelectors.isOfflineMode)) yield* take(SET_ONLINE_MODE);
      }
    });
  };
};
