import { useEffect, useState } from 'react';

import { useDelayedCall } from 'App/Components/hooks/useDelayedCall';
import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import { t } from 'App/I18n/i18n';
import type { MultiDomain } from 'App/Mappers/Session/records';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { changeMultiDomain, logout } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { ErrorCodes } from 'App/Utils/Errors/ErrorCodes';
import type { TaskFailure } from 'App/Utils/Errors/Failure';

import { MultiDomainSelectorView } from './MultiDomainSelectorView';

const CHOICE_DELAY = 500;

/** For learners who came through a space of the platform that is closed to them. The sign-in waits for their choice. */
export const MultiDomainSelectorScreen = ({ navigation, route }: ScreenProps<typeof Screen.MULTI_DOMAIN_SELECTOR>) => {
  const dispatch = useAppDispatch();
  const tell = useTell();
  const [change, isChanging] = useRequest(changeMultiDomain);
  const sendingRequest = useAppSelector(SessionReducerSelectors.getSendingRequest);
  const multiDomainsInfo = useAppSelector(SessionReducerSelectors.getMultiDomainsInfo);

  const fail = (text: string) => tell(text, { isError: true });
  const onError = ({ code }: TaskFailure) =>
    fail(
      code === ErrorCodes.CONNECTION_ERROR
        ? t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY')
        : t('mobile.OPS_ERROR_OCCURED_PLEASE_TRY_AGAIN'),
    );
  const onMaintenance = () => fail(t('mobile.The platform is under maintenance'));
  // The choice is made, and the sign-in goes on until it leaves the screen.
  const [isLeaving, setIsLeaving] = useState(false);

  // The last of several quick presses counts.
  const choice = useDelayedCall(
    (multiDomain: MultiDomain) => change(multiDomain, { onSuccess: () => setIsLeaving(true), onError, onMaintenance }),
    CHOICE_DELAY,
  );
  useEffect(() => choice.cancel, [choice]);
  const onBackPress = () => {
    dispatch(logout());
    if (navigation.canGoBack()) navigation.goBack();
  };

  return (
    <MultiDomainSelectorView
      model={{
        aliasDomain: route.params.aliasDomain,
        multiDomainsInfo: multiDomainsInfo ?? [],
        loading: sendingRequest || isChanging || isLeaving,
        onPressDomain: choice.call,
        onBackPress,
      }}
    />
  );
};
