import { configurationData } from '../../sandbox/configuration/data';
import { startSandbox } from '../../sandbox/server';
import { clientFolder } from '../lib/client.mjs';

/** Serves the client with the switch on that makes it show the gallery. */
export const startGallery = async (port = 0) => {
  const sandbox = await startSandbox({ clientFolder, port });
  sandbox.data(configurationData).remoteConfig.STORYBOOK_ENABLED = true;
  return sandbox;
};
