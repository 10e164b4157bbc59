import { afterEach, expect, it, vi } from 'vitest';

import { AppLinks } from 'App/Platform/AppLinks';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

import { openGoogleUrl } from './GoogleApps';

afterEach(() => void vi.restoreAllMocks());

const SHEET = 'docs.google.com/spreadsheets/d/1';

it.each([
  ['ios', ['googlesheets://', 'googledrive://'], `https://${SHEET}`, `googlesheets://${SHEET}`],
  ['ios', ['googledrive://'], `https://${SHEET}`, `googledrive://${SHEET}`],
  ['ios', [], `https://${SHEET}`, `https://${SHEET}`],
  ['ios', ['googlesheets://'], `https://${SHEET}/pubhtml?a=1`, `https://${SHEET}/pubhtml?a=1`],
  ['ios', ['googledrive://'], 'https://other.example/', 'https://other.example/'],
  ['android', ['googlesheets://'], `https://${SHEET}`, `https://${SHEET}`],
  ['ios', ['googlesheets://'], `mivora://course/1?https://${SHEET}`, undefined],
] as const)('%s with %j opens %s as %s', async (system, installed: readonly string[], url, opened) => {
  vi.spyOn(DeviceInfo, 'system', 'get').mockReturnValue(system);
  vi.spyOn(AppLinks, 'canOpen').mockImplementation(async (scheme) => installed.includes(scheme));
  const open = vi.spyOn(AppLinks, 'open').mockResolvedValue();
  expect(await openGoogleUrl(url)).toBe(opened !== undefined);
  expect(open.mock.lastCall?.[0]).toBe(opened);
});
