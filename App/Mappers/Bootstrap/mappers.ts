/*
 * Turns the platform's raw settings into the `Bootstrap` record that the app keeps. `toBootstrap`
 * walks the answer from the root and gives each branch to a small mapper; a needed part that is
 * missing throws with its path, while a missing flag, optional text or number falls back or stays
 * undefined. Feature toggles and Auth0 settings are mapped by exports of their own.
 * `withoutDemoPassword` works at the other end, on a finished `Bootstrap` about to be stored.
 */
import { getBrandColors } from 'App/Theme/BrandColors';
import type { BrandColors } from 'App/Theme/palette';

import {
  requireRecord,
  requireRecords,
  requireText,
  toAddress,
  toFlag,
  toList,
  toOptionalFlag,
  toOptionalId,
  toOptionalText,
  toText,
  toUnescapedText,
} from '../answerFields';
import { toCustomSettings } from '../CustomSettings/mappers';
import type {
  RawActivePlugins,
  RawAuth0Settings,
  RawBootstrap,
  RawBrandingElements,
  RawCatalogSettings,
  RawLanguage,
  RawRegistrationSettings,
  RawSettings,
  RawSignin,
  RawSsoProvider,
} from './answer';
import type {
  Auth0Settings,
  Bootstrap,
  BrandingElements,
  CatalogSettings,
  CatalogSort,
  ESignatureSettings,
  PasswordSettings,
  PlatformLanguage,
  PlatformSettings,
  RegistrationCodeType,
  RegistrationSettings,
  SigninBranding,
  SsoProviderSettings,
} from './records';

/**
 * Several toggles may lead to one feature, and any of them switches it on. `as const` keeps the
 * values literal, so a line with a new feature widens `FeatureToggle` by itself.
 */
const featureToggles = {
  'toggle/2020-05-13/mobile-pages': 'CUSTOM_PAGES_ENABLED',
  'release/7.8/mobile-pages': 'CUSTOM_PAGES_ENABLED',
  'toggle/global/enhanced-cdn-security': 'CDN_COOKIES_ENABLED',
  'release/weekly/vilt': 'VIRTUAL_ILT_ENABLED',
  'release/2021.5/wcag-my-profile': 'WCAG_MY_PROFILE',
  'release/2021.01/skills-phase-1-1': 'SKILLS_ENABLED',
  'release/2021.06/suggested-skills': 'SKILLS_SUGGESTIONS_ENABLED',
  'release/2021.09/share-vellum-video': 'VELLUM_ENABLED',
  'release/weekly/qa-mention': 'QA_MENTION_ENABLED',
  'release/2022.3/follow-channel': 'FOLLOWED_CHANNELS_ENABLED',
  'release/2021.12/new-coach-phase-1': 'NEW_COACH_PHASE_1',
} as const;

export type FeatureToggle = (typeof featureToggles)[keyof typeof featureToggles];

/** Holds an entry for each feature that the platform has switched on. */
export type FeatureToggles = Partial<Record<FeatureToggle, 'true'>>;

/**
 * `in` would accept inherited names such as `toString`, and the lookup would then put a function
 * where the name of a feature belongs.
 */
const isKnownToggle = (toggle: string): toggle is keyof typeof featureToggles => Object.hasOwn(featureToggles, toggle);

/**
 * Both `mobile-pages` toggles together still give one `CUSTOM_PAGES_ENABLED` entry, since equal
 * keys collapse. A feature that is off has no entry, never a `'false'`, so callers can test for
 * presence. No answer at all gives an empty record.
 */
export const toFeatureToggles = (raw?: Pick<RawBootstrap, 'enabled_feature_toggles'> | null): FeatureToggles =>
  Object.fromEntries(
    toList(raw?.enabled_feature_toggles)
      .filter(isKnownToggle)
      .map((toggle) => [featureToggles[toggle], 'true']),
  );

/**
 * `show_sso` is the one flag here that is on when absent; a null still goes through `toFlag` and
 * turns it off. An address such as `//cdn.example/logo.png` comes out with `https:` before it.
 */
