import { expect, test, vi } from 'vitest';

import { PushMessages } from 'App/Platform/PushMessages';
import type { PushMessage } from 'App/Platform/PushMessages/types';

import type { StoreAction } from '../core/action';
import { taskRow } from '../core/taskRow';
import { logout, RECEIVE_NOTIFICATION_ON_BACKGROUND, RECEIVE_NOTIFICATION_ON_FOREGROUND } from '../Session/actions';
import { createTestStore, signIn } from '../testStore';
import { registerNotificationListener } from './pushListener';

test('push messages reach the store once each, from the sign-in to the logout', () => {
  const listeners = new Set<(message: PushMessage) => void>();
  const listen = (listener: (message: PushMessage) => void) => {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  };
  vi.spyOn(PushMessages, 'isAvailable').mockReturnValue(true);
  vi.spyOn(PushMessages, 'addMessageListener').mockImplementation(listen);
  vi.spyOn(PushMessages, 'addOpenedListener').mockImplementation(listen);
  const send = () => {
    for (const listener of listeners) listener({ data: {} });
  };

  const testStore = createTestStore([
    taskRow<StoreAction<'LISTEN'>>({ on: 'LISTEN', run: registerNotificationListener, mode: 'every' }),
  ]);
  const { store, actions } = testStore;
  const start = () => store.dispatch({ type: 'LISTEN', payload: {} });
  signIn(testStore);
  start();
  // A learner who is still signed in at the start may sign in anew.
  start();
  actions.length = 0;
  send();
  expect(actions.map(({ type }) => type)).toEqual([
    RECEIVE_NOTIFICATION_ON_FOREGROUND,
    RECEIVE_NOTIFICATION_ON_BACKGROUND,
  ]);

  store.dispatch(logout());
  actions.length = 0;
  send();
  expect(actions).toEqual([]);
  start();
  send();
  expect(actions).toHaveLength(3);
});
