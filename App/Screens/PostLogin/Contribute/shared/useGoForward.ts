import { useNavigation, useRoute } from '@react-navigation/native';

import { useTell } from 'App/Components/Overlays/Snackbar/useTell';
import type { TemporaryAsset } from 'App/Mappers/Contribute/records';
import type { RouteName, ScreenNavigation } from 'App/Navigation/RouteInputs';
import { navigateForward } from 'App/Store/Contribute/actions';
import { useAppDispatch } from 'App/Store/hooks';

/** Leads from this step of a contribution to the next, or to its end. */
export const useGoForward = () => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenNavigation>();
  const route = useRoute();
  const tell = useTell();

  return {
    goForward: (asset: TemporaryAsset) =>
      dispatch(navigateForward({ asset, navigation, sourceScreen: route.name as RouteName, snackbarCallback: tell })),
    /** For a last step's answer that comes when its screen has left the stack: it leads nowhere, but is told. */
    tellIfGone(message: string) {
      if (!navigation.getState().routes.some(({ key }) => key === route.key)) tell(message);
    },
  };
};
