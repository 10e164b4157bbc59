import { call, put, type SagaGenerator } from 'typed-redux-saga';

import { goToLoginScreen } from 'App/Navigation/StartupNavigatorHelper';
import { sanitizeDomain } from 'App/Utils/UrlHelpers';
import { trackUserActivity } from 'App/Utils/UsageTracker';

import type { ActionOf } from '../action';
import { autoLoginSuccess, type goToLogin, goToLoginFailure, goToLoginSuccess } from '../AppConfig/actions';
import { appTask } from '../platformTask';
import { checkAccessDeniedHelperSagas } from '../StartUp/accessDenied';
import { getBootstrapSaga, type PlatformSetup, storePlatform } from '../StartUp/bootstrap';
import { initApplicationSaga } from '../StartUp/initApplication';
import { handlePostLoginFlow } from '../StartUp/postLoginFlow';
import { completeAutoLogin, performAutoSsoRedirectHelperSagas, shouldPerformAutoLogin } from './autoRedirect';

/** Finds the platform that the learner means: the first address that answers. */
function* getBootstrapByPrediction(text: string): SagaGenerator<PlatformSetup> {
  for (const url of sanitizeDomain(text, true)) {
    try {
      return yield* call(getBootstrapSaga, url);
    } catch {
      // The next address may be the one.
    }
  }
  trackUserActivity('PRELOGIN_ERROR_WRONG_URL', { user_input: text });
  throw new Error('Missing Bootstrap');
}

/** The next screen, or the session that the platform's own provider opens. */
function* enter(): SagaGenerator<void> {
  const { canPerformAutoLogin, proceedToLoginScreen } = yield* shouldPerformAutoLogin();
  if (proceedToLoginScreen) {
    goToLoginScreen();
    return;
  }
  if (canPerformAutoLogin) {
    const result = yield* performAutoSsoRedirectHelperSagas();
    yield* put(autoLoginSuccess());
    if (result.success) yield* completeAutoLogin(result);
  } else {
    yield* call(handlePostLoginFlow);
  }
  trackUserActivity('APP_OPENED_BY_LOGGED_USER');
}

export const goToLoginSagas = appTask<ActionOf<typeof goToLogin>>({
  *run({ payload: { domain }, callbacks }) {
    const platform = yield* getBootstrapByPrediction(domain);
    yield* call(initApplicationSaga, platform);
    yield* call(storePlatform, platform);
    callbacks?.onStart?.();
    yield* call(checkAccessDeniedHelperSagas);
    yield* enter();
    yield* put(goToLoginSuccess());
  },
  failure: goToLoginFailure,
});
