import { createSelector } from '@reduxjs/toolkit';

import type { SsoProviderSettings } from 'App/Mappers/Bootstrap/records';
import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import {
  SSO_PROVIDER_GOOGLE_APPS,
  SSO_PROVIDER_GOOGLE_SSO,
  SSO_PROVIDER_OKTA,
  SSO_PROVIDER_SAML,
  SUPPORTED_SSO,
} from 'App/Utils/Constants/accounts';
import { DEFAULT_CURRENCY, E_COMMERCE_PLUGIN, VARNEX_CONTENT_PREMIUM } from 'App/Utils/Constants/catalogs';
import { bindToHost } from 'App/Utils/Urls/PlatformAddress';

import { ChinaReducerSelectors } from '../China/selectors';
import { none } from '../core/none';
import { DownloadReducerSelectors } from '../Download/selectors';
import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.appConfigReducer;
const getBootstrap = (state: RootState) => getSlice(state).bootstrap;
const getSignin = (state: RootState) => getBootstrap(state)?.brandingElements?.signin;
const getSettings = (state: RootState) => getBootstrap(state)?.settings;
const getCustomSettings = (state: RootState) => getSettings(state)?.customSettings;
const getCatalogSettings = (state: RootState) => getBootstrap(state)?.catalogSettings;
const getRegistrationSettings = (state: RootState) => getSettings(state)?.registrationSettings;

const getAliasDomain = (state: RootState) => getSlice(state).aliasDomain;
/** What the platform calls itself: for showing and reporting, never for keeping anything. */
const getClaimedDomain = (state: RootState) => getSlice(state).originalDomain;
/** The name under which the device keeps all that belongs to the platform. */
const getOriginalDomain = createSelector(
  [getClaimedDomain, getAliasDomain],
  (claimed, alias = '') => claimed && bindToHost(claimed, alias),
);
const isMaintenanceModeEnabled = (state: RootState) => getSlice(state).maintenanceModeEnabled ?? false;
const isIpAccessAllowed = (state: RootState) => getBootstrap(state)?.isIpAccessAllowed ?? true;
const getActivePlugins = (state: RootState): readonly string[] => getBootstrap(state)?.activePlugins ?? none;
const isOfflineMode = (state: RootState) => getSlice(state).offlineMode ?? false;
const isOfflineEnabled = (state: RootState) => getCustomSettings(state)?.offlineEnabled ?? true;
const mayGoOffline = (state: RootState) => isOfflineEnabled(state) && !isOfflineMode(state);
const isSSOLoginEnabled = (state: RootState) => getSignin(state)?.show_sso ?? false;

const getSsoProviders = (state: RootState): readonly SsoProviderSettings[] => getBootstrap(state)?.ssoProviders ?? none;
const getAvailableSsoProviders = createSelector(
  [getSsoProviders, ChinaReducerSelectors.isUserInChina],
  (providers, isUserInChina): readonly SsoProviderSettings[] => {
    const isGoogleOffered = !isUserInChina && !RemoteConfig.get('DISABLE_GOOGLE');
    return providers.filter(
      ({ id }) =>
        SUPPORTED_SSO.includes(id) &&
        (isGoogleOffered || (id !== SSO_PROVIDER_GOOGLE_SSO && id !== SSO_PROVIDER_GOOGLE_APPS)),
    );
  },
);
const getSsoProvidersWithAutoRedirectEnabled = createSelector([getAvailableSsoProviders], (providers) =>
  providers.filter(({ shouldPerformAutoRedirect }) => shouldPerformAutoRedirect),
);
const isFirstChoice = ({ id }: SsoProviderSettings) => id === SSO_PROVIDER_OKTA || id === SSO_PROVIDER_SAML;
const getSsoProvidersWithAutoRedirectEnabledSorted = createSelector(
  [getSsoProvidersWithAutoRedirectEnabled],
  (providers) => {
    return [...providers.filter(isFirstChoice), ...providers.filter((provider) => !isFirstChoice(provider))];
  },
);

