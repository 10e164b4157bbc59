import { all, call, delay, put, race, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { isRequestFailure } from 'App/Api/HttpClient';
import { t } from 'App/I18n/i18n';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { CrashReports } from 'App/Platform/CrashReports';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode, getErrorStatus } from 'App/Utils/Errors/ErrorHelpers';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';

import { putSyncingData, setNetworkError } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { renewAccessToken } from '../core/tokenRefresh';
import { untilLogout } from '../core/untilLogout';
import { getUser, hidePostLoginLoader, logout, LOGOUT_REQUEST, LOGOUT_SUCCESS } from '../Session/actions';
import { updateBuiltInCatalogTypeSagas } from '../Session/catalogType';
import { mapAssetDownloaded, mapLosDownloaded } from '../Session/offlineCopies';
import { SessionReducerSelectors } from '../Session/selectors';
import { getUserSagas } from '../Session/userSession';
import { updatePrivacyPolicy, updateTermsAndConditions } from './consentTexts';
import { PATIENCE_MS } from './patience';
import { handlerDeepLink } from './pendingLink';
import { goToHomePage } from './postLoginScreens';
import { handleAppOpenedByNotification } from './pushListener';
import { getFailureTexts } from './startFailure';

/** What later screens read. Nobody waits for it, and each of them asks again when it is missing. */
function* prepareLaterScreens(): SagaGenerator<void> {
  for (const task of [updatePrivacyPolicy, updateTermsAndConditions, updateBuiltInCatalogTypeSagas]) {
    try {
      yield* call(task);
    } catch {
      // A text that only a form shows is no reason to sign anybody out.
    }
  }
}

function* openHomePage(): SagaGenerator<void> {
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  const bootstrap = yield* select(AppConfigReducerSelectors.getBootstrap);
  if (!user || !bootstrap) return;
  yield* all([call(mapLosDownloaded, user.userId), call(mapAssetDownloaded, user.userId)]);
  yield* call(() => StartupNavigatorHelper.getInstance().loadLearnerScreens());
  if (yield* select(AppConfigReducerSelectors.isOfflineMode)) {
    yield* call(goToHomePage);
    return;
  }

  yield* put(putSyncingData());
  // Menus and rights of the last visit serve while the platform is silent.
  yield* race([call(getUserSagas, getUser(user.userId)), delay(PATIENCE_MS)]);
  yield* put(hidePostLoginLoader());
  yield* call(handleAppOpenedByNotification);
  const link = yield* select(AppConfigReducerSelectors.getDeepLinkData);
  yield* link ? call(handlerDeepLink, link) : call(goToHomePage);
  yield* spawn(untilLogout, prepareLaterScreens);
}

function* giveUp(error: unknown): SagaGenerator<void> {
  SystemAlert.show({ ...getFailureTexts(error), buttons: [{ text: t('standard.OK') }] });
  // The login screen would wait for the home page for good.
  if (!(yield* select(SessionReducerSelectors.isUserLoggedIn))) yield* put(logout());
}

function* tellNoConnection(error: unknown): SagaGenerator<void> {
  if (yield* select(SessionReducerSelectors.isUserLoggedIn)) yield* put(setNetworkError(true));
  else yield* giveUp(error);
}

function* handlerPostLoginError(error: unknown, isRetry: boolean): SagaGenerator<void> {
  // Whoever gave a step up has been signed out by it.
  if (error instanceof OnBoardingError) return;
  yield* put(hidePostLoginLoader());
  if (!isRequestFailure(error)) {
    CrashReports.recordError(error);
    yield* giveUp(error);
    return;
  }

  const status = getErrorStatus(error);
  if (status === ErrorCodes.CONNECTION_ERROR) {
    yield* tellNoConnection(error);
    return;
  }
  const mayRefresh =
    status === ErrorCodes.ACCESS_TOKEN_ERROR &&
    Number(getErrorCode(error)) !== ErrorCodes.SECURE_LOGOUT_ERROR &&
    (yield* select(AppConfigReducerSelectors.hasRememberMeEnabled));
  const outcome = mayRefresh && !isRetry ? yield* call(renewAccessToken, error) : 'refused';
  if (outcome === 'renewed') yield* call(runPostLoginFlow, true);
  else if (outcome === 'unreachable') yield* tellNoConnection(error);
  else yield* put(logout({ avoidLogoutApi: true }));
}

function* runPostLoginFlow(isRetry: boolean): SagaGenerator<void> {
  try {
    // A session that ends on the way must not be opened again by the steps that are left; the logout may have begun before them.
    yield* race([call(openHomePage), take([LOGOUT_REQUEST, LOGOUT_SUCCESS])]);
  } catch (error) {
    yield* call(handlerPostLoginError, error, isRetry);
  }
}

/**
 * Takes a learner whose session exists to the home page, or to where a waiting link leads. Runs after each sign-in and
 * at the start of a learner who is still signed in; does nothing without a user.
 */
export function* handlePostLoginFlow(): SagaGenerator<void> {
  yield* call(runPostLoginFlow, false);
}
