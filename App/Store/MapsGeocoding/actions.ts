import type { MapCoordinates } from 'App/Mappers/Geocoding/mappers';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';

import { requestAction } from '../core/action';

export const MAPS_GEOCODING_REQUEST = 'MAPS_GEOCODING_REQUEST';

export const getCoordinatesFromDescription = (address: string, callbacks?: ActionCallbacks<MapCoordinates>) =>
  requestAction(MAPS_GEOCODING_REQUEST, { address }, callbacks);
