import { takeEvery } from 'typed-redux-saga';
import { onTestFinished } from 'vitest';

import { toBootstrap } from 'App/Mappers/Bootstrap/mappers';
import type { User } from 'App/Mappers/Session/records';

import { setAliasDomain, setRememberMe, updateBootstrap } from './AppConfig/actions';
import type { StoreAction } from './core/action';
import type { TaskRow } from './core/taskRow';
import { createAppStore } from './createAppStore';
import { runTaskTable } from './rootTask';
import { getUserSuccess } from './Session/actions';

export const testUser: User = {
  userId: '7',
  username: 'ann',
  firstname: 'Ann',
  lastname: 'Lee',
  language: 'en',
  email: 'ann@acme.example',
  userLevel: 'user',
  avatar: {},
  availableMultiDomainsIds: [],
  forceChange: false,
  menuItems: [],
  menuItemsMobile: [],
  hasUnfilledFields: false,
  needTermsAndConditionsAccept: { needUpdate: false },
  authenticatorAppPairDate: '',
  vcsMention: false,
};

export const testBootstrap = toBootstrap({
  original_domain: 'acme.example',
  branding_elements: { colors: {}, signin: {} },
  settings: {
    registration_settings: { options: {}, registration_code_usage: {} },
    currency_settings: {},
    remember_me_is_enabled: true,
  },
  catalog_settings: {},
  sso_providers: [],
  active_languages: {},
  active_plugins: {},
});

/** For unit tests: a store that runs the given task rows until the test ends, and the actions that reach it. */
export const createTestStore = (table: readonly TaskRow[] = []) => {
  const { store, sagaMiddleware } = createAppStore();
  const actions: StoreAction[] = [];
  sagaMiddleware.run(function* record() {
    yield* takeEvery('*', (action: StoreAction) => void actions.push(action));
  });
  const rootTask = sagaMiddleware.run(runTaskTable, table);
  onTestFinished(() => rootTask.cancel());
  return { store, actions, rootTask };
};

/** The name under which the device keeps what belongs to the platform of `signIn`. */
export const testDomain = 'learn.acme.example@acme.example';

/** A learner who stays signed in. */
export const signIn = ({ store, actions }: Omit<ReturnType<typeof createTestStore>, 'rootTask'>) => {
  store.dispatch(setAliasDomain('https://learn.acme.example'));
  store.dispatch(updateBootstrap(testBootstrap));
  store.dispatch(setRememberMe(true));
  store.dispatch(getUserSuccess(testUser));
  actions.length = 0;
};
