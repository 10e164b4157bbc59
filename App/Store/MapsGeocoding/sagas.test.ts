import { runSaga } from 'redux-saga';
import { afterEach, expect, it, vi } from 'vitest';

import * as GeocodingApi from 'App/Api/GeocodingApi';
import { toMapsGeocodingByResponse } from 'App/Mappers/Geocoding/mappers';
import * as Host from 'App/Utils/Edition/ConfigurationServiceHost';

import type { StoreAction } from '../core/action';
import * as Actions from './actions';
import { getMapCoordinatesSagas } from './sagas';

afterEach(() => void vi.restoreAllMocks());

it.each([
  [
    'https://configuration.example',
    { status: 'OK', latitude: 1, longitude: 2 },
    Actions.MAPS_GEOCODING_REQUEST_SUCCESS,
    undefined,
  ],
  [
    'https://configuration.example',
    { status: 'ZERO_RESULTS', error_message: 'Nowhere' },
    Actions.MAPS_GEOCODING_REQUEST_FAILURE,
    'Nowhere',
  ],
  ['', { status: 'OK' }, Actions.MAPS_GEOCODING_REQUEST_FAILURE, ''],
])('asks %j for an address, gets %j', async (host, answer, type, message) => {
  vi.spyOn(Host, 'getConfigurationServiceHost').mockReturnValue(host);
  const request = vi
    .spyOn(GeocodingApi, 'getGeoCoordinatesFromDescription')
    .mockResolvedValue(toMapsGeocodingByResponse(answer));
  const dispatched: StoreAction[] = [];
  const onSuccess = vi.fn();
  const onError = vi.fn();
  const action = Actions.getCoordinatesFromDescription('Via Roma 1', { onSuccess, onError });
  await runSaga({ dispatch: (sent: StoreAction) => dispatched.push(sent) }, getMapCoordinatesSagas, action).toPromise();
  expect(dispatched.map((sent) => sent.type)).toEqual([type]);
  expect(request).toHaveBeenCalledTimes(host ? 1 : 0);
  expect(onSuccess).toHaveBeenCalledTimes(message === undefined ? 1 : 0);
  if (message !== undefined) expect(onError).toHaveBeenCalledWith(expect.objectContaining({ code: 0, message }));
});
