import { call, put, type SagaGenerator } from 'typed-redux-saga';

import { CrashReports } from 'App/Platform/CrashReports';
import { isFault } from 'App/Utils/Errors/ErrorHelpers';

import type { AnyRequest, RequestAction, ResultOf, StoreAction } from './action';
import { handleFailure } from './failureHandler';
import { report } from './report';
import { getSensitiveInfo, type SensitiveInfo } from './sessionHelpers';
import { untilLogout } from './untilLogout';

/** What becomes of the task without a connection. Otherwise a notice tells of it, and `onError` hears when that is gone. */
export interface TaskOptions {
  /** `onError` hears at once, and no notice shows. */
  skipNetworkError?: boolean;
  /**
   * It does no harm when the platform gets it twice: once the connection is back, `run` goes again by itself. Perhaps only
   * the answer was lost, so `run` takes the refusal of a repetition for a success.
   */
  isRepeatable?: boolean;
}

interface TaskFrame<Action extends StoreAction> extends TaskOptions {
  /** The action that tells the slices of the failure, where one of them wants to know. */
  failure?: (action: Action, errorCaught: unknown) => StoreAction;
}

interface AppTask<Action extends StoreAction> extends TaskFrame<Action> {
  /**
   * Does the work and dispatches the success action; what it returns reaches the caller's `onSuccess`. It goes a second time
   * with a renewed token. Stands first, so that `failure` knows the action.
   */
  run: (action: Action) => SagaGenerator<ResultOf<Action>>;
}

export interface PlatformTask<Action extends StoreAction> extends TaskFrame<Action> {
  run: (action: Action, session: SensitiveInfo) => SagaGenerator<ResultOf<Action>>;
}

/** The frame of a task that needs no signed-in learner: work, callbacks, failure. */
export const appTask = <Action extends AnyRequest>({
  run,
  failure,
  skipNetworkError,
  isRepeatable,
}: AppTask<Action>) => {
  function* attempt(action: Action, isSecondTry: boolean): SagaGenerator<void> {
    const askedAt = performance.now();
    let result: ResultOf<Action>;
    try {
      result = yield* run(action);
    } catch (errorCaught) {
      // The learner reads that an error occurred; developers need to know which.
      if (isFault(errorCaught)) CrashReports.recordError(errorCaught);
      yield* call(handleFailure, {
        errorCaught,
        originalAction: action,
        tryAgain: isSecondTry ? undefined : () => attempt(action, true),
        repeat: isRepeatable ? () => attempt(action, false) : undefined,
        actionFailure: failure?.(action, errorCaught),
        askedAt: skipNetworkError ? undefined : askedAt,
      });
      return;
    }
    // Outside of `try`: a fault in the caller's own function is no failure of the task.
    yield* report(action.callbacks?.onSuccess as ((value: ResultOf<Action>) => void) | undefined, result);
  }
  return (action: Action) => attempt(action, false);
};

/** The frame of a task that talks to the platform for the signed-in learner, and ends with the session. */
export const platformTask = <Action extends AnyRequest>({ run, ...frame }: PlatformTask<Action>) => {
  const task = appTask<Action>({
    ...frame,
    *run(action) {
      return yield* run(action, yield* getSensitiveInfo());
    },
  });
  return function* taskOfSession(action: Action): SagaGenerator<void> {
    const hasEnded = yield* untilLogout(() => task(action));
    // Saved slices may still call the request under way; nobody is left to hear of it.
    if (!hasEnded && frame.failure)
      yield* put(frame.failure(action, new Error('The learner who asked has signed out')));
  };
};

/** Like `platformTask`, but calls no `onSuccess`: `run` may hand the callbacks on to the task that its success starts. */
export const platformStep =
  <Action extends AnyRequest>({
    run,
    failure,
    ...options
  }: TaskFrame<Action> & { run: (action: Action, session: SensitiveInfo) => SagaGenerator<void> }) =>
  (action: Action): SagaGenerator<void> =>
    platformTask<RequestAction>({
      ...options,
      run: (_, session) => run(action, session),
      ...(failure && { failure: (_, errorCaught) => failure(action, errorCaught) }),
    })({ ...action, callbacks: { ...action.callbacks, onSuccess: undefined } });
