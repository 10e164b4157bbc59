import { call, cancel, delay, put, select, spawn, type SagaGenerator } from 'typed-redux-saga';

import { forgetAnswers } from 'App/Api/answersAhead';
import { isRequestFailure } from 'App/Api/HttpClient';
import { eventBus, RECOVERY } from 'App/Navigation/EventBus';
import { CrashReports } from 'App/Platform/CrashReports';

import { INIT_APP, type initApp, setStarting } from '../AppConfig/actions';
import type { ActionOf } from '../core/action';
import { report } from '../core/report';
import { type TaskRow, taskRow } from '../core/taskRow';
import { followHomePage } from '../Pages/keptHomePage';
import { SessionReducerSelectors } from '../Session/selectors';
import { getStartUpSequence } from './editions';
import { registerDeepLinkListener } from './links';
import { PATIENCE_MS } from './patience';
import { registerNotificationListener } from './pushListener';
import { askForAnotherStart } from './startFailure';

type InitApp = ActionOf<typeof initApp>;

/** A learner who is still signed in has the home page below the loader, and goes on there while the platform is silent. */
function* endPatience({ callbacks }: InitApp): SagaGenerator<void> {
  yield* delay(PATIENCE_MS);
  if (!(yield* select(SessionReducerSelectors.isUserLoggedIn))) return;
  yield* put(setStarting(false));
  yield* report(callbacks?.onSuccess, undefined);
}

/** One try. However it ends, nothing of it is left: neither the loader nor answers that were asked for ahead. */
function* attempt(action: InitApp): SagaGenerator<{ error: unknown } | undefined> {
  const patience = yield* spawn(endPatience, action);
  let failure: { error: unknown } | undefined;
  try {
    yield* call(getStartUpSequence(), action.payload.modalDialogContext);
  } catch (error) {
    if (!isRequestFailure(error)) CrashReports.recordError(error);
    failure = { error };
  }
  yield* cancel(patience);
  forgetAnswers();
  yield* call(registerDeepLinkListener);
  yield* report(action.callbacks?.onSuccess, undefined);
  return failure;
}

/** Starts the edition that runs. Whatever happens, the learner has a way on. */
function* initAppSagas(action: InitApp): SagaGenerator<void> {
  yield* put(setStarting(true));
  yield* spawn(followHomePage);
  for (let failures = 1; ; failures += 1) {
    const failure = yield* call(attempt, action);
    if (!failure && failures > 1) eventBus.emit(RECOVERY, { action: 'REFRESH_WIDGETS' });
    if (!failure || !(yield* call(askForAnotherStart, failure.error, failures))) break;
  }
  yield* put(setStarting(false));

  // A learner who is still signed in passes no sign-in that would start it.
  if (yield* select(SessionReducerSelectors.isUserLoggedIn)) yield* spawn(registerNotificationListener);
}

export const startUpTaskRows: TaskRow[] = [taskRow({ on: INIT_APP, run: initAppSagas })];
