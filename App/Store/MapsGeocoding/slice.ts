import { featureReducer, type ActionsOf } from '../core/featureReducer';
import * as Actions from './actions';

export interface MapsGeocodingState {
  sendingRequestMapsGeocoding: boolean;
  /** The address that was looked up last. */
  address: string;
}

const initialState: MapsGeocodingState = { sendingRequestMapsGeocoding: false, address: '' };

export const mapsGeocodingReducer = featureReducer<MapsGeocodingState, ActionsOf<typeof Actions>>(
  initialState,
  (on) => {
    on(Actions.MAPS_GEOCODING_REQUEST, (_state, { payload }) => ({
      sendingRequestMapsGeocoding: true,
      address: payload.address,
    }));
    on([Actions.MAPS_GEOCODING_REQUEST_SUCCESS, Actions.MAPS_GEOCODING_REQUEST_FAILURE], (state) => {
      state.sendingRequestMapsGeocoding = false;
    });
    on(Actions.MAPS_GEOCODING_CLEAR, () => initialState);
  },
);
