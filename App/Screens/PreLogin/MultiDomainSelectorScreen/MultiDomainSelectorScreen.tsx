import { useEffect, useRef, useState } from 'react';

import { useSnackbarContext } from 'App/Components/Overlays/Snackbar/context';
import { t } from 'App/I18n/i18n';
import type { MultiDomain } from 'App/Mappers/Session/mappers';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { changeMultiDomain, logout } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { useStoreFailures } from '../shared/useStoreFailures';
import { MultiDomainSelectorView } from './MultiDomainSelectorView';

const CHOICE_DELAY = 500;

/** The last of several quick presses counts. */
const useLastPress = (onPress: (multiDomain: MultiDomain) => void) => {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (multiDomain: MultiDomain) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(onPress, CHOICE_DELAY, multiDomain);
  };
};

/** For learners who came through a space of the platform that is closed to them. The sign-in waits for their choice. */
export const MultiDomainSelectorScreen = ({ navigation, route }: ScreenProps<typeof Screen.MULTI_DOMAIN_SELECTOR>) => {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useSnackbarContext();
  const sendingRequest = useAppSelector(SessionReducerSelectors.getSendingRequest);
  const multiDomainsInfo = useAppSelector(SessionReducerSelectors.getMultiDomainsInfo);
  const [isLoading, setIsLoading] = useState(false);

  const fail = (label: string) => {
    setIsLoading(false);
    showSnackbar({ label, duration: 'SHORT', mode: 'ERROR', actionType: 'NONE' });
  };

  useStoreFailures({
    onNetworkIssue: () => fail(t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY')),
    onMaintenance: () => fail(t('mobile.The platform is under maintenance')),
  });

  const onPressDomain = useLastPress((multiDomain) => {
    setIsLoading(true);
    const onError = () => fail(t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'));
    dispatch(changeMultiDomain(multiDomain, { onNavigate: { navigation, route }, onError }));
  });
  const onBackPress = () => {
    dispatch(logout());
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <MultiDomainSelectorView
      model={{
        aliasDomain: route.params.aliasDomain,
        multiDomainsInfo: multiDomainsInfo ?? [],
        loading: sendingRequest || isLoading,
        onPressDomain,
        onBackPress,
      }}
    />
  );
};
