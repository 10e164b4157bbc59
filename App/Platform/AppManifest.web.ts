import type { AppManifest } from './AppManifest.types';

export const readAppManifest = (): AppManifest => {
  // The bundler puts the configuration here; unit tests run without one.
  const config = JSON.parse(process.env.APP_MANIFEST ?? '{}');
  return {
    version: config.version ?? '',
    appId: config.slug ?? '',
    buildSettings: config.extra?.buildSettings ?? {},
    remoteConfigDefaults: config.extra?.remoteConfigDefaults ?? {},
  };
};
