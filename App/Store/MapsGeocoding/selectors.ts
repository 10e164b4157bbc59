import type { RootState } from '../rootReducer';

export const MapsGeocodingReducerSelectors = {
  getSlice: (state: RootState) => state.mapsGeocodingReducer,
};
