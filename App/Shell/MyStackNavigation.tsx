import { useEffect } from 'react';

import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { TransitionConfiguration } from 'App/Navigation/TransitionConfiguration';
import { NoConnectionScreen } from 'App/Screens/PostLogin/NoConnectionScreen/NoConnectionScreen';
import { PageScreen } from 'App/Screens/PostLogin/Pages/PageScreen/PageScreen';
import { AccessDeniedScreen } from 'App/Screens/PreLogin/AccessDeniedScreen/AccessDeniedScreen';
import { setRootScreen } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { getHomePage } from 'App/Store/getHomePage';
import { useAppSelector, useAppStore } from 'App/Store/hooks';

import { createMyStackNavigator } from './createMyStackNavigator';
import { AskTheExpertScreenGroup } from './ScreenGroups/AskTheExpertScreenGroup';
import { ContributeScreenGroup } from './ScreenGroups/ContributeScreenGroup';
import { FormalContentGroup } from './ScreenGroups/FormalContentGroup';
import { GamificationScreenGroup } from './ScreenGroups/GamificationScreenGroup';
import { InFormalContentGroup } from './ScreenGroups/InFormalContentGroup';
import { OnlineScreenGroup } from './ScreenGroups/OnlineScreenGroup';
import { OtjScreenGroup } from './ScreenGroups/OtjScreenGroup';
import { renderScreens } from './ScreenGroups/renderScreens';
import { type ScreenGroup, screenGroup } from './ScreenGroups/screenGroup';
import { SkillsScreenGroup } from './ScreenGroups/SkillsScreenGroup';
import { hasSwipeBack } from './swipeBack';

const MyStack = createMyStackNavigator();

const pages = screenGroup({ [Screen.PAGE_SCREEN]: () => PageScreen });
const noConnection = screenGroup({ [Screen.NO_CONNECTION]: () => NoConnectionScreen });
const accessDenied = screenGroup({ [Screen.ACCESS_DENIED]: () => AccessDeniedScreen });

const offlineScreens: readonly ScreenGroup[] = [pages, FormalContentGroup, InFormalContentGroup];
const onlineScreens: readonly ScreenGroup[] = [
  pages,
  OnlineScreenGroup,
  ContributeScreenGroup,
  AskTheExpertScreenGroup,
  SkillsScreenGroup,
  OtjScreenGroup,
  FormalContentGroup,
  InFormalContentGroup,
  GamificationScreenGroup,
];

/** The drawer marks the page that was opened last as a root: first the one that the stack opens on, online or offline. */
const useRecordedRootScreen = (isOfflineMode: boolean) => {
  const store = useAppStore();
  useEffect(() => {
    const pageId = isOfflineMode ? BuiltInPageId.OFFLINE_CONTENT_PAGEID : getHomePage(store.getState())?.pageId;
    if (pageId) store.dispatch(setRootScreen(Screen.PAGE_SCREEN, pageId));
  }, [store, isOfflineMode]);
};

/** Everything that a signed-in learner can reach; much less of it in offline mode. */
export const MyStackNavigation = () => {
  const isOfflineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const hasNetworkNotice = useAppSelector(AppConfigReducerSelectors.hasNetworkNotice);
  const isAccessDenied = useAppSelector(AppConfigReducerSelectors.isAppAccessDenied);
  useRecordedRootScreen(isOfflineMode);

  const groups = isOfflineMode
    ? offlineScreens
    : [...onlineScreens, ...(hasNetworkNotice ? [noConnection] : []), ...(isAccessDenied ? [accessDenied] : [])];
  return (
    <MyStack.Navigator
      initialRouteName={Screen.PAGE_SCREEN}
      screenOptions={({ route }) => ({ headerShown: false, ...TransitionConfiguration({ route }) })}
    >
      {groups.flatMap((group) => renderScreens(MyStack.Screen, group, hasSwipeBack))}
    </MyStack.Navigator>
  );
};
