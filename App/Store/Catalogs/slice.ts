import type { Reducer } from '@reduxjs/toolkit';

import type { CatalogCategory, CatalogItem, CatalogPage } from 'App/Mappers/Catalogs/records';
import type { LoadStatus } from 'App/Utils/Errors/Failure';

import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { type WidgetEntry, widgetSlice } from '../core/widgetSlice';
import * as Actions from './actions';
import { joinPages } from './pages';

interface CatalogsEntry extends WidgetEntry<Actions.CatalogQuery, Actions.Catalog> {
  /** As far as the learner has opened the tree. */
  categories?: { items: CatalogCategory[] };
  categoriesStatus?: LoadStatus;
}

/** By `uidWidget`. */
type CatalogsState = Record<string, CatalogsEntry>;

/** Puts the children under their category, found at any depth. */
const updateCategories = (nodeId: string, items: CatalogCategory[], subCategories: CatalogCategory[]): void => {
  for (const item of items) {
    if (item.id === nodeId) item.subCategories = subCategories;
    else updateCategories(nodeId, item.subCategories, subCategories);
  }
};

const getItems = (page: CatalogPage | undefined): CatalogItem[] =>
  page?.type === 'stream' ? page.items.flatMap(({ items }) => items) : (page?.items ?? []);

const otherCases = featureReducer<CatalogsState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_REQUEST, (state, { payload }) => {
    const entry = state[payload.uidWidget];
    if (entry) entry.categoriesStatus = 'loading';
  });
  on(Actions.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_FAILURE, (state, { payload }) => {
    const entry = state[payload.uidWidget];
    if (entry) entry.categoriesStatus = 'failed';
  });
  on(Actions.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_SUCCESS, (state, { payload: { uidWidget, categories, nodeId } }) => {
    const entry = state[uidWidget];
    if (!entry) return;
    entry.categoriesStatus = 'ready';
    if (nodeId) updateCategories(nodeId, entry.categories?.items ?? [], categories.items);
    else entry.categories = categories;
  });
  on(Actions.UPDATE_IMPORTED_COURSE_ID_ON_CATALOG, (state, { payload: { uidWidget, oldCourseId, newCourseId } }) => {
    for (const item of getItems(state[uidWidget]?.data?.page)) {
      // One of the platform's own may have the same number.
      if (item.itemImported || item.itemId !== oldCourseId) continue;
      item.itemId = newCourseId;
      item.itemImported = true;
    }
  });
});

export const catalogsReducer: Reducer<CatalogsState> = widgetSlice(Actions.catalogsActions, {
  join: (held, next) => ({ ...next, page: joinPages(held.page, next.page) }),
  otherCases,
});
