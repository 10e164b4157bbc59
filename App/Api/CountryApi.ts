import { toCountryCode } from 'App/Mappers/Country/mappers';
import { BuildSettings } from 'App/Platform/BuildSettings';

import { getHttpClient } from './HttpClient';

/** A public service that answers with "1;IT;ITA;Italy" for the caller's address. */
const PUBLIC_SERVICE_URL = 'https://ip2c.org';

export const getCountryByIp = async (): Promise<string | undefined> => {
  const client = getHttpClient({ baseUrl: BuildSettings.COUNTRY_SERVICE_URL || PUBLIC_SERVICE_URL });
  const { data } = await client.get<string>('/self', { responseType: 'text' });
  return toCountryCode(data).countryCode;
};
