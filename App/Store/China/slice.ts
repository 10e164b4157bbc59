import { type ActionsOf, featureReducer } from '../core/featureReducer';
import * as Actions from './actions';

interface ChinaState {
  /** The consent of the regional edition has been given on this installation. */
  policyTermsAccepted: boolean;
  /** The country of the device's address, two letters. */
  countryCode?: string | undefined;
  /** When it was looked up; -1 for never. */
  lastUpdate: number;
}

const initialState: ChinaState = { policyTermsAccepted: false, countryCode: undefined, lastUpdate: -1 };

export const chinaReducer = featureReducer<ChinaState, ActionsOf<typeof Actions>>(initialState, (on) => {
  on(Actions.GET_LOCATION_FROM_IP_UPDATE, (state, { payload }) => {
    state.countryCode = payload.countryCode;
    state.lastUpdate = payload.lastUpdate;
  });
  on(Actions.SET_POLICY_TERMS_ACCEPTED, (state) => {
    state.policyTermsAccepted = true;
  });
});
