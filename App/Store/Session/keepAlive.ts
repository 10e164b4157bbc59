import { call, delay, select, type SagaGenerator } from 'typed-redux-saga';

import * as LoginApi from 'App/Api/LoginApi';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { getSensitiveInfo } from '../core/sessionHelpers';
import type { startKeepAlive } from './actions';

const INTERVAL_MS = 300_000;

/** Keeps the platform's session from ending while the learner studies and the client itself asks for nothing. */
export function* startKeepAliveSagas({ payload: { courseId } }: ActionOf<typeof startKeepAlive>): SagaGenerator<void> {
  if (yield* select(AppConfigReducerSelectors.isOfflineMode)) return;
  while (true) {
    // The token may have been renewed since the last time.
    const session = yield* getSensitiveInfo();
    yield* call(LoginApi.keepAlive, session, { courseId });
    yield* delay(INTERVAL_MS);
  }
}
