import { type Flag, requireList, requireRecord, toFlag, toOptionalText, toText } from '../answerFields';

export interface DomainFilter {
  initData?: unknown;
  unwantedFilters?: readonly string[] | undefined;
  active?: boolean | undefined;
  createdAt?: string | undefined;
}

export interface RawDomainFilter {
  url_domain?: string;
  init_data?: unknown;
  unwanted_filters?: readonly string[];
  active?: Flag;
  create_at?: string;
}

export interface FilterList {
  filters: (DomainFilter & { urlDomain?: string | undefined })[];
}

/** Store links of a webinar tool's app. */
export interface WebinarTools {
  androidUrl: string;
  appleUrl: string;
}

export interface RawWebinarTools {
  android_url?: string | null;
  apple_url?: string | null;
}

export interface AppVersion {
  /** A newer version is in the store. */
  shouldUpdate?: boolean | undefined;
  /** The installed version may no longer be used. */
  mandatory?: boolean | undefined;
  storeLink?: string | undefined;
}

export interface RawAppVersion {
  should_update?: Flag;
  mandatory?: Flag;
  store_version?: string;
  store_link?: string;
  enable_check_app_version?: Flag;
}

const toFilter = (raw: RawDomainFilter): DomainFilter => ({
  initData: raw.init_data,
  unwantedFilters: raw.unwanted_filters,
  active: toFlag(raw.active),
  createdAt: toOptionalText(raw.create_at),
});

export const toFilterByResponse = (raw: RawDomainFilter): DomainFilter => toFilter(requireRecord(raw, 'filter'));

export const toReadAllResponse = (raw: { filters: readonly RawDomainFilter[] }): FilterList => ({
  filters: requireList(raw.filters, 'filters').map((entry) =>
    Object.assign(toFilter(entry), { urlDomain: entry.url_domain }),
  ),
});

export const toWebinarTools = (raw: RawWebinarTools): WebinarTools => {
  const tools = requireRecord(raw, 'webinar_tool');
  return { androidUrl: toText(tools.android_url), appleUrl: toText(tools.apple_url) };
};

export const toCheckAvailableAppVersion = (raw: RawAppVersion): AppVersion => ({
  shouldUpdate: toFlag(raw.should_update),
  mandatory: toFlag(raw.mandatory),
  storeLink: toOptionalText(raw.store_link),
});

export const toCreateFilterRequest = (urlDomain: string, unwantedFilters: readonly string[]) => ({
  url_domain: urlDomain,
  unwanted_filters: unwantedFilters,
});

export const toDeleteFilterRequest = (urlDomain: string) => ({ url_domain: urlDomain });
