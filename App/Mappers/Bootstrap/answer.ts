/*
 * Describes the platform's settings as they arrive, before `mappers.ts` turns them into the
 * records of the app. `RawBootstrap` is the root and the other types are its branches, save
 * `RawAuth0Settings`, which has a mapper of its own. A nested record or list without a question
 * mark is demanded by the mapping, which throws when it is missing; optional fields get a fallback
 * or stay undefined.
 */
import type { RawBrandColors } from 'App/Theme/BrandColors';

import type { Figure, Flag, Id } from '../answerFields';
import type { RawCustomSettings } from '../CustomSettings/mappers';

export interface RawSignin {
  background_type?: string;
  logo?: string | null;
  background_image?: string | null;
  /**
   * Absent counts as on, null as off.
   */
  show_sso?: Flag;
  show_redirect_button?: Flag;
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
    lastfirst_mandatory?: Flag;
    privacy_policy?: Flag;
    allow_quick_registration?: Flag;
    privacy_policy_link?: string;
    terms_and_conditions?: Flag;
  };
  registration_code_usage: { registration_code_type?: string | null; mandatory_code?: Flag };
  use_email_as_username?: Flag;
}

export interface RawSettings extends RawCustomSettings {
  request_mandatory_fields_completion?: Flag;
  allow_only_password_change?: Flag;
  /**
   * Only the text `never` forbids the change; null, absence and other texts allow it.
   */
  allow_password_change?: string | null;
  timezone_allow_user_override?: Flag;
  hide_signin_form?: Flag;
  remember_me_is_enabled?: Flag;
  registration_settings: RawRegistrationSettings;
  enable_external_tincan?: Flag;
  currency_settings: { currency?: string; currency_symbol?: string };
}

export interface RawCatalogSettings {
  catalog_type?: string;
  catalog_external?: Flag;
  on_catalogue_empty?: Flag;
  catalog_use_categories_tree?: Flag;
  show_course_details_dedicated_page?: Flag;
  catalog_external_selected_catalogs?: readonly Id[];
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
  /**
   * A list is joined with spaces, so `['code', 'id_token']` ends as `code id_token`; a text is
   * used in its place.
   */
  response_type?: readonly string[] | string | null;
  scope?: readonly string[] | string | null;
  state?: string;
  logout_from_idp?: Flag;
  should_perform_mobile_auto_login?: Flag;
}

export interface RawLanguage {
  code: string;
  browsercode: string;
  description_translated: string;
}

/**
 * The keys of this record become the list of active plugins; the mapping reads settings only from
 * the two entries typed here.
 */
export interface RawActivePlugins {
  [plugin: string]: unknown;
  EsignatureApp?: { settings: { enabled: Flag; auth_types: readonly { enabled: Flag; type: string }[] } };
  Duziz5813Adu?: { settings: { playlist_visibility?: Flag } };
}

export interface RawBootstrap {
  original_domain: string;
  default_platform_language?: string;
  platform_version?: string;
  multidomain_id?: Id | null;
  branding_elements: RawBrandingElements;
  settings: RawSettings;
  catalog_settings: RawCatalogSettings;
  sso_providers: readonly RawSsoProvider[];
  in_maintenance_mode?: Flag;
  use_https?: Flag;
  /**
   * Only the values are mapped; the keys are dropped.
   */
  active_languages: Readonly<Record<string, RawLanguage>>;
  active_plugins: RawActivePlugins;
  policy_id?: Id | null;
  tc_id?: Id | null;
  active_theme?: string | null;
  is_ip_access_allowed?: Flag;
  channel_question_mandatory?: Flag;
  pass_alfanumeric?: Flag;
  /**
   * May be a text with words after the number: `8 characters` counts as 8.
   */
  pass_min_char?: Figure;
  pass_not_username?: Flag;
  user_pwd_history_length?: Figure;
  pass_dictionary_check?: Flag;
  enabled_feature_toggles?: readonly string[] | null;
}

export interface RawAuth0Settings {
  client_id?: string;
  domain?: string;
  audience?: string;
  logout?: Flag;
  logout_url?: string;
}
