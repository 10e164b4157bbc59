import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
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
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useRegionalDocuments } from '../shared/useRegionalDocuments';
import { getLoginError } from './loginErrors';
import { LoginView } from './LoginView';
import type { LoginViewModel } from './LoginViewModel';
import { useChangedDomainNotice } from './useChangedDomainNotice';
import { useCredentials } from './useCredentials';
import { useOfflineSwitch } from './useOfflineSwitch';
import { usePlatformSettings } from './usePlatformSettings';
import { useSignInAttempt } from './useSignInAttempt';

/** Signs the learner in by whatever the platform offers. What follows a sign-in is up to its task, which leaves the screen. */
export const LoginController = ({ navigation, route }: ScreenProps<typeof Screen.LOGIN>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [refreshPlatform] = useRequest(refreshBootstrap);
  const showNotice = useNotice();
  const platform = usePlatformSettings();
  const demoCredentials = useAppSelector(AppConfigReducerSelectors.getDemoCredentials);
  const { offlineMode, domain: aliasDomain } = platform;
  const [isChineseTermsPolicyChecked, setChineseTermsPolicyChecked] = useState(false);

  const attempt = useSignInAttempt();
  const { begin, end, isLoading, loadingByLoginType, error } = attempt;
  const onMaintenance = () => {
    end();
    navigation.navigate(Screen.ACCESS_DENIED);
  };
  const callbacks = {
    onNavigate: { navigation, route },
    onError: (failure: TaskFailure) => end(getLoginError(failure)),
    onMaintenance,
  };
  const credentials = useCredentials(attempt, onMaintenance);
  const { switchOfflineEnabled, updateOfflineSwitch } = useOfflineSwitch();
  const documents = useRegionalDocuments();
  useChangedDomainNotice();

  const model: LoginViewModel = {
    ...platform,
    ...credentials,
    readerModeEnabled: RemoteConfig.get('READER_MODE_ENABLED'),
    appInChinaEnabled: RemoteConfig.get('APP_IN_CHINA_ENABLED'),
    error,
    isChineseTermsPolicyChecked,
    switchOfflineEnabled,
    isLoading,
    loadingByLoginType,

    onBackPress: () => navigation.goBack(),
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
        showNotice({
          title: t('mobile.No internet connection'),
          content: t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'),
          button: t('standard.OK'),
        });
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
