import type { RawBrandColors } from 'App/Theme/BrandColors';

import type { RawCustomSettings } from '../CustomSettings/mappers';

/** The platform sends switches as booleans, numbers or texts. */
export type WireFlag = boolean | number | string | null;

export interface RawSignin {
  background_type?: string;
  logo?: string | null;
  background_image?: string | null;
  show_sso?: WireFlag;
  show_redirect_button?: WireFlag;
  redirect_link?: string | null;
}

export interface RawBrandingElements {
  colors: RawBrandColors;
  signin: RawSignin;
  home_page?: string;
}

export interface RawRegistrationSettings {
  registration_type?: string;
  options: {
    lastfirst_mandatory?: boolean;
    privacy_policy?: boolean;
    allow_quick_registration?: boolean;
    privacy_policy_link?: string;
    terms_and_conditions?: boolean;
  };
  registration_code_usage: { registration_code_type?: string | null; mandatory_code?: boolean };
  use_email_as_username?: boolean;
}

export interface RawSettings extends RawCustomSettings {
  request_mandatory_fields_completion?: WireFlag;
  allow_only_password_change?: boolean;
  allow_password_change?: string | null;
  timezone_allow_user_override?: boolean;
  hide_signin_form?: WireFlag;
  remember_me_is_enabled?: WireFlag;
  registration_settings: RawRegistrationSettings;
  enable_external_tincan?: WireFlag;
  currency_settings: { currency?: string; currency_symbol?: string };
}

export interface RawCatalogSettings {
  catalog_type?: string;
  catalog_external?: WireFlag;
  on_catalogue_empty?: WireFlag;
  catalog_use_categories_tree?: WireFlag;
  show_course_details_dedicated_page?: WireFlag;
  catalog_external_selected_catalogs?: readonly (string | number)[];
  /** A record with `attr` and `dir`, as JSON text. */
  catalog_sorting?: string | null;
}

export interface RawSsoProvider {
  id: string;
  icon?: string;
  color?: string;
  title?: string;
  title_translated?: string | null;
  redirect_url?: string;
  idp_login_url?: string;
  client_id?: string;
  response_type?: readonly string[] | string | null;
  scope?: readonly string[] | string | null;
  state?: string;
  logout_from_idp?: boolean | null;
  should_perform_mobile_auto_login?: WireFlag;
}

export interface RawLanguage {
  code: string;
  browsercode: string;
  description_translated: string;
}

export interface RawActivePlugins {
  [plugin: string]: unknown;
  EsignatureApp?: { settings: { enabled: boolean; auth_types: readonly { enabled: boolean; type: string }[] } };
  Duziz5813Adu?: { settings: { playlist_visibility?: boolean | null } };
}

export interface RawBootstrap {
  original_domain: string;
  default_platform_language?: string;
  platform_version?: string;
  multidomain_id?: number | string | null;
  branding_elements: RawBrandingElements;
  settings: RawSettings;
  catalog_settings: RawCatalogSettings;
  sso_providers: readonly RawSsoProvider[];
  in_maintenance_mode?: WireFlag;
  use_https?: boolean;
  active_languages: Readonly<Record<string, RawLanguage>>;
  active_plugins: RawActivePlugins;
  policy_id?: number | string | null;
  tc_id?: number | string | null;
  active_theme?: string | null;
  is_ip_access_allowed?: boolean | null;
  channel_question_mandatory?: boolean;
  pass_alfanumeric?: boolean | null;
  pass_min_char?: number | string | null;
  pass_not_username?: boolean | null;
  user_pwd_history_length?: number | string | null;
  pass_dictionary_check?: boolean | null;
  enabled_feature_toggles?: readonly string[] | null;
}

export interface RawAuth0Settings {
  client_id?: string;
  domain?: string;
  audience?: string;
  logout?: WireFlag;
  logout_url?: string;
}
