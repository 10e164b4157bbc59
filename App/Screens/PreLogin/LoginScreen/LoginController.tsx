import { useState } from 'react';
import { Keyboard } from 'react-native';

import { showMessage, useModalDialogContext } from 'App/Components/Overlays/ModalDialog';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { useRequest } from 'App/Requests/useRequest';
import { refreshBootstrap, switchOfflineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from 'App/Store/hooks';
import * as SessionActions from 'App/Store/Session/actions';
import { BiometricAuth } from 'App/Store/Session/BiometricAuth';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useBlur } from '../shared/useBlur';
import { useRegionalDocuments } from '../shared/useRegionalDocuments';
import { useSignInCancel } from '../shared/useSignInCancel';
import { getLoginError, getMissingFieldsError, getWrongCredentialsError, noLoginError } from './loginErrors';
import { LoginView } from './LoginView';
import type { LoadingByLoginType, LoginFormError, LoginViewModel } from './LoginViewModel';
import { useBiometricOffer } from './useBiometricOffer';
import { useChangedDomainNotice } from './useChangedDomainNotice';
import { useOfflineSwitch } from './useOfflineSwitch';
import { usePlatformSettings } from './usePlatformSettings';

/** Signs the learner in by whatever the platform offers. What follows a sign-in is up to its task, which leaves the screen. */
export const LoginController = ({ navigation, route }: ScreenProps<typeof Screen.LOGIN>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [refreshPlatform] = useRequest(refreshBootstrap);
  const dialog = useModalDialogContext();
  const { hideSnackbar } = useSnackbarContext();
  const platform = usePlatformSettings();
  const isLoading = useAppSelector(SessionReducerSelectors.getSendingRequest);
  const isSignedIn = useAppSelector((state) => !!SessionReducerSelectors.getLoggedUser(state));
  const demoCredentials = useAppSelector(AppConfigReducerSelectors.getDemoCredentials);
  const { offlineMode, domain: aliasDomain } = platform;

  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const [error, setError] = useState<LoginFormError>();
  const [isChineseTermsPolicyChecked, setChineseTermsPolicyChecked] = useState(false);
  const [loadingByLoginType, setLoadingByLoginType] = useState<LoadingByLoginType>();
  // Some tasks end without a word to their caller. A sign-in that succeeded goes on until the screen is left.
  const hasSignInEnded = !isLoading && !isSignedIn;
  const [hadSignInEnded, setHadSignInEnded] = useState(hasSignInEnded);
  if (hasSignInEnded !== hadSignInEnded) {
    setHadSignInEnded(hasSignInEnded);
    if (hasSignInEnded) setLoadingByLoginType(undefined);
  }

  const offer = useBiometricOffer(setUsername);
  const { switchOfflineEnabled, updateOfflineSwitch } = useOfflineSwitch();
  const documents = useRegionalDocuments();
  useChangedDomainNotice();

  const begin = (type: LoadingByLoginType) => {
    Keyboard.dismiss();
    setLoadingByLoginType(type);
  };
  const end = (loginError?: LoginFormError) => {
    setLoadingByLoginType(undefined);
    if (loginError) setError(loginError);
  };
  const onMaintenance = () => {
    end();
    navigation.navigate(Screen.ACCESS_DENIED);
  };
  const callbacks = {
    onNavigate: { navigation, route },
    onError: (failure: TaskFailure) => end(getLoginError(failure)),
    onMaintenance,
  };

  // A sign-in that succeeds leaves the screen, and so do some failures.
  useBlur(() => setLoadingByLoginType(undefined));
  useSignInCancel();

  const loginWithCredentials = (shouldAskToEnableBiometric: boolean) =>
    dispatch(
      SessionActions.login({
        username,
        password,
        performingDemoLogin: false,
        shouldAskToEnableBiometric,
        callbacks: {
          onMaintenance,
          onSuccess: () => {
            if (offlineMode) hideSnackbar();
            setError(noLoginError);
            trackUserActivity('LOGIN_WITH_CREDENTIALS');
          },
          onError: (failure) =>
            end(
              getMissingFieldsError(username, password) ??
                (offlineMode ? getWrongCredentialsError() : getLoginError(failure)),
            ),
        },
      }),
    );

  const answerBiometricPrompt = (isAllowed: boolean) => () => {
    dialog.hideModalDialog(true);
    loginWithCredentials(isAllowed);
  };

  const loginWithBiometricPrompt = () => {
    const { title, description } = BiometricAuth.getDefaultModalContent(offer.biometry);
    dialog.showModalDialog({
      type: 'default',
      title,
      content: description,
      dismissable: false,
      buttons: [
        { type: 'text', theme: 'secondary', text: t('mobile.Do not allow'), action: answerBiometricPrompt(false) },
        { type: 'text', theme: 'primary', text: t('mobile.Allow'), action: answerBiometricPrompt(true) },
      ],
    });
  };

  const model: LoginViewModel = {
    ...platform,
    readerModeEnabled: RemoteConfig.get('READER_MODE_ENABLED'),
    appInChinaEnabled: RemoteConfig.get('APP_IN_CHINA_ENABLED'),
    username,
    password,
    error,
    biometry: offer.biometry,
    // Whoever types another name wants to sign in as somebody else.
    biometricLoginEnabled: !!offer.username && offer.username === username,
    isChineseTermsPolicyChecked,
    switchOfflineEnabled,
    isLoading,
    loadingByLoginType,

    onBackPress: () => navigation.goBack(),
    onUsernameChange: (text) => {
      setUsername(text);
      setError((shown) => shown && { ...shown, usernameInputErrorMessage: '' });
    },
    onPasswordChange: (text) => {
      setPassword(text);
      setError((shown) => shown && { ...shown, passwordInputErrorMessage: '' });
    },
    onLoginPress: () => {
      begin('Credentials');
      if (offer.shouldPrompt) loginWithBiometricPrompt();
      else loginWithCredentials(false);
      trackUserActivity(offlineMode ? 'BF_1_9_Login_user_pass_offline' : 'BF_1_2_Login_user_pass_online');
    },
    onDemoSignInPress: () => {
      begin('Demo');
      const { demoUser, demoPassword } = demoCredentials;
      dispatch(
        SessionActions.login({ username: demoUser, password: demoPassword, performingDemoLogin: true, callbacks }),
      );
    },
    onBiometricLoginPress: () => {
      begin('Biometric');
      dispatch(SessionActions.biometricLogin(callbacks));
    },
    onGoogleLoginPress: () => {
      begin('SSO');
      dispatch(SessionActions.googleLogin({ ...callbacks, onSuccess: () => trackUserActivity('LOGIN_WITH_GOOGLE') }));
      trackUserActivity('BF_1_4_SSO_Google_Apps_Gmail');
    },
    onAuth0LoginPress: () => {
      begin('SSO');
      dispatch(SessionActions.auth0Login({ ...callbacks, onSuccess: () => trackUserActivity('LOGIN_WITH_AUTH0') }));
      trackUserActivity('BF_1_13_SSO_with_Auth0');
    },
    onSAMLLoginPress: (providerId) => {
      const provider = platform.ssoProviders.find(({ id }) => id === providerId);
      if (!provider) return;
      begin('SSO');
      dispatch(SessionActions.ssoSamlLogin(provider, callbacks));
    },
    onExternalLoginPress: () => {
      begin('ExternalLogin');
      dispatch(SessionActions.externalLogin({ callbacks }));
    },
    onOfflineModePress: () => {
      Keyboard.dismiss();
      updateOfflineSwitch();
      dispatch(switchOfflineMode());
      const onSuccess = () => {
        if (AppConfigReducerSelectors.isMaintenanceModeEnabled(store.getState())) onMaintenance();
      };
      if (offlineMode && aliasDomain)
        refreshPlatform(aliasDomain, { onSuccess, onError: callbacks.onError, onMaintenance });
    },
    onRegisterPress: () => {
      Keyboard.dismiss();
      if (offlineMode)
        showMessage(dialog, t('mobile.No internet connection'), t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'));
      else navigation.navigate(Screen.REGISTRATION);
    },
    onForgotPasswordPress: () => {
      Keyboard.dismiss();
      trackUserActivity('BF_1_5_Forgot_Password');
      navigation.navigate(Screen.RESET_PWD, { transition: MODAL_TRANSITION });
    },
    onChineseTermsPolicyCheck: () => {
      Keyboard.dismiss();
      setChineseTermsPolicyChecked((isChecked) => !isChecked);
    },
    onChineseTermsPress: documents.onPressTerms,
    onChinesePolicyPress: documents.onPressPolicy,
  };

  return <LoginView model={model} />;
};
