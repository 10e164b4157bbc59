import { useState } from 'react';
import { Keyboard } from 'react-native';

import { forgotPassword } from 'App/Api/LoginApi';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { AccountSelectors } from 'App/Store/Account/selectors';
import { visitorCall } from 'App/Store/core/platformCall';
import { useAppSelector } from 'App/Store/hooks';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { type ResetPwdModel, ResetPwdView } from './ResetPwdView';

/** Asks the platform to send a link with which a forgotten password is replaced. */
export const ResetPwdScreen = ({ navigation }: ScreenProps<typeof Screen.RESET_PWD>) => {
  const tell = useTell();
  const [send, isSending] = useRequest(visitorCall(forgotPassword));
  const [username, setUsername] = useState('');
  const [fieldError, setFieldError] = useState<string>();
  const [banner, setBanner] = useState<ResetPwdModel['banner']>();

  const onSend = () => {
    Keyboard.dismiss();
    if (!username) {
      setFieldError(t('mobile.Something is missing, please fill in your username or email'));
      setBanner({
        title: t('mobile.Error - Password recovery not possible'),
        subtitle: t('standard.Please fill in the required fields correctly to proceed'),
      });
      return;
    }
    trackUserActivity('BF_1_6_Force_Change_Password');
    send(
      { userId: username },
      {
        onSuccess: () => {
          navigation.navigate(Screen.RESET_PWD_COMPLETED);
          setBanner(undefined);
        },
        onError: ({ code }) => {
          if (code === ErrorCodes.CONNECTION_ERROR)
            tell(t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'), { isError: true });
          else setBanner({ subtitle: t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN') });
        },
        onMaintenance: () => navigation.navigate(Screen.ACCESS_DENIED),
      },
    );
  };

  return (
    <ResetPwdView
      model={{
        isForbidden: useAppSelector(AccountSelectors.isPasswordChangeForbidden),
        username,
        fieldError,
        banner,
        isSending,
        onSend,
        onChangeText: (text) => {
          setUsername(text);
          setFieldError(undefined);
        },
        onClose: () => {
          Keyboard.dismiss();
          navigation.goBack();
        },
      }}
    />
  );
};
