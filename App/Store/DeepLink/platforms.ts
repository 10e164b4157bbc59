import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { buildUrlWithProtocol, getHost } from 'App/Utils/Urls/UrlHelpers';

import { endDeepLinkProcess } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { safeGetDomains } from '../core/sessionHelpers';
import { cancelLogin } from '../Session/actions';
import { endSession } from '../Session/endSession';
import { SessionReducerSelectors } from '../Session/selectors';
import { getBootstrapSaga, storePlatform } from '../StartUp/bootstrap';
import { initApplicationSaga } from '../StartUp/initApplication';

/** Only the host in use counts, whatever its path: the domain that a platform claims as its own may be another's. */
export function* isCurrentPlatform(address: string): SagaGenerator<boolean> {
  const { aliasDomain } = yield* safeGetDomains();
  return aliasDomain !== '' && getHost(aliasDomain) === getHost(address);
}

export function* endRunningSession(): SagaGenerator<void> {
  yield* put(cancelLogin());
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  if (user && !(yield* call(endSession))) throw new Error('The session could not be ended');
}

/** Makes the platform at this address the current one, with nobody signed in. One that doesn't answer signs nobody out. */
export function* logoutAndBootstrap(address: string): SagaGenerator<void> {
  const platform = yield* call(getBootstrapSaga, buildUrlWithProtocol(address));
  yield* call(endRunningSession);
  yield* call(initApplicationSaga, platform);
  yield* call(storePlatform, platform);
}

/** A learner who names another platform after all doesn't want the link's content there, where its id is another one's. */
export function* dropLinkOfOtherPlatform(address: string): SagaGenerator<void> {
  const link = yield* select(AppConfigReducerSelectors.getDeepLinkData);
  if (link?.domainParam && getHost(link.domainParam) !== getHost(address)) yield* put(endDeepLinkProcess());
}
