import type { CatalogCategory, CatalogData, CatalogFilters } from 'App/Mappers/Catalogs/records';
import type { ActionCallbacks } from 'App/Utils/Errors/Failure';
import type { SortValue } from 'App/Utils/Filters/Filters.types';

import { requestAction, storeAction } from '../core/action';
import type { WidgetReference, WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

interface CatalogPaging extends WidgetRequest {
  /** Filters, sort or category have changed. */
  reset?: boolean;
  /** The page has the focus again. */
  reload?: boolean;
}

interface CatalogBase extends CatalogPaging {
  filters?: CatalogFilters;
  /** The choices of the link that opened the page. */
  initialFilters: Record<string, string[]>;
  sort: Partial<SortValue>;
  widgetStaticFilters: { priceFilter?: string; typeFilter?: string };
}

type CatalogRequest = CatalogBase &
  (
    | { type: 'built-in' }
    | { type: 'see-all'; catalogId: string; isVirtual: boolean }
    | { type: 'widget'; catalogIds: string[]; displayMode: string; shouldShowAllCatalogs: boolean }
  );

interface CatalogAnswer extends CatalogPaging {
  data: CatalogData;
  /** Where the next request begins. */
  cursor: number;
  hasMoreData: boolean;
  filters: CatalogFilters;
  sort: Partial<SortValue>;
}

export const fetchCatalogsAndUpdateFiltersFromWidget = (payload: CatalogRequest, callbacks?: ActionCallbacks) =>
  requestAction(Types.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_REQUEST, payload, callbacks);
export const fetchCatalogsAndUpdateFiltersFromWidgetSuccess = (payload: CatalogAnswer) =>
  storeAction(Types.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_SUCCESS, payload);
export const fetchCatalogsAndUpdateFiltersFromWidgetFailure = ({ uidPage, uidWidget, refresh }: WidgetRequest) =>
  storeAction(Types.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_FAILURE, { uidPage, uidWidget, refresh });
export const fetchCatalogsAndUpdateFiltersFromWidgetCancel = ({ uidPage, uidWidget }: WidgetReference) =>
  storeAction(Types.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_CANCEL, { uidPage, uidWidget });

export const fetchCatalogCategoriesFromWidget = ({
  callbacks,
  ...payload
}: WithCallbacks<WidgetReference & { nodeId?: string; catalogId?: string }>) =>
  requestAction(Types.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_REQUEST, payload, callbacks);
/** Without `nodeId` the categories are a new top level, otherwise the children of that node. */
export const fetchCatalogCategoriesFromWidgetSuccess = (
  uidWidget: string,
  categories: { items: CatalogCategory[] },
  nodeId?: string,
) => storeAction(Types.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_SUCCESS, { uidWidget, categories, nodeId });
export const fetchCatalogCategoriesFromWidgetFailure = () =>
  storeAction(Types.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_FAILURE);

/** The card of a course that was just imported leads to the imported one from now on. */
export const updateImportedCourseIdNew = (uidWidget: string, oldCourseId: string, newCourseId: string) =>
  storeAction(Types.UPDATE_IMPORTED_COURSE_ID_ON_CATALOG, { uidWidget, oldCourseId, newCourseId });
