import { call, delay, put, race, select, type SagaGenerator, take } from 'typed-redux-saga';

import { Connectivity } from 'App/Platform/Connectivity';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

import { SET_ONLINE_MODE, setConnectionAvailable } from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { taskRow } from '../core/taskRow';
import type { RootState } from '../rootReducer';
import { CONNECTION_CHANGE, connectionChange } from './actions';

const PING_INTERVAL_MS = 10_000;
const PING_TIMEOUT_MS = 20_000;

/** A page that answers in every country. The browser lets us ask no stranger, but the client's own address. */
const getPingTarget = () => (DeviceInfo.system === 'web' ? '/' : 'https://www.apple.com/library/test/success.html');

const ping = () => Connectivity.canReach(getPingTarget(), PING_TIMEOUT_MS).catch(() => false);

/** What the last check found, unless the application's settings say otherwise since, as they do after each start. */
const getKnownConnection = (state: RootState) => {
  const { isConnected } = state.network;
  return isConnected === AppConfigReducerSelectors.isConnectionAvailable(state) ? isConnected : undefined;
};

function* checkForEver(): SagaGenerator<void> {
  while (true) {
    const isConnected = yield* call(ping);
    if (isConnected !== (yield* select(getKnownConnection))) yield* put(connectionChange(isConnected));
    yield* delay(PING_INTERVAL_MS);
  }
}

/**
 * Tells of each change of the device's connection. Who leaves offline mode has it checked anew: the last answer may be
 * half a minute old, and the learner would read of a connection that has long been back.
 */
export function* watchConnection(): SagaGenerator<void> {
  while (true) yield* race([call(checkForEver), take(SET_ONLINE_MODE)]);
}

function* networkChangeSagas({ payload: { isConnected } }: ActionOf<typeof connectionChange>) {
  const isConnectionAvailable = yield* select(AppConfigReducerSelectors.isConnectionAvailable);
  if (isConnected !== isConnectionAvailable) yield* put(setConnectionAvailable(isConnected));
}

export const networkTaskRows = [taskRow({ on: CONNECTION_CHANGE, run: networkChangeSagas })];
