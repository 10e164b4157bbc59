import { call, put, type SagaGenerator } from 'typed-redux-saga';

import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';

import { clearCdnData } from '../Cdn/actions';
import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import { safeGetDomains, type SensitiveInfo } from '../core/sessionHelpers';
import { bootstrap, getBootstrapSaga } from '../StartUp/bootstrap';
import * as Actions from './actions';
import { saveBootstrapForOfflineMode } from './offlineCopies';
import { SecureStorage } from './SecureStorage';
import { requestUser, storeTokens } from './signInSteps';

/**
 * Another host finds nothing of what was kept for the last one, so the tokens move. The password's digest and the
 * biometric credentials stay: a platform may name any host as its space, and must not set the way into another's.
 */
function* carrySessionOver({ originalDomain: from, username, accessToken }: SensitiveInfo): SagaGenerator<void> {
  const { originalDomain: to } = yield* safeGetDomains();
  if (to === from) return;
  const refreshToken = yield* call(SecureStorage.getRefreshToken, from, username);
  yield* storeTokens({ username }, { accessToken, refreshToken });
  yield* call(SecureStorage.clear, from, username);
  yield* put(clearCdnData());
}

/** The learner, signed in already, goes on in another space of the same platform. One that doesn't answer changes nothing. */
export const changeMultiDomainSagas = platformTask<ActionOf<typeof Actions.changeMultiDomain>>({
  *run({ payload: { multiDomain } }, session) {
    yield* call(bootstrap, buildUrlWithProtocol(`//${multiDomain.domainUrl}`));
    yield* carrySessionOver(session);
    yield* saveBootstrapForOfflineMode();
    yield* put(Actions.changeMultiDomainSuccess());
  },
  failure: (_action, errorCaught) => Actions.changeMultiDomainFailure(errorCaught),
  skipNetworkError: true,
});

/** For a return after a long time: settings and learner may have changed. */
export const refreshBootstrapAndSessionSagas = platformTask<ActionOf<typeof Actions.refreshBootstrapAndSession>>({
  *run(_action, { aliasDomain, accessToken }) {
    const platform = yield* call(getBootstrapSaga, aliasDomain);
    const user = yield* requestUser(accessToken);
    yield* put(Actions.refreshBootstrapAndSessionSuccess(platform.bootstrap, platform.featureToggles, user));
  },
  failure: Actions.refreshBootstrapAndSessionFailure,
});
