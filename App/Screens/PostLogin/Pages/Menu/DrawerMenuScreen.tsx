import { useState } from 'react';
import { shallowEqual } from 'react-redux';

import { DeviceInfo } from 'App/Platform/DeviceInfo';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppSelector, useAppStore } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { GAMIFICATION_APP } from 'App/Utils/Constants/catalogs';

import type { DrawerMenuModel } from './DrawerMenu.types';
import { DrawerMenuView } from './DrawerMenuView';
import { getDrawerMenuItems } from './menuEntries';
import { useDrawerActions } from './useDrawerActions';
import { useDrawerLogo } from './useDrawerLogo';

interface DrawerMenuScreenProps {
  drawerIsOpen: boolean;
  toggleDrawer: () => void;
}

/** The entries; the drawer is drawn again when something that decides on them has changed. */
const useMenuEntries = () => {
  const store = useAppStore();
  useAppSelector(
    (state) => [
      AppConfigReducerSelectors.getBootstrap(state),
      AppConfigReducerSelectors.getFeatureToggles(state),
      AppConfigReducerSelectors.isOfflineMode(state),
      SessionReducerSelectors.getLoggedUser(state),
    ],
    shallowEqual,
  );
  return getDrawerMenuItems(store.getState());
};

export const DrawerMenuScreen = ({ drawerIsOpen, toggleDrawer }: DrawerMenuScreenProps) => {
  const actions = useDrawerActions(toggleDrawer);
  const entries = useMenuEntries();
  const rootScreen = useAppSelector(AppConfigReducerSelectors.getRootScreen);
  const selectedPage = useAppSelector(AppConfigReducerSelectors.getSelectedPage);
  const offlineModeActive = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const user = useAppSelector(SessionReducerSelectors.getLoggedUser);
  const toggles = useAppSelector(AppConfigReducerSelectors.getFeatureToggles);
  const [expanded, setExpanded] = useState(false);
  const [buildVisible, setBuildVisible] = useState(false);
  if (expanded && !drawerIsOpen) setExpanded(false);

  const model: DrawerMenuModel = {
    ...useDrawerLogo(),
    expanded,
    buildVisible,
    appInfo: { version: DeviceInfo.appVersion, build: DeviceInfo.buildNumber },
    avatarUrl: user?.avatar.remote ?? '',
    avatarFirstName: user?.firstname ?? '',
    avatarLastName: user?.lastname ?? '',
    // Whoever is in the mode can leave it, also when the company allows it no longer.
    offlineModeEnabled: useAppSelector(AppConfigReducerSelectors.mayGoOffline) || offlineModeActive,
    offlineModeActive,
    menuItems: entries.map((entry) => ({
      type: 'menu-item',
      title: entry.label,
      icon: entry.icon,
      selected: rootScreen === entry.route && selectedPage === entry.pageId,
      disabled: entry.disabledOffline && offlineModeActive,
      onPress: () => actions.openEntry(entry),
    })),
    gamificationEnabled: useAppSelector((state) =>
      AppConfigReducerSelectors.getActivePlugins(state).includes(GAMIFICATION_APP),
    ),
    showAppInfos: !RemoteConfig.get('HIDDEN_BUILD_NUMBER_ENABLED', { toggles }),
    shouldShowMyProfile: !useAppSelector(SessionReducerSelectors.isDemoMode),
    onVersionPress: () => setBuildVisible(!buildVisible),
    onExpandedPress: () => setExpanded(!expanded),
    onMyProfilePress: actions.openMyProfile,
    onDownloadedOnlyPress: () => {
      setExpanded(false);
      actions.switchOfflineMode();
    },
    onLogoutPress: actions.logOut,
    onGamificationPress: actions.openGamification,
  };
  return <DrawerMenuView model={model} />;
};
