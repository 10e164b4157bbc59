import type { WidgetStaticFilters } from 'App/Api/CatalogApi';
import type { CatalogCategory, CatalogPage } from 'App/Mappers/Catalogs/records';
import type { CatalogPageType } from 'App/Mappers/Pages/widgetSettings';
import type { LinkFilters } from 'App/Navigation/LinkFilters';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { requestAction, storeAction } from '../core/action';
import { widgetActions } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** Where the widget stands, and with that which catalogues it shows. */
export type CatalogScope =
  | { type: 'built-in' }
  | { type: 'see-all'; catalogId: string; isVirtual: boolean }
  | { type: 'widget'; catalogIds: string[]; displayMode: CatalogPageType; shouldShowAllCatalogs: boolean };

export interface CatalogQuery {
  scope: CatalogScope;
  widgetStaticFilters: WidgetStaticFilters;
  /** The choices of the link that opened the page. They count until there are `filters`. */
  initialFilters: LinkFilters;
  /** None until the learner has chosen something. */
  filters?: WidgetFilter | undefined;
  categoryId?: string | undefined;
  sort: Partial<SortValue>;
}

export interface Catalog {
  /** All pages so far, as one. */
  page: CatalogPage;
  /** What there is to choose from, with the choices that made this list. */
  filters: WidgetFilter;
}

export const catalogsActions = widgetActions<CatalogQuery, Catalog>('FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS');

/** Without `nodeId` the top level, otherwise the children of that category. */
interface CategoryLevel {
  uidWidget: string;
  nodeId?: string | undefined;
}

export const fetchCatalogCategoriesFromWidget = (
  payload: CategoryLevel & { catalogId?: string | undefined },
  callbacks?: ActionCallbacks,
) => requestAction(Types.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_REQUEST, payload, callbacks);
export const fetchCatalogCategoriesFromWidgetSuccess = (
  { uidWidget, nodeId }: CategoryLevel,
  categories: { items: CatalogCategory[] },
) => storeAction(Types.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_SUCCESS, { uidWidget, categories, nodeId });
export const fetchCatalogCategoriesFromWidgetFailure = (uidWidget: string) =>
  storeAction(Types.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_FAILURE, { uidWidget });

/** The card of a course that was just imported leads to the imported one from now on. */
export const updateImportedCourseIdNew = (uidWidget: string, oldCourseId: string, newCourseId: string) =>
  storeAction(Types.UPDATE_IMPORTED_COURSE_ID_ON_CATALOG, { uidWidget, oldCourseId, newCourseId });
