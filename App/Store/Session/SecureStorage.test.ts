import { expect, test } from 'vitest';

import { SecureStorage } from './SecureStorage';

const [domain, username] = ['https://acme.example', 'Ann'] as const;

test('a logout forgets the tokens and keeps what the sign-in without a connection needs', async () => {
  // Without waiting: none of the updates may lose another's member.
  await Promise.all([
    SecureStorage.updateHashedPassword(domain, username, 'digest'),
    SecureStorage.updateAccessToken('acme.example', 'ann', 'access'),
    SecureStorage.updateRefreshToken('http://acme.example', username, 'refresh'),
    SecureStorage.updateCdnUrls(domain, username, { Policy: 'p' }),
  ]);
  expect(await SecureStorage.getRefreshToken(domain, username)).toBe('refresh');
  expect(await SecureStorage.getQueryStringCdn({ originalDomain: domain, username, toggle: true })).toEqual({
    Policy: 'p',
  });
  expect(await SecureStorage.getQueryStringCdn({ originalDomain: domain, username, toggle: false })).toEqual({});

  expect(await SecureStorage.clear(domain, username)).toBe(true);
  expect(await SecureStorage.getAccessToken(domain, username)).toBeUndefined();
  expect(await SecureStorage.getRefreshToken(domain, username)).toBeUndefined();
  expect(await SecureStorage.getHashedPassword(domain, username)).toBe('digest');
});

test('who can sign in without a connection: all who have a password here, but not by biometric credentials', async () => {
  await SecureStorage.updateHashedPassword(domain, 'sales/eve', 'digest');
  await SecureStorage.updateBiometricData('other.example', { username: 'ann', password: 'p' });
  expect(await SecureStorage.getBiometricData('https://other.example')).toEqual({ username: 'ann', password: 'p' });
  expect(await SecureStorage.getAllDataWithPassword()).toEqual(['acme.example/ann', 'acme.example/sales/eve']);
  await SecureStorage.clearBiometricData('other.example');
  expect(await SecureStorage.getBiometricData('other.example')).toEqual({});
});
