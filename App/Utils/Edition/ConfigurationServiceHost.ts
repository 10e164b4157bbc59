import { BuildSettings } from 'App/Platform/BuildSettings';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { USE_FIREBASE_DEV } from 'App/Utils/Constants/storageKeys';

/** The configuration service that this build starts with; empty when it has none. */
export const getStartUpServiceHost = (): string =>
  BuildSettings.FIREBASE_PROD ? BuildSettings.FIREBASE_API_HOST_NAME_PROD : BuildSettings.FIREBASE_API_HOST_NAME_DEV;

/** The maker's configuration service, or its development host for testers who asked for it; empty when the build names none. */
export const getConfigurationServiceHost = (): string => {
  const usesDevelopmentHost =
    RemoteConfig.get('TECHNICAL_INTEGRATION_ENABLED') && Boolean(KeyValueStorage.getItem(USE_FIREBASE_DEV));
  return usesDevelopmentHost ? BuildSettings.FIREBASE_API_HOST_NAME_DEV : BuildSettings.FIREBASE_API_HOST_NAME_PROD;
};
