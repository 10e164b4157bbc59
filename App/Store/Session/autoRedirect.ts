import { call, put, race, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import type { SsoProviderSettings } from 'App/Mappers/Bootstrap/records';
import {
  SSO_PROVIDER_AUTH_0,
  SSO_PROVIDER_GOOGLE_APPS,
  SSO_PROVIDER_GOOGLE_SSO,
  SSO_PROVIDER_OKTA,
  SSO_PROVIDER_OPEN_ID_CONNECT,
  SSO_PROVIDER_SAML,
} from 'App/Utils/Constants/accounts';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { autoLoginSuccess } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetDomains } from '../core/sessionHelpers';
import { handlePostLoginFlow } from '../StartUp/postLoginFlow';
import { registerNotificationListener } from '../StartUp/pushListener';
import { LOGIN_CANCEL } from './actions';
import { auth0Signin, getOktaSamlOpenIdUrl, googleSignin, performOktaSamlOpenIdLogin } from './identityProviders';
import { performChangeMultiDomain } from './multiDomainSelector';
import { saveBootstrapForOfflineMode, saveCurrentUserForOfflineMode } from './offlineCopies';
import { checkChangeMultiDomain, fetchUserSession, rememberSsoProvider, saveTokens, SsoProvider } from './signInSteps';

interface AutoLoginResult {
  success: boolean;
  accessToken?: string | undefined;
  refreshToken?: string | undefined;
}

function* signInWithGoogle(): SagaGenerator<AutoLoginResult> {
  trackUserActivity('BF_1_4_SSO_Google_Apps_Gmail');
  const { aliasDomain } = yield* safeGetDomains();
  const { accessToken, refreshToken } = yield* call(
    LoginApi.googleAuth,
    { baseUrl: aliasDomain },
    { idToken: yield* googleSignin() },
  );
  trackUserActivity('LOGIN_WITH_GOOGLE');
  rememberSsoProvider(SsoProvider.GOOGLE);
  return { success: true, accessToken, refreshToken };
}

function* signInWithAuth0(provider: SsoProviderSettings): SagaGenerator<AutoLoginResult> {
  trackUserActivity('BF_1_13_SSO_with_Auth0');
  const accessToken = yield* auth0Signin(provider);
  trackUserActivity('LOGIN_WITH_AUTH0');
  rememberSsoProvider(SsoProvider.AUTH0);
  return { success: true, accessToken };
}

function* signInOnProviderPage(provider: SsoProviderSettings): SagaGenerator<AutoLoginResult> {
  const url = yield* getOktaSamlOpenIdUrl(provider);
  const accessToken = yield* performOktaSamlOpenIdLogin(url, provider);
  const isOpenId = provider.id === SSO_PROVIDER_OPEN_ID_CONNECT;
  rememberSsoProvider(isOpenId ? SsoProvider.OPEN_ID : SsoProvider.SAML);
  trackUserActivity(isOpenId ? 'BF_1_14_SSO_with_OpenID_Connect' : 'BF_1_3_SSO_via_SAML_2_0_ADFS');
  return { success: true, accessToken };
}

const signIn: Record<string, (provider: SsoProviderSettings) => SagaGenerator<AutoLoginResult>> = {
  [SSO_PROVIDER_GOOGLE_APPS]: signInWithGoogle,
  [SSO_PROVIDER_GOOGLE_SSO]: signInWithGoogle,
  [SSO_PROVIDER_AUTH_0]: signInWithAuth0,
  [SSO_PROVIDER_OPEN_ID_CONNECT]: signInOnProviderPage,
  [SSO_PROVIDER_OKTA]: signInOnProviderPage,
  [SSO_PROVIDER_SAML]: signInOnProviderPage,
};

/** Signs in with the provider that the platform prefers. A closed window or a failure leaves the learner where they are. */
function* performAutoSsoRedirectHelperSagas(): SagaGenerator<AutoLoginResult> {
  const [provider] = yield* select(AppConfigReducerSelectors.getSsoProvidersWithAutoRedirectEnabledSorted);
  const signInWithProvider = provider && signIn[provider.id];
  if (!signInWithProvider) return { success: false };
  try {
    return yield* signInWithProvider(provider);
  } catch {
    return { success: false };
  }
}

/** From the provider's page to the tokens on the device. Answers whether it came so far. */
function* openSession(): SagaGenerator<boolean> {
  const { success, accessToken, refreshToken } = yield* performAutoSsoRedirectHelperSagas();
  yield* put(autoLoginSuccess());
  if (!success) return false;
  yield* fetchUserSession(accessToken);
  yield* saveTokens(accessToken, refreshToken);
  yield* saveBootstrapForOfflineMode();
  yield* saveCurrentUserForOfflineMode();
  return true;
}

/** Answers whether it signed the learner in; the post-login flow has then run. It is called off like any other sign-in. */
export function* performSsoAutoRedirect(): SagaGenerator<boolean> {
  const { hasSession } = yield* race({ hasSession: call(openSession), isCalledOff: take(LOGIN_CANCEL) });
  if (!hasSession) return false;
  if ((yield* checkChangeMultiDomain()) && !(yield* performChangeMultiDomain())) return true;
  yield* spawn(registerNotificationListener);
  yield* call(handlePostLoginFlow);
  return true;
}
