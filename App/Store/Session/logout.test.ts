import { beforeEach, expect, test, vi } from 'vitest';

import * as LoginApi from 'App/Api/LoginApi';
import { Screen } from 'App/Navigation/Screens';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { MOMENT_SENT_OTP } from 'App/Utils/Constants/storageKeys';

import { setOfflineMode } from '../AppConfig/actions';
import { appConfigTaskRows } from '../AppConfig/sagas';
import { taskRow } from '../core/taskRow';
import { handlePostLoginFlow } from '../StartUp/postLoginFlow';
import { createTestStore, signIn, testDomain } from '../testStore';
import { logout } from './actions';
import { endSession } from './endSession';
import { sessionTaskRows } from './sagas';
import { SecureStorage } from './SecureStorage';

const END = 'END';
const ENTER = 'ENTER';

const start = async () => {
  const navigator = StartupNavigatorHelper.getInstance();
  // The login's stack is mounted a moment after the session has ended.
  vi.spyOn(navigator, 'isInCurrentStack').mockReturnValueOnce(false).mockReturnValue(true);
  const navigateTo = vi.spyOn(navigator, 'navigateTo').mockReturnValue();
  const onEnded = vi.fn();
  const endRow = taskRow({
    on: END,
    *run() {
      onEnded(yield* endSession());
    },
  });
  const testStore = createTestStore([
    ...sessionTaskRows,
    ...appConfigTaskRows,
    endRow,
    taskRow({ on: ENTER, run: () => handlePostLoginFlow() }),
  ]);
  signIn(testStore);
  await SecureStorage.updateAccessToken(testDomain, 'ann', 'T');
  return { ...testStore, navigateTo, onEnded };
};

beforeEach(() => () => vi.restoreAllMocks());

test('whoever waits for a logout hears of its end, even when a newer one has taken its place', async () => {
  const { store, onEnded } = await start();
  vi.spyOn(SecureStorage, 'clear').mockReturnValueOnce(new Promise(() => {}));
  store.dispatch({ type: END, payload: {} });
  await vi.waitFor(() => expect(SecureStorage.clear).toHaveBeenCalled());
  store.dispatch(logout({ avoidLogoutApi: true }));
  await vi.waitFor(() => expect(onEnded).toHaveBeenCalledWith(true));
});

test('the next learner need not wait for a mail that the last one has asked for', async () => {
  const { store, onEnded } = await start();
  KeyValueStorage.setItem(MOMENT_SENT_OTP, new Date().toISOString());
  store.dispatch({ type: END, payload: {} });
  await vi.waitFor(() => expect(onEnded).toHaveBeenCalledWith(true));
  expect(KeyValueStorage.getItem(MOMENT_SENT_OTP)).toBeNull();
});

test('a logout in offline mode leads to the login screen in the edition that goes online with it', async () => {
  vi.spyOn(RemoteConfig, 'get').mockImplementation((key: string) => (key === 'OEM_ENABLED') as never);
  const { store, onEnded, navigateTo } = await start();
  store.dispatch(setOfflineMode());
  store.dispatch({ type: END, payload: {} });
  await vi.waitFor(() => expect(onEnded).toHaveBeenCalledWith(true));
  expect(navigateTo).toHaveBeenCalledWith(expect.objectContaining({ name: Screen.LOGIN }));
  expect(store.getState().appConfigReducer.offlineMode).toBe(false);
});

test('the way to the home page opens no session that is about to end', async () => {
  const { store } = await start();
  const answers: (() => void)[] = [];
  vi.spyOn(SecureStorage, 'clear').mockReturnValue(new Promise((resolve) => void answers.push(() => resolve(true))));
  vi.spyOn(LoginApi, 'getUserSession').mockReturnValue(new Promise(() => {}));
  store.dispatch(logout({ avoidLogoutApi: true }));
  await vi.waitFor(() => expect(SecureStorage.clear).toHaveBeenCalled());
  store.dispatch({ type: ENTER, payload: {} });
  await vi.waitFor(() => expect(LoginApi.getUserSession).toHaveBeenCalled());
  answers[0]?.();
  await vi.waitFor(() => expect(store.getState().sessionReducer).toMatchObject({ user: undefined, isLoggedIn: false }));
});
