import { call, delay, put, select, type SagaGenerator } from 'typed-redux-saga';

import { Connectivity } from 'App/Platform/Connectivity';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

import { setConnectionAvailable } from '../AppConfig/actions';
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

/** Checks for ever whether the device is online, and tells of each change. */
export function* watchConnection(): SagaGenerator<void> {
  while (true) {
    const isConnected = yield* call(ping);
    if (isConnected !== (yield* select(getKnownConnection))) yield* put(connectionChange(isConnected));
    yield* delay(PING_INTERVAL_MS);
  }
}

function* networkChangeSagas({ payload: { isConnected } }: ActionOf<typeof connectionChange>) {
  const isConnectionAvailable = yield* select(AppConfigReducerSelectors.isConnectionAvailable);
  if (isConnected !== isConnectionAvailable) yield* put(setConnectionAvailable(isConnected));
}

export const networkTaskRows = [taskRow({ on: CONNECTION_CHANGE, run: networkChangeSagas })];