const toSignin = (raw: RawSignin): SigninBranding => ({
  backgroundType: toOptionalText(raw.background_type),
  logo: { remote: toAddress(raw.logo) },
  backgroundImage: { remote: toAddress(raw.background_image) },
  show_sso: raw.show_sso === undefined || toFlag(raw.show_sso),
  show_redirect_button: toFlag(raw.show_redirect_button),
  redirect_link: toAddress(raw.redirect_link),
});

/** A colour that is no text takes the built-in one: nobody is kept out for it. */
const toBrandColors = (raw: RawBrandingElements['colors']): BrandColors =>
  getBrandColors(Object.fromEntries(Object.entries(raw).filter(([, color]) => typeof color === 'string')));

const toBrandingElements = (raw: RawBrandingElements): BrandingElements => ({
  colors: toBrandColors(requireRecord(raw.colors, 'branding_elements.colors')),
  signin: toSignin(requireRecord(raw.signin, 'branding_elements.signin')),
  homePage: toOptionalText(raw.home_page),
});

/**
 * `none` is not tested for, as whatever fails this check ends as `none` anyway.
 */
const isRegistrationCodeType = (type: unknown): type is RegistrationCodeType =>
  type === 'tree_man' || type === 'tree_drop' || type === 'tree_course';

const toRegistrationSettings = (raw: RawRegistrationSettings): RegistrationSettings => {
  const options = requireRecord(raw.options, 'registration_settings.options');
  const codeUsage = requireRecord(raw.registration_code_usage, 'registration_settings.registration_code_usage');
  return {
    type: toOptionalText(raw.registration_type),
    options: {
      fistnameLastnameMandatory: toFlag(options.lastfirst_mandatory),
      privacyPolicy: toFlag(options.privacy_policy),
      allowQuickRegistration: toFlag(options.allow_quick_registration),
      privacyPolicyLink: toOptionalText(options.privacy_policy_link),
      termsAndConditions: toFlag(options.terms_and_conditions),
    },
    codeUsage: {
      type: isRegistrationCodeType(codeUsage.registration_code_type) ? codeUsage.registration_code_type : 'none',
      mandatory: toFlag(codeUsage.mandatory_code),
    },
    useEmailAsUsername: toFlag(raw.use_email_as_username),
  };
};

/**
 * `parseInt` reads the leading digits and drops the rest: `'8 characters'` gives 8 and `'0'` gives
 * 0. Null and undefined become words without digits, so they end as NaN and then as undefined.
 */
const toLeadingInteger = (value: number | string | null | undefined): number | undefined => {
  const number = Number.parseInt(String(value), 10);
  return Number.isNaN(number) ? undefined : number;
};

/**
 * The rules lie at the root of the answer, not under `settings`, hence the whole `raw`. Zero means
 * no rule: a history length of `'0'` keeps `numberOfLastPasswords` at 0 but leaves
 * `shouldNotBeLastPassword` false, as an unreadable figure does too.
 */
const toPasswordSettings = (raw: RawBootstrap): PasswordSettings => {
  const minChars = toLeadingInteger(raw.pass_min_char);
  const numberOfLastPasswords = toLeadingInteger(raw.user_pwd_history_length);
  return {
    shouldHaveAlphaNums: toFlag(raw.pass_alfanumeric),
    shouldHaveMinChars: Boolean(minChars),
    minChars,
    shouldNotBeUsername: toFlag(raw.pass_not_username),
    shouldNotBeLastPassword: Boolean(numberOfLastPasswords),
    numberOfLastPasswords,
    shouldCheckDictionary: toFlag(raw.pass_dictionary_check),
  };
};

/**
 * A platform without the plugin is normal and gives undefined; a plugin that is there but lacks
 * its settings or its list of types throws.
 */
const toESignature = ({ EsignatureApp: plugin }: RawActivePlugins): ESignatureSettings | undefined => {
  if (!plugin) return undefined;
  const settings = requireRecord(plugin.settings, 'active_plugins.EsignatureApp.settings');
  const authTypes = requireRecords(settings.auth_types, 'active_plugins.EsignatureApp.settings.auth_types');
  return {
    enabled: toFlag(settings.enabled),
    authTypes: authTypes.map(({ enabled, type }) => ({ enabled: toFlag(enabled), type: toText(type) })),
  };
};

