import type { AppManifest } from './AppManifest.types';

/** A value that is a path lies on the server that the page came from. */
const toAddresses = (values: Record<string, string> = {}): Record<string, string> =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      value.startsWith('/') && typeof location !== 'undefined' ? `${location.origin}${value}`.replace(/\/$/, '') : value,
    ]),
  );

export const readAppManifest = (): AppManifest => {
  // The bundler puts the configuration here; unit tests run without one.
  const config = JSON.parse(process.env.APP_MANIFEST ?? '{}');
  return {
    version: config.version ?? '',
    appId: config.slug ?? '',
    buildSettings: toAddresses(config.extra?.buildSettings),
    remoteConfigDefaults: toAddresses(config.extra?.remoteConfigDefaults),
  };
};
