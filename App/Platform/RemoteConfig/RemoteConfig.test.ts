import { afterEach, expect, test, vi } from 'vitest';

import { KeyValueStorage } from '../KeyValueStorage';
import { RemoteConfig } from './index';

const answerWith = (body: string, status = 200) => vi.stubGlobal('fetch', async () => new Response(body, { status }));

const expectValues = () => {
  expect(RemoteConfig.get('STORYBOOK_ENABLED')).toBe(true);
  expect(RemoteConfig.get('API_URL')).toBe('https://acme.example');
  expect(RemoteConfig.get('COLORS')).toEqual({ accent: '#123456' });
};

const startWith = async (stored: object) => {
  KeyValueStorage.setItem('remoteConfigValues', JSON.stringify(stored));
  vi.resetModules();
  vi.doMock('../KeyValueStorage', () => ({ KeyValueStorage }));
  return (await import('./index')).RemoteConfig;
};

afterEach(() => vi.unstubAllGlobals());

test('answers defaults before any value is there, and platform toggles on top of the values', async () => {
  const started = await startWith({});
  expect(started.get('COLORS')).toEqual({});
  expect(started.get('API_URL')).toBe('');
  expect(started.get('SKILLS_ENABLED', { toggles: {} })).toBe(false);
  expect(started.get('SKILLS_ENABLED', { toggles: { SKILLS_ENABLED: 'true' } })).toBe(true);
});

test('keeps the values in force when the service fails, answers nonsense or never answers', async () => {
  answerWith(
    JSON.stringify({ STORYBOOK_ENABLED: true, API_URL: 'https://acme.example', COLORS: { accent: '#123456' } }),
  );
  await RemoteConfig.init();
  expectValues();

  for (const [body, status] of [
    ['', 503],
    ['<html>', 200],
    ['[]', 200],
  ] as const) {
    answerWith(body, status);
    await RemoteConfig.init();
    expectValues();
  }

  vi.useFakeTimers();
  vi.stubGlobal('fetch', () => new Promise(() => undefined));
  const started = RemoteConfig.init();
  await vi.runAllTimersAsync();
  await started;
  vi.useRealTimers();
  expectValues();
});

test('starts with the values of the last run', async () => {
  const started = await startWith({ REBRANDED_PLATFORM: 'true', COLORS: 'broken' });
  expect(started.get('REBRANDED_PLATFORM')).toBe(true);
  expect(started.get('COLORS')).toEqual({});
});
