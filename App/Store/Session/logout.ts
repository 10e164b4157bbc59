import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import { Screen } from 'App/Navigation/Screens';
import { goToLoginScreen, goToPreloginScreen } from 'App/Navigation/StartupNavigatorHelper';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { SSO_LOGOUT_URL_SCHEME } from 'App/Utils/Constants/accounts';
import { LOGIN_WITH_SSO_PROVIDER_TYPE } from 'App/Utils/Constants/storageKeys';
import { openAuth } from 'App/Utils/Device/InAppBrowserHelper';
import { AppEdition } from 'App/Utils/Edition/AppEdition';

import { setOnlineMode } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { safeGetDomains, safeGetUser } from '../core/sessionHelpers';
import { waitForScreen } from '../core/waitForScreen';
import { type logout, logoutFailure, logoutSuccess } from './actions';
import { SecureStorage } from './SecureStorage';
import { SsoProvider } from './signInSteps';

/** The platform signs learners in by itself, so they name it again instead of meeting a form. */
export function* ssoAutoRedirectEnabled(): SagaGenerator<boolean> {
  return (yield* select(AppConfigReducerSelectors.getSsoProvidersWithAutoRedirectEnabledSorted)).length > 0;
}

/** The page on which the learner's identity provider ends its session too. */
function* getLogoutUrlByProviderId(
  provider: string | null,
  aliasDomain: string,
  accessToken: string,
): SagaGenerator<string> {
  if (provider === SsoProvider.OPEN_ID)
    return yield* call(LoginApi.openIdLogout, { baseUrl: aliasDomain, accessToken });
  return `${aliasDomain}/lms/index.php?r=site/logout&access_token=${encodeURIComponent(accessToken)}&device=mobile`;
}

function* logoutSsoSagas(provider: string | null, aliasDomain: string, accessToken: string): SagaGenerator<void> {
  try {
    const url = yield* getLogoutUrlByProviderId(provider, aliasDomain, accessToken);
    if (url) yield* call(openAuth, { url, deeplink: SSO_LOGOUT_URL_SCHEME });
  } catch {
    // The provider's page may be closed or out of reach; the session on this device ends all the same.
  }
}

interface Leaver {
  originalDomain: string;
  username: string;
  provider: string | null;
}

/** Ends the session on this device. The password's digest stays for a sign-in without a connection. */
function* endSessionOnDevice({ originalDomain, username, provider }: Leaver): SagaGenerator<void> {
  KeyValueStorage.removeItem(LOGIN_WITH_SSO_PROVIDER_TYPE);
  yield* call(SecureStorage.clear, originalDomain, username);
  yield* put(logoutSuccess());
  // Only now: going online without a token would ask for another logout.
  if (provider || RemoteConfig.get('OEM_ENABLED')) yield* put(setOnlineMode());

  const startsOver = (yield* ssoAutoRedirectEnabled()) && !AppEdition.isFixedDomainRebranded();
  yield* waitForScreen(Screen.LOGIN);
  if (startsOver) goToPreloginScreen();
  else goToLoginScreen();
}

/** A newer logout replaces the one that runs, and ends for those too who asked for the first. */
const waiting = new Set<() => void>();

export function* logoutSagas({ payload: { avoidLogoutApi }, callbacks }: ActionOf<typeof logout>): SagaGenerator<void> {
  if (callbacks?.onSuccess) waiting.add(callbacks.onSuccess);
  try {
    const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
    const { aliasDomain, originalDomain } = yield* safeGetDomains();
    const { username } = yield* safeGetUser();
    const provider = KeyValueStorage.getItem(LOGIN_WITH_SSO_PROVIDER_TYPE);
    // A token that cannot be read is no reason to stay signed in.
    const accessToken = yield* call(() =>
      SecureStorage.getAccessToken(originalDomain, username).catch(() => undefined),
    );

    const isAskedFor = callbacks?.onNavigate !== undefined;
    if (isAskedFor && (provider === SsoProvider.OPEN_ID || provider === SsoProvider.SAML)) {
      if (!isOfflineMode) yield* logoutSsoSagas(provider, aliasDomain, accessToken ?? '');
    } else if (!isOfflineMode && accessToken && !avoidLogoutApi) {
      yield* call(() => LoginApi.logout({ baseUrl: aliasDomain, accessToken }).catch(() => undefined));
    }
    yield* endSessionOnDevice({ originalDomain, username, provider });
  } catch {
    waiting.clear();
    yield* put(logoutFailure());
    return;
  }
  const listeners = [...waiting];
  waiting.clear();
  for (const tell of listeners) tell();
}
