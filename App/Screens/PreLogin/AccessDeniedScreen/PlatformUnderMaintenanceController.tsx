import { useEffect } from 'react';

import { t } from 'App/I18n/i18n';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { resetBootstrap, setMaintenanceMode } from 'App/Store/AppConfig/actions';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { logout } from 'App/Store/Session/actions';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { AccessDeniedView } from './AccessDeniedView';

export const PlatformUnderMaintenanceController = ({ navigation }: ScreenProps<typeof Screen.ACCESS_DENIED>) => {
  const dispatch = useAppDispatch();
  const isUserLoggedIn = useAppSelector(SessionReducerSelectors.isUserLoggedIn);

  useEffect(() => trackUserActivity('UNDER_MAINTENANCE'), []);

  const onBackPress = () => {
    const isFromLogin = navigation.getState().routes.at(-2)?.name === Screen.LOGIN;
    navigation.goBack();
    // Whoever came from the login screen keeps the platform and may try again.
    dispatch(isFromLogin ? setMaintenanceMode(false) : resetBootstrap());
  };
  const signOut = { title: t('standard.Sign Out'), onPress: () => dispatch(logout({ avoidLogoutApi: true })) };

  const getWayOut = () => {
    // The only platform of this edition: there is nowhere else to go.
    if (AppEdition.isFixedDomainRebranded()) return {};
    return isUserLoggedIn ? { button: signOut } : { onBackPress };
  };

  return (
    <AccessDeniedView
      model={{
        title: t('mobile.The platform is under maintenance'),
        description: t('mobile.We apologize for the inconvenience and we expect to be back very soon'),
        svgName: 'MobileMaintenance',
        ...getWayOut(),
      }}
    />
  );
};
