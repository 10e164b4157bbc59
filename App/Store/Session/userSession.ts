import { call, put, race, select, type SagaGenerator, take } from 'typed-redux-saga';

import { isRequestFailure } from 'App/Api/HttpClient';
import * as TokenApi from 'App/Api/TokenApi';
import { keepKnown } from 'App/Utils/Basics/keepKnown';
import { getErrorStatus, isClientError } from 'App/Utils/Errors/ErrorHelpers';

import type { RequestAction } from '../core/action';
import { platformTask } from '../core/platformTask';
import { safeGetDomains, safeGetUser } from '../core/sessionHelpers';
import { getUserFailure, getUserSuccess, LOGOUT_SUCCESS, refreshTokenFailure, refreshTokenSuccess } from './actions';
import { SecureStorage } from './SecureStorage';
import { SessionReducerSelectors } from './selectors';
import { requestUser } from './signInSteps';

/** Reads the signed-in learner anew. */
export function* renewUser(accessToken: string): SagaGenerator<void> {
  const user = yield* requestUser(accessToken);
  yield* put(getUserSuccess(keepKnown(yield* select(SessionReducerSelectors.getLoggedUser), user)));
}

/** Other features' actions start it too, when what they changed shows in the learner's record. */
export const getUserSagas = platformTask<RequestAction>({
  run: (_action, { accessToken }) => renewUser(accessToken),
  failure: getUserFailure,
});

/** Whoever asked for the fresh token waits for one of the two outcomes. */
export function* refreshTokenSagas(): SagaGenerator<void> {
  try {
    const { aliasDomain, originalDomain } = yield* safeGetDomains();
    const { username } = yield* safeGetUser();
    const refreshToken = yield* call(SecureStorage.getRefreshToken, originalDomain, username);
    // Some identity providers give none; their learners sign in again.
    if (!refreshToken) throw new Error('No refresh token');
    // Whoever signs out meanwhile leaves no token on the device, also not for a new session of her own.
    const { renewed } = yield* race({
      renewed: call(TokenApi.postRefreshToken, { baseUrl: aliasDomain }, { refreshToken }),
      hasLeft: take(LOGOUT_SUCCESS),
    });
    if (!renewed) throw new Error('The learner has signed out');
    yield* call(SecureStorage.updateAccessToken, originalDomain, username, renewed.accessToken);
    // A platform that gives a new one takes the old one no more.
    if (renewed.refreshToken)
      yield* call(SecureStorage.updateRefreshToken, originalDomain, username, renewed.refreshToken);
    yield* put(refreshTokenSuccess());
  } catch (error) {
    yield* put(refreshTokenFailure(isRequestFailure(error) && !isClientError(getErrorStatus(error))));
  }
}
