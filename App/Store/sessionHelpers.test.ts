import { expect, test } from 'vitest';

import { setAliasDomain, updateBootstrap } from './AppConfig/actions';
import { createAppStore } from './createAppStore';
import { getUserSuccess } from './Session/actions';
import { SecureStorage } from './Session/SecureStorage';
import { getSensitiveInfo, safeGetBootstrap, safeGetDomains } from './sessionHelpers';
import { testBootstrap, testUser } from './testStore';

test('a task learns where it works and for whom, or what is missing', async () => {
  const { store, sagaMiddleware } = createAppStore();
  const run = <Result>(task: () => Generator<unknown, Result>): Promise<Result> => sagaMiddleware.run(task).toPromise();

  expect(await run(safeGetDomains)).toEqual({ aliasDomain: '', originalDomain: '' });
  await expect(run(safeGetBootstrap)).rejects.toThrow('Bootstrap not found');
  await expect(run(getSensitiveInfo)).rejects.toThrow('User not found');
  store.dispatch(getUserSuccess(testUser));
  await expect(run(getSensitiveInfo)).rejects.toThrow('Original domain not found');
  store.dispatch(updateBootstrap(testBootstrap));
  await expect(run(getSensitiveInfo)).rejects.toThrow('Alias domain domain not found');
  store.dispatch(setAliasDomain('https://learn.acme.example'));

  const session = { aliasDomain: 'https://learn.acme.example', originalDomain: 'acme.example', userId: '7', username: 'ann' };
  expect(await run(getSensitiveInfo)).toEqual({ ...session, accessToken: '' });
  await SecureStorage.updateAccessToken('https://ACME.example', 'Ann', 'token');
  expect(await run(getSensitiveInfo)).toEqual({ ...session, accessToken: 'token' });
});
