import { expect, it, vi } from 'vitest';

import { Permissions } from 'App/Platform/Permissions';
import type { PermissionStatus } from 'App/Platform/Permissions/types';

import { checkMultiplePermissions, checkPermission } from './PermissionHelpers';

const check = vi.spyOn(Permissions, 'check');
const request = vi.spyOn(Permissions, 'request');

type Ask = (callbacks: Omit<Parameters<typeof checkPermission>[0], 'permissionRequested'>) => Promise<void>;

const askForCamera: Ask = (callbacks) => checkPermission({ permissionRequested: 'camera', ...callbacks });
const askForBoth: Ask = (callbacks) =>
  checkMultiplePermissions({ permissionsRequested: ['camera', 'microphone'], ...callbacks });

const run = async (ask: Ask) => {
  const outcome = { granted: false, title: undefined as string | undefined };
  await ask({
    onGranted: () => (outcome.granted = true),
    showModalDialog: ({ title }) => (outcome.title = title),
    hideModalDialog: () => undefined,
  });
  return outcome;
};

it.each<[PermissionStatus, PermissionStatus | undefined, boolean, string | undefined]>([
  ['granted', undefined, true, undefined],
  ['limited', undefined, true, undefined],
  ['denied', 'granted', true, undefined],
  ['denied', 'denied', false, undefined],
  ['denied', 'blocked', false, 'You need to allow access to your camera'],
  ['blocked', undefined, false, 'You need to allow access to your camera'],
  ['unavailable', undefined, false, ''],
])('%s, then %s: granted %s, dialog %j', async (first, second, granted, title) => {
  check.mockResolvedValue(first);
  request.mockReset().mockImplementation(async () => second ?? 'denied');
  expect(await run(askForCamera)).toEqual({ granted, title });
  expect(request).toHaveBeenCalledTimes(second ? 1 : 0);
});

it('needs all of several permissions', async () => {
  request.mockReset().mockImplementation(async (name) => (name === 'camera' ? 'granted' : 'denied'));
  expect(await run(askForBoth)).toEqual({ granted: false, title: undefined });
  request.mockImplementation(async () => 'granted');
  expect(await run(askForBoth)).toEqual({ granted: true, title: undefined });
  request.mockRejectedValue(new Error('no answer'));
  expect(await run(askForBoth)).toEqual({ granted: false, title: undefined });
});
