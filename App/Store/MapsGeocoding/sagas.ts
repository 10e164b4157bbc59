import { call, put, type SagaGenerator } from 'typed-redux-saga';

import * as GeocodingApi from 'App/Api/GeocodingApi';
import { toMapsGeocodingByResponse, type MapCoordinates } from 'App/Mappers/Geocoding/mappers';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { getConfigurationServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';

import type { ActionOf } from '../core/action';
import { handlerErrorSagas } from '../core/failureHandler';
import { taskRow } from '../core/taskRow';
import * as MapsGeocodingActions from './actions';

type GetCoordinates = ActionOf<typeof MapsGeocodingActions.getCoordinatesFromDescription>;

export function* getMapCoordinatesSagas(action: GetCoordinates): SagaGenerator<void> {
  let coordinates: MapCoordinates;
  try {
    const host = getConfigurationServiceHost();
    const isAvailable = host !== '' && !RemoteConfig.get('APP_IN_CHINA_ENABLED');
    coordinates = isAvailable
      ? yield* call(GeocodingApi.getGeoCoordinatesFromDescription, { baseUrl: host }, action.payload)
      : toMapsGeocodingByResponse(undefined);
  } catch (errorCaught) {
    const actionFailure = MapsGeocodingActions.getCoordinatesFromDescriptionFailure();
    yield* call(handlerErrorSagas, { errorCaught, originalAction: action, actionFailure });
    return;
  }
  if (coordinates.status === 'OK') {
    yield* put(MapsGeocodingActions.getCoordinatesFromDescriptionSuccess(coordinates));
    action.callbacks?.onSuccess?.(coordinates);
  } else {
    yield* put(MapsGeocodingActions.getCoordinatesFromDescriptionFailure());
    action.callbacks?.onError?.({ code: 0, errorCaught: undefined, message: coordinates.errorMessage });
  }
}

export const mapsGeocodingTaskRows = [
  taskRow<GetCoordinates>({ on: MapsGeocodingActions.MAPS_GEOCODING_REQUEST, run: getMapCoordinatesSagas }),
];
