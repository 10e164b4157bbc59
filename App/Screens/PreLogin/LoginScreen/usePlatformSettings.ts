import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';

/** What the platform decides about its login screen. */
export const usePlatformSettings = () => {
  // A start draws the screen before the platform has answered, and the answer may bring other colours and texts.
  useAppSelector(AppConfigReducerSelectors.getBootstrap);
  return {
    domain: useAppSelector(AppConfigReducerSelectors.getAliasDomain),
    logoUri: useAppSelector(AppConfigReducerSelectors.getLogoUri),
    backgroundType: useAppSelector(AppConfigReducerSelectors.getBackgroundType),
    backgroundImageURL: useAppSelector(AppConfigReducerSelectors.getBackgroundImageURL),
    offlineMode: useAppSelector(AppConfigReducerSelectors.isOfflineMode),
    skeletonLoading: useAppSelector(AppConfigReducerSelectors.getSendingRequest),
    demoModeEnabled: useAppSelector(AppConfigReducerSelectors.isDemoModeEnabled),
    ssoLoginEnabled: useAppSelector(AppConfigReducerSelectors.isSSOLoginEnabled),
    externalLoginOnlyEnabled: useAppSelector(AppConfigReducerSelectors.isExternalLoginOnlyEnabled),
    redirectButtonEnabled: useAppSelector(AppConfigReducerSelectors.isRedirectButtonEnabled),
    registrationType: useAppSelector(AppConfigReducerSelectors.getRegistrationType),
    signInFormEnabled: useAppSelector(AppConfigReducerSelectors.isSignInFormEnabled),
    ssoProviders: useAppSelector(AppConfigReducerSelectors.getAvailableSsoProviders),
    autoRedirectSsoProviders: useAppSelector(AppConfigReducerSelectors.getSsoProvidersWithAutoRedirectEnabledSorted),
  };
};
