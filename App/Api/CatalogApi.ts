import { toCatalogExistence } from 'App/Mappers/Catalogs/mappers';
import { toOptionalFilters } from 'App/Mappers/OptionalFilters/mappers';
import type { OptionalFilter } from 'App/Utils/Filters/Filters.types';

import { getHttpClient } from './HttpClient';

interface CatalogRequest {
  baseUrl: string;
  accessToken: string;
}

export const fetchCatalogVisibility = async ({ baseUrl, accessToken }: CatalogRequest): Promise<string> => {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get('/learn/v1/catalog_content/internal/preview', {
    params: { cursor: 0 },
  });
  return toCatalogExistence(data);
};

/** Without `catalogId`: the filters of all catalogues. */
export const getOptionalFilters = async ({
  baseUrl,
  accessToken,
  catalogId,
}: CatalogRequest & { catalogId?: string }): Promise<OptionalFilter[]> => {
  const { data } = await getHttpClient({ baseUrl, accessToken }).get('/learn/v1/catalog/internal_filters', {
    params: { catalog_id: catalogId },
  });
  return toOptionalFilters(data.data);
};