/**
 * `bootstrap` is needed beside `raw` because the signature plugin and the password rules lie
 * outside `settings`.
 */
const toSettings = (raw: RawSettings, bootstrap: RawBootstrap): PlatformSettings => {
  const currency = requireRecord(raw.currency_settings, 'settings.currency_settings');
  const eSignature = toESignature(bootstrap.active_plugins);
  // Spreading undefined adds nothing, so without the plugin the key `eSignature` is left out, as
  // its type does not list undefined. Password changes are barred by the text `never` alone; an
  // absent setting allows them.
  return {
    requestMandatoryFieldsCompletion: toFlag(raw.request_mandatory_fields_completion),
    allowOnlyPasswordChange: toFlag(raw.allow_only_password_change),
    allowPasswordChange: raw.allow_password_change !== 'never',
    timezoneAllowUserOverride: toFlag(raw.timezone_allow_user_override),
    hideSigninForm: toFlag(raw.hide_signin_form),
    rememberMeEnabled: toFlag(raw.remember_me_is_enabled),
    registrationSettings: toRegistrationSettings(
      requireRecord(raw.registration_settings, 'settings.registration_settings'),
    ),
    enableExternalTincan: toFlag(raw.enable_external_tincan),
    ...(eSignature && { eSignature }),
    customSettings: toCustomSettings(raw),
    currency: { label: toOptionalText(currency.currency), symbol: toOptionalText(currency.currency_symbol) },
    passwordSettings: toPasswordSettings(bootstrap),
  };
};

/**
 * Null and absence are parsed as the JSON text `null` and reach the default, as does text that
 * fails to parse. A record that parses is taken as it is: `{"attr":"code"}` gives the attribute
 * `code` and an undefined direction, not `asc`.
 */
const toCatalogSort = (json: string | null | undefined): CatalogSort => {
  try {
    const sort: { attr?: string; dir?: string } | null = JSON.parse(json ?? 'null');
    if (sort) return { attribute: sort.attr, direction: sort.dir };
  } catch {
    // An unreadable sort is no reason to refuse the platform.
  }
  return { attribute: 'item_name', direction: 'asc' };
};

const toCatalogSettings = (raw: RawCatalogSettings): CatalogSettings => ({
  catalogType: toOptionalText(raw.catalog_type),
  catalogExternal: toFlag(raw.catalog_external),
  internalGeneralCatalogEnabled: toFlag(raw.on_catalogue_empty),
  catalogUseCategoriesTree: toFlag(raw.catalog_use_categories_tree),
  showCourseDetailsDedicatedPage: toFlag(raw.show_course_details_dedicated_page),
  catalogExternalSelectedCatalogs: toList(raw.catalog_external_selected_catalogs),
  catalogSorting: toCatalogSort(raw.catalog_sorting),
});

/** Some providers are set up with a text in place of the list. */
const toWords = (words: readonly string[] | string | null | undefined): string | undefined =>
  Array.isArray(words) ? words.join(' ') : toOptionalText(words);

const providersToldOfDevice = new Set(['oktasso', 'SimpleSaml']);

/**
 * `&device=mobile` is appended as a further parameter, so the address must already carry a query:
 * `okta?a=1` becomes `okta?a=1&device=mobile`. `||` makes an empty translated title give way to
 * `title`, and an empty result to undefined.
 */
const toSsoProvider = (raw: RawSsoProvider): SsoProviderSettings => ({
  id: toText(raw.id),
  icon: toOptionalText(raw.icon),
  color: toOptionalText(raw.color),
  title: toUnescapedText(raw.title_translated || raw.title) || undefined,
  redirectUrl:
    providersToldOfDevice.has(raw.id) && raw.redirect_url
      ? `${raw.redirect_url}&device=mobile`
      : toOptionalText(raw.redirect_url),
  idpLoginUrl: toOptionalText(raw.idp_login_url),
  clientId: toOptionalText(raw.client_id),
  responseType: toWords(raw.response_type),
  scope: toWords(raw.scope),
  state: toOptionalText(raw.state),
  logoutFromIdp: toFlag(raw.logout_from_idp),
  shouldPerformAutoRedirect: toFlag(raw.should_perform_mobile_auto_login),
});

