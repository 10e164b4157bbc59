import { toCatalogExistence } from 'App/Mappers/CatalogMappers';

import { getHttpClient } from './HttpClient';

export const fetchCatalogVisibility = async ({ baseUrl, accessToken }: { baseUrl: string; accessToken: string }): Promise<string> => {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get('/learn/v1/catalog_content/internal/preview', { params: { cursor: 0 } });
  return toCatalogExistence(data);
};
