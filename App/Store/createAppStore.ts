import { configureStore, Tuple } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';

import { setPlatformDomainsReader } from 'App/Api/HttpClient';
import { CrashReports } from 'App/Platform/CrashReports';
import { RemoteConfig } from 'App/Platform/RemoteConfig';

import { AppConfigReducerSelectors } from './AppConfig/selectors';
import { withSavedState } from './core/persistence';
import { rootReducer } from './rootReducer';

/** Makes the store and the runner on which the root task runs. Saved slices come with `startPersistence`. */
export const createAppStore = () => {
  const sagaMiddleware = createSagaMiddleware({ onError: CrashReports.recordError });
  const store = configureStore({
    reducer: withSavedState(rootReducer),
    // The toolkit's own middlewares walk through the whole state after each action.
    middleware: () => new Tuple(sagaMiddleware),
    enhancers: (getDefaultEnhancers) => getDefaultEnhancers({ autoBatch: false }),
    devTools: __DEV__,
  });

  // For a task that hands its work to plain functions, which ask the state as they go.
  sagaMiddleware.setContext({ store });

  // Modules below the store read it through these.
  setPlatformDomainsReader(() => AppConfigReducerSelectors.getDomains(store.getState()));
  RemoteConfig.setBackgroundAudioReader(
    () =>
      AppConfigReducerSelectors.getBootstrap(store.getState())?.settings.customSettings.backgroundAudioEnabled ?? false,
  );
  return { store, sagaMiddleware };
};

export type AppStore = ReturnType<typeof createAppStore>['store'];
