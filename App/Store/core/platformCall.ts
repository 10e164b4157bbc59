import { call, type SagaGenerator } from 'typed-redux-saga';

import type { Host } from 'App/Api/HttpClient';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, type RequestAction } from './action';
import { appTask, platformTask, type TaskOptions } from './platformTask';
import { getPlatformHost, type SensitiveInfo } from './sessionHelpers';
import { taskRow } from './taskRow';

/** The call's own function. `Sender` is what it needs to know of whoever calls and of whom. */
type Send<Sender, Input extends object, Result> = (sender: Sender, input: Input) => Promise<Result>;

type Call<Sender> = RequestAction<
  string,
  { send: Send<Sender, object, unknown>; input: object; options: TaskOptions | undefined },
  unknown
>;

const PLATFORM_CALL = 'PLATFORM_CALL';
const PLATFORM_LOAD = 'PLATFORM_LOAD';
const VISITOR_CALL = 'VISITOR_CALL';

/** `usual` holds for calls that name no options of their own. */
export const createCall =
  <Sender>(type: string, usual?: TaskOptions) =>
  <Input extends object, Result>(send: Send<Sender, Input, Result>, options = usual) =>
  (input: Input, callbacks?: ActionCallbacks<Result>) =>
    requestAction(type, { send, input, options }, callbacks);

/**
 * The action creator of a call to the platform that no slice hears of: `useRequest(platformCall(PlaylistApi.addContentToPlaylist))`.
 * Such calls run side by side, and none is lost.
 */
export const platformCall = createCall<SensitiveInfo>(PLATFORM_CALL);

/** The same for what a screen shows and keeps by itself: `useLoad(platformLoad(SkillsApi.getRoleSuggestions))`. The newest of each function wins. */
export const platformLoad = createCall<SensitiveInfo>(PLATFORM_LOAD);

/** For whoever has no session. The screens before the sign-in tell of a lost connection by themselves. */
export const visitorCall = createCall<Host>(VISITOR_CALL, { skipNetworkError: true });

const run = (action: Call<SensitiveInfo>) =>
  platformTask<Call<SensitiveInfo>>({
    ...action.payload.options,
    *run({ payload: { send, input } }, session) {
      return yield* call(send, session, input);
    },
  })(action);

/** The task of calls that need no session. */
export const callTask =
  <Sender>(findSender: () => SagaGenerator<Sender>) =>
  (action: Call<Sender>) =>
    appTask<Call<Sender>>({
      ...action.payload.options,
      *run({ payload: { send, input } }) {
        return yield* call(send, yield* findSender(), input);
      },
    })(action);

export const platformCallTaskRows = [
  taskRow<Call<SensitiveInfo>>({ on: PLATFORM_CALL, run, mode: 'every' }),
  taskRow<Call<SensitiveInfo>>({ on: PLATFORM_LOAD, run, latestBy: ({ payload }) => payload.send }),
  taskRow({ on: VISITOR_CALL, run: callTask(getPlatformHost), mode: 'every' }),
];
