import { call, delay, race, type SagaGenerator } from 'typed-redux-saga';

import * as ConfigurationServiceApi from 'App/Api/ConfigurationServiceApi';
import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import type { CustomSettings } from 'App/Mappers/CustomSettings/mappers';
import { CrashReports } from 'App/Platform/CrashReports';
import { NativePreferences } from 'App/Platform/NativePreferences';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { getStartUpServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';
import { removeUrlScheme } from 'App/Utils/Urls/UrlHelpers';

import { PATIENCE_MS } from './patience';

/** What the configuration service holds for a platform; nothing where it may not be asked. */
export const requestCustomSettings = async (
  domain: string,
  originalDomain: string,
): Promise<Partial<CustomSettings>> => {
  const host = getStartUpServiceHost();
  if (!host || RemoteConfig.get('APP_IN_CHINA_ENABLED')) return {};
  const domains = { aliasDomain: removeUrlScheme(domain), fallbackDomain: originalDomain };
  return ConfigurationServiceApi.getPresentCustomSettingsByAliasDomain({ baseUrl: host }, domains);
};

function* fetchCustomSettings(domain: string, originalDomain: string): SagaGenerator<Partial<CustomSettings>> {
  try {
    const { settings } = yield* race({
      settings: call(requestCustomSettings, domain, originalDomain),
      isLate: delay(PATIENCE_MS),
    });
    return settings ?? {};
  } catch {
    return {};
  }
}

const protectScreens = (flagSecure: boolean): void => {
  try {
    NativePreferences.setItem('flagSecure', String(flagSecure));
  } catch (error) {
    CrashReports.recordError(error);
  }
};

/** The platform's own custom settings under those that the configuration service holds for it. */
export function* getCustomSettings(
  domain: string,
  { originalDomain, settings }: Bootstrap,
): SagaGenerator<CustomSettings> {
  const customSettings = { ...settings.customSettings, ...(yield* call(fetchCustomSettings, domain, originalDomain)) };
  protectScreens(customSettings.flagSecure);
  return customSettings;
}
