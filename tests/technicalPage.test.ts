import { expect, it } from 'vitest';

import { configurationData, developmentConfigurationData } from 'sandbox/configuration/data';

import { expectAccessible } from './browser/expectAccessible';
import { openClient } from './browser/openClient';

it('tries the configuration service on both of its hosts, and never leaves an old success standing', async () => {
  const { page, sandbox } = await openClient({
    prepare: (prepared) => {
      prepared.data(configurationData).remoteConfig.TECHNICAL_INTEGRATION_ENABLED = true;
    },
  });
  const filters = page.getByRole('group', { name: 'Firebase' });
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await filters.getByRole('switch').click();
  await expectAccessible(page);

  await filters.getByLabel('url_domain').first().fill('learn.example');
  await filters.getByLabel('unwanted_filters').fill('price, ra ting');
  await press('Create');
  await filters.getByText('Operation Success').waitFor();
  expect(sandbox.data(developmentConfigurationData).filters).toMatchObject([
    { url_domain: 'learn.example', unwanted_filters: ['price', 'rating'] },
  ]);

  sandbox.disturb('DELETE /configuration-service-dev/filter', { drop: true });
  await press('Delete');
  await filters.getByText('Error', { exact: true }).waitFor();

  await filters.getByRole('switch').click();
  await press('Read');
  await filters.getByText('HTTP STATUS CODE: 404').waitFor();
  const [documentation] = await Promise.all([page.context().waitForEvent('page'), press('Open Api Documentation')]);
  await documentation.getByText('The calls under /configuration-service', { exact: true }).waitFor();
  await documentation.close();

  await page.getByLabel('Type the original_domain').fill(new URL(page.url()).host);
  await press('get all custom_settings by original_domain');
  expect(await page.getByText('"demoUser').textContent()).not.toContain('mara-learns');

  await page.getByLabel('location').fill('?');
  await press('Navigate');
  await page.getByRole('alertdialog').getByText('Invalid address').waitFor();
  await press('OK');
});
