import { call, type SagaGenerator } from 'typed-redux-saga';

import { goToLoginScreen } from 'App/Navigation/StartupNavigatorHelper';
import { trackUserActivity } from 'App/Utils/UsageTracker';

import { handlePostLoginFlow } from './postLoginFlow';

/**
 * Ends the way to a platform: on the login screen, or for a learner who is still signed in on the home page.
 * `hasJustSignedIn`: the automatic sign-in has succeeded and opened the home page itself.
 */
export function* handlerFinalNavigation(proceedToLoginScreen: boolean, hasJustSignedIn = false): SagaGenerator<void> {
  if (proceedToLoginScreen) {
    goToLoginScreen();
    return;
  }
  if (!hasJustSignedIn) yield* call(handlePostLoginFlow);
  trackUserActivity('APP_OPENED_BY_LOGGED_USER');
}
