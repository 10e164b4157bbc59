import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { buildUrlWithProtocol } from 'App/Utils/Urls/UrlHelpers';
import { setOriginalDomain } from 'App/Utils/Usage/UsageTracker';

import { setAliasDomain } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask, platformTask } from '../core/platformTask';
import { bootstrap, getBootstrapSaga } from '../StartUp/bootstrap';
import * as Actions from './actions';
import { saveBootstrapForOfflineMode } from './offlineCopies';
import { requestUser } from './signInSteps';

/** Makes the platform at this address the current one. When it does not answer, the previous address stands again: a dead one would stop each later start. */
export function* switchPlatform(url: string): SagaGenerator<void> {
  const previousDomain = yield* select(AppConfigReducerSelectors.getAliasDomain);
  yield* put(setAliasDomain(url));
  try {
    yield* call(bootstrap, url);
  } catch (error) {
    yield* put(setAliasDomain(previousDomain));
    throw error;
  }
}

/** The learner, signed in already, goes on in another space of the same platform. */
export const changeMultiDomainSagas = appTask<ActionOf<typeof Actions.changeMultiDomain>>({
  *run({ payload: { multiDomain } }) {
    const originalDomain = yield* select(AppConfigReducerSelectors.getOriginalDomain);
    if (originalDomain) setOriginalDomain(originalDomain);
    yield* switchPlatform(buildUrlWithProtocol(`//${multiDomain.domainUrl}`));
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
