import { call } from 'typed-redux-saga';

import * as GeocodingApi from 'App/Api/GeocodingApi';
import { RemoteConfig } from 'App/Platform/RemoteConfig';
import { getConfigurationServiceHost } from 'App/Utils/Edition/ConfigurationServiceHost';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import type { ActionOf } from '../core/action';
import { appTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { type getCoordinatesFromDescription, MAPS_GEOCODING_REQUEST } from './actions';

/** Finds the place of an address, for the apps that show maps. */
const getMapCoordinatesSagas = appTask<ActionOf<typeof getCoordinatesFromDescription>>({
  *run({ payload }) {
    const host = getConfigurationServiceHost();
    if (!host || RemoteConfig.get('APP_IN_CHINA_ENABLED')) throw new RefusedError();
    const coordinates = yield* call(GeocodingApi.getGeoCoordinatesFromDescription, { baseUrl: host }, payload);
    if (coordinates.status !== 'OK') throw new RefusedError(coordinates.errorMessage);
    return coordinates;
  },
});

export const mapsGeocodingTaskRows = [taskRow({ on: MAPS_GEOCODING_REQUEST, run: getMapCoordinatesSagas })];
