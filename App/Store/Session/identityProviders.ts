import { call, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import type { SsoProviderSettings } from 'App/Mappers/Bootstrap/records';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { GoogleSignIn } from 'App/Platform/GoogleSignIn';
import { HostedSignIn } from 'App/Platform/HostedSignIn';
import { CancelledByUserError } from 'App/Platform/shared/PlatformErrors';
import {
  SAML_LOGIN_URL_SCHEME,
  SSO_PROVIDER_OKTA,
  SSO_PROVIDER_OPEN_ID_CONNECT,
  SSO_PROVIDER_SAML,
} from 'App/Utils/Constants/accounts';
import { THEME_LEGACY } from 'App/Utils/Constants/pages';
import { openAuth } from 'App/Utils/Device/InAppBrowserHelper';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';
import { buildUrlWithProtocol, fromHttpToHttps, isSecureUrl, updateParam } from 'App/Utils/Urls/UrlHelpers';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetDomains } from '../core/sessionHelpers';

/** Passwords and tokens pass through these pages, so none opens without encryption. */
export const openProviderPage: typeof openAuth = async (page) => {
  const url = fromHttpToHttps(page.url);
  if (!isSecureUrl(url)) throw new Error('The page of the identity provider has no secure address');
  return openAuth({ ...page, url });
};

/** Google's word for who the learner is; empty when it gave none. The next sign-in asks for the account again. */
export function* googleSignin(): SagaGenerator<string> {
  const clientIds = {
    iosClientId: BuildSettings.GOOGLE_IOS_CLIENT_ID,
    webClientId: BuildSettings.GOOGLE_WEB_CLIENT_ID,
  };
  const idToken = yield* call(GoogleSignIn.signIn, clientIds);
  yield* call(GoogleSignIn.signOut);
  return idToken ?? '';
}

/** The access token of a learner whom the platform's Auth0 tenant knows. */
export function* auth0Signin(provider: SsoProviderSettings | undefined): SagaGenerator<string> {
  const { auth0Domain: domain, clientId, audience } = provider?.auth0Settings ?? {};
  if (!domain || !clientId) throw new OnBoardingError({ type: 'MISSING_AUTH0_SETTINGS' });
  const address = buildUrlWithProtocol(domain);
  if (!isSecureUrl(address))
    throw new OnBoardingError({ type: 'MISSING_AUTH0_SETTINGS', message: 'The address is not secure' });
  const { idToken } = yield* call(HostedSignIn.signIn, { address, clientId, ...(audience && { audience }) });
  if (!idToken) throw new OnBoardingError({ type: 'MISSING_AUTH0_LOGIN_TOKEN' });
  const { aliasDomain } = yield* safeGetDomains();
  const { accessToken: exchangeToken } = yield* call(LoginApi.auth0Login, { baseUrl: aliasDomain }, { token: idToken });
  return yield* call(LoginApi.loginByJwt, { baseUrl: aliasDomain }, { exchangeToken });
}

type OpenIdParameters = Pick<
  SsoProviderSettings,
  'redirectUrl' | 'idpLoginUrl' | 'clientId' | 'responseType' | 'scope' | 'state'
>;

/** The page of an OpenID Connect provider; empty when the platform does not name it. */
const getOpenIdUrl = ({
  redirectUrl = '',
  idpLoginUrl,
  clientId,
  responseType,
  scope,
  state,
}: OpenIdParameters): string => {
  if (!idpLoginUrl || !clientId) return '';
  const parameters = {
    client_id: clientId,
    response_type: responseType,
    scope,
    redirect_uri: updateParam({ url: redirectUrl, key: 'device', value: 'mobile' }),
    state,
  };
  return Object.entries(parameters).reduce(
    (url, [key, value]) => (value ? updateParam({ url, key, value, encode: true }) : url),
    idpLoginUrl,
  );
};

export function* getOktaSamlOpenIdUrl(provider: SsoProviderSettings): SagaGenerator<string> {
  if (provider.id !== SSO_PROVIDER_OKTA && provider.id !== SSO_PROVIDER_SAML) return getOpenIdUrl(provider);
  const theme = yield* select(AppConfigReducerSelectors.getActiveTheme);
  const url = provider.redirectUrl ?? '';
  return theme === THEME_LEGACY ? url.replace('sso_auth_mode', 'auth_mode') : url;
}

const trackOktaSamlOpenIdLogin = (providerId: string): void => {
  if (providerId === SSO_PROVIDER_OPEN_ID_CONNECT) trackUserActivity('LOGIN_WITH_OPENID');
  if (providerId === SSO_PROVIDER_SAML || providerId === SSO_PROVIDER_OKTA) trackUserActivity('LOGIN_WITH_SAML');
};

/** The value of the first parameter of the address on which a sign-in page ended. Pages that were cancelled add none. */
export const getReturnedToken = (url: string): string => {
  const token = url.slice(url.indexOf('=') + 1).split(/[&?]/, 1)[0];
  if (!url.includes('=') || !token) throw new CancelledByUserError('Sign-in');
  return token;
};

/** The access token of a learner who signs in on the provider's own page. */
export function* performOktaSamlOpenIdLogin(url: string, { id }: SsoProviderSettings): SagaGenerator<string> {
  if (!url) throw new Error('The platform names no sign-in page');
  const { aliasDomain } = yield* safeGetDomains();
  const callbackSuccess = () => trackOktaSamlOpenIdLogin(id);
  const returnedTo = yield* call(openProviderPage, { url, deeplink: SAML_LOGIN_URL_SCHEME, callbackSuccess });
  return yield* call(LoginApi.loginByJwt, { baseUrl: aliasDomain }, { exchangeToken: getReturnedToken(returnedTo) });
}
