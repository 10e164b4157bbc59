import { onTestFinished, vi } from 'vitest';

import type { RawBootstrap } from 'App/Mappers/Bootstrap/answer';
import { toBootstrap, toFeatureToggles } from 'App/Mappers/Bootstrap/mappers';
import type { RawSession } from 'App/Mappers/Session/answer';
import { toUser } from 'App/Mappers/Session/mappers';
import { BuildSettings } from 'App/Platform/BuildSettings';
import { Connectivity } from 'App/Platform/Connectivity';
import { setAliasDomain, setRememberMe, updateBootstrap, updateFeatureToggles } from 'App/Store/AppConfig/actions';
import { cdnTaskRows } from 'App/Store/Cdn/sagas';
import type { StoreAction } from 'App/Store/core/action';
import { platformCallTaskRows } from 'App/Store/core/platformCall';
import type { TaskRow } from 'App/Store/core/taskRow';
import type { AppStore } from 'App/Store/createAppStore';
import { getUserSuccess, updateIsLoggedInFlag } from 'App/Store/Session/actions';
import { sessionTaskRows } from 'App/Store/Session/sagas';
import { SecureStorage } from 'App/Store/Session/SecureStorage';
import { refreshTokenSagas } from 'App/Store/Session/userSession';
import { createTestStore } from 'App/Store/testStore';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { issueAccessToken, issueRefreshToken } from './account/data';
import clientSettings from './clientSettings.json';
import { findPersonByName } from './identity/data';
import { startSandbox, type Sandbox } from './server';

const PATIENCE = { timeout: 10_000, interval: 5 };

/** What every task may need before or after its own request: signed addresses, and a fresh token. */
export const supportingRows = [
  ...platformCallTaskRows,
  ...cdnTaskRows,
  ...sessionTaskRows.filter(({ run }) => run === refreshTokenSagas),
];

interface Options {
  /** Who is signed in; Mara when absent. */
  username?: string;
  /** Changes sample data before the bootstrap and the session are read. */
  prepare?: (sandbox: Sandbox) => void;
}

/** The platform and the device that a test has for itself. */
export const startForTest = async (): Promise<Sandbox> => {
  const sandbox = await startSandbox();
  const { OAUTH_CLIENT_SECRET } = BuildSettings;
  Object.assign(BuildSettings, { OAUTH_CLIENT_SECRET: clientSettings.OAUTH_CLIENT_SECRET });
  // The check of the connection asks the page's own address, and there is no page.
  const canReach = vi.spyOn(Connectivity, 'canReach').mockResolvedValue(true);
  onTestFinished(async () => {
    Object.assign(BuildSettings, { OAUTH_CLIENT_SECRET });
    canReach.mockRestore();
    await sandbox.close();
  });
  return sandbox;
};

/** Gives the store a session at the sandbox, without the screens of a sign-in. */
export const signInAt = async (sandbox: Sandbox, store: AppStore, username: string) => {
  const person = findPersonByName(sandbox.data, username);
  const accessToken = issueAccessToken(sandbox.data, person.id);
  await SecureStorage.updateAccessToken(sandbox.host, username, accessToken);
  await SecureStorage.updateRefreshToken(sandbox.host, username, issueRefreshToken(sandbox.data, person.id));

  const read = async <Data>(path: string): Promise<Data> => {
    const answer = await fetch(sandbox.address + path, { headers: { Authorization: `Bearer ${accessToken}` } });
    return (await answer.json()).data;
  };
  const bootstrap = await read<RawBootstrap>('/manage/v1/mobile/bootstrap');
  const session = await read<RawSession>('/manage/v1/user/session');

  store.dispatch(setAliasDomain(sandbox.address));
  store.dispatch(updateBootstrap(toBootstrap(bootstrap)));
  store.dispatch(updateFeatureToggles(toFeatureToggles(bootstrap)));
  store.dispatch(setRememberMe(true));
  store.dispatch(getUserSuccess(toUser(session, 'en')));
  store.dispatch(updateIsLoggedInFlag(true));
  return person;
};

/**
 * For unit tests from action to sandbox to selector: a store that runs `rows` for a learner who is signed in at a
 * sandbox of this test's own.
 *
 *     const { store, sandbox, ask } = await openSignedInStore(playlistTaskRows);
 *     await ask((callbacks) => getPlaylist('12', callbacks));
 */
export const openSignedInStore = async (
  rows: readonly TaskRow[],
  { username = 'mara.lindqvist', prepare }: Options = {},
) => {
  const sandbox = await startForTest();
  prepare?.(sandbox);
  const { store, actions } = createTestStore([...new Set([...supportingRows, ...rows])]);
  const person = await signInAt(sandbox, store, username);
  actions.length = 0;
  sandbox.requests.length = 0;

  /** Dispatches a request and gives what its `onSuccess` gets; rejects with what its `onError` gets. */
  const ask = <Result = void>(toAction: (callbacks: ActionCallbacks<Result>) => StoreAction) =>
    new Promise<Result>((onSuccess, onError) => store.dispatch(toAction({ onSuccess, onError })));

  /** For requests without callbacks: dispatches one, and gives the first action of such a type that follows. */
  const dispatchUntil = (action: StoreAction, ...types: string[]): Promise<StoreAction> => {
    const start = actions.length;
    store.dispatch(action);
    return vi.waitFor(() => {
      const since = actions.slice(start);
      const found = since.find(({ type }) => types.includes(type));
      if (!found) throw new Error(`No ${types.join(' or ')} among ${since.map(({ type }) => type).join(', ')}`);
      return found;
    }, PATIENCE);
  };

  return { store, actions, sandbox, person, ask, dispatchUntil };
};
