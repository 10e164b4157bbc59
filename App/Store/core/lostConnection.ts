import { race, select, type SagaGenerator, take } from 'typed-redux-saga';

import {
  RESUME_REQUESTS,
  SET_NETWORK_ERROR,
  SET_OFFLINE_MODE,
  type setNetworkError,
  SWITCH_OFFLINE_MODE,
} from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';

const NOTICE_PAUSE_MS = 10_000;

/**
 * What the notice has covered loads again when it is gone, and if that brought it back, there would be no way past it. A
 * start has no notice to close.
 */
export function* isNoticeDue(): SagaGenerator<boolean> {
  const { networkNoticeClosedAt = 0, isStarting } = yield* select(AppConfigReducerSelectors.getSlice);
  return isStarting || Math.abs(Date.now() - networkNoticeClosedAt) > NOTICE_PAUSE_MS;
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
    isOver: take([isClosing, SET_OFFLINE_MODE, SWITCH_OFFLINE_MODE]),
  });
  return isBack !== undefined;
}
