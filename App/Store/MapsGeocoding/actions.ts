import type { MapCoordinates } from 'App/Mappers/Geocoding/mappers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction, storeAction } from '../core/action';
import * as Types from './actionTypes';

export * from './actionTypes';

export const getCoordinatesFromDescription = (address: string, callbacks?: ActionCallbacks<MapCoordinates>) =>
  requestAction(Types.MAPS_GEOCODING_REQUEST, { address }, callbacks);
export const getCoordinatesFromDescriptionSuccess = (coordinates: MapCoordinates) =>
  storeAction(Types.MAPS_GEOCODING_REQUEST_SUCCESS, { coordinates });
export const getCoordinatesFromDescriptionFailure = () => storeAction(Types.MAPS_GEOCODING_REQUEST_FAILURE);
export const clearCoordinatesFromDescription = () => storeAction(Types.MAPS_GEOCODING_CLEAR);
