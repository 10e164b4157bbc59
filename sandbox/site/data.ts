import type { RawBootstrap } from 'App/Mappers/Bootstrap/answer';
import type { ServerTranslations } from 'App/Mappers/Translations/mappers';

import { Refusal } from '../answers';
import { defineData, type Platform, type ReadData } from '../data';
import { createSsoProviders } from '../identity/data';

export interface Space {
  id: number;
  name: string;
  /** Reached at the platform's address, a slash and this. */
  path: string;
}

const createBootstrap = ({ address, host, kind }: Platform): RawBootstrap => ({
  original_domain: host,
  default_platform_language: 'en',
  platform_version: '2022.3',
  branding_elements: {
    colors: {
      background_nav: '#FFFFFF',
      icons_nav: '#1F5C4D',
      title_nav: '#17231F',
      background_button: '#1F6F5C',
      text_button: '#FFFFFF',
      accent: '#1F6F5C',
      unselected: '#6B7A75',
      main_text: '#17231F',
      secondary_text: '#55645F',
      border_lines: '#DDE4E1',
      background: '#F6F8F7',
    },
    signin: {
      background_type: 'image',
      logo: `${address}/pictures/logo.svg`,
      background_image: `${address}/pictures/sign-in.svg`,
      // One or the other: the company's own button takes the place of the providers.
      show_sso: kind !== 'spaces',
      show_redirect_button: true,
      redirect_link: `${address}/identity/portal`,
    },
    home_page: 'my_courses',
  },
  settings: {
    request_mandatory_fields_completion: true,
    allow_only_password_change: false,
    allow_password_change: 'always',
    timezone_allow_user_override: true,
    hide_signin_form: false,
    remember_me_is_enabled: true,
    registration_settings: {
      registration_type: 'self',
      options: {
        lastfirst_mandatory: true,
        privacy_policy: true,
        allow_quick_registration: kind === 'classic',
        privacy_policy_link: '',
        terms_and_conditions: true,
      },
      registration_code_usage: {
        registration_code_type: kind === 'spaces' ? 'tree_man' : 'tree_drop',
        mandatory_code: true,
      },
      use_email_as_username: false,
    },
    enable_external_tincan: false,
    currency_settings: { currency: 'EUR', currency_symbol: '&euro;' },
    gamification_contests_enabled: true,
    biometric_login_enabled: true,
  },
  catalog_settings: {
    catalog_type: 'catalog',
    catalog_external: false,
    on_catalogue_empty: true,
    catalog_use_categories_tree: true,
    show_course_details_dedicated_page: true,
    catalog_external_selected_catalogs: [],
    catalog_sorting: JSON.stringify({ attr: 'item_name', dir: 'asc' }),
  },
  sso_providers: createSsoProviders({ address }),
  in_maintenance_mode: kind === 'maintenance',
  use_https: true,
  active_languages: {
    en: { code: 'english', browsercode: 'en', description_translated: 'English' },
    de: { code: 'german', browsercode: 'de', description_translated: 'German' },
    it: { code: 'italian', browsercode: 'it', description_translated: 'Italian' },
  },
  active_plugins: {
    EcommerceApp: { settings: {} },
    EsignatureApp: {
      settings: {
        enabled: true,
        auth_types: [
          { enabled: true, type: 'authenticatorapp' },
          { enabled: true, type: 'email' },
        ],
      },
    },
    Duziz5813Adu: { settings: { playlist_visibility: true } },
    GamificationApp: { settings: {} },
  },
  policy_id: 3,
  tc_id: 7,
  active_theme: 'hydra',
  is_ip_access_allowed: kind !== 'blocked',
  channel_question_mandatory: true,
  pass_alfanumeric: true,
  pass_min_char: '8',
  pass_not_username: true,
  user_pwd_history_length: 3,
  pass_dictionary_check: false,
  enabled_feature_toggles: [
    'toggle/2020-05-13/mobile-pages',
    'toggle/global/enhanced-cdn-security',
    ...(kind === 'classic' ? [] : ['release/weekly/vilt']),
    'release/2021.5/wcag-my-profile',
    'release/2021.01/skills-phase-1-1',
    'release/2021.06/suggested-skills',
    'release/2021.09/share-vellum-video',
    'release/weekly/qa-mention',
    'release/2022.3/follow-channel',
    'release/2021.12/new-coach-phase-1',
  ],
});

/** Texts of the platform's own, by language and category. */
const texts: Record<string, ServerTranslations> = {
  en: {
    mobile: { 'Welcome back': 'Good to see you, {user}' },
    header: { Search: 'Search' },
    footer: { Imprint: 'Imprint' },
  },
};

const spaces: Space[] = [
  { id: 1, name: 'Tidewell Academy', path: 'academy' },
  { id: 2, name: 'Tidewell Partners', path: 'partners' },
  { id: 3, name: 'Tidewell Board', path: 'board' },
];

export const siteData = defineData((platform) => ({
  bootstrap: createBootstrap(platform),
  auth0: {
    client_id: 'tidewell',
    domain: `${platform.host}/identity/auth0`,
    audience: '',
    logout: false,
    logout_url: '',
  },
  texts: structuredClone(texts),
  spaces: platform.kind === 'spaces' ? structuredClone(spaces) : [],
}));

/** A platform under maintenance, or closed to the caller's address, still tells so in its bootstrap. */
export const checkAccess = (data: ReadData): void => {
  const { bootstrap } = data(siteData);
  if (bootstrap.in_maintenance_mode) throw new Refusal(503, 'The platform is under maintenance', 9001);
  if (bootstrap.is_ip_access_allowed === false) throw new Refusal(403, 'Your address is not allowed');
};
