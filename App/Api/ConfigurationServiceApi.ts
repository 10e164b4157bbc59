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

import { getHttpClient } from './HttpClient';

export const initializeCollection = async (baseUrl: string): Promise<void> => {
  await getHttpClient({ baseUrl }).get('/filter');
};

export const createFilter = async (
  baseUrl: string,
  urlDomain: string,
  unwantedFilters: readonly string[],
): Promise<void> => {
  await getHttpClient({ baseUrl }).post('/filter', toCreateFilterRequest(urlDomain, unwantedFilters));
};

export const deleteFilter = async (baseUrl: string, urlDomain: string): Promise<void> => {
  await getHttpClient({ baseUrl }).delete('/filter', { data: toDeleteFilterRequest(urlDomain) });
};

export const getFilterByUrlDomain = async (baseUrl: string, urlDomain: string): Promise<DomainFilter> => {
  const { data } = await getHttpClient({ baseUrl }).get<{ filter: RawDomainFilter }>('/filterBy', {
    params: { url_domain: urlDomain },
  });
  return toFilterByResponse(data.filter);
};

export const getAllFilters = async (baseUrl: string): Promise<FilterList> => {
  const { data } = await getHttpClient({ baseUrl }).get<{ filters: RawDomainFilter[] }>('/filters');
  return toReadAllResponse(data);
};

const fetchCustomSettings = async (
  baseUrl: string,
  aliasDomain: string,
  fallbackDomain: string,
): Promise<RawCustomSettings> => {
  const { data } = await getHttpClient({ baseUrl }).get<{ customSettings: RawCustomSettings }>('/customSettings', {
    params: { alias_domain: aliasDomain, fallback_domain: fallbackDomain },
  });
  return requireRecord(data.customSettings, 'customSettings');
};

export const getCustomSettingsByAliasDomain = async (
  baseUrl: string,
  aliasDomain: string,
  fallbackDomain: string,
): Promise<CustomSettings> => toCustomSettings(await fetchCustomSettings(baseUrl, aliasDomain, fallbackDomain));

/** The same without defaults: what the start-up lays over the platform's own settings. */
export const getPresentCustomSettingsByAliasDomain = async (
  baseUrl: string,
  aliasDomain: string,
  fallbackDomain: string,
): Promise<Partial<CustomSettings>> =>
  toPresentCustomSettings(await fetchCustomSettings(baseUrl, aliasDomain, fallbackDomain));

export const getCustomSettingsByOriginalDomain = async (
  baseUrl: string,
  originalDomain: string,
): Promise<CustomSettings[]> => {
  const { data } = await getHttpClient({ baseUrl }).get<{ customSettings: RawCustomSettings[] }>('/customSettings', {
    params: { original_domain: originalDomain },
  });
  return requireList(data.customSettings, 'customSettings').map(toCustomSettings);
};

export const getWebinarTools = async (baseUrl: string, webinarToolId: string): Promise<WebinarTools> => {
  const { data } = await getHttpClient({ baseUrl }).get<{ webinar_tool: RawWebinarTools }>('/webinarTools', {
    params: { webinarToolId },
  });
  return toWebinarTools(data.webinar_tool);
};

export const checkAvailableVersion = async (
  baseUrl: string,
  platform: 'android' | 'ios',
  currentAppVersion: string,
): Promise<AppVersion> => {
  const { data } = await getHttpClient({ baseUrl }).get<RawAppVersion>('/applicationVersion', {
    params: { platform, current_app_version: currentAppVersion },
  });
  return toCheckAvailableAppVersion(data);
};
