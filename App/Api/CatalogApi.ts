import { toCatalogExistence } from 'App/Mappers/Catalogs/mappers';
import { toOptionalFilters } from 'App/Mappers/OptionalFilters/mappers';
import type { OptionalFilter } from 'App/Utils/Filters/Filters.types';

import { getHttpClient, type Session } from './HttpClient';

export const fetchCatalogVisibility = async (session: Session): Promise<string> => {
  const { data } = await getHttpClient(session).get('/learn/v1/catalog_content/internal/preview', {
    params: { cursor: 0 },
  });
  return toCatalogExistence(data);
};

/** Without `catalogId`: the filters of all catalogues. */
export const getOptionalFilters = async (
  session: Session,
  { catalogId }: { catalogId?: string },
): Promise<OptionalFilter[]> => {
  const { data } = await getHttpClient(session).get('/learn/v1/catalog/internal_filters', {
    params: { catalog_id: catalogId },
  });
  return toOptionalFilters(data.data);
};
