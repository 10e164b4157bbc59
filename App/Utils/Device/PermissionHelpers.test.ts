import { expect, it, vi } from 'vitest';

import { Permissions } from 'App/Platform/Permissions';
import type { PermissionStatus } from 'App/Platform/Permissions/types';

import { checkMultiplePermissions, checkPermission } from './PermissionHelpers';

const check = vi.spyOn(Permissions, 'check');
const request = vi.spyOn(Permissions, 'request');

const ask = async () => {
  const outcome = { granted: false, title: undefined as string | undefined };
  await checkPermission({
    permissionRequested: 'camera',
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
  expect(await ask()).toEqual({ granted, title });
  expect(request).toHaveBeenCalledTimes(second ? 1 : 0);
});

it('needs all of several permissions, and asks for each once', async () => {
  const onGranted = vi.fn();
  const askForBoth = () =>
    checkMultiplePermissions({
      permissionsRequested: ['camera', 'photos', 'photos'],
      onGranted,
      showModalDialog: vi.fn(),
      hideModalDialog: vi.fn(),
    });
  check.mockResolvedValue('denied');
  request.mockReset().mockImplementation(async (name) => (name === 'camera' ? 'granted' : 'denied'));
  await askForBoth();
  expect(request.mock.calls).toEqual([['camera'], ['photos']]);
  expect(onGranted).not.toHaveBeenCalled();
  request.mockResolvedValue('granted');
  await askForBoth();
  expect(onGranted).toHaveBeenCalledOnce();
});

it('does nothing when the system gives no answer', async () => {
  check.mockRejectedValue(new Error('no answer'));
  expect(await ask()).toEqual({ granted: false, title: undefined });
});
