import type { Task } from 'redux-saga';
import { all, call, cancel, delay, put, race, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { isRequestFailure } from 'App/Api/HttpClient';
import { t } from 'App/I18n/i18n';
import { eventBus, RECOVERY } from 'App/Navigation/EventBus';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { hasOpenWork } from 'App/Navigation/unfinishedWork';
import { CrashReports } from 'App/Platform/CrashReports';
import { SystemAlert } from 'App/Platform/SystemAlert';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorMessage, getErrorStatus, isClientError, isPassing } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';

import {
  putSyncingData,
  SET_OFFLINE_MODE,
  setMaintenanceMode,
  UPDATE_INITIAL_LOTTIE_VISIBILITY,
} from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { RequestAction } from '../core/action';
import { isMaintenance } from '../core/failureHandler';
import { outlastOutage } from '../core/lostConnection';
import { platformTask } from '../core/platformTask';
import { renewAccessToken } from '../core/tokenRefresh';
import { untilLogout } from '../core/untilLogout';
import {
  getUser,
  getUserFailure,
  hidePostLoginLoader,
  LOGOUT_REQUEST,
  LOGOUT_SUCCESS,
  POST_LOGIN_TOTAL_STEPS,
  showPostLoginLoader,
} from '../Session/actions';
import { updateBuiltInCatalogTypeSagas } from '../Session/catalogType';
import { endSession } from '../Session/endSession';
import { mapAssetDownloaded, mapLosDownloaded } from '../Session/offlineCopies';
import { SessionReducerSelectors } from '../Session/selectors';
import { renewUser } from '../Session/userSession';
import { checkAccessDeniedHelperSagas } from './accessDenied';
import { updatePrivacyPolicy, updateTermsAndConditions } from './consentTexts';
import { checkShouldPerformUserInteraction, performPostLoginUserInteraction } from './mandatorySteps';
import { PATIENCE_MS } from './patience';
import { goToHomePage, handlerDeepLink } from './pendingLink';
import { handleAppOpenedByNotification, registerNotificationListener } from './pushListener';
import { askToTryAgain, getFailureTexts } from './startFailure';

const WORK_CHECK_MS = 500;

/** What later screens read. Nobody waits for it, and each of them asks again when it is missing. */
function* prepareLaterScreens(): SagaGenerator<void> {
  // The loader of a start has enough to wait for.
  if (yield* select(AppConfigReducerSelectors.isInitialLottieVisible)) yield* take(UPDATE_INITIAL_LOTTIE_VISIBILITY);
  for (const task of [updatePrivacyPolicy, updateTermsAndConditions, updateBuiltInCatalogTypeSagas]) {
    try {
      yield* call(task);
    } catch {
      // A text that only a form shows is no reason to sign anybody out.
    }
  }
}

const readUser = platformTask<RequestAction>({
  run: (_action, { accessToken }) => renewUser(accessToken),
  failure: getUserFailure,
  skipNetworkError: true,
});

/** A sign-in has just read the learner. The record of the last visit knows no step that has become due since. */
function* refreshUser(userId: string): SagaGenerator<void> {
  const failures: TaskFailure[] = [];
  yield* call(readUser, getUser(userId, { onError: (failure) => failures.push(failure) }));
  const [failure] = failures;
  if (failure && isPassing(failure.code) && (yield* select(SessionReducerSelectors.isUserLoggedIn)))
    throw failure.errorCaught;
}

function* openHomePage(failures: number): SagaGenerator<void> {
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  const bootstrap = yield* select(AppConfigReducerSelectors.getBootstrap);
  if (!user || !bootstrap) return;
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  if (!isOfflineMode) yield* put(putSyncingData());
  // Cards take their marks when the lists are there.
  yield* spawn(untilLogout, () => mapLosDownloaded(user.userId));
  yield* spawn(untilLogout, () => mapAssetDownloaded(user.userId));
  yield* all([
    call(() => StartupNavigatorHelper.getInstance().loadLearnerScreens()),
    ...(isOfflineMode ? [] : [call(refreshUser, user.userId)]),
  ]);
  if (isOfflineMode) {
    yield* call(goToHomePage);
    return;
  }

  yield* put(showPostLoginLoader());
  const steps = yield* call(checkShouldPerformUserInteraction);
  yield* put(hidePostLoginLoader());
  // After a slow start or an outage she may be in the middle of a test, which comes first.
  if (steps.length > 0 || (yield* select(AppConfigReducerSelectors.getDeepLinkData)))
    while (hasOpenWork()) yield* delay(WORK_CHECK_MS);
  yield* call(performPostLoginUserInteraction, steps);
  // A start that ended on a step has begun no listening.
  if (steps.length > 0) yield* spawn(registerNotificationListener);
  yield* call(handleAppOpenedByNotification);
  const link = yield* select(AppConfigReducerSelectors.getDeepLinkData);
  yield* link ? call(handlerDeepLink, link) : call(goToHomePage);
  if (failures > 0) eventBus.emit(RECOVERY, { action: 'REFRESH_WIDGETS' });
  yield* spawn(untilLogout, prepareLaterScreens);
}

