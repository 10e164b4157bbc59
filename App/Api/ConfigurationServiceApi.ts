import { requireList, requireRecord } from 'App/Mappers/answerFields';
import {
  toCheckAvailableAppVersion,
  toCreateFilterRequest,
  toDeleteFilterRequest,
  toFilterByResponse,
  toReadAllResponse,
  toWebinarTools,
  type AppVersion,
  type DomainFilter,
  type FilterList,
  type RawAppVersion,
  type RawDomainFilter,
  type RawWebinarTools,
  type WebinarTools,
} from 'App/Mappers/ConfigurationService/mappers';
import {
  toCustomSettings,
  toPresentCustomSettings,
  type CustomSettings,
  type RawCustomSettings,
} from 'App/Mappers/CustomSettings/mappers';

import { getHttpClient, type Host } from './HttpClient';

export const initializeCollection = async (host: Host): Promise<void> => {
  await getHttpClient(host).get('/filter');
};

export const createFilter = async (
  host: Host,
  { urlDomain, unwantedFilters }: { urlDomain: string; unwantedFilters: readonly string[] },
): Promise<void> => {
  await getHttpClient(host).post('/filter', toCreateFilterRequest(urlDomain, unwantedFilters));
};

export const deleteFilter = async (host: Host, { urlDomain }: { urlDomain: string }): Promise<void> => {
  await getHttpClient(host).delete('/filter', { data: toDeleteFilterRequest(urlDomain) });
};

export const getFilterByUrlDomain = async (host: Host, { urlDomain }: { urlDomain: string }): Promise<DomainFilter> => {
  const { data } = await getHttpClient(host).get<{ filter: RawDomainFilter }>('/filterBy', {
    params: { url_domain: urlDomain },
  });
  return toFilterByResponse(data.filter);
};

export const getAllFilters = async (host: Host): Promise<FilterList> => {
  const { data } = await getHttpClient(host).get<{ filters: RawDomainFilter[] }>('/filters');
  return toReadAllResponse(data);
};

interface SettingsDomains {
  aliasDomain: string;
  fallbackDomain: string;
}

const fetchCustomSettings = async (
  host: Host,
  { aliasDomain, fallbackDomain }: SettingsDomains,
): Promise<RawCustomSettings> => {
  const { data } = await getHttpClient(host).get<{ customSettings: RawCustomSettings }>('/customSettings', {
    params: { alias_domain: aliasDomain, fallback_domain: fallbackDomain },
  });
  return requireRecord(data.customSettings, 'customSettings');
};

export const getCustomSettingsByAliasDomain = async (host: Host, domains: SettingsDomains): Promise<CustomSettings> =>
  toCustomSettings(await fetchCustomSettings(host, domains));

/** The same without defaults: what the start-up lays over the platform's own settings. */
export const getPresentCustomSettingsByAliasDomain = async (
  host: Host,
  domains: SettingsDomains,
): Promise<Partial<CustomSettings>> => toPresentCustomSettings(await fetchCustomSettings(host, domains));

export const getCustomSettingsByOriginalDomain = async (
  host: Host,
  { originalDomain }: { originalDomain: string },
): Promise<CustomSettings[]> => {
  const { data } = await getHttpClient(host).get<{ customSettings: RawCustomSettings[] }>('/customSettings', {
    params: { original_domain: originalDomain },
  });
  return requireList(data.customSettings, 'customSettings').map(toCustomSettings);
};

export const getWebinarTools = async (
  host: Host,
  { webinarToolId }: { webinarToolId: string },
): Promise<WebinarTools> => {
  const { data } = await getHttpClient(host).get<{ webinar_tool: RawWebinarTools }>('/webinarTools', {
    params: { webinarToolId },
  });
  return toWebinarTools(data.webinar_tool);
};

export const checkAvailableVersion = async (
  host: Host,
  { platform, currentAppVersion }: { platform: 'android' | 'ios'; currentAppVersion: string },
): Promise<AppVersion> => {
  const { data } = await getHttpClient(host).get<RawAppVersion>('/applicationVersion', {
    params: { platform, current_app_version: currentAppVersion },
  });
  return toCheckAvailableAppVersion(data);
};
