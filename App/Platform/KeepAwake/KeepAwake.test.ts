import { afterEach, expect, test, vi } from 'vitest';

import { KeepAwake } from '.';

afterEach(() => vi.unstubAllGlobals());

test('the screen may sleep when the last owner lets go, however close together they have asked', async () => {
  const locks: { released: boolean }[] = [];
  const request = async () => {
    const lock = { released: false, release: async () => void (lock.released = true) };
    locks.push(lock);
    return lock;
  };
  vi.stubGlobal('navigator', { wakeLock: { request } });
  const isAwake = () => locks.some(({ released }) => !released);
  KeepAwake.activate('video');
  KeepAwake.activate('download');
  await vi.waitFor(() => expect(isAwake()).toBe(true));
  KeepAwake.deactivate('video');
  KeepAwake.deactivate('download');
  await vi.waitFor(() => expect(isAwake()).toBe(false));
});