/** A platform that lets the learner in no more says why. */
const tellFailure = (error: unknown) => {
  const reason = isClientError(getErrorStatus(error)) ? getErrorMessage(error) : undefined;
  SystemAlert.show({
    ...getFailureTexts(error),
    ...(reason && { message: reason }),
    buttons: [{ text: t('standard.OK') }],
  });
};

/** To the login screen, or on to the notice of maintenance. */
function* leave(avoidLogoutApi: boolean): SagaGenerator<void> {
  yield* call(endSession, { avoidLogoutApi });
  yield* call(checkAccessDeniedHelperSagas);
}

function* giveUp(error: unknown): SagaGenerator<void> {
  tellFailure(error);
  // The login screen would wait for the home page for good.
  if (!(yield* select(SessionReducerSelectors.isUserLoggedIn))) yield* leave(false);
}

let running: Task | undefined;

/** What the flow still has to do, such as following the message that has started the app, goes on with another try. */
function* outlast(error: unknown, failures: number): SagaGenerator<void> {
  if (yield* select(SessionReducerSelectors.isUserLoggedIn)) {
    // She has the home page of her last visit, and nobody waits. Minutes later a link would take her from something else.
    const link = yield* select(AppConfigReducerSelectors.getDeepLinkData);
    if (link && !hasOpenWork()) yield* call(handlerDeepLink, link);
    running = yield* spawn(function* goOn() {
      if (yield* call(outlastOutage, getErrorStatus(error), failures)) yield* call(runPostLoginFlow, failures);
    });
    return;
  }
  yield* (yield* call(askToTryAgain, getFailureTexts(error))) ? call(runPostLoginFlow, failures) : leave(false);
}

function* handlerPostLoginError(error: unknown, failures: number, isRetry: boolean): SagaGenerator<void> {
  yield* put(hidePostLoginLoader());
  if (error instanceof OnBoardingError && error.type === 'ABORT_POST_LOGIN') {
    yield* leave(false);
    return;
  }
  if (isMaintenance(error)) {
    yield* put(setMaintenanceMode(true));
    yield* leave(true);
    return;
  }
  if (!isRequestFailure(error)) {
    CrashReports.recordError(error);
    yield* giveUp(error);
    return;
  }

  const status = getErrorStatus(error);
  const isExpired = status === ErrorCodes.ACCESS_TOKEN_ERROR;
  const outcome = isExpired && !isRetry ? yield* call(renewAccessToken, error) : 'refused';
  if (outcome === 'renewed') yield* call(runPostLoginFlow, failures, true);
  else if (outcome === 'unreachable' || !isClientError(status)) yield* outlast(error, failures + 1);
  else {
    yield* leave(true);
    if (!isExpired) tellFailure(error);
  }
}

function* runPostLoginFlow(failures = 0, isRetry = false): SagaGenerator<void> {
  try {
    // A session that ends on the way must not be opened again by the steps that are left; the logout may have begun before them.
    // Offline nobody can take a step, and the return to online mode runs the flow anew.
    yield* race([call(openHomePage, failures), take([LOGOUT_REQUEST, LOGOUT_SUCCESS, SET_OFFLINE_MODE])]);
  } catch (error) {
    yield* call(handlerPostLoginError, error, failures, isRetry);
  }
}

/**
 * Takes a learner whose session exists through the mandatory steps to the home page, or to where a waiting link leads.
 * Runs after each sign-in and at the start of a learner who is still signed in; does nothing without a user.
 * The caller waits only until there is something to see. The steps go on without it, and a newer run ends them.
 */
export function* handlePostLoginFlow(): SagaGenerator<void> {
  if (running) yield* cancel(running);
  const hasHomePage = yield* select(SessionReducerSelectors.isUserLoggedIn);
  const flow = yield* spawn(runPostLoginFlow);
  running = flow;
  yield* race([
    call(() => flow.toPromise()),
    take(POST_LOGIN_TOTAL_STEPS),
    // Menus and rights of the last visit serve while the platform is silent.
    ...(hasHomePage ? [delay(PATIENCE_MS)] : []),
  ]);
}
