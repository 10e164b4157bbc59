import { call, select, type SagaGenerator } from 'typed-redux-saga';

import { goToLoginScreen } from 'App/Navigation/StartupNavigatorHelper';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { performChangeMultiDomain } from '../Session/multiDomainSelector';
import { SessionReducerSelectors } from '../Session/selectors';
import { checkChangeMultiDomain } from '../Session/signInSteps';
import { handlePostLoginFlow } from './postLoginFlow';

/** Whoever closed the app instead of choosing another space is asked again. Answers whether the sign-in goes on. */
function* hasOpenSpace(): SagaGenerator<boolean> {
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  const isUserLoggedIn = yield* select(SessionReducerSelectors.isUserLoggedIn);
  if (!user || isUserLoggedIn || !(yield* checkChangeMultiDomain())) return true;
  return yield* performChangeMultiDomain();
}

/**
 * Ends the way to a platform: on the login screen, or for a learner who is still signed in on the home page.
 * `hasJustSignedIn`: the automatic sign-in has succeeded and opened the home page itself.
 */
export function* handlerFinalNavigation(proceedToLoginScreen: boolean, hasJustSignedIn = false): SagaGenerator<void> {
  if (proceedToLoginScreen) {
    goToLoginScreen();
    return;
  }
  if (!hasJustSignedIn) {
    if (!(yield* hasOpenSpace())) return;
    yield* call(handlePostLoginFlow);
  }
  trackUserActivity('APP_OPENED_BY_LOGGED_USER');
}
