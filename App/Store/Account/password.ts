import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorStatus, hasErrorCode, isClientError } from 'App/Utils/Errors/ErrorHelpers';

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

const isWrongPassword = (errorCaught: unknown) => hasErrorCode(errorCaught, ErrorCodes.WRONG_PASSWORD_CODE);

/** Asks for a change from the password to itself, for which the platform has another refusal, if any. */
function* isCurrent(password: string, session: SensitiveInfo): SagaGenerator<boolean> {
  try {
    yield* call(LoginApi.changePassword, session, { oldPassword: password, newPassword: password });
  } catch (errorCaught) {
    if (!isClientError(getErrorStatus(errorCaught))) throw errorCaught;
    return !isWrongPassword(errorCaught);
  }
  return true;
}

export const changePasswordSaga = platformTask<ActionOf<typeof Actions.changePassword>>({
  *run({ payload }, session) {
    try {
      yield* call(LoginApi.changePassword, session, payload);
    } catch (errorCaught) {
      const mayBeDone = payload.isRepeated && isWrongPassword(errorCaught);
      if (!mayBeDone || !(yield* isCurrent(payload.newPassword, session))) throw errorCaught;
    }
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
