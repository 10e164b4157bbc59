import type { CatalogCategory, CatalogData, CatalogFilters, CatalogItem } from 'App/Mappers/Catalogs/records';
import type { SortValue } from 'App/Utils/Filters/Filters.types';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import * as Actions from './actions';

export interface CatalogsEntry {
  sendingRequest: boolean;
  catalogData?: CatalogData;
  /** Where the next request begins. */
  cursor?: number;
  hasMoreData?: boolean;
  filters?: CatalogFilters;
  sort?: Partial<SortValue>;
  categories?: { items: CatalogCategory[] };
}

/** By `uidWidget`. */
export type CatalogsState = Record<string, CatalogsEntry>;

const join = (held: CatalogData | undefined, page: CatalogData) =>
  held ? ({ ...page, items: [...held.items, ...page.items] } as CatalogData) : page;

/** Puts the children under their category, found at any depth. */
const updateCategories = (
  nodeId: string,
  items: CatalogCategory[],
  subCategories: CatalogCategory[],
): CatalogCategory[] =>
  items.map((item) => {
    if (item.id === nodeId) return { ...item, subCategories };
    return item.subCategories
      ? { ...item, subCategories: updateCategories(nodeId, item.subCategories, subCategories) }
      : item;
  });

const getItems = (data: CatalogData | undefined): CatalogItem[] => {
  if (data?.type === 'stream') return data.items.flatMap(({ items }) => items);
  return data?.items ?? [];
};

export const catalogsReducer = featureReducer<CatalogsState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...state[payload.uidWidget], sendingRequest: true };
  });
  on(Actions.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_SUCCESS, (state, { payload }) => {
    const entry = state[payload.uidWidget];
    if (!entry) return;
    const isNewList = payload.refresh || payload.reset || payload.reload;
    entry.catalogData = isNewList ? payload.data : join(entry.catalogData, payload.data);
    entry.sendingRequest = false;
    entry.cursor = payload.cursor;
    entry.hasMoreData = payload.hasMoreData;
    entry.filters = payload.filters;
    entry.sort = payload.sort;
  });
  on(Actions.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_FAILURE, endWidgetRequest);
  on(Actions.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_CANCEL, dropWidgetEntry);

  on(Actions.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_SUCCESS, (state, { payload: { uidWidget, categories, nodeId } }) => {
    const entry = state[uidWidget];
    if (!nodeId) state[uidWidget] = { ...(entry ?? { sendingRequest: false }), categories };
    else if (entry?.categories)
      entry.categories.items = updateCategories(nodeId, entry.categories.items, categories.items);
  });
  on(Actions.UPDATE_IMPORTED_COURSE_ID_ON_CATALOG, (state, { payload: { uidWidget, oldCourseId, newCourseId } }) => {
    for (const item of getItems(state[uidWidget]?.catalogData)) {
      if (item.itemId !== oldCourseId) continue;
      item.itemId = newCourseId;
      item.itemImported = true;
    }
  });
});
