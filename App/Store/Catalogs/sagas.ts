import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const catalogsTaskRows = [
  taskRow({
    on: Actions.FETCH_CATALOGS_FROM_WIDGET_AND_UPDATE_FILTERS_REQUEST,
    run: notBuiltYet<typeof Actions.fetchCatalogsAndUpdateFiltersFromWidget>(
      Actions.fetchCatalogsAndUpdateFiltersFromWidgetFailure,
    ),
    mode: 'every',
  }),
  taskRow({
    on: Actions.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.fetchCatalogCategoriesFromWidget>(Actions.fetchCatalogCategoriesFromWidgetFailure),
    mode: 'every',
  }),
];
