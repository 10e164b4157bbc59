import { afterEach, expect, it, vi } from 'vitest';

import * as GeocodingApi from 'App/Api/GeocodingApi';
import { toMapsGeocodingByResponse } from 'App/Mappers/Geocoding/mappers';
import * as Host from 'App/Utils/Edition/ConfigurationServiceHost';

import { createTestStore } from '../testStore';
import { getCoordinatesFromDescription } from './actions';
import { mapsGeocodingTaskRows } from './sagas';

afterEach(() => void vi.restoreAllMocks());

it.each([
  ['https://configuration.example', { status: 'OK', latitude: 1, longitude: 2 }, { lat: 1, lng: 2 }],
  [
    'https://configuration.example',
    { status: 'ZERO_RESULTS', error_message: 'Nowhere' },
    { code: 0, message: 'Nowhere' },
  ],
  ['', { status: 'OK' }, { code: 0 }],
])('asks %j for an address, gets %j', async (host, answer, outcome) => {
  vi.spyOn(Host, 'getConfigurationServiceHost').mockReturnValue(host);
  const request = vi
    .spyOn(GeocodingApi, 'getGeoCoordinatesFromDescription')
    .mockResolvedValue(toMapsGeocodingByResponse(answer));
  const { store } = createTestStore(mapsGeocodingTaskRows);
  const heard = await new Promise((resolve) => {
    store.dispatch(getCoordinatesFromDescription('Via Roma 1', { onSuccess: resolve, onError: resolve }));
  });
  expect(heard).toMatchObject(outcome);
  expect(request).toHaveBeenCalledTimes(host ? 1 : 0);
});
