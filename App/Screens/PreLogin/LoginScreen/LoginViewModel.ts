import type { SsoProviderSettings } from 'App/Mappers/Bootstrap/records';
import type { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';

/** The way of signing in that is under way: its button shows it. */
export type LoadingByLoginType = 'Credentials' | 'Demo' | 'ExternalLogin' | 'Biometric' | 'SSO';

export interface LoginNotice {
  title: string;
  subtitle: string;
}

export interface LoginFormError {
  usernameInputErrorMessage: string;
  passwordInputErrorMessage: string;
  inlineNotificationError?: LoginNotice;
}

/** Everything that the login screen shows and does. */
export interface LoginViewModel {
  // The platform
  domain: string | undefined;
  logoUri: string | undefined;
  backgroundType: ReturnType<typeof AppConfigReducerSelectors.getBackgroundType>;
  backgroundImageURL: ReturnType<typeof AppConfigReducerSelectors.getBackgroundImageURL>;
  ssoLoginEnabled: boolean;
  externalLoginOnlyEnabled: boolean;
  redirectButtonEnabled: boolean;
  signInFormEnabled: boolean;
  demoModeEnabled: boolean;
  registrationType: string | undefined;
  ssoProviders: readonly SsoProviderSettings[];
  autoRedirectSsoProviders: readonly SsoProviderSettings[];

  // The edition
  readerModeEnabled: boolean;
  appInChinaEnabled: boolean;

  // The form
  username: string;
  password: string;
  error: LoginFormError | undefined;
  /** The device's sensor: "Touch ID", "Face ID" or another. */
  biometry: string | undefined;
  biometricLoginEnabled: boolean;
  isChineseTermsPolicyChecked: boolean;
  offlineMode: boolean;
  switchOfflineEnabled: boolean;
  isLoading: boolean;
  skeletonLoading: boolean;
  loadingByLoginType: LoadingByLoginType | undefined;

  onBackPress: () => void;
  onUsernameChange: (text: string) => void;
  onPasswordChange: (text: string) => void;
  onLoginPress: () => void;
  onDemoSignInPress: () => void;
  onBiometricLoginPress: () => void;
  onGoogleLoginPress: () => void;
  onAuth0LoginPress: () => void;
  /** SAML, Okta and OpenID Connect. */
  onSAMLLoginPress: (providerId: string) => void;
  onExternalLoginPress: () => void;
  onOfflineModePress: () => void;
  onRegisterPress: () => void;
  onForgotPasswordPress: () => void;
  onChineseTermsPolicyCheck: () => void;
  onChineseTermsPress: () => void;
  onChinesePolicyPress: () => void;
}
