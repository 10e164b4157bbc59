/*
 * Plays restarts of the client by creating new stores over one `KeyValueStorage`, and checks what
 * is written under `root` and what a later store gets back. Changes are written by a timer, so the
 * tests run on fake time: dispatch, let the write happen, then read the storage. Failures are
 * played by spies on the storage.
 */
import { beforeEach, expect, test, vi } from 'vitest';

import { CrashReports } from 'App/Platform/CrashReports';
import { KeyValueStorage } from 'App/Platform/KeyValueStorage';

import * as AppConfigActions from '../AppConfig/actions';
import { createAppStore } from '../createAppStore';
import * as SessionActions from '../Session/actions';
import { testBootstrap, testUser } from '../testStore';
import { openSavedState, startPersistence } from './persistence';

/** A start of the client, up to the moment when the saved state is there. */
const start = async () => {
  const { store } = createAppStore();
  await startPersistence(store, openSavedState(), () => {});
  return store;
};
const readSaved = () => JSON.parse(KeyValueStorage.getItem('root') ?? 'null');
/**
 * Longer than the write delay of 300 ms, so a pending write has run.
 */
const waitForWrite = () => vi.advanceTimersByTimeAsync(1000);

beforeEach(() => {
  vi.useFakeTimers();
  KeyValueStorage.getAllKeys().forEach(KeyValueStorage.removeItem);
  // Vitest runs the returned function after each test, so a storage spy cannot leak into the next
  // one.
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
  };
});

test('the five saved slices survive a restart, secrets and links do not', async () => {
  const store = await start();
  const { customSettings } = testBootstrap.settings;
  const bootstrap = {
    ...testBootstrap,
    settings: { ...testBootstrap.settings, customSettings: { ...customSettings, demoPassword: 'demo-secret' } },
  };
  store.dispatch(AppConfigActions.setAliasDomain('https://acme.example'));
  store.dispatch(AppConfigActions.updateBootstrap(bootstrap));
  store.dispatch(AppConfigActions.startDeepLinkProcess({ pageIdentifier: 'catalog', tokenParam: 'link-secret' }));
  store.dispatch(SessionActions.getUserSuccess(testUser));
  await waitForWrite();

  expect(Object.keys(readSaved())).toEqual([
    'appConfigReducer',
    'downloadReducer',
    'sessionReducer',
    'chinaReducer',
    'network',
  ]);
  // Searches the raw text, so a secret is found in whichever slice it lands. The link data is
  // dropped as a whole, the bootstrap only loses its demo password.
  expect(KeyValueStorage.getItem('root')).not.toContain('secret');

  const { appConfigReducer, sessionReducer } = (await start()).getState();
  expect(appConfigReducer).toMatchObject({
    aliasDomain: 'https://acme.example',
    isManualBootstrapExecuted: true,
  });
  expect(appConfigReducer.bootstrap?.originalDomain).toBe('acme.example');
  expect(sessionReducer.user).toEqual(testUser);
});

// Three cases in one text: a saved slice with a single field, a slice that is not among the saved
// ones, and a slice that is no record and is dropped when parsed.
test('what is saved replaces what came before the load, and a missing field keeps its value', async () => {
  KeyValueStorage.setItem(
    'root',
    JSON.stringify({
      appConfigReducer: { aliasDomain: 'https://saved.example' },
      courseReducer: { a: 1 },
      sessionReducer: 5,
    }),
  );
  const { store } = createAppStore();
  store.dispatch(AppConfigActions.setAliasDomain('https://early.example'));
  store.dispatch(AppConfigActions.setRememberMe(true));
  const { courseReducer } = store.getState();
  await startPersistence(store, openSavedState(), () => {});
  expect(store.getState().appConfigReducer).toMatchObject({
    aliasDomain: 'https://saved.example',
    rememberMe: true,
    rootScreen: 'PreLoginScreen',
  });
  // The same object, not just an equal one: the merge passes over slices that are not saved.
  expect(store.getState().courseReducer).toBe(courseReducer);
  expect(store.getState().sessionReducer.modalsToShown).toEqual([]);
});

test('a full storage is reported once, keeps what it has, and takes the changes when there is room again', async () => {
  const recordError = vi.spyOn(CrashReports, 'recordError').mockImplementation(() => {});
  const store = await start();
  store.dispatch(AppConfigActions.setAliasDomain('https://one.example'));
  await waitForWrite();

  const setItem = vi.spyOn(KeyValueStorage, 'setItem').mockImplementation(() => {
    throw new Error('full');
  });
  for (const name of ['two', 'three']) {
    store.dispatch(AppConfigActions.setAliasDomain(`https://${name}.example`));
    await waitForWrite();
  }
  // Two writes fail, but the first sets a flag that silences further reports until a write
  // succeeds.
  expect(recordError).toHaveBeenCalledOnce();
  expect(readSaved().appConfigReducer.aliasDomain).toBe('https://one.example');

  setItem.mockRestore();
  // A failed write sets no new timer, so it takes another change to try again. The whole state is
  // written then, which brings the third address along.
  store.dispatch(AppConfigActions.setRememberMe(true));
  await waitForWrite();
  expect(readSaved().appConfigReducer).toMatchObject({ aliasDomain: 'https://three.example', rememberMe: true });
});

test('a saved state that cannot be read is reported and never overwritten', async () => {
  const recordError = vi.spyOn(CrashReports, 'recordError').mockImplementation(() => {});
  KeyValueStorage.setItem('root', '{"appConfigReducer":{"alias');
  const damaged = await start();
  // Damaged text does not forbid saving: it has been copied to `root.damaged`, so `root` is free
  // for the new state.
  damaged.dispatch(AppConfigActions.setRememberMe(true));
  await waitForWrite();
  expect(readSaved().appConfigReducer.rememberMe).toBe(true);
  expect(KeyValueStorage.getItem('root.damaged')).toBe('{"appConfigReducer":{"alias');

  // Only `root` throws; other keys read as missing. Nothing could be copied aside here, so this
  // start may not save, and `rememberMe` stays true in the storage although the store has set it
  // to false.
  const getItem = vi.spyOn(KeyValueStorage, 'getItem').mockImplementation((key) => {
    if (key === 'root') throw new Error('locked');
    return null;
  });
  const locked = await start();
  locked.dispatch(AppConfigActions.setRememberMe(false));
  await waitForWrite();
  getItem.mockRestore();
  expect(readSaved().appConfigReducer.rememberMe).toBe(true);
  // One report for each start, the damaged and the locked one.
  expect(recordError).toHaveBeenCalledTimes(2);
});
