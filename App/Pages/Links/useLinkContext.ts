import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import type { ScreenNavigation } from 'App/Navigation/RouteInputs';
import { setRootScreen } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { useAppDispatch, useAppSelector } from 'App/Store/hooks';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';

import type { LinkContext } from './NavigationHelper';

/** What `NavigationHelper` needs to know of the screen that a link stands on. */
export const useLinkContext = (): LinkContext => {
  const navigation = useNavigation<ScreenNavigation>();
  const dispatch = useAppDispatch();
  const { showModalDialog, hideModalDialog } = useModalDialogContext();
  const aliasDomain = useAppSelector(AppConfigReducerSelectors.getAliasDomain) ?? '';
  const offlineMode = useAppSelector(AppConfigReducerSelectors.isOfflineMode);
  const menuItems = useAppSelector(SessionReducerSelectors.menuItemsMobile);
  return useMemo(
    () => ({
      navigationParams: { navigation },
      aliasDomain,
      menuItems,
      offlineMode,
      setRootScreen: (rootScreen, selectedPage) => void dispatch(setRootScreen(rootScreen, selectedPage)),
      showModalDialog,
      hideModalDialog,
    }),
    [navigation, aliasDomain, menuItems, offlineMode, dispatch, showModalDialog, hideModalDialog],
  );
};
