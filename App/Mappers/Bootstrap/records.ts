/*
 * Gives the shape of the platform's settings once mapped: `Bootstrap` is the root, filled by
 * `toBootstrap`, and the other interfaces are its branches. Fields typed with both `?` and
 * `undefined` may be set to undefined outright, which the mappers do for much that the platform
 * leaves out. `eSignature`, `locale` and `auth0Settings` do not list undefined and are left off
 * instead.
 */
import type { BrandColors } from 'App/Theme/palette';

import type { CustomSettings } from '../CustomSettings/mappers';

/** The platform's settings. Stored on the device as they are, so a renamed field needs a migration. */
export interface Bootstrap {
  originalDomain: string;
  defaultPlatformLanguage?: string | undefined;
  platformVersion?: string | undefined;
  multiDomainId?: string | undefined;
  brandingElements: BrandingElements;
  settings: PlatformSettings;
  catalogSettings: CatalogSettings;
  ssoProviders: SsoProviderSettings[];
  isMaintenanceModeEnabled: boolean;
  /**
   * Undefined when the platform says nothing, which is not the same as false.
   */
  useHttps?: boolean | undefined;
  activeLanguages: PlatformLanguage[];
  /**
   * The names alone, without the plugins' settings.
   */
  activePlugins: string[];
  /**
   * Passed on as it came, so it may be a number or null, while `multiDomainId` and
   * `termsAndConditionsId` are turned into text.
   */
  policyId?: number | string | null | undefined;
  termsAndConditionsId?: string | undefined;
  activeTheme: string;
  coachAndShare: { playlistVisibility: boolean };
  /**
   * True when the platform does not say.
   */
  isIpAccessAllowed: boolean;
  channelQuestionMandatory?: boolean | undefined;
}

export interface BrandingElements {
  colors: BrandColors;
  signin: SigninBranding;
  homePage?: string | undefined;
}

export interface SigninBranding {
  backgroundType?: string | undefined;
  /** `locale` is the path of a copy on the device. */
  logo: { remote?: string | undefined; locale?: string };
  backgroundImage: { remote?: string | undefined };
  show_sso: boolean;
  show_redirect_button: boolean;
  redirect_link?: string | undefined;
}

export interface PlatformSettings {
  requestMandatoryFieldsCompletion: boolean;
  allowOnlyPasswordChange?: boolean | undefined;
  allowPasswordChange: boolean;
  timezoneAllowUserOverride?: boolean | undefined;
  hideSigninForm: boolean;
  rememberMeEnabled: boolean;
  registrationSettings: RegistrationSettings;
  enableExternalTincan: boolean;
  /**
   * Absent without the plugin; where the plugin is there but switched off, `enabled` is false.
   */
  eSignature?: ESignatureSettings;
  customSettings: CustomSettings;
  currency: { label?: string | undefined; symbol?: string | undefined };
  passwordSettings: PasswordSettings;
}

export interface ESignatureSettings {
  enabled: boolean;
  authTypes: { enabled: boolean; type: string }[];
}

/**
 * `none` also stands for a type that the mapping does not know.
 */
export type RegistrationCodeType = 'tree_man' | 'tree_drop' | 'tree_course' | 'none';

export interface RegistrationSettings {
  type?: string | undefined;
  options: {
    fistnameLastnameMandatory?: boolean | undefined;
    privacyPolicy?: boolean | undefined;
    allowQuickRegistration?: boolean | undefined;
    privacyPolicyLink?: string | undefined;
    termsAndConditions?: boolean | undefined;
  };
  codeUsage: { type: RegistrationCodeType; mandatory?: boolean | undefined };
  useEmailAsUsername?: boolean | undefined;
}

export interface PasswordSettings {
  shouldHaveAlphaNums: boolean;
  shouldHaveMinChars: boolean;
  /**
   * Zero goes with `shouldHaveMinChars` false just as undefined does, so read that flag before
   * this figure.
   */
  minChars?: number | undefined;
  shouldNotBeUsername: boolean;
  shouldNotBeLastPassword: boolean;
  numberOfLastPasswords?: number | undefined;
  shouldCheckDictionary: boolean;
}

/**
 * A sort that the platform sent may lack either part; the default of `item_name` and `asc` steps
 * in only when no sort could be read.
 */
export interface CatalogSort {
  attribute?: string | undefined;
  direction?: string | undefined;
}

export interface CatalogSettings {
  catalogType?: string | undefined;
  catalogExternal: boolean;
  internalGeneralCatalogEnabled: boolean;
  catalogUseCategoriesTree: boolean;
  showCourseDetailsDedicatedPage: boolean;
  /**
   * The ids are not turned into text, so a strict comparison with a text misses those that came as
   * numbers.
   */
  catalogExternalSelectedCatalogs?: readonly (string | number)[] | undefined;
  catalogSorting: CatalogSort;
}

export interface Auth0Settings {
  clientId?: string | undefined;
  auth0Domain?: string | undefined;
  audience?: string | undefined;
  logoutEnable: boolean;
  logoutUrl?: string | undefined;
}

export interface SsoProviderSettings {
  id: string;
  icon?: string | undefined;
  color?: string | undefined;
  title?: string | undefined;
  redirectUrl?: string | undefined;
  idpLoginUrl?: string | undefined;
  clientId?: string | undefined;
  /**
   * Words separated by spaces when the platform sent a list.
   */
  responseType?: string | undefined;
  scope?: string | undefined;
  state?: string | undefined;
  logoutFromIdp: boolean;
  shouldPerformAutoRedirect: boolean;
  /** Added by the start-up to the provider "Auth0". */
  auth0Settings?: Auth0Settings;
}

export interface PlatformLanguage {
  code: string;
  browsercode: string;
  descriptionTranslated: string;
}
