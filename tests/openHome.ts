import { type Client, type ClientOptions, openClient } from './openClient';

/** Opens the client and signs a learner in; her home page shows. */
export const openHome = async (options?: ClientOptions): Promise<Client> => {
  const client = await openClient(options);
  const { page, sandbox } = client;
  await page.getByText('SKIP').first().click();
  await page.getByLabel('Platform URL').fill(sandbox.platforms[options?.platform ?? 'everything'].address);
  await page.getByText('GO TO LOGIN').click();
  await page.getByLabel('Username', { exact: true }).fill('mara.lindqvist');
  await page.getByLabel('Password', { exact: true }).fill('mara-learns');
  await page.getByRole('button', { name: /^sign in$/i }).click();
  // Whether to stay signed in.
  await page.getByText('NOT NOW').click();
  return client;
};
