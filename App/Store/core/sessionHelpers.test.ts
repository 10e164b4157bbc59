import { expect, test } from 'vitest';

import { setAliasDomain, updateBootstrap } from '../AppConfig/actions';
import { createAppStore } from '../createAppStore';
import { getUserSuccess } from '../Session/actions';
import { SecureStorage } from '../Session/SecureStorage';
import { testBootstrap, testDomain, testUser } from '../testStore';
import { getSensitiveInfo, safeGetBootstrap, safeGetDomains } from './sessionHelpers';

test('a task learns where it works and for whom, or what is missing', async () => {
  const { store, sagaMiddleware } = createAppStore();
  /** What the helper answers, or the text of its failure. */
  const run = (helper: () => Generator<unknown, object>): Promise<unknown> =>
    sagaMiddleware
      .run(function* task() {
        try {
          return yield* helper();
        } catch (error) {
          return String(error);
        }
      })
      .toPromise();

  expect(await run(safeGetDomains)).toEqual({ aliasDomain: '', originalDomain: '' });
  expect(await run(safeGetBootstrap)).toBe('Error: Bootstrap not found');
  expect(await run(getSensitiveInfo)).toBe('Error: User not found');
  store.dispatch(getUserSuccess(testUser));
  expect(await run(getSensitiveInfo)).toBe('Error: Original domain not found');
  store.dispatch(updateBootstrap(testBootstrap));
  expect(await run(getSensitiveInfo)).toBe('Error: Alias domain domain not found');
  store.dispatch(setAliasDomain('https://learn.acme.example'));

  const session = {
    baseUrl: 'https://learn.acme.example',
    aliasDomain: 'https://learn.acme.example',
    originalDomain: testDomain,
    userId: '7',
    username: 'ann',
  };
  expect(await run(getSensitiveInfo)).toEqual({ ...session, accessToken: '' });
  await SecureStorage.updateAccessToken(testDomain, 'Ann', 'token');
  expect(await run(getSensitiveInfo)).toEqual({ ...session, accessToken: 'token' });
});
