import { delay, race, select, take, type SagaGenerator } from 'typed-redux-saga';

import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { RESUME_REQUESTS, SET_ONLINE_MODE } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { AnyRequest } from './action';
import { type PlatformTask, platformTask } from './platformTask';
import { untilLogout } from './untilLogout';

const PAUSE_MS = 10_000;

/**
 * Like `platformTask`, for what the learner has done by the way and will not do again, such as watching a film. Without a
 * connection it goes again and again, until the platform has heard of it or she signs out. Only the first try raises the notice.
 */
export const lastingTask = <Action extends AnyRequest>(frame: PlatformTask<Action>) => {
  const begin = platformTask<Action>(frame);
  const tryAgain = platformTask<Action>({ ...frame, skipNetworkError: true });

  return function* untilHeard(action: Action): SagaGenerator<void> {
    let isUnheard = false;
    const onError = (failure: TaskFailure) => {
      isUnheard = failure.code === ErrorCodes.CONNECTION_ERROR;
      if (!isUnheard) action.callbacks?.onError?.(failure);
    };
    const followed: Action = { ...action, callbacks: { ...action.callbacks, onError } };

    yield* untilLogout(function* repeat() {
      yield* begin(followed);
      while (isUnheard) {
        isUnheard = false;
        if (yield* select(AppConfigReducerSelectors.isOfflineMode)) yield* take(SET_ONLINE_MODE);
        yield* tryAgain(followed);
        if (isUnheard) yield* race([delay(PAUSE_MS), take(RESUME_REQUESTS)]);
      }
    });
  };
};
