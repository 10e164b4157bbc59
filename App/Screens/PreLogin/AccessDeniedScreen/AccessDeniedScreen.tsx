import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import type { ScreenProps } from 'App/Navigation/RouteInputs';
import type { Screen } from 'App/Navigation/Screens';
import { goToLoginScreen } from 'App/Navigation/StartupNavigatorHelper';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector } from 'App/Store/hooks';
import type { RootState } from 'App/Store/rootReducer';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import { IpNotAllowedController } from './IpNotAllowedController';
import { PlatformUnderMaintenanceController } from './PlatformUnderMaintenanceController';

const variants = {
  IP_NOT_ALLOWED: IpNotAllowedController,
  PLATFORM_UNDER_MAINTENANCE: PlatformUnderMaintenanceController,
};
type ScreenType = keyof typeof variants;

const getTypeToRender = (state: RootState): ScreenType | undefined => {
  if (AppConfigReducerSelectors.isMaintenanceModeEnabled(state)) return 'PLATFORM_UNDER_MAINTENANCE';
  return AppConfigReducerSelectors.isIpAccessAllowed(state) ? undefined : 'IP_NOT_ALLOWED';
};

/** Says why the platform lets nobody in, and gives way once it does. */
export const AccessDeniedScreen = (props: ScreenProps<typeof Screen.ACCESS_DENIED>) => {
  const type = useAppSelector(getTypeToRender);
  const isUserLoggedIn = useAppSelector(SessionReducerSelectors.isUserLoggedIn);
  const isFocused = useIsFocused();
  // The reason is gone before the screen is: it keeps its picture while it moves away.
  const [lastType, setLastType] = useState(type);
  if (type && type !== lastType) setLastType(type);

  // The stack of signed-in learners takes the screen away by itself.
  const isOver = !type && isFocused && !isUserLoggedIn;
  useEffect(() => {
    if (isOver) goToLoginScreen();
  }, [isOver]);

  const Variant = lastType && variants[lastType];
  return Variant ? <Variant {...props} /> : null;
};
