import { BuildSettings } from '../BuildSettings';
import { createRemoteConfigFile } from './remoteConfigFile';

export const RemoteConfigSource = createRemoteConfigFile(BuildSettings.REMOTE_CONFIG_URL);
