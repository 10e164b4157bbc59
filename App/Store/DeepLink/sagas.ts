import { call, delay, put, race, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { t } from 'App/I18n/i18n';
import type { DeepLinkData } from 'App/Navigation/DeepLinkData';
import { adaptPageIdentifierToScreenName } from 'App/Navigation/DeepLinkPages';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { hasOpenWork } from 'App/Navigation/unfinishedWork';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { removeTrailingSlashes, removeUrlProtocol } from 'App/Utils/Urls/UrlHelpers';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { setAliasDomain, endDeepLinkProcess } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { outlastNotice } from '../core/lostConnection';
import { safeGetDomains } from '../core/sessionHelpers';
import { untilLogout } from '../core/untilLogout';
import {
  LOGIN_CANCEL,
  LOGIN_FAILURE,
  LOGIN_SUCCESS,
  loginJwt,
  LOGOUT_REQUEST,
  POST_LOGIN_HIDE_LOADER,
  REFRESH_BOOTSTRAP_AND_SESSION_FAILURE,
  REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS,
  refreshBootstrapAndSession,
  UPDATE_IS_LOGGED_IN_FLAG,
} from '../Session/actions';
import { SessionReducerSelectors } from '../Session/selectors';
import { mayOweSteps } from '../StartUp/mandatorySteps';
import { openPage, showNotAvailable } from '../StartUp/pendingLink';
import { handlePostLoginFlow } from '../StartUp/postLoginFlow';
import { askToTryAgain } from '../StartUp/startFailure';
import { navigateToContent, navigateToFinalDestination } from './destinations';
import { endRunningSession, isCurrentPlatform, logoutAndBootstrap } from './platforms';
import { openConfirmEmail, openPlatformEntry, openSignIn } from './signInScreens';

/** The platform that the client would use without the link. */
function* getKnownPlatform(): SagaGenerator<string> {
  const { aliasDomain } = yield* safeGetDomains();
  return aliasDomain || RemoteConfig.get('API_URL');
}

/** Without any platform the learner names one; an edition for one customer shows the brand of its first platform meanwhile. */
function* askForPlatform(): SagaGenerator<void> {
  const brand = AppEdition.isOpenDomainRebranded() && RemoteConfig.get('ORIGINAL_DOMAIN');
  if (brand) yield* call(logoutAndBootstrap, brand);
  yield* call(openPlatformEntry);
}

function* openPlatformChoice({ domainParam }: DeepLinkData): SagaGenerator<boolean> {
  yield* call(endRunningSession);
  if (domainParam) yield* put(setAliasDomain(domainParam));
  yield* put(endDeepLinkProcess());
  yield* call(openPlatformEntry);
  return true;
}

/** An address of the platform says nothing of the learner's own space on it. */
function* getPlatformToLoad({ domainParam }: DeepLinkData): SagaGenerator<string> {
  const known = yield* call(getKnownPlatform);
  if (!domainParam) return known;
  const isBareHost = !removeTrailingSlashes(removeUrlProtocol(domainParam)).includes('/');
  return isBareHost && (yield* call(isCurrentPlatform, domainParam)) ? known : domainParam;
}

/** For the login screen and for the confirmation of an e-mail address. */
function* openScreenBeforeSignIn(link: DeepLinkData): SagaGenerator<boolean> {
  const platform = yield* call(getPlatformToLoad, link);
  if (!platform) {
    yield* put(endDeepLinkProcess());
    yield* call(askForPlatform);
    return true;
  }
  yield* call(logoutAndBootstrap, platform);
  if (link.confirmEmailToken) yield* call(openConfirmEmail, link.confirmEmailToken);
  else yield* call(openSignIn);
  return true;
}

/** The flow after the sign-in finds the stored link and opens its target; a refused token leaves the learner on the login screen. */
function* signInWithToken(token: string): SagaGenerator<void> {
  yield* put(loginJwt(token));
  const { type } = yield* take([LOGIN_SUCCESS, LOGIN_FAILURE, LOGIN_CANCEL]);
  // Whoever was signed in before is no longer, and must learn why.
  if (type === LOGIN_FAILURE) {
    const title = t('standard.Error - Sign in not possible');
    const message = t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN');
    if (yield* call(askToTryAgain, { title, message })) yield* signInWithToken(token);
  }
  // In offline mode the home page opens at once.
  if (type === LOGIN_SUCCESS) yield* take([POST_LOGIN_HIDE_LOADER, UPDATE_IS_LOGGED_IN_FLAG, LOGOUT_REQUEST]);
}

/** Over the current page. */
function* openOffline(link: DeepLinkData): SagaGenerator<boolean> {
  yield* put(endDeepLinkProcess());
  const action = navigateToContent(link);
  if (action) StartupNavigatorHelper.getInstance().dispatch(action);
  return true;
}

/** Menus and rights may have changed since the learner's last visit. */
function* refreshSession(): SagaGenerator<'fresh' | 'failed' | 'ended'> {
  yield* put(refreshBootstrapAndSession());
  const { isFresh, hasFailed } = yield* race({
    isFresh: take(REFRESH_BOOTSTRAP_AND_SESSION_SUCCESS),
    hasFailed: take(REFRESH_BOOTSTRAP_AND_SESSION_FAILURE),
    hasEnded: take(LOGOUT_REQUEST),
  });
  if (isFresh) return 'fresh';
  if (!hasFailed) return 'ended';
  // A session that has expired ends right after the failure.
  const { isStaying } = yield* race({ hasEnded: take(LOGOUT_REQUEST), isStaying: delay(0) });
  return isStaying ? 'failed' : 'ended';
}

function* openWithConnection(link: DeepLinkData): SagaGenerator<void> {
  if (yield* call(outlastNotice)) yield* call(openOnline, link);
  else yield* put(endDeepLinkProcess());
}

function* openOnline(link: DeepLinkData): SagaGenerator<boolean> {
  const session = yield* call(refreshSession);
  // The login screen comes by itself, and the link waits for the next sign-in.
  if (session === 'ended') return true;
  const isFresh = session === 'fresh';
  if (!isFresh && (yield* select(AppConfigReducerSelectors.getSlice)).haveNetworkIssue) {
    yield* spawn(untilLogout, () => openWithConnection(link));
    return true;
  }
  // After the notice of a lost connection nothing covers the screen, and she may have gone on to a test.
  if (isFresh && (hasOpenWork() || (yield* call(mayOweSteps)))) {
    // The link stays stored, and the flow opens it at the end of all that.
    yield* call(handlePostLoginFlow);
    return true;
  }
  yield* put(endDeepLinkProcess());
  const destination = isFresh && (yield* call(navigateToFinalDestination, link));
  if (destination) {
    yield* call(openPage, destination);
    return true;
  }
  // Maintenance has a screen of its own.
  if (isFresh || !(yield* select(AppConfigReducerSelectors.isAppAccessDenied))) showNotAvailable();
  return true;
}

function* openInRootStack(link: DeepLinkData, isLaunch: boolean): SagaGenerator<boolean> {
  const { domainParam, tokenParam } = link;
  if (domainParam && (tokenParam || !(yield* call(isCurrentPlatform, domainParam)))) {
    yield* call(logoutAndBootstrap, domainParam);
    yield* call(openSignIn);
    if (tokenParam) yield* call(signInWithToken, tokenParam);
    return true;
  }

  if (yield* select(SessionReducerSelectors.getLoggedUser)) {
    // The last steps of a sign-in lead to the link's target at their end,
    if (!(yield* select(SessionReducerSelectors.isUserLoggedIn))) return false;
    if (yield* select(AppConfigReducerSelectors.isOfflineMode)) return yield* openOffline(link);
    // and so does a start, however long the platform is out of reach.
    return !isLaunch && (yield* openOnline(link));
  }
  const platform = yield* call(getKnownPlatform);
  if (platform) {
    yield* call(logoutAndBootstrap, platform);
    yield* call(openSignIn);
  } else {
    yield* call(askForPlatform);
  }
  return true;
}

const handlers = {
  [Screen.PRE_LOGIN]: openPlatformChoice,
  [Screen.LOGIN]: openScreenBeforeSignIn,
  [Screen.CONFIRM_EMAIL]: openScreenBeforeSignIn,
};

/**
 * Takes the learner to where the stored link leads. Who has to sign in first finds the link's target after that: the link
 * stays stored. Answers whether the link has decided where the learner is.
 */
export function* manageDeepLinksSaga(isLaunch: boolean): SagaGenerator<boolean> {
  const link = yield* select(AppConfigReducerSelectors.getDeepLinkData);
  if (!link) return false;
  const { pageIdentifier, typeContent, idContent, action, idObject, idSession, idLo, domainParam, widgetType } = link;
  trackUserActivity('OPENED_DEEPLINK', {
    pageIdentifier,
    typeContent,
    idContent,
    action,
    idObject,
    idSession,
    idLo,
    domainParam,
    widgetType,
  });

  const screen = adaptPageIdentifierToScreenName(pageIdentifier);
  const handle = screen in handlers ? handlers[screen as keyof typeof handlers] : openInRootStack;
  try {
    return yield* call(handle, link, isLaunch);
  } catch (error) {
    yield* put(endDeepLinkProcess());
    throw error;
  }
}