const toLanguage = (raw: RawLanguage): PlatformLanguage => ({
  code: toText(raw.code),
  browsercode: toText(raw.browsercode),
  descriptionTranslated: toUnescapedText(raw.description_translated),
});

/**
 * Playlists are visible unless the plugin is there and its flag says no; neither a missing plugin
 * nor a missing flag hides them.
 */
const toCoachAndShare = ({ Duziz5813Adu: plugin }: RawActivePlugins): Bootstrap['coachAndShare'] => ({
  playlistVisibility: plugin
    ? (toOptionalFlag(requireRecord(plugin.settings, 'active_plugins.Duziz5813Adu.settings').playlist_visibility) ??
      true)
    : true,
});

/**
 * Throws on the first needed part that is unsound, so callers get a whole record or none. Of the
 * plugins just the names are kept here; the settings of two of them are read by `toESignature` and
 * `toCoachAndShare`.
 */
export const toBootstrap = (raw: RawBootstrap): Bootstrap => {
  // Must come first: `toSettings` hands `raw.active_plugins` on to `toESignature`, which
  // destructures it unchecked, so undefined would fail there without naming the field.
  const plugins = requireRecord(raw.active_plugins, 'active_plugins');
  return {
    // The learner's tokens are kept under this name.
    originalDomain: requireText(raw.original_domain, 'original_domain'),
    defaultPlatformLanguage: toOptionalText(raw.default_platform_language),
    platformVersion: toOptionalText(raw.platform_version),
    multiDomainId: toOptionalId(raw.multidomain_id),
    brandingElements: toBrandingElements(requireRecord(raw.branding_elements, 'branding_elements')),
    settings: toSettings(requireRecord(raw.settings, 'settings'), raw),
    catalogSettings: toCatalogSettings(requireRecord(raw.catalog_settings, 'catalog_settings')),
    ssoProviders: requireRecords(raw.sso_providers, 'sso_providers').map(toSsoProvider),
    isMaintenanceModeEnabled: toFlag(raw.in_maintenance_mode),
    useHttps: toOptionalFlag(raw.use_https),
    activeLanguages: toList(requireRecord(raw.active_languages, 'active_languages')).map(toLanguage),
    activePlugins: Object.keys(plugins),
    policyId: raw.policy_id,
    // Absent means that the platform has no terms; the text "undefined" would ask for them.
    termsAndConditionsId: raw.tc_id === undefined || raw.tc_id === null ? undefined : toText(raw.tc_id),
    activeTheme: toText(raw.active_theme),
    coachAndShare: toCoachAndShare(plugins),
    isIpAccessAllowed: toOptionalFlag(raw.is_ip_access_allowed) ?? true,
    channelQuestionMandatory: toOptionalFlag(raw.channel_question_mandatory),
  };
};

/**
 * Nothing is demanded here: a platform may leave out any of these fields and still get a record.
 */
export const toAuth0Settings = (raw: RawAuth0Settings): Auth0Settings => ({
  clientId: toOptionalText(raw.client_id),
  auth0Domain: toOptionalText(raw.domain),
  audience: toOptionalText(raw.audience),
  logoutEnable: toFlag(raw.logout),
  logoutUrl: toOptionalText(raw.logout_url),
});

/** The form in which settings may be stored: the demo account's password stays in memory. */
export const withoutDemoPassword = (bootstrap: Bootstrap): Bootstrap => {
  // Without custom settings there is no password to blank, so the same object is returned, not a
  // copy.
  const customSettings = bootstrap.settings?.customSettings;
  if (!customSettings) return bootstrap;
  // Each level on the path to the password is copied, so the argument itself is not changed and
  // can stay in use.
  return { ...bootstrap, settings: { ...bootstrap.settings, customSettings: { ...customSettings, demoPassword: '' } } };
};
