import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus, RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import { sanitizeDomain } from 'App/Utils/Urls/UrlHelpers';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { type goToLogin, goToLoginFailure, goToLoginSuccess } from '../AppConfig/actions';
import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { report } from '../core/report';
import { dropLinkOfOtherPlatform } from '../DeepLink/platforms';
import { ping } from '../Network/sagas';
import { checkAccessDeniedHelperSagas } from '../StartUp/accessDenied';
import { getBootstrapSaga, storePlatform } from '../StartUp/bootstrap';
import { handlerFinalNavigation } from '../StartUp/finalNavigation';
import { initApplicationSaga, type PlatformSetup } from '../StartUp/initApplication';
import { getAutoLoginDecision } from './autoLogin';
import { performSsoAutoRedirect } from './autoRedirect';

/** A pasted address may hold a password before its host, and a token after its path. */
const withoutSecrets = (text: string) => text.replace(/[?#].*$/s, '').replace(/^([^/@]*\/\/)?[^/]*@/, '$1');

/** Finds the platform that the learner means: the first address that answers. */
function* getBootstrapByPrediction(text: string): SagaGenerator<PlatformSetup> {
  let failure: unknown;
  for (const url of sanitizeDomain(text, true)) {
    try {
      return yield* call(getBootstrapSaga, url);
    } catch (error) {
      // The next address may be the one.
      failure = error;
    }
  }
  // Without a connection nothing is known about the address.
  if (getErrorStatus(failure) === ErrorCodes.CONNECTION_ERROR && !(yield* call(ping))) throw failure;
  trackUserActivity('PRELOGIN_ERROR_WRONG_URL', { user_input: withoutSecrets(text) });
  throw new RefusedError(undefined, 'Missing Bootstrap');
}

/** Opens the login screen, unless the platform's own provider signs the learner in. */
function* enter(): SagaGenerator<void> {
  const { canPerformAutoLogin, proceedToLoginScreen } = yield* select(getAutoLoginDecision);
  const hasJustSignedIn = canPerformAutoLogin && (yield* call(performSsoAutoRedirect));
  yield* call(handlerFinalNavigation, proceedToLoginScreen, hasJustSignedIn);
}

export const goToLoginSagas = appTask<ActionOf<typeof goToLogin>>({
  *run({ payload: { domain }, callbacks }) {
    const platform = yield* getBootstrapByPrediction(domain);
    yield* call(dropLinkOfOtherPlatform, platform.domain);
    yield* call(initApplicationSaga, platform);
    yield* call(storePlatform, platform);
    yield* report(callbacks?.onStart, undefined);
    yield* call(checkAccessDeniedHelperSagas);
    yield* enter();
    yield* put(goToLoginSuccess());
  },
  failure: goToLoginFailure,
});
