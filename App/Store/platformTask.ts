import { call, select, type SagaGenerator } from 'typed-redux-saga';

import { getErrorMessage } from 'App/Utils/ErrorHelpers';

import type { RequestAction, ResultOf, StoreAction } from './action';
import { handlerErrorSagas } from './failureHandler';
import { SessionReducerSelectors } from './Session/selectors';
import { getSensitiveInfo, type SensitiveInfo } from './sessionHelpers';

type AnyRequest = RequestAction<string, object, never>;

interface TaskFrame<Action extends StoreAction> {
  /** The action that tells the slices of the failure. */
  failure: (action: Action, errorCaught: unknown) => StoreAction;
  /** Report a missing connection to the caller's `onError` instead of raising the network notice. */
  skipNetworkError?: boolean;
}

interface AppTask<Action extends StoreAction> extends TaskFrame<Action> {
  /** Does the work and dispatches the success action; what it returns reaches the caller's `onSuccess`. Stands first, so that `failure` knows the action. */
  run: (action: Action) => SagaGenerator<ResultOf<Action>>;
}

interface PlatformTask<Action extends StoreAction> extends TaskFrame<Action> {
  run: (action: Action, session: SensitiveInfo) => SagaGenerator<ResultOf<Action>>;
}

/** The frame of a task that needs no signed-in learner: work, callbacks, failure. */
export const appTask = <Action extends AnyRequest>({ run, failure, skipNetworkError }: AppTask<Action>) =>
  function* task(action: Action): SagaGenerator<void> {
    let result: ResultOf<Action>;
    try {
      result = yield* run(action);
    } catch (errorCaught) {
      const message = getErrorMessage(errorCaught);
      yield* call(handlerErrorSagas, { errorCaught, originalAction: action, actionFailure: failure(action, errorCaught), message }, skipNetworkError);
      return;
    }
    // Outside of `try`: a fault in the caller's own function is no failure of the task.
    (action.callbacks?.onSuccess as ((value: ResultOf<Action>) => void) | undefined)?.(result);
  };

/** The frame of a task that talks to the platform for the signed-in learner. */
export const platformTask = <Action extends AnyRequest>({ run, ...frame }: PlatformTask<Action>) =>
  appTask<Action>({
    ...frame,
    *run(action) {
      const session = yield* getSensitiveInfo();
      try {
        return yield* run(action, session);
      } catch (error) {
        if ((yield* select(SessionReducerSelectors.getLoggedUserId)) === session.userId) throw error;
        // A refusal of the last learner's token must neither end the next one's session nor repeat the action in it.
        throw new Error('The learner who asked has signed out', { cause: error });
      }
    },
  });
