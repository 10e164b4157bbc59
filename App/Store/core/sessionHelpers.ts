import { call, select, type SagaGenerator } from 'typed-redux-saga';

import type { Host, Session } from 'App/Api/HttpClient';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { User } from 'App/Mappers/Session/records';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { SecureStorage } from '../Session/SecureStorage';
import { SessionReducerSelectors } from '../Session/selectors';

export interface Domains {
  aliasDomain: string;
  /** The platform's name on this device, as `bindToHost` makes it: a key, and no address to show or to ask. */
  originalDomain: string;
}

/** Where a task sends its requests, with which token, and under which platform and user it stores the answers. */
export interface SensitiveInfo extends Session, Domains {
  username: string;
}

export function* safeGetDomains(): SagaGenerator<Domains> {
  const aliasDomain = yield* select(AppConfigReducerSelectors.getAliasDomain);
  const originalDomain = yield* select(AppConfigReducerSelectors.getOriginalDomain);
  return { aliasDomain: aliasDomain ?? '', originalDomain: originalDomain ?? '' };
}

/** Where calls go that need no session. */
export function* getPlatformHost(): SagaGenerator<Host> {
  return { baseUrl: (yield* safeGetDomains()).aliasDomain };
}

export function* safeGetUser(): SagaGenerator<User> {
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  if (!user) throw new Error('User not found');
  return user;
}

export function* safeGetBootstrap(): SagaGenerator<Bootstrap> {
  const bootstrap = yield* select(AppConfigReducerSelectors.getBootstrap);
  if (!bootstrap) throw new Error('Bootstrap not found');
  return bootstrap;
}

export function* getSensitiveInfo(): SagaGenerator<SensitiveInfo> {
  const { userId, username } = yield* safeGetUser();
  const { originalDomain, aliasDomain } = yield* safeGetDomains();
  if (!originalDomain) throw new Error('Original domain not found');
  if (!aliasDomain) throw new Error('Alias domain domain not found');
  const accessToken = yield* call(SecureStorage.getAccessToken, originalDomain, username);
  return { baseUrl: aliasDomain, originalDomain, aliasDomain, accessToken: accessToken ?? '', userId, username };
}

/** For what would change something on the platform: in offline mode it fails without a request. */
export function* requireOnlineMode(): SagaGenerator<void> {
  if (yield* select(AppConfigReducerSelectors.isOfflineMode))
    throw new RefusedError(undefined, 'The app is in offline mode');
}
