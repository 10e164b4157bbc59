import { useEffect } from 'react';

import type { ComposedPage } from 'App/Navigation/PageComposer';
import type { ScreenProps } from 'App/Navigation/RouteInputs';
import { Screen } from 'App/Navigation/Screens';
import { setRootScreen } from 'App/Store/AppConfig/actions';
import { useAppStore } from 'App/Store/hooks';

import { getFirstPage } from '../Menu/menuEntries';
import { Page } from './Page';

type PageScreenProps = ScreenProps<typeof Screen.PAGE_SCREEN>;

/** Finds a page for a learner whose platform names no home page. */
const FirstPage = ({ navigation }: Pick<PageScreenProps, 'navigation'>) => {
  const store = useAppStore();
  useEffect(() => {
    const { pageId, screenProps } = getFirstPage(store.getState());
    store.dispatch(setRootScreen(Screen.PAGE_SCREEN, pageId));
    navigation.setParams(screenProps);
  }, [store, navigation]);
  return null;
};

export const PageScreen = (props: PageScreenProps) => {
  const { UUID }: Partial<ComposedPage> = props.route.params;
  return UUID === undefined ? <FirstPage navigation={props.navigation} /> : <Page key={UUID} {...props} />;
};
