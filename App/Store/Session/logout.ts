import { call, put, select, spawn, type SagaGenerator } from 'typed-redux-saga';

import type { Host } from 'App/Api/HttpClient';
import * as LoginApi from 'App/Api/LoginApi';
import { Screen } from 'App/Navigation/Screens';
import { goToLoginScreen, goToPreloginScreen } from 'App/Navigation/StartupNavigatorHelper';
import { Cookies } from 'App/Platform/Cookies';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { SSO_LOGOUT_URL_SCHEME } from 'App/Utils/Constants/accounts';
import { LOGIN_WITH_SSO_PROVIDER_TYPE, MOMENT_SENT_OTP } from 'App/Utils/Constants/storageKeys';
import { isAuthOpen } from 'App/Utils/Device/InAppBrowserHelper';
import { AppEdition } from 'App/Utils/Edition/AppEdition';

import { setOnlineMode } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { safeGetDomains, safeGetUser } from '../core/sessionHelpers';
import { waitForScreen } from '../core/waitForScreen';
import { type logout, logoutFailure, logoutSuccess } from './actions';
import { openProviderPage } from './identityProviders';
import { SecureStorage } from './SecureStorage';
import { SessionReducerSelectors } from './selectors';
import { SsoProvider } from './signInSteps';

/** The platform signs learners in by itself, so they name it again instead of meeting a form. */
export function* ssoAutoRedirectEnabled(): SagaGenerator<boolean> {
  return (yield* select(AppConfigReducerSelectors.getSsoProvidersWithAutoRedirectEnabledSorted)).length > 0;
}

/** Whoever held the session that has just ended. */
interface Leaver extends Host {
  accessToken: string;
  provider: string | null;
}

/** The page on which the learner's identity provider ends its session too. */
function* getLogoutUrlByProviderId({ provider, baseUrl, accessToken }: Leaver): SagaGenerator<string> {
  if (provider === SsoProvider.OPEN_ID) return yield* call(LoginApi.openIdLogout, { baseUrl, accessToken });
  return `${baseUrl}/lms/index.php?r=site/logout&access_token=${encodeURIComponent(accessToken)}&device=mobile`;
}

function* logoutSsoSagas(leaver: Leaver): SagaGenerator<void> {
  const url = yield* getLogoutUrlByProviderId(leaver);
  // After a slow answer the next learner may be signing in, whose page this one would replace.
  const isTooLate = isAuthOpen() || (yield* select(SessionReducerSelectors.getLoggedUser)) !== undefined;
  if (url && !isTooLate) yield* call(openProviderPage, { url, deeplink: SSO_LOGOUT_URL_SCHEME });
}

function* tellOfLogout(leaver: Leaver, { payload, callbacks }: ActionOf<typeof logout>): SagaGenerator<void> {
  const { provider, baseUrl, accessToken } = leaver;
  const isAskedFor = callbacks?.onNavigate !== undefined;
  try {
    if (isAskedFor && (provider === SsoProvider.OPEN_ID || provider === SsoProvider.SAML))
      yield* logoutSsoSagas(leaver);
    else if (accessToken && !payload.avoidLogoutApi) yield* call(LoginApi.logout, { baseUrl, accessToken });
  } catch {
    // The platform may be out of reach, the provider's page closed; on this device the session has ended all the same.
  }
}

/** The device forgets first, and nothing waits for the platform. The password's digest stays for a sign-in without a connection. */
function* signOut(action: ActionOf<typeof logout>): SagaGenerator<void> {
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  const { aliasDomain, originalDomain } = yield* safeGetDomains();
  const { username } = yield* safeGetUser();
  const provider = KeyValueStorage.getItem(LOGIN_WITH_SSO_PROVIDER_TYPE);
  // A token that cannot be read is no reason to stay signed in.
  const accessToken = yield* call(() => SecureStorage.getAccessToken(originalDomain, username).catch(() => undefined));

  // A browser's new tab has nobody's session, and the tab that has it still has to end it at the provider.
  if (accessToken) KeyValueStorage.removeItem(LOGIN_WITH_SSO_PROVIDER_TYPE);
  KeyValueStorage.removeItem(MOMENT_SENT_OTP);
  yield* call(SecureStorage.clear, originalDomain, username, { endsCopies: !action.payload.sparesCopies });
  yield* put(logoutSuccess());
  if (!isOfflineMode)
    yield* spawn(tellOfLogout, { baseUrl: aliasDomain, accessToken: accessToken ?? '', provider }, action);
  // Only now: going online without a token would ask for another logout.
  if (provider || RemoteConfig.get('OEM_ENABLED')) yield* put(setOnlineMode());

  const startsOver = (yield* ssoAutoRedirectEnabled()) && !AppEdition.isFixedDomainRebranded();
  yield* waitForScreen(Screen.LOGIN);
  // Only now: a page that is still open could write its own again.
  Cookies.clear();
  if (startsOver) goToPreloginScreen();
  else goToLoginScreen();
}

/** A newer logout replaces the one that runs, and ends for those too who asked for the first. */
const waiting = new Set<() => void>();

export function* logoutSagas(action: ActionOf<typeof logout>): SagaGenerator<void> {
  if (action.callbacks?.onSuccess) waiting.add(action.callbacks.onSuccess);
  try {
    yield* signOut(action);
  } catch {
    waiting.clear();
    yield* put(logoutFailure());
    return;
  }
  const listeners = [...waiting];
  waiting.clear();
  for (const tell of listeners) tell();
}
