import { useNotice } from 'App/Components/Overlays/ModalDialog/useNotice';
import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { useRequest } from 'App/Requests/useRequest';
import { refreshBootstrap, resetBootstrap } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { logout } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { AppEdition } from 'App/Utils/Edition/AppEdition';

import { AccessDeniedView } from './AccessDeniedView';

/** The platform takes no requests from this device's address. */
export const IpNotAllowedController = ({ navigation }: ScreenProps<typeof Screen.ACCESS_DENIED>) => {
  const dispatch = useAppDispatch();
  const showNotice = useNotice();
  const aliasDomain = useAppSelector(AppConfigReducerSelectors.getAliasDomain);
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const isUserLoggedIn = useAppSelector(SessionReducerSelectors.isUserLoggedIn);
  const [askAgain, isLoading] = useRequest(refreshBootstrap);

  const onBackPress = () => {
    if (isUserLoggedIn) {
      dispatch(logout({ avoidLogoutApi: true }));
      return;
    }
    navigation.popTo(Screen.PRE_LOGIN);
    dispatch(resetBootstrap());
  };

  const onTryAgainPress = () => {
    if (isOfflineMode)
      showNotice({
        title: t('mobile.No internet connection'),
        content: t('mobile.VERIFY_YOUR_NETWORK_STATUS_AND_RETRY'),
        button: t('standard.OK'),
      });
    else if (aliasDomain) askAgain(aliasDomain);
  };

  return (
    <AccessDeniedView
      model={{
        title: t('mobile.You do not have permission to access the platform'),
        description: t(
          'mobile.Unfortunately, you cannot access the platform, Please contact your Administrator for more information',
        ),
        svgName: 'Denied',
        button: { title: t('standard.Try again'), isLoading, onPress: onTryAgainPress },
        // The only platform of this edition: there is nowhere else to go.
        ...(isUserLoggedIn || !AppEdition.isFixedDomainRebranded() ? { onBackPress } : {}),
      }}
    />
  );
};
