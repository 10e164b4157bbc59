import {
  toCatalogCategories,
  toCatalogExistence,
  toCatalogPageFromGeneral,
  toCatalogPageFromInternal,
  toCatalogPageFromInternalVirtual,
  toCatalogPageFromPreview,
} from 'App/Mappers/Catalogs/mappers';
import type { CatalogItemPage, CatalogStreamPage } from 'App/Mappers/Catalogs/records';
import { getOptionalFilterParams, toOptionalFilters } from 'App/Mappers/OptionalFilters/mappers';
import type { PriceFilter } from 'App/Mappers/Pages/widgetSettings';
import { getOwn } from 'App/Utils/Basics/getOwn';
import { VirtualCatalogId } from 'App/Utils/Constants/catalogs';
import { FIRST_PAGE, ITEMS_PER_CATALOG } from 'App/Utils/Constants/sizes';
import type { OptionalFilter, SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { getHttpClient, type Session, toPathSegment } from './HttpClient';

const INTERNAL = '/learn/v1/catalog_content/internal';
const MAX_CATEGORIES = 200;

const providerPaths = {
  [VirtualCatalogId.LIL]: '/marketplace/v1/providers/course2',
  [VirtualCatalogId.GO1]: '/zeph/marketplace/v1/courses/search',
};

/** What the administrator has limited a widget to. */
export interface WidgetStaticFilters {
  priceFilter?: PriceFilter | undefined;
  typeFilter?: string | undefined;
}

interface Listing {
  pageSize: number;
  sort: Partial<SortValue>;
  widgetStaticFilters: WidgetStaticFilters;
}

export interface ItemListing extends Listing {
  page: number;
  filters: WidgetFilter;
  categoryId?: string | undefined;
}

const everyCatalog = { my_catalogs: 1, get_total_count: 1, all_catalogs: 1, virtual_catalogs: 1 };

export const getCatalogFilterFromWidgetSettings = ({ priceFilter = 'All', typeFilter }: WidgetStaticFilters) => ({
  ...(priceFilter !== 'All' && { is_paid: priceFilter === 'Paid' ? 1 : 0 }),
  ...(typeFilter && typeFilter !== 'all' && { type: [typeFilter] }),
});

const toItemParams = ({ page, pageSize, filters, categoryId, sort, widgetStaticFilters }: ItemListing) => ({
  ...everyCatalog,
  page,
  page_size: pageSize,
  ...getOptionalFilterParams(filters.optional ?? []),
  ...getCatalogFilterFromWidgetSettings(widgetStaticFilters),
  search_text: filters.searchText || undefined,
  sort_attr: sort.attribute,
  sort_dir: sort.direction,
  category_id: categoryId,
});

interface PreviewListing extends Listing {
  cursor: number;
  catalogIds: string[];
  isVarnexContentPremiumActive: boolean;
}

/** So many catalogues, each with its first items. */
export const fetchCatalogsPreviewFromWidget = async (
  session: Session,
  { cursor, pageSize, catalogIds, sort, widgetStaticFilters, isVarnexContentPremiumActive }: PreviewListing,
): Promise<CatalogStreamPage> => {
  const { data } = await getHttpClient(session).get(`${INTERNAL}/preview`, {
    params: {
      ...everyCatalog,
      cursor,
      page_size: pageSize,
      items_per_catalog: ITEMS_PER_CATALOG,
      catalog_ids: catalogIds,
      ...getCatalogFilterFromWidgetSettings(widgetStaticFilters),
      sort_attr: sort.attribute?.replace('item_', 'catalogue_'),
      sort_dir: sort.direction,
    },
  });
  return toCatalogPageFromPreview(data, isVarnexContentPremiumActive);
};

/** The items of these catalogues in one list; without ids, of all the learner's. */
export const fetchCatalogsInternalFromWidget = async (
  session: Session,
  { catalogIds, displayMode, ...listing }: ItemListing & { catalogIds: string[]; displayMode: CatalogItemPage['type'] },
): Promise<CatalogItemPage> => {
  const onlyId = catalogIds.length === 1 ? catalogIds[0] : undefined;
  const path = onlyId === undefined ? INTERNAL : `${INTERNAL}/${toPathSegment(onlyId)}`;
  const { data } = await getHttpClient(session).get(path, {
    params: {
      show_item_list: 1,
      list_catalogs_content: 1,
      ...toItemParams(listing),
      catalog_ids: catalogIds.length > 1 ? catalogIds : undefined,
    },
  });
  return toCatalogPageFromInternal(data, displayMode);
};

export const fetchGenericCatalogsFromWidget = async (
  session: Session,
  listing: ItemListing,
): Promise<CatalogItemPage> => {
  const { data } = await getHttpClient(session).get(`${INTERNAL}/general`, { params: toItemParams(listing) });
  return toCatalogPageFromGeneral(data);
};

interface VirtualListing extends Pick<ItemListing, 'pageSize' | 'sort' | 'filters'> {
  cursor: number;
  virtualProviderId: string;
}

export const fetchCatalogsInternalVirtualFromWidget = async (
  session: Session,
  { cursor, virtualProviderId, filters, sort, pageSize }: VirtualListing,
): Promise<CatalogItemPage> => {
  const path = getOwn(providerPaths, virtualProviderId);
  if (!path) throw new Error('Received a virtual provider different from Go1 and LiL');
  const { data } = await getHttpClient(session).get(path, {
    params: {
      provider_id: virtualProviderId,
      start_from: cursor,
      load_size: pageSize,
      query: filters.searchText || undefined,
      'additional_data[sort_by]':
        virtualProviderId === VirtualCatalogId.LIL ? sort.attribute?.toUpperCase() : sort.attribute,
      'additional_data[sort_direction]': sort.direction,
    },
  });
  return toCatalogPageFromInternalVirtual(data, cursor);
};

/** The children of a category; without `nodeId` the top level. */
export const getCatalogCategories = async (
  session: Session,
  { nodeId, catalogId }: { nodeId?: string | undefined; catalogId?: string | undefined },
) => {
  const { data } = await getHttpClient(session).get('/learn/v1/categories', {
    params: {
      node_id: nodeId,
      page: FIRST_PAGE,
      page_size: MAX_CATEGORIES,
      get_total_count: 1,
      for_catalog_filter: 1,
      catalog_id: catalogId,
    },
  });
  return toCatalogCategories(data);
};

export const fetchCatalogVisibility = async (session: Session): Promise<string> => {
  const { data } = await getHttpClient(session).get(`${INTERNAL}/preview`, { params: { cursor: 0 } });
  return toCatalogExistence(data);
};

/** Without `catalogId`: the filters of all catalogues. */
export const getOptionalFilters = async (
  session: Session,
  { catalogId }: { catalogId?: string | undefined },
): Promise<OptionalFilter[]> => {
  const { data } = await getHttpClient(session).get('/learn/v1/catalog/internal_filters', {
    params: { catalog_id: catalogId },
  });
  return toOptionalFilters(data.data);
};
