import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as CourseApi from 'App/Api/CourseApi';
import type { Session } from 'App/Api/HttpClient';
import * as LoApi from 'App/Api/LoApi';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';
import { noCdnAccess } from 'App/Utils/Urls/CdnAccess';

import type { ActionOf } from '../core/action';
import { platformTask } from '../core/platformTask';
import * as Actions from './actions';

/** No code and no key serves twice, and the answer to its first use may have been lost: then there is no result. */
function* signOnce<Input extends { courseId: string }, Result>(
  send: (session: Session, input: Input) => Promise<Result>,
  session: Session,
  input: Input,
): SagaGenerator<Result | undefined> {
  try {
    return yield* call(send, session, input);
  } catch (refusal) {
    if (!isClientError(getErrorStatus(refusal))) throw refusal;
    const { courseId } = input;
    const course = yield* call(() =>
      CourseApi.getCourse(session, { courseId, cdn: noCdnAccess }).catch(() => undefined),
    );
    if (course?.esignatureStatus !== 'signed') throw refusal;
    return undefined;
  }
}

// The player says under its field that the connection is lost, and keeps what the learner has typed.

export const putESignatureOTPSagas = platformTask<ActionOf<typeof Actions.putESignatureOTP>>({
  *run({ payload }, session) {
    yield* signOnce(LoApi.putEsignatureOTP, session, payload);
    yield* put(Actions.putESignatureOTPSuccess());
  },
  failure: Actions.putESignatureOTPFailure,
  skipNetworkError: true,
});

export const putESignatureRecoverySagas = platformTask<ActionOf<typeof Actions.putESignatureRecovery>>({
  *run({ payload }, session) {
    const newKey = yield* signOnce(LoApi.putEsignatureRecovery, session, payload);
    yield* put(Actions.putESignatureRecoverySuccess());
    return newKey;
  },
  failure: Actions.putESignatureRecoveryFailure,
  skipNetworkError: true,
});
