import { call, cancel, delay, fork, select, take, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';

import type { ActionOf } from '../action';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getSensitiveInfo, type SensitiveInfo } from '../sessionHelpers';
import { STOP_KEEP_ALIVE, type startKeepAlive } from './actions';

const INTERVAL_MS = 300_000;

function* keepAlive({ aliasDomain, accessToken }: SensitiveInfo, courseId: string): SagaGenerator<void> {
  while (true) {
    yield* call(LoginApi.keepAlive, aliasDomain, accessToken, courseId);
    yield* delay(INTERVAL_MS);
  }
}

/** Keeps the platform's session from ending while the learner studies and the client itself asks for nothing. */
export function* startKeepAliveSagas({ payload: { courseId } }: ActionOf<typeof startKeepAlive>): SagaGenerator<void> {
  if (yield* select(AppConfigReducerSelectors.isOfflineMode)) return;
  const session = yield* getSensitiveInfo();
  const loop = yield* fork(keepAlive, session, courseId);
  yield* take(STOP_KEEP_ALIVE);
  yield* cancel(loop);
}
