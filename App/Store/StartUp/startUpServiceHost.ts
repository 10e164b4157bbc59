import { BuildSettings } from 'App/Platform/BuildSettings';

/** The configuration service that this build starts with; empty when it has none. */
export const getStartUpServiceHost = (): string =>
  BuildSettings.FIREBASE_PROD ? BuildSettings.FIREBASE_API_HOST_NAME_PROD : BuildSettings.FIREBASE_API_HOST_NAME_DEV;
