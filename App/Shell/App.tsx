import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';

import { useModalDialogContext } from 'App/Components/Overlays/ModalDialog/context';
import { loadGallery } from 'App/DevTools/Gallery/GalleryScreenLoader';
import { loadTechnicalPage } from 'App/DevTools/TechnicalPage/TechnicalPageLoader';
import { i18n } from 'App/I18n/i18n';
import type { RouteInputs } from 'App/Navigation/RouteInputs';
import { StartupNavigatorHelper } from 'App/Navigation/StartupNavigatorHelper';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { SplashScreen } from 'App/Platform/SplashScreen';
import { initApp, updateInitialLottieVisibility } from 'App/Store/AppConfig/actions';
import type { AppStore } from 'App/Store/createAppStore';
import { startTasks } from 'App/Store/startSaga';
import { setUpdateDialog } from 'App/Store/StartUp/appVersion';
import { afterNextFrame } from 'App/Utils/Basics/afterNextFrame';
import { MIVORA_PRELOGIN_LOTTIE_COLOR } from 'App/Utils/Constants/accounts';

import { loadLearnerStack } from './LearnerStack';
import { getOpeningState } from './OnBoardingStack';
import { RootStack } from './RootStack';
import { showUpdateDialog } from './showUpdateDialog';
import { getBrand, getStartedStore, onStoreStarted } from './startStore';
import { StartUpLoader } from './StartUpLoader';
import { useStartUpLoader } from './useStartUpLoader';

/** The client with its saved state: the screens, and the loader over them until the start-up tasks are done. */
const StartedApp = ({ store }: { store: AppStore }) => {
  const modalDialogContext = useModalDialogContext();
  const navigation = useNavigationContainerRef<RouteInputs>();
  const [openingState] = useState(() => getOpeningState(store.getState()));
  const loader = useStartUpLoader(() => store.dispatch(updateInitialLottieVisibility(false)));

  // While the learner reads the first screen or types a password.
  const isLoaderGone = loader.phase === 'gone';
  useEffect(() => {
    if (isLoaderGone) void loadLearnerStack();
  }, [isLoaderGone]);

  const onReady = () => {
    StartupNavigatorHelper.init(navigation, loader.startLottieAnimation, loader.stopLottieAnimation, loadLearnerStack);
    SplashScreen.hide();
    // The first screen comes before all tasks.
    afterNextFrame(() => {
      setUpdateDialog((version, dialogs) => showUpdateDialog(version, dialogs));
      store.dispatch(startTasks());
      store.dispatch(initApp(modalDialogContext, { onSuccess: loader.stopLottieAnimation }));
    });
  };

  return (
    <Provider store={store}>
      <StartUpLoader color={getBrand(store)?.accent ?? MIVORA_PRELOGIN_LOTTIE_COLOR} phase={loader.phase} />
      {/* The browser's tab keeps the app's name; it would show the names of routes. */}
      <NavigationContainer
        ref={navigation}
        initialState={openingState}
        onReady={onReady}
        documentTitle={{ enabled: false }}
      >
        {/* The navigation keeps its place while all screens are drawn anew. */}
        <RootStack key={loader.drawing} />
      </NavigationContainer>
    </Provider>
  );
};

/** A developer's page on the store and its tasks, without navigation, start-up or sign-in. */
const TechnicalApp = ({ store, Page }: { store: AppStore; Page: ComponentType }) => {
  useEffect(() => void store.dispatch(startTasks()), [store]);
  return (
    <Provider store={store}>
      <Page />
    </Provider>
  );
};

const isTechnicalPageWanted = () => RemoteConfig.get('TECHNICAL_INTEGRATION_ENABLED');

/** What takes the client's place when the remote configuration says so; the gallery goes first. */
interface DevTools {
  Gallery?: ComponentType;
  TechnicalPage?: ComponentType;
}

const loadDevTools = async (): Promise<DevTools | undefined> => {
  if (RemoteConfig.get('STORYBOOK_ENABLED')) {
    const [Gallery] = await Promise.all([loadGallery(), i18n.config()]);
    return { Gallery };
  }
  return isTechnicalPageWanted() ? { TechnicalPage: await loadTechnicalPage() } : undefined;
};

export const App = () => {
  const [store, setStore] = useState(getStartedStore);
  const [{ Gallery, TechnicalPage }, setDevTools] = useState<DevTools>({});
  const [waitsForTechnicalPage, setWaitsForTechnicalPage] = useState(isTechnicalPageWanted);

  // By `useSyncExternalStore` the effects of all screens would run before the first frame.
  useEffect(() => {
    const update = () => setStore(getStartedStore());
    update();
    return onStoreStarted(update);
  }, []);

  useEffect(() => {
    const showDevTools = async () => {
      const devTools = await loadDevTools();
      setWaitsForTechnicalPage(false);
      if (!devTools) return;
      setDevTools(devTools);
      SplashScreen.hide();
    };
    void showDevTools();
    // Values that arrive now hold from the next decision on; the first screen doesn't wait for them.
    afterNextFrame(() => void RemoteConfig.init().then(showDevTools));
  }, []);

  if (Gallery) return <Gallery />;
  // The system's own picture stays up until the navigation is ready.
  if (!store || waitsForTechnicalPage) return null;
  return TechnicalPage ? <TechnicalApp store={store} Page={TechnicalPage} /> : <StartedApp store={store} />;
};
