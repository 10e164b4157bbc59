import { useState } from 'react';
import { Keyboard } from 'react-native';

import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { resetBootstrap } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { loginOem } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { SSO_PROVIDER_OPEN_ID_CONNECT } from 'App/Utils/Constants/accounts';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { getErrorCode } from 'App/Utils/Errors/ErrorHelpers';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { useSignInCancel } from '../shared/useSignInCancel';
import { LoginOemView } from './LoginOemView';

const SERVER_ERROR_CODE = 500;

const getErrorText = ({ code, errorCaught }: TaskFailure) => {
  if (code === ErrorCodes.CONNECTION_ERROR) return t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY');
  if (code >= SERVER_ERROR_CODE || Number(getErrorCode(errorCaught)) === SERVER_ERROR_CODE)
    return t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN');
  return t('tarnwick.Username or Password is incorrect, please try again or contact your administrator for assistance');
};

/** The login screen of the OEM edition: a password that the company checks, or its identity provider. */
export const LoginOemScreen = ({ navigation }: ScreenProps<typeof Screen.LOGIN>) => {
  const dispatch = useAppDispatch();
  const showNotice = useNotice();
  const environment = useAppSelector(AppConfigReducerSelectors.getOemEnvironment);
  const activeTheme = useAppSelector(AppConfigReducerSelectors.getActiveTheme);
  const domain = useAppSelector(AppConfigReducerSelectors.getClaimedDomain);
  const [provider] = useAppSelector(AppConfigReducerSelectors.getSsoProviders);
  const isSignInFormEnabled = useAppSelector(AppConfigReducerSelectors.isSignInFormEnabled);
  const isLoading = useAppSelector(SessionReducerSelectors.getSendingRequest);
  // Leaving the screen forgets the platform; the form must not change on the way out.
  const [hasSignInForm] = useState(isSignInFormEnabled);
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  useSignInCancel();

  const showError = (content: string) => showNotice({ title: t('standard.Error!'), content, button: t('standard.OK') });

  const onLoginPress = () => {
    Keyboard.dismiss();
    if (!username && !password) {
      showError(t('mobile.Please type your login credentials'));
      return;
    }
    const callbacks = {
      onSuccess: () => trackUserActivity('LOGIN_WITH_CREDENTIALS'),
      onError: (failure: TaskFailure) => showError(getErrorText(failure)),
      onMaintenance: () => navigation.navigate(Screen.ACCESS_DENIED),
    };
    dispatch(loginOem(username, password, callbacks));
  };

  const onSsoPress = () => {
    if (!provider) return;
    const { id: providerId, redirectUrl = '', idpLoginUrl, clientId, responseType, scope, state } = provider;
    const signInPage = { providerId, redirectUrl, idpLoginUrl, clientId, responseType, scope, state };
    navigation.navigate(Screen.SSO_LMS, { transition: MODAL_TRANSITION, domain, activeTheme, ...signInPage });
    trackUserActivity('LOGIN_WITH_SAML');
  };

  return (
    <LoginOemView
      model={{
        environment,
        hasSignInForm,
        hasSso: provider?.id === SSO_PROVIDER_OPEN_ID_CONNECT,
        username,
        password,
        isLoading,
        onUsernameChange: setUsername,
        onPasswordChange: setPassword,
        onLoginPress,
        onSsoPress,
        onBackPress: () => {
          dispatch(resetBootstrap());
          navigation.goBack();
        },
      }}
    />
  );
};
