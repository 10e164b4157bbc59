import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import type { User } from 'App/Mappers/Session/records';

import type { disableBiometricLogin } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { report } from '../core/report';
import { safeGetBootstrap, safeGetDomains } from '../core/sessionHelpers';
import { type biometricLogin, biometricFailure, biometricLoginSuccess } from './actions';
import { BiometricAuth } from './BiometricAuth';
import { saveBootstrapForOfflineMode, saveUserForOfflineMode } from './offlineCopies';
import { SecureStorage } from './SecureStorage';
import { SessionReducerSelectors } from './selectors';
import { rememberSsoProvider, requestUser, storeTokens } from './signInSteps';

type Learner = Pick<User, 'username' | 'email'>;

/** On a shared device the finger of one learner must not open the account of another. */
const belongsTo = (stored: string, typed: string, learner: Learner | undefined) =>
  [typed, learner?.username, learner?.email].some((name) => name?.toLowerCase() === stored.toLowerCase());

function* updateBiometricLogin(
  username: string,
  password: string,
  hasAccepted: boolean,
  learner: Learner | undefined,
): SagaGenerator<void> {
  const { originalDomain } = yield* safeGetDomains();
  if ((yield* call(BiometricAuth.getStatusAsync)) === 'enabled') {
    const stored = yield* call(BiometricAuth.getUsername, originalDomain);
    if (!stored || belongsTo(stored, username, learner)) {
      yield* call(SecureStorage.updateBiometricData, originalDomain, { username, password });
    }
    return;
  }
  if (hasAccepted) {
    yield* call(() => BiometricAuth.requestBiometricAuth('enable'));
    yield* call(SecureStorage.updateBiometricData, originalDomain, { username, password });
  }
  yield* call(() => BiometricAuth.setStatusAsync(hasAccepted ? 'enabled' : 'disabled'));
}

/**
 * After a sign-in with a password, or its change: keeps the credentials that the biometric sign-in replays.
 * `learner` is the session user, read from the store when absent.
 */
export function* checkBiometricLoginSagas(
  username: string,
  password: string,
  hasAccepted: boolean,
  learner?: Learner,
): SagaGenerator<void> {
  if (!(yield* select(AppConfigReducerSelectors.isBiometricLoginEnabled))) return;
  const signedIn = learner ?? (yield* select(SessionReducerSelectors.getLoggedUser));
  try {
    yield* updateBiometricLogin(username, password, hasAccepted, signedIn);
  } catch {
    yield* call(() => BiometricAuth.setStatusAsync('disabled'));
  }
}

const replayCredentials = appTask<ActionOf<typeof biometricLogin>>({
  *run({ callbacks }) {
    yield* safeGetBootstrap();
    const { aliasDomain, originalDomain } = yield* safeGetDomains();
    yield* call(() => BiometricAuth.requestBiometricAuth('unlock'));
    const { username = '', password = '' } = yield* call(SecureStorage.getBiometricData, originalDomain);
    const tokens = yield* call(LoginApi.login, { baseUrl: aliasDomain }, { username, password });
    const user = yield* requestUser(tokens.accessToken);
    yield* saveBootstrapForOfflineMode();
    yield* saveUserForOfflineMode(user);
    const digest = yield* call(SecureStorage.hashPassword, originalDomain, user.username, password);
    yield* call(SecureStorage.updateHashedPassword, originalDomain, user.username, digest);
    yield* storeTokens(user, tokens);
    rememberSsoProvider();
    yield* put(biometricLoginSuccess(user, callbacks));
  },
  failure: biometricFailure,
  skipNetworkError: true,
});

export function* biometricLoginSagas(action: ActionOf<typeof biometricLogin>): SagaGenerator<void> {
  const isAllowed = yield* select(AppConfigReducerSelectors.isBiometricLoginEnabled);
  const hasBootstrap = yield* select(AppConfigReducerSelectors.getBootstrap);
  if (hasBootstrap && (!isAllowed || (yield* call(BiometricAuth.getStatusAsync)) !== 'enabled')) {
    yield* put(biometricFailure());
    return;
  }
  yield* replayCredentials(action);
}

export function* disableBiometricLoginSagas({
  callbacks,
}: ActionOf<typeof disableBiometricLogin>): SagaGenerator<void> {
  const { originalDomain } = yield* safeGetDomains();
  try {
    const status = yield* call(BiometricAuth.getStatusAsync);
    if (status !== 'request_on_next_login') yield* call(() => BiometricAuth.requestBiometricAuth('disable'));
    yield* call(() => BiometricAuth.setStatusAsync('disabled'));
    yield* call(SecureStorage.clearBiometricData, originalDomain);
  } catch {
    return; // The learner thought better of it, or did not pass.
  }
  yield* report(callbacks?.onSuccess, undefined);
}
