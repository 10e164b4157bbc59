import { call, race, take, type SagaGenerator } from 'typed-redux-saga';

import type { PushMessage } from 'App/Platform/PushMessages/types';

import type { ActionOf } from '../core/action';
import { followLink } from '../DeepLink/followLink';
import {
  LOGOUT_REQUEST,
  RECEIVE_NOTIFICATION_ON_FOREGROUND,
  RECEIVE_NOTIFICATION_ON_INACTIVE,
  type receiveNotificationOnBackground,
  type receiveNotificationOnForeground,
  type receiveNotificationOnInactive,
  UPDATE_IS_LOGGED_IN_FLAG,
} from './actions';

type ReceiveNotification = ActionOf<
  typeof receiveNotificationOnBackground | typeof receiveNotificationOnInactive | typeof receiveNotificationOnForeground
>;

const getLink = ({ data }: PushMessage): string | undefined => (data.type === 'deeplink' ? data.url : undefined);

/** Opens what a message points to when the learner has tapped it. One that comes while the client is in use moves nobody. */
export function* receiveNotification({ type, payload: { notification } }: ReceiveNotification): SagaGenerator<void> {
  const link = getLink(notification);
  if (!link || type === RECEIVE_NOTIFICATION_ON_FOREGROUND) return;
  if (type === RECEIVE_NOTIFICATION_ON_INACTIVE) {
    // It has launched the client, and the home page is still to come.
    const { hasLeft } = yield* race({ isOpen: take(UPDATE_IS_LOGGED_IN_FLAG), hasLeft: take(LOGOUT_REQUEST) });
    if (hasLeft) return;
  }
  yield* call(followLink, link);
}
