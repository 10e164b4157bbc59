import { expect, test, vi } from 'vitest';

import { setOfflineMode, UPDATE_BOOTSTRAP } from '../AppConfig/actions';
import { taskRow } from '../core/taskRow';
import { updateIsLoggedInFlag } from '../Session/actions';
import { createTestStore, signIn } from '../testStore';
import { bootstrap } from './bootstrap';

test.each([
  ['whoever is still signed in goes on', true, 'https://learn.acme.example', true],
  ['nobody gets to another platform', true, 'https://other.example', false],
  ['nobody signs in', false, 'https://learn.acme.example', false],
])('offline and without a stored copy of the platform, %s', async (_case, isLoggedIn, url, isFound) => {
  const onEnded = vi.fn();
  const row = taskRow({
    on: 'START',
    *run() {
      try {
        yield* bootstrap(url);
      } finally {
        onEnded();
      }
    },
  });
  const testStore = createTestStore([row]);
  signIn(testStore);
  testStore.store.dispatch(updateIsLoggedInFlag(isLoggedIn));
  testStore.store.dispatch(setOfflineMode());
  testStore.store.dispatch({ type: 'START', payload: {} });
  await vi.waitFor(() => expect(onEnded).toHaveBeenCalled());
  expect(testStore.actions.some(({ type }) => type === UPDATE_BOOTSTRAP)).toBe(isFound);
});
