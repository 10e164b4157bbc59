import { call, put, select, type SagaGenerator } from 'typed-redux-saga';

import * as CatalogApi from 'App/Api/CatalogApi';
import type { Session } from 'App/Api/HttpClient';
import { toEmptyPage } from 'App/Mappers/Catalogs/mappers';
import type { CatalogItemPage, CatalogPage } from 'App/Mappers/Catalogs/records';
import { CatalogLinkFilter } from 'App/Navigation/LinkFilters';
import { isEmpty } from 'App/Utils/Basics/records';
import { VirtualCatalogId } from 'App/Utils/Constants/catalogs';
import { DEFAULT_GO1_SORT, DEFAULT_LIL_SORT } from 'App/Utils/Constants/filters';
import {
  FIRST_PAGE,
  INITIAL_PAGE_SIZE,
  MAX_PAGE_SIZE_VIRTUAL_CATALOG,
  PAGE_SIZE_CATALOG,
} from 'App/Utils/Constants/sizes';
import type { WidgetFilter } from 'App/Utils/Filters/Filters.types';
import { isFilterActive } from 'App/Utils/Filters/isFilterActive';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import type { ActionOf } from '../core/action';
import { fetchShown } from '../core/fetchShown';
import { platformTask } from '../core/platformTask';
import { taskRow } from '../core/taskRow';
import { widgetTask } from '../core/widgetTask';
import { updateBuiltInCatalogTypeSagas } from '../Session/catalogType';
import { SessionReducerSelectors } from '../Session/selectors';
import * as Actions from './actions';
import { type CatalogContent, chooseContent } from './content';
import { dropItemsForSale, joinPages } from './pages';

const EVERY_FILTER = 'filter_all';

/** What the learner can choose by: the platform's filters as the company wants them, less what is fixed anyway. */
function* getCatalogInitialFilter(
  session: Session,
  { scope, widgetStaticFilters, initialFilters }: Actions.CatalogQuery,
): SagaGenerator<WidgetFilter> {
  const catalogId = scope.type === 'see-all' && !scope.isVirtual ? scope.catalogId : undefined;
  const offered = yield* call(CatalogApi.getOptionalFilters, session, { catalogId });
  const codes = yield* select(AppConfigReducerSelectors.getCatalogCustomFilters);
  const wanted = codes.includes(EVERY_FILTER)
    ? offered
    : [...new Set(codes)].flatMap((wantedCode) => offered.filter(({ code }) => code === wantedCode));

  const fixed = new Set(Object.keys(CatalogApi.getCatalogFilterFromWidgetSettings(widgetStaticFilters)));
  if (!(yield* select(AppConfigReducerSelectors.isEcommerceEnabled))) fixed.add('is_paid');
  const filters = { optional: wanted.filter(({ code }) => !fixed.has(code)) };
  return isEmpty(initialFilters) ? filters : CatalogLinkFilter.apply(filters, initialFilters);
}

interface Step extends Omit<CatalogApi.ItemListing, 'page' | 'pageSize'> {
  /** What the widget shows for the same choices. */
  held: CatalogPage | undefined;
  isNextPage: boolean;
}

/** A reload asks for all pages that are shown as one, so that the list keeps its length and the learner their place. */
const fetchItems = async (
  { held, isNextPage, ...choices }: Step,
  ask: (listing: CatalogApi.ItemListing) => Promise<CatalogItemPage>,
): Promise<CatalogItemPage> => {
  const pages = held && held.type !== 'stream' ? Math.max(held.cursor - 1, 0) : 0;
  if (isNextPage || pages === 0) return ask({ ...choices, page: FIRST_PAGE + pages, pageSize: INITIAL_PAGE_SIZE() });
  const all = await ask({ ...choices, page: FIRST_PAGE, pageSize: INITIAL_PAGE_SIZE() * pages });
  return { ...all, cursor: FIRST_PAGE + pages };
};

function* fetchStreams(session: Session, catalogIds: string[], { held, isNextPage, ...choices }: Step) {
  const streams = held?.type === 'stream' ? held : undefined;
  return yield* call(CatalogApi.fetchCatalogsPreviewFromWidget, session, {
    ...choices,
    catalogIds,
    cursor: isNextPage ? (streams?.cursor ?? 0) : 0,
    pageSize: (!isNextPage && streams?.received) || PAGE_SIZE_CATALOG,
    isVarnexContentPremiumActive: yield* select(AppConfigReducerSelectors.isVarnexContentPremiumActive),
  });
}

