import { type MapCoordinates, type RawMapCoordinates, toMapCoordinates } from 'App/Mappers/Geocoding/mappers';
import { RefusedError } from 'App/Utils/Errors/ErrorHelpers';

import { getHttpClient, type Host } from './HttpClient';

/** Finds the place of an address, for the apps that show maps. */
export const getCoordinates = async (host: Host, { address }: { address: string }): Promise<MapCoordinates> => {
  const { data } = await getHttpClient(host).get<RawMapCoordinates | null>(
    `geocode?address=${encodeURIComponent(address)}`,
  );
  if (data?.status !== 'OK') throw new RefusedError(data?.error_message);
  return toMapCoordinates(data);
};
