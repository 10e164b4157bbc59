import { expect, it } from 'vitest';

import { openClient } from './openClient';

const TABLE = /\/web\/([a-z]{2}(?:-\w{2,4})?)-[\da-f]{32}\.js$/;

it("fetches the reader's table alone, and starts in English when that fails", async () => {
  const { page } = await openClient({ browser: { locale: 'es-MX' } });
  await page.getByText('Aprenda cuando y donde quiera').waitFor();
  expect(await page.locator('html').getAttribute('lang')).toBe('es-MX');
  const scripts = await page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  expect(scripts.flatMap((address) => TABLE.exec(address)?.[1] ?? [])).toEqual(['es-419']);

  await page.route(TABLE, (route) => route.abort());
  await page.reload();
  await page
    .getByText(/^(Learn Anytime Anywhere|Platform URL)/)
    .first()
    .waitFor();
  expect(await page.locator('html').getAttribute('lang')).toBe('en');
});
