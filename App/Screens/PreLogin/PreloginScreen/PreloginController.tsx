import { useCallback, useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

import type { SelectOption } from 'App/Components/Inputs/InputSelect';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import * as DbSelect from 'App/Offline/Database/DbSelect';
import { useRequest } from 'App/Requests/useRequest';
import { goToLogin, refreshBootstrap, switchOfflineMode } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector, useAppStore } from 'App/Store/hooks';
import { SecureStorage } from 'App/Store/Session/SecureStorage';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';
import { removeTrailingSlashes } from 'App/Utils/Urls/UrlHelpers';

import { PreloginView, type PreloginNotice } from './PreloginView';

const removeInvalidURLCharacters = (text: string) => text.replace(/[|<">}{]/g, '');

/** The platforms of earlier sign-ins that can be used without a connection. */
const usePlatformOptions = (navigation: ScreenProps<typeof Screen.PRE_LOGIN>['navigation']) => {
  const [options, setOptions] = useState<readonly SelectOption[]>([]);
  const updateSuggestionOptions = useCallback(() => {
    void DbSelect.getOfflineEnabledAliasDomains().then((domains) =>
      setOptions(domains.map((value, index) => ({ emptyOption: false, idOption: String(index), value }))),
    );
  }, []);
  useEffect(() => {
    updateSuggestionOptions();
    return navigation.addListener('focus', updateSuggestionOptions);
  }, [navigation, updateSuggestionOptions]);
  return { options, updateSuggestionOptions };
};

/** Whether anybody ever signed in on this device with a password. */
const useStoredPasswords = () => {
  const [hasStoredPasswords, setHasStoredPasswords] = useState(false);
  useEffect(() => {
    SecureStorage.getAllDataWithPassword().then(
      (names) => setHasStoredPasswords(names.length > 0),
      () => undefined,
    );
  }, []);
  return hasStoredPasswords;
};

/** Where the learner names the platform. The task behind `goToLogin` finds it and opens what follows. */
export const PreloginController = ({ navigation }: ScreenProps<typeof Screen.PRE_LOGIN>) => {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const offlineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const sendingRequest = useAppSelector(AppConfigReducerSelectors.getSendingRequest);
  const isOfflineEnabled = useAppSelector(AppConfigReducerSelectors.isOfflineEnabled);
  const isCovered = useAppSelector(AppConfigReducerSelectors.isInitialLottieVisible);

  const [domain, setDomain] = useState(() => {
    const state = store.getState();
    return (
      (AppConfigReducerSelectors.isManualBootstrapExecuted(state) && AppConfigReducerSelectors.getAliasDomain(state)) ||
      ''
    );
  });
  const [findPlatform, isLoginInProgress] = useRequest(goToLogin);
  const [textInputErrorMessage, setTextInputErrorMessage] = useState('');
  const [inlineNotificationError, setInlineNotificationError] = useState<PreloginNotice>();
  const { options, updateSuggestionOptions } = usePlatformOptions(navigation);
  const hasStoredPasswords = useStoredPasswords();

  const fail = (subtitle: string) =>
    setInlineNotificationError({ title: t('mobile.Error - Going to login not possible'), subtitle });

  const onGoToLoginPress = () => {
    Keyboard.dismiss();
    const callbacks = {
      onStart: () => {
        setTextInputErrorMessage('');
        setInlineNotificationError(undefined);
      },
      onError: ({ code }: TaskFailure) => {
        if (code === ErrorCodes.CONNECTION_ERROR) {
          fail(t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'));
          return;
        }
        setTextInputErrorMessage(
          domain
            ? t('mobile.Invalid URL. Please insert the URL of an existing platform.')
            : t('mobile.Something is missing, please set your platform URL'),
        );
        fail(t('standard.Please fill in the required fields correctly to proceed'));
      },
      onMaintenance: () => navigation.navigate(Screen.ACCESS_DENIED),
    };
    findPlatform({ domain: removeTrailingSlashes(domain), callbacks });
  };

  const onOfflineModePress = () => {
    Keyboard.dismiss();
    updateSuggestionOptions();
    dispatch(switchOfflineMode());
    if (offlineMode) dispatch(refreshBootstrap(domain));
  };

  return (
    <PreloginView
      model={{
        type: AppEdition.isOpenDomainRebranded() ? 'picture' : 'animation',
        isCovered,
        domain,
        options,
        offlineMode,
        loading: sendingRequest || isLoginInProgress,
        textInputErrorMessage,
        inlineNotificationError,
        // Whoever is offline can always come back.
        isOfflineSwitchShown: offlineMode || (hasStoredPasswords && isOfflineEnabled && options.length > 0),
        onDomainChange: (text) => {
          setDomain(removeInvalidURLCharacters(text).trim());
          setTextInputErrorMessage('');
        },
        onGoToLoginPress,
        onNeedHelpPress: () => navigation.navigate(Screen.PRELOGIN_NEED_HELP, { transition: MODAL_TRANSITION }),
        onOfflineModePress,
      }}
    />
  );
};
