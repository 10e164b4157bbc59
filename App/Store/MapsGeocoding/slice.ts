import { createReducer } from '@reduxjs/toolkit';

export interface MapsGeocodingState {
  sendingRequest: boolean;
}

const initialState: MapsGeocodingState = { sendingRequest: false };

export const mapsGeocodingReducer = createReducer(initialState, () => {});
