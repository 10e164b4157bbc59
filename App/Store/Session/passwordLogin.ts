import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import type { User } from 'App/Mappers/Session/records';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { safeGetBootstrap, safeGetDomains } from '../core/sessionHelpers';
import { type login, loginFailure, loginSuccess } from './actions';
import { checkBiometricLoginSagas } from './biometricLogin';
import { saveBootstrapForOfflineMode, saveUserForOfflineMode } from './offlineCopies';
import { SecureStorage } from './SecureStorage';
import { rememberSsoProvider, requestUser, storeTokens } from './signInSteps';

/** Finds the learner of an earlier sign-in; asks nobody but the device. */
function* getUserFromDB({ username, password }: { username: string; password: string }): SagaGenerator<User> {
  const { originalDomain } = yield* safeGetDomains();
  const user = yield* call(DbSelect.getUserByCredentials, { username, originalDomain });
  const storedDigest = yield* call(SecureStorage.getHashedPassword, originalDomain, username);
  const digest = yield* call(SecureStorage.hashPassword, originalDomain, username, password);
  if (!user || !storedDigest || storedDigest !== digest)
    throw new RefusedError(undefined, 'No such user on this device');
  return user;
}

export const loginSagas = appTask<ActionOf<typeof login>>({
  *run({ payload, callbacks }) {
    const { username, password, performingDemoLogin = false, shouldAskToEnableBiometric = false } = payload;
    yield* safeGetBootstrap();
    if (yield* select(AppConfigReducerSelectors.isOfflineMode)) {
      yield* put(loginSuccess({ user: yield* getUserFromDB(payload), callbacks }));
      return;
    }

    const { aliasDomain, originalDomain } = yield* safeGetDomains();
    const tokens = yield* call(LoginApi.login, { baseUrl: aliasDomain }, { username, password });
    const user = yield* requestUser(tokens.accessToken);
    const digest = yield* call(SecureStorage.hashPassword, originalDomain, user.username, password);
    if (!performingDemoLogin) {
      yield* saveBootstrapForOfflineMode();
      yield* saveUserForOfflineMode(user);
      yield* call(checkBiometricLoginSagas, username, password, shouldAskToEnableBiometric, user);
    }
    yield* call(SecureStorage.updateHashedPassword, originalDomain, user.username, digest);
    yield* storeTokens(user, tokens);
    rememberSsoProvider();
    yield* put(loginSuccess({ user, performingDemoLogin, callbacks }));
  },
  failure: loginFailure,
  skipNetworkError: true,
});
