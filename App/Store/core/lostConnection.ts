import { call, delay, put, race, select, type SagaGenerator, take } from 'typed-redux-saga';

import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';

import { RESUME_REQUESTS, SET_NETWORK_ERROR, SET_OFFLINE_MODE, setNetworkError } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { CONNECTION_CHANGE } from '../Network/actions';
import { SessionReducerSelectors } from '../Session/selectors';
import { untilLogout } from './untilLogout';

const NOTICE_PAUSE_MS = 10_000;
const FIRST_PAUSE_MS = 10_000;
const LONGEST_PAUSE_MS = 300_000;

/**
 * Whether the notice, a screen of the signed-in learner, tells of a request that got no answer. What it has covered goes again
 * when it is gone, and if that brought it back, however late it fails, there would be no way past it.
 */
export function* isNoticeDue(askedAt: number): SagaGenerator<boolean> {
  const { networkNoticeClosedAt = -Infinity, offlineMode } = yield* select(AppConfigReducerSelectors.getSlice);
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  return user !== undefined && !offlineMode && askedAt > networkNoticeClosedAt + NOTICE_PAUSE_MS;
}

const isClosing = (action: { type: string }) =>
  action.type === SET_NETWORK_ERROR && !(action as ReturnType<typeof setNetworkError>).payload.haveNetworkIssue;

/**
 * Waits while the notice of a lost connection is up. Answers whether to try again: whoever closes it or goes offline has given
 * up.
 */
export function* outlastNotice(): SagaGenerator<boolean> {
  const { isBack } = yield* race({
    isBack: take(RESUME_REQUESTS),
    isOver: take([isClosing, SET_OFFLINE_MODE]),
  });
  return isBack !== undefined;
}

/** Between two tries of what goes again by itself: ever longer, but not beyond the return of the connection. */
export function* pauseAfter(failures: number): SagaGenerator<void> {
  const pauseMs = Math.min(FIRST_PAUSE_MS * 2 ** (failures - 1), LONGEST_PAUSE_MS);
  yield* race([delay(pauseMs), take([CONNECTION_CHANGE, RESUME_REQUESTS])]);
}

/**
 * For what a start has not got from the platform, while the learner is already at work: one notice tells of a lost connection,
 * and afterwards nothing disturbs her. Answers whether to try again: always, unless she has left or gone offline.
 */
export function* outlastOutage(status: number, failures: number): SagaGenerator<boolean> {
  const hasStayed = yield* call(untilLogout, function* wait() {
    const isTold =
      failures === 1 && status === ErrorCodes.CONNECTION_ERROR && (yield* call(isNoticeDue, performance.now()));
    if (isTold) yield* put(setNetworkError(true));
    if (!isTold || !(yield* call(outlastNotice))) yield* call(pauseAfter, failures);
  });
  const isOfflineMode = yield* select(AppConfigReducerSelectors.isOfflineMode);
  return hasStayed && !isOfflineMode && (yield* select(SessionReducerSelectors.isUserLoggedIn));
}
