import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { type ActionsOf, featureReducer } from '../core/featureReducer';
import * as Actions from './actions';

interface NetworkState {
  isConnected: boolean;
}

const initialState: NetworkState = { isConnected: true };

export const networkReducer = featureReducer<NetworkState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.CONNECTION_CHANGE, (state, { payload }) => {
    state.isConnected = payload.isConnected;
  });
  on(CLEAN_UP_REDUCERS, () => initialState);
});
