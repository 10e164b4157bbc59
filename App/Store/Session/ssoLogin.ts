import { call, put, select } from 'typed-redux-saga';

import * as JwtLoginApi from 'App/Api/JwtLoginApi';
import * as LoginApi from 'App/Api/LoginApi';
import {
  SSO_LOGIN_WITH_IN_APP_BROWSER,
  SSO_PROVIDER_AUTH_0,
  SSO_PROVIDER_OPEN_ID_CONNECT,
} from 'App/Utils/Constants/accounts';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { safeGetBootstrap, safeGetDomains } from '../core/sessionHelpers';
import * as Actions from './actions';
import {
  auth0Signin,
  getOktaSamlOpenIdUrl,
  getReturnedToken,
  googleSignin,
  openProviderPage,
  performOktaSamlOpenIdLogin,
} from './identityProviders';
import { completeSsoLogin, rememberSsoProvider, requestUser, SsoProvider, storeTokens } from './signInSteps';

export const googleLoginSagas = appTask<ActionOf<typeof Actions.googleLogin>>({
  *run({ callbacks }) {
    yield* safeGetBootstrap();
    const { aliasDomain } = yield* safeGetDomains();
    const tokens = yield* call(LoginApi.googleAuth, { baseUrl: aliasDomain }, { idToken: yield* googleSignin() });
    const user = yield* completeSsoLogin(tokens, SsoProvider.GOOGLE);
    if (callbacks?.onNavigate) yield* put(Actions.googleLoginSuccess(user, callbacks));
  },
  failure: Actions.googleLoginFailure,
});

export const auth0LoginSagas = appTask<ActionOf<typeof Actions.auth0Login>>({
  *run({ callbacks }) {
    const { ssoProviders } = yield* safeGetBootstrap();
    const accessToken = yield* auth0Signin(ssoProviders.find(({ id }) => id === SSO_PROVIDER_AUTH_0));
    const user = yield* completeSsoLogin({ accessToken }, SsoProvider.AUTH0);
    if (callbacks?.onNavigate) yield* put(Actions.auth0LoginSuccess(user, callbacks));
  },
  failure: Actions.auth0LoginFailure,
});

/** SAML, Okta and OpenID Connect. */
export const ssoSamlLoginSagas = appTask<ActionOf<typeof Actions.ssoSamlLogin>>({
  *run({ payload: { ssoProvider }, callbacks }) {
    const url = yield* getOktaSamlOpenIdUrl(ssoProvider);
    const accessToken = yield* performOktaSamlOpenIdLogin(url, ssoProvider);
    const isOpenId = ssoProvider.id === SSO_PROVIDER_OPEN_ID_CONNECT;
    const user = yield* completeSsoLogin({ accessToken }, isOpenId ? SsoProvider.OPEN_ID : SsoProvider.SAML);
    trackUserActivity(isOpenId ? 'BF_1_14_SSO_with_OpenID_Connect' : 'BF_1_3_SSO_via_SAML_2_0_ADFS');
    yield* put(Actions.ssoSamlLoginSuccess(user, callbacks));
  },
  failure: Actions.ssoSamlLoginFailure,
});

/** The button that leads to the company's own sign-in page. */
export const externalLoginSagas = appTask<ActionOf<typeof Actions.externalLogin>>({
  *run() {
    const isEnabled = yield* select(AppConfigReducerSelectors.isRedirectButtonEnabled);
    const url = yield* select(AppConfigReducerSelectors.getRedirectButtonURL);
    if (!isEnabled || !url) throw new OnBoardingError({ type: 'EXTERNAL_LOGIN_DISABLED' });
    const { aliasDomain } = yield* safeGetDomains();
    const jwt = getReturnedToken(yield* call(openProviderPage, { url, deeplink: SSO_LOGIN_WITH_IN_APP_BROWSER }));
    const { accessToken } = yield* call(JwtLoginApi.loginWithJwt, { baseUrl: aliasDomain }, { assertion: jwt });
    yield* put(Actions.externalLoginSuccess(yield* completeSsoLogin({ accessToken })));
  },
  failure: Actions.externalLoginFailure,
});

/** For links that carry a token. They leave no offline copies. */
export const loginJwtSagas = appTask<ActionOf<typeof Actions.loginJwt>>({
  *run({ payload: { jwtToken } }) {
    yield* safeGetBootstrap();
    const { aliasDomain } = yield* safeGetDomains();
    const { accessToken } = yield* call(JwtLoginApi.loginWithJwt, { baseUrl: aliasDomain }, { assertion: jwtToken });
    const user = yield* requestUser(accessToken);
    yield* storeTokens(user, { accessToken });
    rememberSsoProvider();
    yield* put(Actions.loginSuccess({ user, callbacks: {} }));
  },
  failure: Actions.loginFailure,
  skipNetworkError: true,
});

/** For the token that the sign-in page in the web view ended with. */
export const ssoLoginSagas = appTask<ActionOf<typeof Actions.ssoLogin>>({
  *run({ payload: { login }, callbacks }) {
    const user = yield* completeSsoLogin({ accessToken: login.accessToken });
    yield* put(Actions.ssoLoginSuccess(user, callbacks));
  },
  failure: Actions.ssoLoginFailure,
});
