import { i18n } from 'App/I18n/i18n';
import { SystemBars } from 'App/Platform/SystemBars';
import { cleanUpReducers } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { type AppStore, createAppStore } from 'App/Store/createAppStore';
import { mySaga } from 'App/Store/mySaga';
import { startPersistence } from 'App/Store/persistence';
import { getDefaultBrandColors } from 'App/Theme/BrandColors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { AppEdition } from 'App/Utils/AppEdition';
import { ActivityTracker } from 'App/Utils/UsageTracker';

/** The platform's colours, or those of an edition that was built for one customer. */
export const getBrand = (store: AppStore) =>
  AppConfigReducerSelectors.getBootstrap(store.getState())?.brandingElements?.colors ??
  (AppEdition.isRebranded() ? getDefaultBrandColors() : undefined);

/** Makes the store, starts the tasks, and hands the store over once it holds what was saved and the brand's colours. */
export const startStore = (onReady: (store: AppStore) => void) => {
  SystemBars.setStatusBarHidden(true);
  i18n.config();
  const { store, sagaMiddleware } = createAppStore();
  sagaMiddleware.run(mySaga);
  void startPersistence(store, () => {
    store.dispatch(cleanUpReducers());
    ActivityTracker.setOriginalDomain(AppConfigReducerSelectors.getOriginalDomain(store.getState()) ?? '');
    const brand = getBrand(store);
    if (brand) ColorsHelper.build(brand);
    onReady(store);
  });
};
