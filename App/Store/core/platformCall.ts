import { call } from 'typed-redux-saga';

import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, type RequestAction, type StoreAction } from './action';
import { type PlatformTask, platformTask } from './platformTask';
import type { SensitiveInfo } from './sessionHelpers';
import { taskRow } from './taskRow';

/** The call's own function. `Sender` is what it needs to know of whoever calls and of whom. */
type Send<Sender, Input extends object, Result> = (sender: Sender, input: Input) => Promise<Result>;

/** What `platformTask` takes beside the work itself. */
type Options = Omit<PlatformTask<StoreAction>, 'run' | 'failure'>;

export type Call<Sender> = RequestAction<
  string,
  { send: Send<Sender, object, unknown>; input: object; options: Options | undefined },
  unknown
>;

const PLATFORM_CALL = 'PLATFORM_CALL';
const PLATFORM_LOAD = 'PLATFORM_LOAD';

export const createCall =
  <Sender>(type: string) =>
  <Input extends object, Result>(send: Send<Sender, Input, Result>, options?: Options) =>
  (input: Input, callbacks?: ActionCallbacks<Result>) =>
    requestAction(type, { send, input, options }, callbacks);

/**
 * The action creator of a call to the platform that no slice hears of: `useRequest(platformCall(PlaylistApi.addContentToPlaylist))`.
 * Such calls run side by side, and none is lost.
 */
export const platformCall = createCall<SensitiveInfo>(PLATFORM_CALL);

/** The same for what a screen shows and keeps by itself: `useLoad(platformLoad(SkillsApi.getSkills))`. The newest of each function wins. */
export const platformLoad = createCall<SensitiveInfo>(PLATFORM_LOAD);

const run = (action: Call<SensitiveInfo>) =>
  platformTask<Call<SensitiveInfo>>({
    ...action.payload.options,
    *run({ payload: { send, input } }, session) {
      return yield* call(send, session, input);
    },
  })(action);

export const platformCallTaskRows = [
  taskRow<Call<SensitiveInfo>>({ on: PLATFORM_CALL, run, mode: 'every' }),
  taskRow<Call<SensitiveInfo>>({ on: PLATFORM_LOAD, run, latestBy: ({ payload }) => payload.send }),
];
