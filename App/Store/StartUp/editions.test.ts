import { expect, test, vi } from 'vitest';

import * as BootstrapApi from 'App/Api/BootstrapApi';
import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import { BuildSettings } from 'App/Platform/BuildSettings';
import type { ModalDialogFunctions } from 'App/Utils/Overlays/Overlays.types';

import { initApp, setAliasDomain, setStarting } from '../AppConfig/actions';
import { logoutSuccess, updateIsLoggedInFlag } from '../Session/actions';
import { createTestStore, signIn, testBootstrap } from '../testStore';
import { setUpdateDialog } from './appVersion';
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

test('a start that begins anew does not offer the newer version again', async () => {
  const { FIREBASE_API_HOST_NAME_DEV } = BuildSettings;
  Object.assign(BuildSettings, { FIREBASE_API_HOST_NAME_DEV: 'https://versions.example' });
  vi.spyOn(ConfigurationServiceApi, 'checkAvailableVersion').mockResolvedValue({ shouldUpdate: true });
  const offer = vi.fn();
  setUpdateDialog(offer);
  const { store } = createTestStore(startUpTaskRows);
  for (let starts = 0; starts < 2; starts += 1) {
    store.dispatch(initApp({} as ModalDialogFunctions));
    await vi.waitFor(() => expect(offer).toHaveBeenCalled());
  }
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(offer).toHaveBeenCalledOnce();
  Object.assign(BuildSettings, { FIREBASE_API_HOST_NAME_DEV });
  vi.restoreAllMocks();
});
