import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as JwtLoginApi from 'App/Api/JwtLoginApi';
import type { OemInfo } from 'App/Mappers/JwtLogin/mappers';
import { goToLoginScreen, goToPreloginScreen } from 'App/Navigation/StartupNavigatorHelper';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';
import {
  buildUrlWithDomain,
  buildUrlWithProtocol,
  getHost,
  hasUrlScheme,
  isSecureUrl,
} from 'App/Utils/Urls/UrlHelpers';

import {
  type fetchOemLmsInfo,
  fetchOemLmsInfoFailure,
  fetchOemLmsInfoSuccess,
  setOemCompany,
} from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { safeGetDomains } from '../core/sessionHelpers';
import { checkAccessDeniedHelperSagas } from '../StartUp/accessDenied';
import { bootstrap } from '../StartUp/bootstrap';
import { type loginOem, loginOemFailure, loginOemSuccess } from './actions';
import { rememberSsoProvider, requestUser, storeTokens } from './signInSteps';

/** The service that knows the companies, in the environment that the learner chose. */
function* getOemHost(): SagaGenerator<string> {
  const { oemEnvironment, oemCustomEnvironmentDomain } = yield* select(AppConfigReducerSelectors.getSlice);
  const hosts: Partial<Record<string, string>> = {
    test: BuildSettings.OEM_TEST_HOSTNAME,
    custom: oemCustomEnvironmentDomain ?? '',
  };
  const host = hosts[oemEnvironment] ?? BuildSettings.OEM_RELEASE_HOSTNAME;
  if (!host) throw new OnBoardingError({ type: 'MISSING_OEM_HOST' });
  return buildUrlWithProtocol(host);
}

/** A company's platform and sign-in service. Passwords go to both, so neither may be without encryption. */
function* lookUpCompany(company: string): SagaGenerator<OemInfo> {
  const host = yield* getOemHost();
  const info = yield* call(JwtLoginApi.fetchLmsInfo, { baseUrl: host }, { company });
  const domainUrl = buildUrlWithProtocol(info.domainUrl);
  const authUrl = hasUrlScheme(info.authUrl) ? info.authUrl : buildUrlWithDomain(info.authUrl, host);
  if (!isSecureUrl(domainUrl) || !isSecureUrl(authUrl)) throw new Error('The company has no secure addresses');
  return { domainUrl, authUrl };
}

export const getOemInfoSagas = appTask<ActionOf<typeof fetchOemLmsInfo>>({
  *run({ payload: { company }, callbacks }) {
    const { domainUrl, authUrl } = yield* lookUpCompany(company);
    yield* put(setOemCompany(company));
    yield* call(bootstrap, domainUrl);
    yield* put(fetchOemLmsInfoSuccess({ oemAuthUrl: authUrl, callbacks }));
    goToLoginScreen();
    yield* call(checkAccessDeniedHelperSagas);
  },
  failure: fetchOemLmsInfoFailure,
  skipNetworkError: true,
});

/** Where the platform of this login screen checks passwords. Another company's service must never get one. */
function* getAuthUrl(aliasDomain: string): SagaGenerator<string> {
  const known = yield* select(AppConfigReducerSelectors.getOemAuthUrl);
  if (known) return known;
  const company = yield* select(AppConfigReducerSelectors.getOemCompany);
  if (company) {
    const { domainUrl, authUrl } = yield* lookUpCompany(company);
    if (getHost(domainUrl) === getHost(aliasDomain)) {
      yield* put(fetchOemLmsInfoSuccess({ oemAuthUrl: authUrl }));
      return authUrl;
    }
  }
  goToPreloginScreen();
  throw new RefusedError(undefined, 'The company has to be named again');
}

export const loginOemSagas = appTask<ActionOf<typeof loginOem>>({
  *run({ payload: { username, password }, callbacks }) {
    const { aliasDomain } = yield* safeGetDomains();
    const authUrl = yield* getAuthUrl(aliasDomain);
    const { jwt } = yield* call(JwtLoginApi.getJwtToken, { authUrl, username, password });
    const { accessToken } = yield* call(JwtLoginApi.loginWithJwt, { baseUrl: aliasDomain }, { assertion: jwt });
    const user = yield* requestUser(accessToken);
    yield* storeTokens(user, { accessToken });
    rememberSsoProvider();
    yield* put(loginOemSuccess(user, callbacks));
  },
  failure: loginOemFailure,
  skipNetworkError: true,
});
