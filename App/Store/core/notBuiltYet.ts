import { call } from 'typed-redux-saga';

import type { RequestAction, StoreAction } from './action';
import { handlerErrorSagas } from './failureHandler';

type Creator = (...args: never[]) => StoreAction;

/**
 * Stands in a task row until the task is built: `notBuiltYet<typeof getPlaylist>(({ playlistId }) => getPlaylistFailure(playlistId))`.
 * The slices and the caller hear of a failure, so nothing waits for ever.
 */
export const notBuiltYet = <Of extends Creator>(
  failure?: (payload: ReturnType<Of>['payload'], errorCaught: Error) => StoreAction,
) =>
  function* task(action: RequestAction & ReturnType<Of>): Generator<unknown, void> {
    const errorCaught = new Error(`The task of ${action.type} is not built yet`);
    if (failure) {
      yield* call(handlerErrorSagas, {
        errorCaught,
        originalAction: action,
        actionFailure: failure(action.payload, errorCaught),
      });
    } else {
      action.callbacks?.onError?.({ code: -1, errorCaught });
    }
  };
