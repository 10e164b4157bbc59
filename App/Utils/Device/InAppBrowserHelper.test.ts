import { expect, test, vi } from 'vitest';

import { AppLinks } from 'App/Platform/AppLinks';
import { AuthBrowser } from 'App/Platform/AuthBrowser';

import { openDocument } from './InAppBrowserHelper';

test('a document reaches the viewer with its whole address, or else the system without the viewer', async () => {
  const address = 'https://files.example/Plan B.docx?a=1&b=2';
  const inApp = vi.spyOn(AuthBrowser, 'open').mockRejectedValue(new Error('No browser'));
  const outside = vi.spyOn(AppLinks, 'open').mockRejectedValue(new Error('No app'));
  await expect(openDocument(address)).rejects.toThrow('No app');
  const viewer = new URL(inApp.mock.lastCall?.[0] ?? '');
  expect([viewer.pathname, viewer.searchParams.get('src')]).toEqual(['/op/embed.aspx', address]);
  expect(outside).toHaveBeenCalledWith(address);
});