/** The application's settings with the values that hold where a platform says nothing. */
export const AppConfigReducerSelectors = {
  getSlice,
  getSendingRequest: (state: RootState) => getSlice(state).sendingRequest,
  getFeatureToggles: (state: RootState) => getSlice(state).featureToggles,
  getClaimedDomain,
  getOriginalDomain,
  getAliasDomain,
  getDomains: createSelector([getOriginalDomain, getAliasDomain], (originalDomain, aliasDomain) => ({
    originalDomain,
    aliasDomain,
  })),
  isOfflineMode,
  mayGoOffline,
  /** Offline mode leaves all that is open, so in the middle of something it is offered only with something on the device. */
  canLearnOffline: (state: RootState) => mayGoOffline(state) && DownloadReducerSelectors.hasDownloads(state),
  isMaintenanceModeEnabled,
  hasNetworkNotice: (state: RootState) => getSlice(state).haveNetworkIssue && !getSlice(state).isStarting,
  isConnectionAvailable: (state: RootState) => getSlice(state).connectionAvailable ?? false,
  getRootScreen: (state: RootState) => getSlice(state).rootScreen,
  getSelectedPage: (state: RootState) => getSlice(state).selectedPage,
  hasRememberMeEnabled: (state: RootState) => getSlice(state).rememberMe,
  getAccountDeletionRequests: (state: RootState): readonly string[] =>
    getSlice(state).accountDeletionRequestDate ?? none,
  isManualBootstrapExecuted: (state: RootState) => getSlice(state).isManualBootstrapExecuted,
  isInitialLottieVisible: (state: RootState) => getSlice(state).isInitialLottieVisible,
  isAppIntroShown: (state: RootState) => getSlice(state).appIntroShown,
  getOemCompany: (state: RootState) => getSlice(state).oemCompany ?? '',
  getOemAuthUrl: (state: RootState) => getSlice(state).oemAuthUrl ?? '',
  getOemEnvironment: (state: RootState) => getSlice(state).oemEnvironment,
  getDeepLinkData: (state: RootState) => getSlice(state).deepLinkData,

  // Platform
  getBootstrap,
  isIpAccessAllowed,
  isAppAccessDenied: (state: RootState) => isMaintenanceModeEnabled(state) || !isIpAccessAllowed(state),
  getDefaultPlatformLanguage: (state: RootState) => getBootstrap(state)?.defaultPlatformLanguage ?? 'en',
  getActiveLanguages: (state: RootState) => getBootstrap(state)?.activeLanguages ?? none,
  getActivePlugins,
  isEcommerceActive: (state: RootState) => getActivePlugins(state).includes(E_COMMERCE_PLUGIN),
  isVarnexContentPremiumActive: (state: RootState) => getActivePlugins(state).includes(VARNEX_CONTENT_PREMIUM),
  isChannelQuestionMandatory: (state: RootState) => getBootstrap(state)?.channelQuestionMandatory ?? true,
  getActiveTheme: (state: RootState) => getBootstrap(state)?.activeTheme,
  getSsoProviders,
  getAvailableSsoProviders,
  getSsoProvidersWithAutoRedirectEnabledSorted,
  getCurrency: (state: RootState) => getSettings(state)?.currency ?? DEFAULT_CURRENCY,
  isPlaylistVisibilityPublic: (state: RootState) => getBootstrap(state)?.coachAndShare?.playlistVisibility ?? true,
  getPolicyId: (state: RootState) => String(getBootstrap(state)?.policyId ?? ''),
  getTermsAndConditionId: (state: RootState) => String(getBootstrap(state)?.termsAndConditionsId ?? ''),
  areCatalogCategoriesEnabled: (state: RootState) => getCatalogSettings(state)?.catalogUseCategoriesTree ?? false,
  getGenericCatalogDefaultSort: (state: RootState) => getCatalogSettings(state)?.catalogSorting,
  isInternalGeneralCatalogEnabled: (state: RootState) => getCatalogSettings(state)?.internalGeneralCatalogEnabled,

  // Look of the sign-in
  getBackgroundType: (state: RootState) => getSignin(state)?.backgroundType,
  getBackgroundImageURL: (state: RootState) => getSignin(state)?.backgroundImage,
  getLogoUri: (state: RootState) => getSignin(state)?.logo?.locale || getSignin(state)?.logo?.remote,
  isSSOLoginEnabled,
  isExternalLoginOnlyEnabled: (state: RootState) => !isSSOLoginEnabled(state),
  isRedirectButtonEnabled: (state: RootState) => getSignin(state)?.show_redirect_button ?? false,
  getRedirectButtonURL: (state: RootState) => getSignin(state)?.redirect_link,

  // Sign-in, password and registration
  isSignInFormEnabled: (state: RootState) => !getSettings(state)?.hideSigninForm,
  getAllowPasswordChangeSetting: (state: RootState) => {
    const { allowPasswordChange, hideSigninForm } = getSettings(state) ?? {};
    return (
      allowPasswordChange === undefined || allowPasswordChange === null || (allowPasswordChange && !hideSigninForm)
    );
  },
  getAllowOnlyPasswordChangeSetting: (state: RootState) => getSettings(state)?.allowOnlyPasswordChange ?? false,
  isRememberMeSettingsEnabled: (state: RootState) => getSettings(state)?.rememberMeEnabled ?? true,
  getTimezoneAllowUserOverrideSetting: (state: RootState) => getSettings(state)?.timezoneAllowUserOverride ?? false,
  getPasswordConstraints: (state: RootState) => getSettings(state)?.passwordSettings,
  getRegistrationSettings,
  getRegistrationType: (state: RootState) => getRegistrationSettings(state)?.type,
  getRegistrationSettingsCodeUsageType: (state: RootState) => getRegistrationSettings(state)?.codeUsage.type,
  getAllowQuickRegistration: (state: RootState) =>
    getRegistrationSettings(state)?.options.allowQuickRegistration ?? false,

  // Custom settings
  isOfflineEnabled,
  isBiometricLoginEnabled: (state: RootState) => getCustomSettings(state)?.biometricLoginEnabled ?? false,
  getCatalogCustomFilters: (state: RootState): readonly string[] => getCustomSettings(state)?.catalogFilters ?? none,
  getMclpCustomFilters: (state: RootState): readonly string[] => getCustomSettings(state)?.mclpFilters ?? none,
  getChannelFilters: (state: RootState): readonly string[] => getCustomSettings(state)?.channelFilters ?? none,
  isILTEnabled: (state: RootState) => getCustomSettings(state)?.viltEnabled ?? false,
  isGamificationContestsEnabled: (state: RootState) => getCustomSettings(state)?.gamificationContestsEnabled ?? false,
  isShortLivedTokenEnabled: (state: RootState) =>
    (getCustomSettings(state)?.shortLivedTokenEnabled ?? false) && !RemoteConfig.get('OEM_ENABLED'),
  getHeaderBackgroundColor: (state: RootState) => getCustomSettings(state)?.backgroundHeaderColor,
  isInformalQuestionsAndCommentsEnabled: (state: RootState) =>
    getCustomSettings(state)?.informalQuestionsAndCommentsEnabled ?? true,
  isInformalShareEnabled: (state: RootState) => getCustomSettings(state)?.informalShareEnabled ?? true,
  isSkillEnabled: (state: RootState) => getCustomSettings(state)?.skillEnabled ?? false,
  isEcommerceEnabled: (state: RootState) => getCustomSettings(state)?.ecommerceEnabled ?? true,
  isOpenSourceLicensesEnabled: (state: RootState) => getCustomSettings(state)?.openSourceLicensesEnabled ?? true,
  isLoNavigationAndCompletionEnabled: (state: RootState) =>
    getCustomSettings(state)?.loNavigationAndCompletionEnabled ?? true,
  isDemoModeEnabled: (state: RootState) =>
    (getCustomSettings(state)?.demoModeEnabled ?? false) && DeviceInfo.system === 'ios',
  getDemoCredentials: createSelector(
    [
      (state: RootState) => getCustomSettings(state)?.demoUser,
      (state: RootState) => getCustomSettings(state)?.demoPassword,
    ],
    (demoUser = '', demoPassword = '') => ({ demoUser, demoPassword }),
  ),
};