/** A provider's list is never read a second time: a reload goes on where it has stopped. */
const fetchFromProvider = async (session: Session, providerId: string, { held, isNextPage, filters, sort }: Step) => {
  const usualSort = providerId === VirtualCatalogId.LIL ? DEFAULT_LIL_SORT : DEFAULT_GO1_SORT;
  const page = await CatalogApi.fetchCatalogsInternalVirtualFromWidget(session, {
    virtualProviderId: providerId,
    cursor: held?.cursor ?? 0,
    pageSize: MAX_PAGE_SIZE_VIRTUAL_CATALOG,
    filters,
    sort: sort.attribute ? sort : usualSort,
  });
  return held && !isNextPage ? joinPages(held, page) : page;
};

function* fetchContent(session: Session, content: CatalogContent, step: Step): SagaGenerator<CatalogPage> {
  switch (content.kind) {
    case 'preview':
      return yield* fetchStreams(session, content.catalogIds, step);
    case 'internal':
      return yield* call(fetchItems, step, (listing: CatalogApi.ItemListing) =>
        CatalogApi.fetchCatalogsInternalFromWidget(session, { ...listing, ...content }),
      );
    case 'general':
      return yield* call(fetchItems, step, (listing: CatalogApi.ItemListing) =>
        CatalogApi.fetchGenericCatalogsFromWidget(session, listing),
      );
    case 'virtual':
      return yield* call(fetchFromProvider, session, content.providerId, step);
    case 'nothing':
      return toEmptyPage('grid');
  }
}

function* fetchShownContent(session: Session, content: CatalogContent, step: Step): SagaGenerator<CatalogPage> {
  const isEcommerceEnabled = yield* select(AppConfigReducerSelectors.isEcommerceEnabled);
  const withoutSale = (page: CatalogPage) => (isEcommerceEnabled ? page : dropItemsForSale(page));
  const fetchPage = function* (before?: CatalogPage): SagaGenerator<CatalogPage> {
    if (!before) return withoutSale(yield* fetchContent(session, content, step));
    const next = withoutSale(yield* fetchContent(session, content, { ...step, held: before, isNextPage: true }));
    return next.cursor === before.cursor ? { ...before, hasMoreData: false } : joinPages(before, next);
  };
  return yield* fetchShown(fetchPage, ({ items, hasMoreData }) => items.length === 0 && hasMoreData);
}

const catalogsRow = widgetTask(Actions.catalogsActions, function* ({ query, reason, held }, session) {
  if (yield* select(SessionReducerSelectors.shouldUpdateHasCatalogsAssigned)) yield* updateBuiltInCatalogTypeSagas();
  const filters = query.filters ?? held?.filters ?? (yield* getCatalogInitialFilter(session, query));
  const content = chooseContent(query.scope, {
    hasCatalogsAssigned: yield* select(SessionReducerSelectors.hasCatalogsAssigned),
    isGeneralCatalogEnabled: Boolean(yield* select(AppConfigReducerSelectors.isInternalGeneralCatalogEnabled)),
    isNarrowed: isFilterActive(filters) || query.categoryId !== undefined,
  });
  const step = { ...query, filters, held: held?.page, isNextPage: reason === 'more' };
  return { page: yield* fetchShownContent(session, content, step), filters };
});

const fetchCatalogCategoriesFromWidgetSagas = platformTask<ActionOf<typeof Actions.fetchCatalogCategoriesFromWidget>>({
  *run({ payload }, session) {
    const categories = yield* call(CatalogApi.getCatalogCategories, session, payload);
    yield* put(Actions.fetchCatalogCategoriesFromWidgetSuccess(payload, categories));
  },
  failure: ({ payload }) => Actions.fetchCatalogCategoriesFromWidgetFailure(payload.uidWidget),
});

export const catalogsTaskRows = [
  catalogsRow,
  taskRow({
    on: Actions.FETCH_CATALOG_CATEGORIES_FROM_WIDGET_REQUEST,
    run: fetchCatalogCategoriesFromWidgetSagas,
    mode: 'every',
  }),
];
