import type { Task } from 'redux-saga';
import { call, join, put, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode, getRefusedToken } from 'App/Utils/Errors/ErrorHelpers';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import {
  REFRESH_TOKEN_FAILURE,
  REFRESH_TOKEN_SUCCESS,
  refreshToken,
  type refreshTokenFailure,
  type refreshTokenSuccess,
} from '../Session/actions';
import { SecureStorage } from '../Session/SecureStorage';
import type { ActionOf } from './action';
import { safeGetDomains, safeGetUser } from './sessionHelpers';

/** `unreachable`: the platform said nothing, so the session may still be good. */
type RefreshOutcome = 'renewed' | 'refused' | 'unreachable';

let running: Task | undefined;

function* refresh(): SagaGenerator<RefreshOutcome> {
  yield* put(refreshToken());
  const action = yield* take<ActionOf<typeof refreshTokenSuccess | typeof refreshTokenFailure>>([
    REFRESH_TOKEN_SUCCESS,
    REFRESH_TOKEN_FAILURE,
  ]);
  if (action.type === REFRESH_TOKEN_SUCCESS) return 'renewed';
  return action.payload.isUnreachable ? 'unreachable' : 'refused';
}

/** Some refusals of the old token arrive when the fresh one is there already. */
function* hasFreshToken(refusal: unknown): SagaGenerator<boolean> {
  const refusedToken = getRefusedToken(refusal);
  if (!refusedToken) return false;
  const { originalDomain } = yield* safeGetDomains();
  const { username } = yield* safeGetUser();
  const token = yield* call(SecureStorage.getAccessToken, originalDomain, username);
  return !!token && token !== refusedToken;
}

/** A newer session elsewhere ends this one for good, and so does time for whoever doesn't stay signed in. */
function* mayRenew(refusal: unknown): SagaGenerator<boolean> {
  const isSignedInElsewhere = Number(getErrorCode(refusal)) === ErrorCodes.SECURE_LOGOUT_ERROR;
  return !isSignedInElsewhere && (yield* select(AppConfigReducerSelectors.hasRememberMeEnabled));
}

/**
 * Asks for a fresh access token in place of the refused one. All who ask while a refresh runs share its outcome: a
 * refresh token may serve only once, and a second request would cancel the first.
 */
export function* renewAccessToken(refusal: unknown): SagaGenerator<RefreshOutcome> {
  if (!(yield* mayRenew(refusal))) return 'refused';
  if (!running?.isRunning() && (yield* hasFreshToken(refusal))) return 'renewed';
  // Spawned, so that it outlives the task that asked first.
  if (!running?.isRunning()) running = yield* spawn(refresh);
  return (yield* join(running)) as RefreshOutcome;
}
