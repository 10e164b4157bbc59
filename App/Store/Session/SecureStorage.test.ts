import { expect, test, vi } from 'vitest';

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
  for (const name of [username, 'sales/eve']) await SecureStorage.updateHashedPassword(domain, name, 'digest');
  await SecureStorage.updateBiometricData('other.example', { username: 'ann', password: 'p' });
  expect(await SecureStorage.getBiometricData('https://other.example')).toEqual({ username: 'ann', password: 'p' });
  expect(await SecureStorage.getAllDataWithPassword()).toEqual(['acme.example/ann', 'acme.example/sales/eve']);
  await SecureStorage.clearBiometricData('other.example');
  expect(await SecureStorage.getBiometricData('other.example')).toEqual({});
});

class PageStorage {
  [key: string]: unknown;
  getItem(key: string) {
    return this[key] ?? null;
  }
  setItem(key: string, value: string) {
    this[key] = value;
  }
  removeItem(key: string) {
    delete this[key];
  }
}

test('a logout also ends what a browser has copied into other tabs, and no session of their own', async () => {
  const shared = new PageStorage();
  vi.stubGlobal('Storage', PageStorage);
  vi.stubGlobal('localStorage', shared);
  const openTab = async (kept: PageStorage) => {
    vi.stubGlobal('sessionStorage', kept);
    vi.resetModules();
    return (await import('./SecureStorage')).SecureStorage;
  };

  // An earlier build left it readable.
  const kept = Object.assign(new PageStorage(), {
    'zelmo-secret/acme.example/ann': '{"refreshToken":"zeroth"}',
  });
  const tab = await openTab(kept);
  expect(await tab.getRefreshToken(domain, username)).toBe('zeroth');
  await tab.updateHashedPassword(domain, username, 'digest');
  await tab.updateRefreshToken(domain, username, 'first');
  const copied = Object.assign(new PageStorage(), kept);
  const copy = await openTab(copied);
  await tab.updateRefreshToken(domain, username, 'second');
  expect(JSON.stringify([shared, kept, copied])).not.toMatch(/digest|first|second/);

  const reloaded = await openTab(kept);
  expect(await copy.getRefreshToken(domain, username)).toBe('first');
  expect(await reloaded.getRefreshToken(domain, username)).toBe('second');

  const separate = await openTab(new PageStorage());
  await separate.updateRefreshToken(domain, username, 'other');
  const refused = await openTab(Object.assign(new PageStorage(), kept));
  await refused.clear(domain, username, {});
  expect(await reloaded.getRefreshToken(domain, username)).toBe('second');

  await reloaded.clear(domain, username);
  expect(await separate.getRefreshToken(domain, username)).toBe('other');
  for (const lost of [copy, await openTab(copied)]) {
    expect(await lost.getRefreshToken(domain, username)).toBeUndefined();
    expect(await lost.getHashedPassword(domain, username)).toBeUndefined();
  }
  expect(await reloaded.getHashedPassword(domain, username)).toBe('digest');

  await reloaded.updateRefreshToken(domain, username, 'third');
  await copy.clear(domain, username);
  expect(await (await openTab(kept)).getRefreshToken(domain, username)).toBe('third');
});
