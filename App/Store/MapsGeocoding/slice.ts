import { createReducer } from '@reduxjs/toolkit';

import type { ActionOf } from '../action';
import * as Types from './actionTypes';
import type { getCoordinatesFromDescription } from './actions';

export interface MapsGeocodingState {
  sendingRequestMapsGeocoding: boolean;
  address: string;
}

const initialState: MapsGeocodingState = { sendingRequestMapsGeocoding: false, address: '' };

const endRequest = (state: MapsGeocodingState) => {
  state.sendingRequestMapsGeocoding = false;
};

export const mapsGeocodingReducer = createReducer(initialState, (builder) =>
  builder
    .addCase<string, ActionOf<typeof getCoordinatesFromDescription>>(Types.MAPS_GEOCODING_REQUEST, (_, { payload }) => ({
      sendingRequestMapsGeocoding: true,
      address: payload.address,
    }))
    .addCase(Types.MAPS_GEOCODING_REQUEST_SUCCESS, endRequest)
    .addCase(Types.MAPS_GEOCODING_REQUEST_FAILURE, endRequest)
    .addCase(Types.MAPS_GEOCODING_CLEAR, () => initialState),
);
