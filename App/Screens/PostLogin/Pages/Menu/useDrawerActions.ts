import { NavigationHelpersContext, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useContext } from 'react';

import { t } from 'App/I18n/i18n';
import type { PageMenuItem } from 'App/Navigation/MenuHelper';
import { pageComposer, PageComposerHeaderType, PageType } from 'App/Navigation/PageComposer';
import { BuiltInPageId, Screen } from 'App/Navigation/Screens';
import { MODAL_TRANSITION } from 'App/Navigation/ScreenTransitions';
import { goOffline, setOnlineMode, setRootScreen } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppStore } from 'App/Store/hooks';
import { logout } from 'App/Store/Session/actions';
import { WidgetType } from 'App/Utils/Constants/pages';
import { openExternalLink } from 'App/Utils/Device/SharingHelpers';
import type { UsageEvent } from 'App/Utils/Usage/UsageEvents.types';
import { trackUserActivity } from 'App/Utils/Usage/UsageTracker';

import { getLandingPage } from './menuEntries';

const usageEvents: Record<string, UsageEvent | undefined> = {
  [BuiltInPageId.ALL_CHANNELS_PAGEID]: 'BF_3_0_All_channels',
  [BuiltInPageId.MY_COURSE_AND_LP_PAGEID]: 'BF_3_2_My_courses_and_LPs',
  [BuiltInPageId.MY_CHANNEL_PAGEID]: 'BF_3_3_My_channel',
  [BuiltInPageId.CATALOG_PAGEID]: 'BF_3_6_Course_Catalog',
  [BuiltInPageId.OFFLINE_CONTENT_PAGEID]: 'BF_3_4_My_Downloads',
  [BuiltInPageId.OFFLINE_INFORMAL_CONTENT_PAGEID]: 'BF_3_4_My_Downloads',
};

/** Where the entries of the drawer lead. */
export const useDrawerActions = (toggleDrawer: () => void) => {
  const store = useAppStore();
  // The main stack's own handle; the drawer lies above its screens.
  const stack = useContext(NavigationHelpersContext);
  const onNavigate = { navigation: useNavigation(), route: useRoute() };

  const openAsRoot = ({ pageId, screenProps }: Pick<PageMenuItem, 'pageId' | 'screenProps'>) => {
    const event = usageEvents[pageId];
    if (event) trackUserActivity(event);
    store.dispatch(setRootScreen(Screen.PAGE_SCREEN, pageId));
    stack?.reset({ index: 0, routes: [{ name: Screen.PAGE_SCREEN, params: screenProps }] });
  };
  const openEntry = (entry: PageMenuItem) => {
    // An address that nothing can open leaves the learner where they are.
    if (entry.useBrowser && entry.url) void openExternalLink(entry.url);
    else openAsRoot(entry);
    toggleDrawer();
  };

  return {
    openEntry,
    openMyProfile: () => {
      stack?.navigate(Screen.MY_PROFILE, { transition: MODAL_TRANSITION });
      toggleDrawer();
    },
    openGamification: () => {
      const page = pageComposer(
        { type: PageComposerHeaderType.DEFAULT_HEADER, title: t('gamification.My Gamification') },
        [
          {
            type: WidgetType.GAMIFICATION_WIDGET_IDENTIFIER,
            props: { viewAllLink: true, displayItems: ['badges', 'leaderboards', 'contests'] },
          },
        ],
        PageType.MODAL,
      );
      stack?.dispatch(StackActions.push(Screen.PAGE_SCREEN, page));
      toggleDrawer();
    },
    /** Offline, the stack itself turns to the downloaded courses. */
    switchOfflineMode: () => {
      if (!AppConfigReducerSelectors.isOfflineMode(store.getState())) {
        store.dispatch(goOffline());
        return;
      }
      store.dispatch(setOnlineMode());
      const landingPage = getLandingPage(store.getState());
      if (landingPage) openEntry(landingPage);
    },
    logOut: () => {
      trackUserActivity('BF_1_8_Logout');
      store.dispatch(logout({ avoidLogoutApi: false }, { onNavigate }));
    },
  };
};
