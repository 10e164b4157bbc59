import { expect, onTestFinished, test, vi } from 'vitest';

import { Connectivity } from 'App/Platform/Connectivity';

import { setOfflineMode, setOnlineMode } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { createTestStore } from '../testStore';
import { networkTaskRows } from './sagas';

test('who leaves offline mode hears at once that the connection is back', async () => {
  const canReach = vi.spyOn(Connectivity, 'canReach').mockResolvedValueOnce(false);
  onTestFinished(() => canReach.mockRestore());
  const { store } = createTestStore(networkTaskRows);
  const isConnected = () => AppConfigReducerSelectors.isConnectionAvailable(store.getState());
  await vi.waitFor(() => expect(isConnected()).toBe(false));

  store.dispatch(setOfflineMode());
  canReach.mockResolvedValue(true);
  store.dispatch(setOnlineMode());
  await vi.waitFor(() => expect(isConnected()).toBe(true));
});
