import { useState } from 'react';
import { Keyboard } from 'react-native';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { fetchOemLmsInfo } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { PreloginOemView } from './PreloginOemView';

const getErrorText = ({ code }: TaskFailure) =>
  code === ErrorCodes.CONNECTION_ERROR
    ? t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY')
    : t('mobile.No company name found, check it out');

/** Where the learner names the company; the task behind it finds the company's platform and opens the login screen. */
export const PreloginOemScreen = ({ navigation }: ScreenProps<typeof Screen.PRE_LOGIN>) => {
  const dispatch = useAppDispatch();
  const savedCompany = useAppSelector(AppConfigReducerSelectors.getOemCompany);
  const isLoading = useAppSelector(AppConfigReducerSelectors.getSendingRequest);
  const [company, setCompany] = useState(savedCompany);
  const [error, setError] = useState('');

  return (
    <PreloginOemView
      model={{
        company,
        error,
        isLoading,
        onChangeCompany: (text) => {
          setCompany(text);
          setError('');
        },
        onSubmit: () => {
          Keyboard.dismiss();
          dispatch(fetchOemLmsInfo(company, { onError: (failure) => setError(getErrorText(failure)) }));
        },
        openOptions: () => navigation.navigate(Screen.ADVANCED_OPTIONS_OEM, { transition: MODAL_TRANSITION }),
      }}
    />
  );
};
