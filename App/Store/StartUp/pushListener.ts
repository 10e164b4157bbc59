import { buffers, eventChannel } from 'redux-saga';
import { call, put, select, spawn, take, type SagaGenerator } from 'typed-redux-saga';

import { PushMessages } from 'App/Platform/PushMessages';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { ChinaReducerSelectors } from '../China/selectors';
import type { StoreAction } from '../core/action';
import {
  LOGOUT_REQUEST,
  receiveNotificationOnBackground,
  receiveNotificationOnForeground,
  receiveNotificationOnInactive,
} from '../Session/actions';

/** The system names that message as long as the app runs. */
let isLaunchMessageTaken = false;

/** Picks up the message whose press started the app. */
export function* handleAppOpenedByNotification(): SagaGenerator<void> {
  if (isLaunchMessageTaken || !PushMessages.isAvailable()) return;
  isLaunchMessageTaken = true;
  const message = yield* call(() => PushMessages.getInitialMessage().catch(() => null));
  if (message) yield* put(receiveNotificationOnInactive(message));
}

const createMessageChannel = () =>
  eventChannel<StoreAction>((emit) => {
    const subscriptions = [
      PushMessages.addMessageListener((message) => emit(receiveNotificationOnForeground(message))),
      PushMessages.addOpenedListener((message) => emit(receiveNotificationOnBackground(message, {}))),
    ];
    return () => {
      for (const unsubscribe of subscriptions) unsubscribe();
    };
  }, buffers.expanding());

function* forwardMessages(channel: ReturnType<typeof createMessageChannel>): SagaGenerator<void> {
  while (true) yield* put(yield* take(channel));
}

let isListening = false;

/** Hands push messages to the store until the learner signs out. */
export function* registerNotificationListener(): SagaGenerator<void> {
  const isUserInChina = yield* select(ChinaReducerSelectors.isUserInChina);
  if (isListening || isUserInChina || RemoteConfig.get('DISABLE_FIREBASE') || !PushMessages.isAvailable()) return;
  isListening = true;
  const channel = createMessageChannel();
  try {
    yield* spawn(forwardMessages, channel);
    yield* take(LOGOUT_REQUEST);
  } finally {
    channel.close();
    isListening = false;
  }
}
