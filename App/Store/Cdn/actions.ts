import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';

export const GET_CDN_DATA_REQUEST = 'GET_CDN_DATA_REQUEST';
export const GET_CDN_DATA_SUCCESS = 'GET_CDN_DATA_SUCCESS';
export const GET_CDN_DATA_FAILURE = 'GET_CDN_DATA_FAILURE';
export const CLEAR_CDN_DATA = 'CLEAR_CDN_DATA';

/** Query parameters that open the content servers to the learner, by name. */
export type CdnParameters = Record<string, string>;

/** `onSuccess` is called only when there are parameters. */
export const getCdnData = (callbacks?: ActionCallbacks<CdnParameters>) =>
  requestAction(GET_CDN_DATA_REQUEST, {}, callbacks);
/** Both in seconds: how long the parameters hold, and when they were fetched. */
export const getCdnDataSuccess = (expires: number, timestamp: number) =>
  storeAction(GET_CDN_DATA_SUCCESS, { expires, timestamp });
export const getCdnDataFailure = (error?: unknown) => storeAction(GET_CDN_DATA_FAILURE, { error });
/** For the end of a session and a change of platform. */
export const clearCdnData = () => storeAction(CLEAR_CDN_DATA);
