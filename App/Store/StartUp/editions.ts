import { call, race, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { Screen } from 'App/Navigation/Screens';
import {
  goToChinesePolicyScreen,
  goToLoginScreen,
  goToPreloginScreen,
  StartupNavigatorHelper,
} from 'App/Navigation/StartupNavigatorHelper';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import type { ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';
import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { SET_POLICY_TERMS_ACCEPTED } from '../China/actions';
import { ChinaReducerSelectors } from '../China/selectors';
import { safeGetDomains } from '../core/sessionHelpers';
import { LOGOUT_SUCCESS } from '../Session/actions';
import { getAutoLoginDecision } from '../Session/autoLogin';
import { performSsoAutoRedirect } from '../Session/autoRedirect';
import { SessionReducerSelectors } from '../Session/selectors';
import { checkAccessDeniedHelperSagas } from './accessDenied';
import { checkAppIntroHelperSagas } from './appIntroduction';
import { checkAppVersionHelperSagas } from './appVersion';
import { bootstrap } from './bootstrap';
import { handlerFinalNavigation } from './finalNavigation';
import { followLaunchLink } from './links';

// Most starts begin on the screen that they need, and drawing it twice would only cost time.
const isLoginOnTop = () => StartupNavigatorHelper.getInstance().isOnTop({ name: Screen.LOGIN });
const isPreloginOnTop = () => StartupNavigatorHelper.getInstance().isOnTop({ name: Screen.PRE_LOGIN });

/** Where nobody is signed in, the screen on which a learner names the platform. */
function* checkPreloginHelperSagas(): SagaGenerator<void> {
  const isUserLoggedIn = yield* select(SessionReducerSelectors.isUserLoggedIn);
  if (!isUserLoggedIn && !AppEdition.isFixedDomainRebranded() && !isPreloginOnTop()) goToPreloginScreen();
}

function* checkLoginHelperSagas(): SagaGenerator<void> {
  if (!(yield* select(SessionReducerSelectors.isUserLoggedIn)) && !isLoginOnTop()) goToLoginScreen();
}

/** A session that is refused under the loader ends too, and then the start leads to the next sign-in. */
function* waitForLogoutAtWork(): SagaGenerator<true> {
  do yield* take(LOGOUT_SUCCESS);
  while ((yield* select(AppConfigReducerSelectors.getSlice)).isStarting);
  return true;
}

/**
 * Answers whether the start goes on. While a platform kept silent, the learner was at work on her last home page: once she
 * has signed out there, she may be at another platform when this one answers.
 */
function* bootstrapInTime(address: string): SagaGenerator<boolean> {
  const { hasLeft } = yield* race({
    isKnown: call(bootstrap, buildUrlWithProtocol(address)),
    hasLeft: call(waitForLogoutAtWork),
  });
  return !hasLeft;
}

/**
 * The platform that the learner used last; a first start has none, and the learner names one meanwhile. Where the login
 * screen shows already, it stays while all goes well.
 */
function* bootstrapLastPlatform(): SagaGenerator<boolean> {
  const { aliasDomain } = yield* safeGetDomains();
  if (!isLoginOnTop()) yield* call(checkPreloginHelperSagas);
  try {
    return yield* bootstrapInTime(aliasDomain);
  } catch (error) {
    yield* call(checkPreloginHelperSagas);
    throw error;
  }
}

/** From a known platform to its login screen or to the learner's home page, where the platform's provider may sign the learner in. */
function* enterPlatform(): SagaGenerator<void> {
  yield* call(checkAccessDeniedHelperSagas);
  const { canPerformAutoLogin, proceedToLoginScreen } = yield* select(getAutoLoginDecision);
  if (proceedToLoginScreen && isLoginOnTop()) return;
  const hasJustSignedIn = canPerformAutoLogin && (yield* call(performSsoAutoRedirect));
  yield* call(handlerFinalNavigation, proceedToLoginScreen, hasJustSignedIn);
}

function* enterLastPlatform(): SagaGenerator<void> {
  if (yield* call(bootstrapLastPlatform)) yield* call(enterPlatform);
}

/** The product app: the learner names any platform. */
function* initAppMivoraSagas(modalDialogContext: ModalDialogFunctions): SagaGenerator<void> {
  // Its answer may come at any time, so the first screen doesn't wait for it.
  yield* spawn(checkAppVersionHelperSagas, modalDialogContext);
  if (yield* call(followLaunchLink)) return;
  yield* call(checkAppIntroHelperSagas);
  yield* call(enterLastPlatform);
}

/** A company's own app for all its platforms. Its first platform shows the brand until the learner has named another. */
function* initAppOpenDomainSagas(): SagaGenerator<void> {
  if (yield* call(followLaunchLink)) return;
  if (yield* select(AppConfigReducerSelectors.isManualBootstrapExecuted)) {
    yield* call(enterLastPlatform);
    return;
  }
  yield* call(bootstrap, buildUrlWithProtocol(RemoteConfig.get('ORIGINAL_DOMAIN')));
  yield* call(checkAppIntroHelperSagas);
  yield* call(checkPreloginHelperSagas);
}

/** An app for one platform. */
function* initAppFixedDomainSagas(): SagaGenerator<void> {
  if (yield* call(followLaunchLink, checkLoginHelperSagas)) return;
  if (!(yield* bootstrapInTime(RemoteConfig.get('API_URL')))) return;
  yield* call(checkAppIntroHelperSagas);
  yield* call(checkLoginHelperSagas);
  yield* call(enterPlatform);
}

function* shouldNavigateToLoginScreen(): SagaGenerator<boolean> {
  const isAccessDenied = yield* select(AppConfigReducerSelectors.isAppAccessDenied);
  const isUserLoggedIn = yield* select(SessionReducerSelectors.isUserLoggedIn);
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  const { aliasDomain } = yield* safeGetDomains();
  return !isAccessDenied && !isUserLoggedIn && !user && aliasDomain !== '';
}

/** An app in which a company's code leads to its platform. */
function* initAppOEMSagas(): SagaGenerator<void> {
  if (yield* call(followLaunchLink)) return;
  if (!(yield* call(bootstrapLastPlatform))) return;
  yield* call(checkAccessDeniedHelperSagas);
  yield* call(checkPreloginHelperSagas);
  yield* call(handlerFinalNavigation, yield* call(shouldNavigateToLoginScreen));
}

/** The edition for mainland China, which does nothing at all before the learner's consent. */
function* initAppChinaSaga(): SagaGenerator<void> {
  if (!(yield* select(ChinaReducerSelectors.arePolicyTermsAccepted))) {
    const navigator = StartupNavigatorHelper.getInstance();
    navigator.stopLottieAnimation();
    if (!navigator.isOnTop({ name: Screen.CHINESE_ENTRY })) goToChinesePolicyScreen();
    yield* take(SET_POLICY_TERMS_ACCEPTED);
  }
  if (yield* call(followLaunchLink)) return;
  yield* call(checkAppIntroHelperSagas);
  yield* call(enterLastPlatform);
}

/** The way into the edition that runs. A build that is both OEM and regional starts as OEM. */
export const getStartUpSequence = () => {
  if (AppEdition.isMivoraApp()) return initAppMivoraSagas;
  if (AppEdition.isOpenDomainRebranded()) return initAppOpenDomainSagas;
  if (AppEdition.isFixedDomainRebranded()) return initAppFixedDomainSagas;
  return AppEdition.isOEM() ? initAppOEMSagas : initAppChinaSaga;
};
