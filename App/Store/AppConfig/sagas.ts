import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import { Screen } from 'App/Navigation/Screens';
import { leaveWork } from 'App/Navigation/unfinishedWork';
import { resetDomain } from 'App/Utils/Usage/UsageTracker';

import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { report } from '../core/report';
import { safeGetDomains } from '../core/sessionHelpers';
import { taskRow } from '../core/taskRow';
import { logout } from '../Session/actions';
import { BiometricAuth } from '../Session/BiometricAuth';
import { SecureStorage } from '../Session/SecureStorage';
import { SessionReducerSelectors } from '../Session/selectors';
import { bootstrap } from '../StartUp/bootstrap';
import { handlePostLoginFlow } from '../StartUp/postLoginFlow';
import * as Actions from './actions';
import { configurationServiceTaskRows } from './configurationService';

const refreshBootstrapSagas = appTask<ActionOf<typeof Actions.refreshBootstrap>>({
  *run({ payload: { aliasDomain = '' } }) {
    yield* call(bootstrap, aliasDomain);
    yield* put(Actions.refreshBootstrapSuccess());
  },
  failure: Actions.refreshBootstrapFailure,
  skipNetworkError: true,
});

/** Forgets the platform, so that the learner names another one. */
function* resetBootstrapSagas(): SagaGenerator<void> {
  yield* put(Actions.resetBootstrapSuccess());
  resetDomain();
  yield* put(Actions.setRootScreen(Screen.PRE_LOGIN));
}

function* goOfflineSagas({ callbacks }: ActionOf<typeof Actions.goOffline>): SagaGenerator<void> {
  const left = leaveWork({ isGoingOffline: true });
  if (left) yield* call(() => left);
  yield* put(Actions.setOfflineMode());
  yield* report(callbacks?.onSuccess, undefined);
}

/** What was learnt offline goes to the platform. A learner who signed in offline has no token for it, and signs in anew. */
function* setOnlineModeSagas(): SagaGenerator<void> {
  const { aliasDomain, originalDomain } = yield* safeGetDomains();
  const username = yield* select(SessionReducerSelectors.getUsername);
  if (!originalDomain || !username) return;
  if (yield* call(SecureStorage.getAccessToken, originalDomain, username)) {
    // The flow asks for the steps that a start in offline mode could not, and synchronises too.
    const hasPassedSteps = yield* select(SessionReducerSelectors.hasPassedSteps);
    yield* hasPassedSteps ? put(Actions.putSyncingData()) : call(handlePostLoginFlow);
    return;
  }
  yield* put(logout());
  yield* call(bootstrap, aliasDomain);
}

/** The next sign-in with a password offers to keep it for the finger or the face. */
function* enableBiometricLoginSagas({ callbacks }: ActionOf<typeof Actions.enableBiometricLogin>): SagaGenerator<void> {
  yield* call(() => BiometricAuth.setStatusAsync('request_on_next_login'));
  yield* report(callbacks?.onSuccess, undefined);
}

export const appConfigTaskRows = [
  taskRow({ on: Actions.REFRESH_BOOTSTRAP_REQUEST, run: refreshBootstrapSagas }),
  taskRow({ on: Actions.RESET_BOOTSTRAP_REQUEST, run: resetBootstrapSagas }),
  taskRow({ on: Actions.GO_OFFLINE_REQUEST, run: goOfflineSagas }),
  taskRow({ on: Actions.SET_ONLINE_MODE, run: setOnlineModeSagas }),
  taskRow({ on: Actions.ENABLE_BIOMETRIC_LOGIN, run: enableBiometricLoginSagas }),
  ...configurationServiceTaskRows,
];
