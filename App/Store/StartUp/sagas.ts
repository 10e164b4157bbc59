import { call, select, spawn, type SagaGenerator } from 'typed-redux-saga';

import { isRequestFailure } from 'App/Api/HttpClient';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { CrashReports } from 'App/Platform/CrashReports';

import { INIT_APP, type initApp } from '../AppConfig/actions';
import type { ActionOf } from '../core/action';
import { report } from '../core/report';
import { type TaskRow, taskRow } from '../core/taskRow';
import { SessionReducerSelectors } from '../Session/selectors';
import { getStartUpSequence } from './editions';
import { registerDeepLinkListener } from './links';
import { registerNotificationListener } from './pushListener';
import { askForAnotherStart } from './startFailure';

/** Starts the edition that runs. However that ends, the loader goes and the learner has a way on. */
function* initAppSagas({ payload: { modalDialogContext }, callbacks }: ActionOf<typeof initApp>): SagaGenerator<void> {
  let failure: { error: unknown } | undefined;
  do {
    if (failure) StartupNavigatorHelper.getInstance().startLottieAnimation();
    failure = undefined;
    try {
      yield* call(getStartUpSequence(), modalDialogContext);
    } catch (error) {
      if (!isRequestFailure(error)) CrashReports.recordError(error);
      failure = { error };
    }
    yield* call(registerDeepLinkListener);
    yield* report(callbacks?.onSuccess, undefined);
  } while (failure && (yield* call(askForAnotherStart, failure.error)));

  // A learner who is still signed in passes no sign-in that would start it.
  if (yield* select(SessionReducerSelectors.isUserLoggedIn)) yield* spawn(registerNotificationListener);
}

export const startUpTaskRows: TaskRow[] = [taskRow({ on: INIT_APP, run: initAppSagas })];
