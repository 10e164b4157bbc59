import { call, put } from 'typed-redux-saga';

import * as LoApi from 'App/Api/LoApi';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import * as Actions from './actions';

// The player says under its field that the connection is lost, and keeps what the learner has typed.

export const putESignatureOTPSagas = platformTask<ActionOf<typeof Actions.putESignatureOTP>>({
  *run({ payload }, session) {
    yield* call(LoApi.putEsignatureOTP, session, payload);
    yield* put(Actions.putESignatureOTPSuccess());
  },
  failure: Actions.putESignatureOTPFailure,
  skipNetworkError: true,
});

export const putESignatureRecoverySagas = platformTask<ActionOf<typeof Actions.putESignatureRecovery>>({
  *run({ payload }, session) {
    const newKey = yield* call(LoApi.putEsignatureRecovery, session, payload);
    yield* put(Actions.putESignatureRecoverySuccess());
    return newKey;
  },
  failure: Actions.putESignatureRecoveryFailure,
  skipNetworkError: true,
});
