import Constants from 'expo-constants';

import type { AppManifest } from './types';

export const readAppManifest = (): AppManifest => {
  const config = Constants.expoConfig;
  return {
    version: config?.version ?? '',
    appId: config?.android?.package ?? config?.ios?.bundleIdentifier ?? '',
    buildSettings: config?.extra?.buildSettings ?? {},
    remoteConfigDefaults: config?.extra?.remoteConfigDefaults ?? {},
  };
};
