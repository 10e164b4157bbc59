import { expect, test, vi } from 'vitest';

import * as BootstrapApi from 'App/Api/BootstrapApi';
import type { ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';

import { initApp, setAliasDomain, setStarting } from '../AppConfig/actions';
import { logoutSuccess, updateIsLoggedInFlag } from '../Session/actions';
import { createTestStore, signIn, testBootstrap } from '../testStore';
import { startUpTaskRows } from './sagas';

test('a platform that answers late changes nothing for whoever has signed out and gone to another one', async () => {
  let answer: (() => void) | undefined;
  const getBootstrap = vi.spyOn(BootstrapApi, 'getBootstrap').mockReturnValue(
    new Promise((resolve) => {
      answer = () => resolve({ bootstrap: testBootstrap, featureToggles: {} });
    }),
  );
  const testStore = createTestStore(startUpTaskRows);
  const { store } = testStore;
  signIn(testStore);
  store.dispatch(updateIsLoggedInFlag(true));
  const onSuccess = vi.fn();
  store.dispatch(initApp({} as ModalDialogFunctions, { onSuccess }));
  await vi.waitFor(() => expect(getBootstrap).toHaveBeenCalled());
  // The loader is gone, and she has her last home page.
  store.dispatch(setStarting(false));
  store.dispatch(logoutSuccess());
  store.dispatch(setAliasDomain('https://other.example'));
  answer?.();
  await vi.waitFor(() => expect(onSuccess).toHaveBeenCalled());
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(store.getState().appConfigReducer.aliasDomain).toBe('https://other.example');
  vi.restoreAllMocks();
});
