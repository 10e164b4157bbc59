import { type ActionsOf, featureReducer } from '../core/featureReducer';
import * as Actions from './actions';

interface CdnState {
  /** The parameters were fetched since the client started. */
  stored: boolean;
  /** Seconds. */
  expires?: number | undefined;
  timestamp?: number | undefined;
}

const initialState: CdnState = { stored: false };

export const cdnReducer = featureReducer<CdnState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.GET_CDN_DATA_SUCCESS, (_state, { payload }) => ({ stored: true, ...payload }));
  on([Actions.GET_CDN_DATA_FAILURE, Actions.CLEAR_CDN_DATA], () => initialState);
});
