import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import type { User } from 'App/Mappers/Session/records';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { keepFlag } from 'App/Platform/shared/keepFlag';
import { LOGIN_WITH_SSO_PROVIDER_TYPE } from 'App/Utils/Constants/storageKeys';
import { OnBoardingError } from 'App/Utils/Errors/OnBoardingError';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetBootstrap, safeGetDomains, safeGetUser } from '../core/sessionHelpers';
import { getUserSuccess } from './actions';
import { saveBootstrapForOfflineMode, saveUserForOfflineMode } from './offlineCopies';
import { SecureStorage } from './SecureStorage';

/** How the learner signed in last, when another service vouched. Kept on the device: a rename needs a migration. */
export const SsoProvider = { GOOGLE: 'google', AUTH0: 'auth0', OPEN_ID: 'openId', SAML: 'saml' } as const;
export type SsoProvider = (typeof SsoProvider)[keyof typeof SsoProvider];

/** Nothing for a sign-in without such a service, so that its logout does not end somebody's session there. */
export const rememberSsoProvider = (provider?: SsoProvider): void => {
  if (provider) keepFlag(LOGIN_WITH_SSO_PROVIDER_TYPE, provider);
  else KeyValueStorage.removeItem(LOGIN_WITH_SSO_PROVIDER_TYPE);
};

/** Asks the platform to whom a fresh access token belongs. */
export function* requestUser(accessToken: string): SagaGenerator<User> {
  const { aliasDomain } = yield* safeGetDomains();
  const defaultPlatformLanguage = yield* select(AppConfigReducerSelectors.getDefaultPlatformLanguage);
  return yield* call(LoginApi.getUserSession, { baseUrl: aliasDomain, accessToken }, { defaultPlatformLanguage });
}

interface Tokens {
  accessToken: string;
  refreshToken?: string | undefined;
}

export function* storeTokens(
  { username }: Pick<User, 'username'>,
  { accessToken, refreshToken }: Tokens,
): SagaGenerator<void> {
  const { originalDomain } = yield* safeGetDomains();
  yield* call(SecureStorage.updateAccessToken, originalDomain, username, accessToken);
  // One that is left of an earlier sign-in would renew a session that this one replaced.
  yield* call(SecureStorage.updateRefreshToken, originalDomain, username, refreshToken);
}

/** What a sign-in through another service leaves on the device: the offline copies and the tokens. */
export function* completeSsoLogin(tokens: Tokens, provider?: SsoProvider): SagaGenerator<User> {
  const user = yield* requestUser(tokens.accessToken);
  yield* saveBootstrapForOfflineMode();
  yield* saveUserForOfflineMode(user);
  yield* storeTokens(user, tokens);
  rememberSsoProvider(provider);
  return user;
}

// Steps of the automatic sign-in, which knows the learner only once the session is fetched

export function* fetchUserSession(accessToken: string | undefined): SagaGenerator<void> {
  if (!accessToken) throw new OnBoardingError({ type: 'MISSING_ACCESS_TOKEN' });
  yield* put(getUserSuccess(yield* requestUser(accessToken)));
}

export function* saveTokens(accessToken: string | undefined, refreshToken: string | undefined): SagaGenerator<void> {
  const user = yield* safeGetUser();
  if (!accessToken) throw new OnBoardingError({ type: 'MISSING_ACCESS_TOKEN' });
  yield* storeTokens(user, { accessToken, refreshToken });
}

/** Whether the learner reached the platform by a space that this account may not enter. */
export function* checkChangeMultiDomain(): SagaGenerator<boolean> {
  const { multiDomainId } = yield* safeGetBootstrap();
  const { availableMultiDomainsIds } = yield* safeGetUser();
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  return !isOfflineMode && multiDomainId !== undefined && !(availableMultiDomainsIds ?? []).includes(multiDomainId);
}
