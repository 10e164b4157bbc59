import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import type { Session } from 'App/Api/HttpClient';
import * as LoApi from 'App/Api/LoApi';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';
import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import * as Actions from './actions';

function* hasSigned(session: Session, { courseId }: { courseId: string }): SagaGenerator<boolean> {
  const course = yield* call(() => CourseApi.getCourse(session, { courseId, cdn: noCdnAccess }).catch(() => undefined));
  return course?.esignatureStatus === 'signed';
}

// The player says under its field that the connection is lost, and keeps what the learner has typed.

export const putESignatureOTPSagas = platformTask<ActionOf<typeof Actions.putESignatureOTP>>({
  *run({ payload }, session) {
    try {
      yield* call(LoApi.putEsignatureOTP, session, payload);
    } catch (refusal) {
      // No code serves twice, and the answer to its first use may have been lost.
      if (!isClientError(getErrorStatus(refusal)) || !(yield* hasSigned(session, payload))) throw refusal;
    }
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
