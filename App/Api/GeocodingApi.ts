import { type MapCoordinates, type RawMapCoordinates, toMapsGeocodingByResponse } from 'App/Mappers/Geocoding/mappers';

import { getHttpClient, type Host } from './HttpClient';

export const getGeoCoordinatesFromDescription = async (
  host: Host,
  { address }: { address: string },
): Promise<MapCoordinates> => {
  const { data } = await getHttpClient(host).get<RawMapCoordinates>(`geocode?address=${encodeURIComponent(address)}`);
  return toMapsGeocodingByResponse(data);
};
