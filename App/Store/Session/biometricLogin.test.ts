import { beforeEach, expect, test, vi } from 'vitest';

import * as LoginApi from 'App/Api/LoginApi';
import { Biometrics } from 'App/Platform/Biometrics';

import { disableBiometricLogin, setAliasDomain, updateBootstrap } from '../AppConfig/actions';
import { createAppStore } from '../createAppStore';
import { createTestStore, signIn, testBootstrap, testDomain, testUser } from '../testStore';
import { biometricLogin } from './actions';
import { BiometricAuth } from './BiometricAuth';
import { checkBiometricLoginSagas } from './biometricLogin';
import { loginSuccessSagas } from './loginSuccess';
import { sessionTaskRows } from './sagas';
import { SecureStorage } from './SecureStorage';

const allowed = {
  ...testBootstrap,
  settings: {
    ...testBootstrap.settings,
    customSettings: { ...testBootstrap.settings.customSettings, biometricLoginEnabled: true },
  },
};

beforeEach(async () => {
  await BiometricAuth.clearStatusAsync();
  await SecureStorage.clearBiometricData(testDomain);
  return () => vi.restoreAllMocks();
});

/** What the device keeps after a learner has signed in with a password. */
const afterLogin = async (username: string, hasAccepted: boolean, bootstrap = allowed) => {
  const { store, sagaMiddleware } = createAppStore();
  store.dispatch(setAliasDomain('https://learn.acme.example'));
  store.dispatch(updateBootstrap(bootstrap));
  await sagaMiddleware
    .run(checkBiometricLoginSagas, username, `${username}-secret`, hasAccepted, {
      username,
      email: `${username}@acme.example`,
    })
    .toPromise();
  return [await BiometricAuth.getStatusAsync(), (await SecureStorage.getBiometricData(testDomain)).password];
};

test('only the learner who allowed it signs in with a finger', async () => {
  const authenticate = vi.spyOn(Biometrics, 'authenticate').mockResolvedValue();
  expect(await afterLogin('ann', true, testBootstrap)).toEqual(['not_found', undefined]);
  expect(await afterLogin('ann', false)).toEqual(['disabled', undefined]);
  expect(await afterLogin('ann', true)).toEqual(['enabled', 'ann-secret']);
  expect(await afterLogin('bob', false)).toEqual(['enabled', 'ann-secret']);
  expect(await afterLogin('ANN', false)).toEqual(['enabled', 'ANN-secret']);

  await BiometricAuth.setStatusAsync('request_on_next_login');
  authenticate.mockRejectedValueOnce(new Error('cancelled'));
  expect((await afterLogin('ann', true))[0]).toBe('disabled');
});

test('a finger replays the password; switching it off forgets the password', async () => {
  const authenticate = vi.spyOn(Biometrics, 'authenticate').mockResolvedValue();
  await afterLogin('ann', true);
  const login = vi.spyOn(LoginApi, 'login').mockResolvedValue({ userId: '7', accessToken: 'T', refreshToken: 'R' });
  vi.spyOn(LoginApi, 'getUserSession').mockResolvedValue(testUser);

  const testStore = createTestStore(sessionTaskRows.filter(({ run }) => run !== loginSuccessSagas));
  signIn(testStore);
  const { store } = testStore;
  store.dispatch(updateBootstrap(allowed));
  const attempt = () =>
    new Promise<number | undefined>((resolve) => {
      store.dispatch(biometricLogin({ onSuccess: () => resolve(undefined), onError: ({ code }) => resolve(code) }));
    });
  authenticate.mockRejectedValueOnce(new Error('cancelled'));
  expect(await attempt()).toBe(-1);
  expect(login).not.toHaveBeenCalled();
  expect(await attempt()).toBeUndefined();
  expect(login).toHaveBeenCalledWith(expect.anything(), { username: 'ann', password: 'ann-secret' });
  expect(await SecureStorage.getAccessToken(testDomain, 'ann')).toBe('T');

  await new Promise<void>((onSuccess) => store.dispatch(disableBiometricLogin({ onSuccess })));
  expect([await BiometricAuth.getStatusAsync(), await BiometricAuth.getUsername(testDomain)]).toEqual([
    'disabled',
    undefined,
  ]);
});
