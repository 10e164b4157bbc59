import { call } from 'typed-redux-saga';

import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, type RequestAction } from './action';
import { platformTask } from './platformTask';
import type { SensitiveInfo } from './sessionHelpers';
import { taskRow } from './taskRow';

/** The call's own function. `Sender` is what it needs to know of whoever calls and of whom. */
type Send<Sender, Input extends object, Result> = (sender: Sender, input: Input) => Promise<Result>;

interface Options {
  /** A lost connection only reaches `onError`: its notice would cover what the learner is writing or reading. */
  skipNetworkError?: boolean;
}

export type Call<Sender> = RequestAction<
  string,
  Options & { send: Send<Sender, object, unknown>; input: object },
  unknown
>;

const PLATFORM_CALL = 'PLATFORM_CALL';
const PLATFORM_LOAD = 'PLATFORM_LOAD';

export const createCall =
  <Sender>(type: string) =>
  <Input extends object, Result>(send: Send<Sender, Input, Result>, options?: Options) =>
  (input: Input, callbacks?: ActionCallbacks<Result>) =>
    requestAction(type, { ...options, send, input }, callbacks);

/**
 * The action creator of a call to the platform that no slice hears of: `useRequest(platformCall(PlaylistApi.addContentToPlaylist))`.
 * Such calls run side by side, and none is lost.
 */
export const platformCall = createCall<SensitiveInfo>(PLATFORM_CALL);

/** The same for what a screen shows and keeps by itself: `useLoad(platformLoad(SkillsApi.getSkills))`. The newest of each function wins. */
export const platformLoad = createCall<SensitiveInfo>(PLATFORM_LOAD);

const run = (action: Call<SensitiveInfo>) =>
  platformTask<Call<SensitiveInfo>>({
    *run({ payload: { send, input } }, session) {
      return yield* call(send, session, input);
    },
    skipNetworkError: action.payload.skipNetworkError,
  })(action);

export const platformCallTaskRows = [
  taskRow<Call<SensitiveInfo>>({ on: PLATFORM_CALL, run, mode: 'every' }),
  taskRow<Call<SensitiveInfo>>({ on: PLATFORM_LOAD, run, latestBy: ({ payload }) => payload.send }),
];
