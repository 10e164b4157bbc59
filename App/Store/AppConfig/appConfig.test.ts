import { expect, onTestFinished, test, vi } from 'vitest';

import type { Bootstrap } from 'App/Mappers/Bootstrap/records';
import { guardWork } from 'App/Navigation/unfinishedWork';

import { getLocationFromIpUpdate } from '../China/actions';
import { createAppStore } from '../createAppStore';
import { addLosDownloadAfterLogin } from '../Download/actions';
import type { RootState } from '../rootReducer';
import { createTestStore, testBootstrap } from '../testStore';
import * as Actions from './actions';
import { appConfigTaskRows } from './sagas';
import { AppConfigReducerSelectors as Selectors } from './selectors';

const withBootstrap = (changes: Partial<Bootstrap>) => Actions.updateBootstrap({ ...testBootstrap, ...changes });
const provider = (id: string) => ({ id, logoutFromIdp: false, shouldPerformAutoRedirect: true });

test('before a platform is known, what it could allow is allowed', () => {
  const state = createAppStore().store.getState();
  expect(Selectors.isOfflineEnabled(state)).toBe(true);
  expect(Selectors.isSignInFormEnabled(state)).toBe(true);
  expect(Selectors.isAppAccessDenied(state)).toBe(false);
  expect(Selectors.getAllowPasswordChangeSetting(state)).toBe(true);
  expect(Selectors.isExternalLoginOnlyEnabled(state)).toBe(true);
  expect(Selectors.getPolicyId(state)).toBe('');
  expect(Selectors.getSsoProvidersWithAutoRedirectEnabledSorted(state)).toEqual([]);
});

test('identity providers: only known ones, no Google in China, Okta and SAML first', () => {
  const { store } = createAppStore();
  const getIds = (select: (state: RootState) => readonly { id: string }[]) =>
    select(store.getState()).map(({ id }) => id);
  store.dispatch(
    withBootstrap({ ssoProviders: ['Facebook', 'Auth0', 'SimpleSaml', 'Googlesso', 'oktasso'].map(provider) }),
  );
  expect(getIds(Selectors.getAvailableSsoProviders)).toEqual(['Auth0', 'SimpleSaml', 'Googlesso', 'oktasso']);
  expect(getIds(Selectors.getSsoProvidersWithAutoRedirectEnabledSorted)).toEqual([
    'SimpleSaml',
    'oktasso',
    'Auth0',
    'Googlesso',
  ]);
  store.dispatch(getLocationFromIpUpdate('CN', 0));
  expect(getIds(Selectors.getAvailableSsoProviders)).toEqual(['Auth0', 'SimpleSaml', 'oktasso']);
});

test('a new bootstrap decides on maintenance and on who may stay signed in', () => {
  const { store } = createAppStore();
  const getSettings = () => store.getState().appConfigReducer;
  store.dispatch(Actions.setMaintenanceMode(true));
  store.dispatch(Actions.setRememberMe(true));
  store.dispatch(withBootstrap({}));
  expect(getSettings()).toMatchObject({
    rememberMe: true,
    maintenanceModeEnabled: false,
    originalDomain: 'acme.example',
  });
  store.dispatch(withBootstrap({ settings: { ...testBootstrap.settings, rememberMeEnabled: false } }));
  expect(getSettings().rememberMe).toBe(false);
});

test('offline mode is offered in the middle of something to those who may, and have something on the device', () => {
  const { store } = createAppStore();
  const canLearnOffline = () => Selectors.canLearnOffline(store.getState());
  const setEnabled = (offlineEnabled: boolean) => {
    const { settings } = testBootstrap;
    const customSettings = { ...settings.customSettings, offlineEnabled };
    store.dispatch(withBootstrap({ settings: { ...settings, customSettings } }));
  };
  expect(canLearnOffline()).toBe(false);
  store.dispatch(addLosDownloadAfterLogin(['1']));
  expect(canLearnOffline()).toBe(true);
  setEnabled(false);
  expect(canLearnOffline()).toBe(false);
  setEnabled(true);
  store.dispatch(Actions.setOfflineMode());
  expect(canLearnOffline()).toBe(false);
});

test('whoever goes offline leaves unsent work only by choice, and the notice of a lost connection for good', () => {
  const { store } = createTestStore(appConfigTaskRows);
  const ask = vi.fn<(leave: () => void) => void>();
  // It is being sent, and would not arrive.
  onTestFinished(guardWork(ask, () => true).end);
  const onGone = vi.fn();
  store.dispatch(Actions.setNetworkError(true));
  store.dispatch(Actions.goOffline({ onSuccess: onGone }));
  expect(store.getState().appConfigReducer).toMatchObject({ offlineMode: false, haveNetworkIssue: true });
  // A second press finds the question open.
  store.dispatch(Actions.goOffline({ onSuccess: onGone }));
  ask.mock.calls[0]?.[0]();
  return vi.waitFor(() => {
    expect(onGone).toHaveBeenCalledTimes(1);
    expect(store.getState().appConfigReducer).toMatchObject({ offlineMode: true, haveNetworkIssue: false });
  });
});

test('a link is kept while it is followed, and not for the return from offline mode', () => {
  const { store } = createAppStore();
  const getLink = () => Selectors.getDeepLinkData(store.getState());
  const link = { pageIdentifier: 'catalog' };
  store.dispatch(Actions.startDeepLinkProcess(link));
  expect(getLink()).toEqual(link);
  store.dispatch(Actions.endDeepLinkProcess());
  expect(getLink()).toBeUndefined();
  store.dispatch(Actions.startDeepLinkProcess(link));
  store.dispatch(Actions.setOfflineMode());
  expect(getLink()).toBeUndefined();
});
