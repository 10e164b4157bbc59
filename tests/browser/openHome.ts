import type { Client, ClientOptions } from './openClient';
import { mara, openPlatform, signInWithPassword } from './signInSteps';

/** Opens the client and signs a learner in; her home page shows. `openLink` leads on to any other screen. */
export const openHome = async (options?: ClientOptions): Promise<Client> => {
  const client = await openPlatform(options);
  await signInWithPassword(client.page, mara);
  // Whether to stay signed in.
  await client.page.getByText('NOT NOW').click();
  return client;
};
