import type { Locator } from 'playwright-core';
import { expect, it } from 'vitest';

import { localeTable_ar } from 'App/Locales/tables/ar';
import type { EnglishTable } from 'App/Locales/types';

import { expectAccessible } from './browser/expectAccessible';
import { openClient } from './browser/openClient';
import { openLink } from './browser/openLink';
import { mara } from './browser/signInSteps';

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

it('lays screens out from the right for a reader of Arabic', async () => {
  const { mobile, standard } = localeTable_ar() as EnglishTable;
  const client = await openClient({ browser: { locale: 'ar' } });
  const { page, sandbox } = client;
  const width = page.viewportSize()?.width ?? 0;
  const getButton = (name: string) => page.getByRole('button', { name, exact: true });
  /** How far a view is from the right edge, once it has come to rest. */
  const expectFromRight = (view: Locator, distance: number) =>
    expect
      .poll(async () => {
        const box = await view.boundingBox();
        return box && Math.round(width - box.x - box.width);
      })
      .toBeLessThanOrEqual(distance);

  await getButton(mobile.Skip).click();
  await page.getByLabel(mobile['Platform URL']).fill(sandbox.address);
  await getButton(mobile['Go to login']).click();
  await page.getByLabel(standard.Username).fill(mara.username);
  await page.locator('input[type=password]').fill(mara.password);
  await getButton(standard['Sign in']).click();
  await getButton(standard['Not now']).click();

  await expectFromRight(getButton(standard.Menu), 8);
  await expectFromRight(page.getByText('My learning'), 16);
  await getButton(standard.Menu).click();
  await expectFromRight(page.getByTestId('drawer'), 0);
  await page.keyboard.press('Escape');
  await openLink(client, 'mivora://course/12');
  await page.getByText('Espresso from bean to cup').first().waitFor();
  await expectFromRight(getButton(standard.Back), 16);
  await expectAccessible(page);
});
