import { toCountryCode } from 'App/Mappers/CountryMappers';

import { getHttpClient } from './HttpClient';

/** A public service that answers with "1;IT;ITA;Italy" for the caller's address. */
const COUNTRY_SERVICE_URL = 'https://ip2c.org';

export const getCountryByIp = async (): Promise<string | undefined> => {
  const { data } = await getHttpClient({ baseUrl: COUNTRY_SERVICE_URL }).get<string>('/self', { responseType: 'text' });
  return toCountryCode(data).countryCode;
};
