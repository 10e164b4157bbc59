import type { AppManifest } from './types';

const namesServer = (name: string) => /URL|HOST|DOMAIN/.test(name);

/** A server may be named by a path alone: then it is the one that the page came from. */
const toAddresses = (values: Record<string, string> = {}): Record<string, string> =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [
      name,
      namesServer(name) && value.startsWith('/') && typeof location !== 'undefined'
        ? `${location.origin}${value}`.replace(/\/$/, '')
        : value,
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
