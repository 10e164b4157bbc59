import { type Figure, type Flag, toOptionalFlag, toOptionalNumber, toOptionalText } from '../answerFields';

export type HeaderBackground = 'auto' | 'light' | 'dark';

/** Switches and lists that the platform's maker sets per domain, laid over the platform's own settings. */
export interface CustomSettings {
  domain: string;
  offlineEnabled: boolean;
  viltEnabled: boolean;
  gamificationContestsEnabled: boolean;
  flagSecure: boolean;
  originalDomain: string;
  catalogFilters: string[];
  channelFilters: string[];
  informalFilters: string[];
  mclpFilters: string[];
  maxFilterOption: number;
  informalQuestionsAndCommentsEnabled: boolean;
  informalShareEnabled: boolean;
  biometricLoginEnabled: boolean;
  skillEnabled: boolean;
  ecommerceEnabled: boolean;
  shortLivedTokenEnabled: boolean;
  backgroundHeaderColor: HeaderBackground;
  openSourceLicensesEnabled: boolean;
  backgroundAudioEnabled: boolean;
  loNavigationAndCompletionEnabled: boolean;
  demoModeEnabled: boolean;
  demoUser: string;
  /** A credential: kept in memory only, never logged or stored. */
  demoPassword: string;
}

const wireNames = {
  domain: 'domain',
  offlineEnabled: 'offline_enabled',
  viltEnabled: 'vilt_enabled',
  gamificationContestsEnabled: 'gamification_contests_enabled',
  flagSecure: 'flag_secure',
  originalDomain: 'original_domain',
  catalogFilters: 'catalog_filters',
  channelFilters: 'channel_filters',
  informalFilters: 'informal_filters',
  mclpFilters: 'mclp_filters',
  maxFilterOption: 'max_filter_option',
  informalQuestionsAndCommentsEnabled: 'informal_qa_comments_enabled',
  informalShareEnabled: 'informal_share_enabled',
  biometricLoginEnabled: 'biometric_login_enabled',
  skillEnabled: 'skill_enabled',
  ecommerceEnabled: 'ecommerce_enabled',
  shortLivedTokenEnabled: 'short_lived_token_enabled',
  backgroundHeaderColor: 'background_header_color',
  openSourceLicensesEnabled: 'open_source_libraries_enabled',
  backgroundAudioEnabled: 'background_audio_enabled',
  loNavigationAndCompletionEnabled: 'lo_navigation_and_completion_enabled',
  demoModeEnabled: 'demo_mode_enabled',
  demoUser: 'demo_user',
  demoPassword: 'demo_password',
} as const satisfies Record<keyof CustomSettings, string>;

type Field = keyof CustomSettings;

type Wire<Value> = Value extends boolean ? Flag : Value extends number ? Figure : Value | null;

export type RawCustomSettings = { [Name in Field as (typeof wireNames)[Name]]?: Wire<CustomSettings[Name]> };

const getDefaults = (): CustomSettings => ({
  domain: 'default_value',
  offlineEnabled: true,
  viltEnabled: true,
  gamificationContestsEnabled: false,
  flagSecure: false,
  originalDomain: 'default_value',
  catalogFilters: ['filter_all'],
  channelFilters: ['filter_all'],
  informalFilters: ['filter_all'],
  mclpFilters: ['filter_all'],
  maxFilterOption: 5,
  informalQuestionsAndCommentsEnabled: true,
  informalShareEnabled: true,
  biometricLoginEnabled: false,
  skillEnabled: true,
  ecommerceEnabled: true,
  shortLivedTokenEnabled: true,
  backgroundHeaderColor: 'auto',
  openSourceLicensesEnabled: true,
  backgroundAudioEnabled: false,
  loNavigationAndCompletionEnabled: true,
  demoModeEnabled: false,
  demoUser: '',
  demoPassword: '',
});

const readLike = (sample: unknown, value: unknown): unknown => {
  if (Array.isArray(sample) !== Array.isArray(value)) return undefined;
  if (Array.isArray(value)) return value;
  if (typeof sample === 'boolean') return toOptionalFlag(value);
  return typeof sample === 'number' ? toOptionalNumber(value) : toOptionalText(value);
};

/**
 * Only the fields that the answer really holds, so that laying them over other settings lifts no restriction.
 * A text in the place of a list, or a list in the place of anything else, counts as absent.
 */
export const toPresentCustomSettings = (raw: RawCustomSettings): Partial<CustomSettings> => {
  const samples: Record<string, unknown> = { ...getDefaults() };
  const present = Object.entries(wireNames)
    .map(([field, wireName]) => [field, readLike(samples[field], raw[wireName])] as const)
    .filter(([, value]) => value !== undefined);
  return Object.fromEntries(present);
};

export const toCustomSettings = (raw: RawCustomSettings): CustomSettings => ({
  ...getDefaults(),
  ...toPresentCustomSettings(raw),
});
