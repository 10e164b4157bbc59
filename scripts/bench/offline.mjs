import { tsImport } from 'tsx/esm/api';

import { buildClient } from '../lib/client.mjs';

export const bench = async () => {
  await buildClient();
  const { measureOffline } = await tsImport('./measureOffline.ts', import.meta.url);
  await measureOffline();
};
