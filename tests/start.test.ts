/*
 * Polls the root element until it holds text, since drawing takes time.
 */
import { expect, test } from 'vitest';

import { openClient } from './openClient';

test('the client draws its first screen', async () => {
  const { page } = await openClient();
  await expect.poll(() => page.locator('#root').innerText()).not.toBe('');
});
