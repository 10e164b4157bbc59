import { eventChannel } from 'redux-saga';
import { call, delay, put, race, select, type SagaGenerator, take } from 'typed-redux-saga';

import { AppActivity } from 'App/Platform/AppActivity';
import { Connectivity } from 'App/Platform/Connectivity';
import { DeviceInfo } from 'App/Platform/DeviceInfo';

import {
  resumeRequests,
  SET_NETWORK_ERROR,
  SET_ONLINE_MODE,
  SET_STARTING,
  setConnectionAvailable,
} from '../AppConfig/actions';
import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { outlastNotice } from '../core/lostConnection';
import { taskRow } from '../core/taskRow';
import { CONNECTION_CHANGE, connectionChange } from './actions';

const { hasNetworkNotice, isConnectionAvailable } = AppConfigReducerSelectors;

const PING_INTERVAL_MS = 10_000;
/** While there is no connection: screens say so for as long as nobody knows better. */
const SEARCH_INTERVAL_MS = 2000;
const PING_TIMEOUT_MS = 20_000;
/** As long as it takes to read the notice of a lost connection. */
const NOTICE_MS = 4000;

/** A page that answers in every country. The browser lets us ask no stranger, but the client's own address. */
const getPingTarget = () => (DeviceInfo.system === 'web' ? '/' : 'https://www.apple.com/library/test/success.html');

export const ping = () => Connectivity.canReach(getPingTarget(), PING_TIMEOUT_MS).catch(() => false);

function* checkForEver(): SagaGenerator<void> {
  while (true) {
    const hadNotice = yield* select(hasNetworkNotice);
    const isConnected = yield* call(ping);
    if (isConnected !== (yield* select(isConnectionAvailable))) yield* put(connectionChange(isConnected));
    // The learner may have been quicker, by "Try again".
    if (isConnected && hadNotice && (yield* select(hasNetworkNotice))) yield* put(resumeRequests(performance.now()));
    const pause = isConnected ? PING_INTERVAL_MS : SEARCH_INTERVAL_MS;
    // The notice of what a start has lost comes at its end.
    if (!(yield* select(hasNetworkNotice))) yield* race([delay(pause), take([SET_NETWORK_ERROR, SET_STARTING])]);
    if (yield* select(hasNetworkNotice)) yield* race([delay(NOTICE_MS), call(outlastNotice)]);
  }
}

const isAway = () => AppActivity.getCurrent() === 'background';

const createReturnChannel = () =>
  eventChannel<boolean>((emit) => {
    let wasAway = isAway();
    return AppActivity.addListener(() => {
      if (wasAway !== isAway()) emit(isAway());
      wasAway = isAway();
    });
  });

/**
 * Tells of each change of the device's connection, and takes the notice of a lost one away when it is back. Rests while
 * nobody looks. Who returns, or leaves offline mode, has it checked anew: the last answer may be half a minute old, and the
 * learner would read of a connection that has long been back.
 */
export function* watchConnection(): SagaGenerator<void> {
  const comingAndGoing = yield* call(createReturnChannel);
  while (true) {
    if (isAway()) yield* take(comingAndGoing);
    else yield* race([call(checkForEver), take(SET_ONLINE_MODE), take(comingAndGoing)]);
  }
}

function* networkChangeSagas({ payload: { isConnected } }: ActionOf<typeof connectionChange>) {
  if (isConnected !== (yield* select(isConnectionAvailable))) yield* put(setConnectionAvailable(isConnected));
}

export const networkTaskRows = [taskRow({ on: CONNECTION_CHANGE, run: networkChangeSagas })];
