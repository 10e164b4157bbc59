import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import type { SensitiveInfo } from '../core/sessionHelpers';
import { resetTempPassword, setInlineNotificationPasswordSentViaEmailVisible } from '../Session/actions';
import { BiometricAuth } from '../Session/BiometricAuth';
import { checkBiometricLoginSagas } from '../Session/biometricLogin';
import { SecureStorage } from '../Session/SecureStorage';
import { SessionReducerSelectors } from '../Session/selectors';
import type * as Actions from './actions';

function* renewOfflinePassword({ originalDomain, username }: SensitiveInfo, password: string): SagaGenerator<void> {
  if (!(yield* call(SecureStorage.getHashedPassword, originalDomain, username))) return;
  const digest = yield* call(SecureStorage.hashPassword, originalDomain, username, password);
  yield* call(SecureStorage.updateHashedPassword, originalDomain, username, digest);
}

function* renewBiometricPassword({ username }: SensitiveInfo, password: string): SagaGenerator<void> {
  if (yield* select(SessionReducerSelectors.isDemoMode)) return;
  if ((yield* call(BiometricAuth.getStatusAsync)) === 'enabled')
    yield* call(checkBiometricLoginSagas, username, password, false);
}

export const changePasswordSaga = platformTask<ActionOf<typeof Actions.changePassword>>({
  *run({ payload }, session) {
    yield* call(LoginApi.changePassword, session, payload);
    for (const renew of [renewOfflinePassword, renewBiometricPassword]) {
      try {
        yield* renew(session, payload.newPassword);
      } catch {
        // The change stands, whatever the device could keep of it.
      }
    }
    yield* put(setInlineNotificationPasswordSentViaEmailVisible(false));
    yield* put(resetTempPassword());
  },
});
