import { i18n } from 'App/I18n/i18n';
import { fromTranslationRows } from 'App/Mappers/Translations/mappers';
import { getTranslationList } from 'App/Offline/Database/DbSelect';
import { CrashReports } from 'App/Platform/CrashReports';
import { NativePreferences } from 'App/Platform/NativePreferences';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { SystemBars } from 'App/Platform/SystemBars';
import { cleanUpReducers } from 'App/Store/AppConfig/actions';
import { AppConfigReducerSelectors } from 'App/Store/AppConfig/selectors';
import { openSavedState, startPersistence } from 'App/Store/core/persistence';
import { type AppStore, createAppStore } from 'App/Store/createAppStore';
import { SessionReducerSelectors } from 'App/Store/Session/selectors';
import { startSaga } from 'App/Store/startSaga';
import { getDefaultBrandColors } from 'App/Theme/BrandColors';
import { ColorsHelper } from 'App/Theme/ColorsHelper';
import { AppEdition } from 'App/Utils/Edition/AppEdition';
import { setOriginalDomain } from 'App/Utils/Usage/UsageTracker';

import { loadLearnerStack } from './LearnerStack';

/** The platform's colours, or those of an edition that was built for one customer. */
export const getBrand = (store: AppStore) =>
  AppConfigReducerSelectors.getBootstrap(store.getState())?.brandingElements?.colors ??
  (AppEdition.isRebranded() ? getDefaultBrandColors() : undefined);

const TEXTS_PATIENCE_MS = 1000;

/** The texts that the platform sent last time. A storage that keeps silent doesn't hold up the first screen. */
const loadTranslations = async (aliasDomain: string) => {
  const load = async () => {
    const rows = await getTranslationList(aliasDomain, i18n.languageTagForAPI());
    if (rows) i18n.merge(fromTranslationRows(rows));
  };
  await Promise.race([
    load().catch(CrashReports.recordError),
    new Promise((resolve) => setTimeout(resolve, TEXTS_PATIENCE_MS)),
  ]);
};

const once = (run: () => void) => {
  let hasRun = false;
  return () => {
    if (!hasRun) run();
    hasRun = true;
  };
};

let started: AppStore | undefined;
const listeners = new Set<() => void>();

/** The store, as soon as it holds what was saved. Its tasks wait for `startTasks`. */
export const getStartedStore = () => started;

export const onStoreStarted = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/** Runs before anything is drawn: most starts then have their state for the very first drawing. */
export const startStore = once(() => {
  // The gallery knows no learner and asks no platform.
  if (RemoteConfig.get('STORYBOOK_ENABLED')) return;
  CrashReports.watch();
  const opened = openSavedState();
  // On their way while the store is made.
  if (opened.saved?.sessionReducer?.isLoggedIn) void loadLearnerStack();
  const aliasDomain = opened.saved?.appConfigReducer?.aliasDomain;
  const platformTexts = aliasDomain ? loadTranslations(aliasDomain) : undefined;
  NativePreferences.restore();
  SystemBars.setStatusBarHidden(true);
  const language = i18n.config();
  const { store, sagaMiddleware } = createAppStore();
  sagaMiddleware.run(startSaga);

  const announce = () => {
    started = store;
    for (const listener of listeners) listener();
  };

  void startPersistence(store, opened, () => {
    store.dispatch(cleanUpReducers());
    setOriginalDomain(AppConfigReducerSelectors.getClaimedDomain(store.getState()) ?? '');
    const brand = getBrand(store);
    if (brand) ColorsHelper.build(brand);
    const screens = SessionReducerSelectors.isUserLoggedIn(store.getState()) ? loadLearnerStack() : undefined;
    if (language || screens || platformTexts) void Promise.all([language, screens, platformTexts]).then(announce);
    else announce();
  });
});
