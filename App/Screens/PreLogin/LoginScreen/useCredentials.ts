import { useState } from 'react';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { login } from 'App/Store/Session/actions';
import { BiometricAuth } from 'App/Store/Session/BiometricAuth';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { getLoginError, getMissingFieldsError, getWrongCredentialsError, noLoginError } from './loginErrors';
import { useBiometricOffer } from './useBiometricOffer';
import type { useSignInAttempt } from './useSignInAttempt';

/** The sign-in by name and password. Where the device has a sensor, it first asks whether that may do it from then on. */
export const useCredentials = (
  { begin, end, setError }: ReturnType<typeof useSignInAttempt>,
  onMaintenance: () => void,
) => {
  const dispatch = useAppDispatch();
  const dialog = useModalDialogContext();
  const { hideSnackbar } = useSnackbarContext();
  const offlineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const [username, setUsername] = useState('');
  const [password, setPassword] = useState('');
  const offer = useBiometricOffer(setUsername);

  const send = (shouldAskToEnableBiometric: boolean) =>
    dispatch(
      login({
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

  const answer = (isAllowed: boolean) => () => {
    dialog.hideModalDialog(true);
    send(isAllowed);
  };
  const askForSensor = () => {
    const { title, description } = BiometricAuth.getDefaultModalContent(offer.biometry);
    dialog.showModalDialog({
      type: 'default',
      title,
      content: description,
      dismissable: false,
      buttons: [
        { type: 'text', theme: 'secondary', text: t('mobile.Do not allow'), action: answer(false) },
        { type: 'text', theme: 'primary', text: t('mobile.Allow'), action: answer(true) },
      ],
    });
  };

  return {
    username,
    password,
    biometry: offer.biometry,
    // Whoever types another name wants to sign in as somebody else.
    biometricLoginEnabled: !!offer.username && offer.username === username,
    onUsernameChange(text: string) {
      setUsername(text);
      setError((shown) => shown && { ...shown, usernameInputErrorMessage: '' });
    },
    onPasswordChange(text: string) {
      setPassword(text);
      setError((shown) => shown && { ...shown, passwordInputErrorMessage: '' });
    },
    onLoginPress() {
      begin('Credentials');
      if (offer.shouldPrompt) askForSensor();
      else send(false);
      trackUserActivity(offlineMode ? 'BF_1_9_Login_user_pass_offline' : 'BF_1_2_Login_user_pass_online');
    },
  };
};
