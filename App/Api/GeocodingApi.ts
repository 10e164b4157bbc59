import { type MapCoordinates, type RawMapCoordinates, toMapsGeocodingByResponse } from 'App/Mappers/Geocoding/mappers';

import { getHttpClient } from './HttpClient';

export const getGeoCoordinatesFromDescription = async (baseUrl: string, address: string): Promise<MapCoordinates> => {
  const { data } = await getHttpClient({ baseUrl }).get<RawMapCoordinates>(
    `geocode?address=${encodeURIComponent(address)}`,
  );
  return toMapsGeocodingByResponse(data);
};
