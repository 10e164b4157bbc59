import { createRemoteConfigFile } from './remoteConfigFile';

/** The server that offers the page offers the values beside it. */
export const RemoteConfigSource = createRemoteConfigFile('/remote-config.json');
