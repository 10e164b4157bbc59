import { expect, test, vi } from 'vitest';

import type { CatalogItem } from 'App/Mappers/Catalogs/records';
import { catalogsData } from 'sandbox/catalogs/data';
import { openSignedInStore } from 'sandbox/signedInStore';

import { AppConfigReducerSelectors } from '../AppConfig/selectors';
import { getHeld } from '../core/widgetSlice';
import * as Actions from './actions';
import { chooseContent } from './content';
import { catalogsTaskRows } from './sagas';
import { CatalogsReducerSelectors as Selectors } from './selectors';

const ONE_CATALOG = 'GET /learn/v1/catalog_content/internal/:id';
const widget = { uidPage: 'page', uidWidget: 'w' };

const seeAll = (catalogId: string, isVirtual = false) => ({ type: 'see-all', catalogId, isVirtual }) as const;
const inWidget = (catalogIds: string[], displayMode: 'stream' | 'list'): Actions.CatalogScope => ({
  type: 'widget',
  catalogIds,
  displayMode,
  shouldShowAllCatalogs: catalogIds.length === 0,
});

const open = async (options?: Parameters<typeof openSignedInStore>[1]) => {
  const opened = await openSignedInStore(catalogsTaskRows, options);
  const getEntry = () => Selectors.getEntry(opened.store.getState(), 'w');
  const load = async (changes: Partial<Actions.CatalogQuery> = {}, reason: 'load' | 'more' = 'load') => {
    const usual = { scope: { type: 'built-in' }, sort: {}, initialFilters: {}, widgetStaticFilters: {} } as const;
    const query = { ...usual, ...changes };
    const held = getHeld(getEntry(), query);
    await opened.ask<Actions.Catalog>((callbacks) =>
      Actions.catalogsActions.request({ ...widget, query, reason, held }, callbacks),
    );
  };
  const getPage = () => getEntry()?.data?.page;
  const getItems = (): CatalogItem[] => {
    const page = getPage();
    return page?.type === 'stream' ? page.items.flatMap(({ items }) => items) : (page?.items ?? []);
  };
  const getFilterCodes = () => getEntry()?.data?.filters.optional?.map(({ code }) => code);
  return { ...opened, load, getPage, getItems, getFilterCodes };
};

test.each<[Actions.CatalogScope, string, object]>([
  [{ type: 'built-in' }, 'assigned', { kind: 'preview', catalogIds: [] }],
  [{ type: 'built-in' }, 'assigned narrowed', { kind: 'internal', displayMode: 'grid' }],
  [{ type: 'built-in' }, 'general narrowed', { kind: 'general' }],
  [{ type: 'built-in' }, '', { kind: 'nothing' }],
  [inWidget([], 'list'), 'general', { kind: 'general' }],
  [inWidget(['2'], 'list'), 'general', { kind: 'internal', displayMode: 'list', catalogIds: ['2'] }],
  [inWidget(['2'], 'list'), 'narrowed', { kind: 'internal', displayMode: 'grid' }],
  [seeAll('2'), '', { kind: 'internal', catalogIds: ['2'] }],
])('%j, %s', (scope, words, content) => {
  const situation = {
    hasCatalogsAssigned: words.includes('assigned'),
    isGeneralCatalogEnabled: words.includes('general'),
    isNarrowed: words.includes('narrowed'),
  };
  expect(chooseContent(scope, situation)).toMatchObject(content);
});

test.each<[string, Actions.CatalogScope, number]>([
  ['the first catalogue', seeAll('1'), 100],
  ['the second', seeAll('2'), 100],
  ['the third', seeAll('3'), 100],
  ['one provider', seeAll('6', true), 48],
  ['the other', seeAll('5', true), 48],
])('paging through %s, with a return to the page in between, shows each card once', async (_, scope, atLeast) => {
  const { load, getPage, getItems } = await open();
  await load({ scope });
  await load({ scope }, 'more');
  const shown = getItems();
  await load({ scope });
  expect(getItems()).toEqual(shown);
  while (getPage()?.hasMoreData) await load({ scope }, 'more');
  expect(getItems().length).toBeGreaterThan(atLeast);
  expect(getItems()).toHaveLength(getPage()?.totalItems ?? 0);
});

test('streams come four at a time, and a reload asks for all that are shown', async () => {
  const { load, getPage } = await open();
  await load();
  expect(getPage()).toMatchObject({ type: 'stream', hasMoreData: true, items: { length: 4 } });
  await load({}, 'more');
  await load();
  expect(getPage()).toMatchObject({ hasMoreData: false, items: { length: 6 } });
  await load({ sort: { attribute: 'item_name', direction: 'asc' } });
  expect(getPage()?.items[0]).toMatchObject({ name: 'Coffee and customers' });
});

test.each([
  ['the first catalogue', undefined, 'desc', ['Video lessons from our partners', 'Varnex Content', 'New this season']],
  ['the whole first page', 'classroom', undefined, ['Varnex Content', 'Video lessons from our partners']],
])('%s has nothing to show: the others do, also after a return', async (_, typeFilter, direction, names) => {
  const { load, getPage } = await open();
  const sort = direction ? { attribute: 'item_name', direction } : {};
  for (let visits = 0; visits < 3; visits += 1) {
    await load({ sort, widgetStaticFilters: { priceFilter: 'Paid', typeFilter } });
    expect(getPage()?.items.map((item) => 'name' in item && item.name)).toEqual(names);
  }
});

test.each<[string, Partial<Actions.CatalogQuery>, string[]]>([
  [
    'a link',
    { scope: seeAll('4'), initialFilters: { l: ['de', 'it'] }, sort: { attribute: 'item_name', direction: 'desc' } },
    ['Kaffeekunde für Neugierige', 'Il caffè spiegato ai clienti'],
  ],
  [
    'a category and a search',
    { categoryId: '1022', filters: { searchText: 'cupping at your' } },
    ['A guided cupping at your desk'],
  ],
  [
    'the limits of a widget',
    { scope: inWidget(['4', '1'], 'list'), widgetStaticFilters: { priceFilter: 'Paid', typeFilter: 'elearning' } },
    ['Roast profiles for the curious', 'Winter driving for field staff'],
  ],
  [
    'a search at a provider',
    { scope: seeAll('5', true), filters: { searchText: 'busy' }, sort: { attribute: 'recency' } },
    ['Writing for busy readers'],
  ],
  ['a search for nothing', { filters: { searchText: 'zeppelin' } }, []],
])('%s', async (_, query, names) => {
  const { load, getItems } = await open();
  await load(query);
  await load(query);
  expect(getItems().map(({ itemName }) => itemName)).toEqual(names);
});

test('the company orders the filters, and what a widget fixes is not offered', async () => {
  const { load, getFilterCodes } = await open();
  await load({ widgetStaticFilters: { typeFilter: 'webinar' } });
  expect(getFilterCodes()).toEqual(['language', 'is_paid']);
  const custom = vi.spyOn(AppConfigReducerSelectors, 'getCatalogCustomFilters').mockReturnValue(['language', 'type']);
  await load();
  custom.mockRestore();
  expect(getFilterCodes()).toEqual(['language', 'type']);
});

test('where the company sells nothing in the app, neither prices nor their filter show', async () => {
  const { load, getItems, getFilterCodes } = await open();
  const selling = vi.spyOn(AppConfigReducerSelectors, 'isEcommerceEnabled').mockReturnValue(false);
  await load({ scope: inWidget(['4'], 'stream') });
  selling.mockRestore();
  expect(getItems().length).toBeGreaterThan(0);
  expect(getItems().filter(({ itemPrice }) => itemPrice)).toEqual([]);
  expect(getFilterCodes()).not.toContain('is_paid');
});

test('a learner without catalogues of her own gets the general one', async () => {
  const { load, getPage, sandbox } = await open({ prepare: ({ data }) => (data(catalogsData).areAssigned = false) });
  await load();
  expect(getPage()).toMatchObject({ type: 'grid', cursor: 2, hasMoreData: true });
  expect(sandbox.received('GET /learn/v1/catalog_content/internal/general')).toHaveLength(1);
});

test('a slow page that arrives after a newer choice changes nothing', async () => {
  const { load, getItems, sandbox } = await open();
  const scope = seeAll('4');
  await load({ scope });
  let release: (() => void) | undefined;
  sandbox.disturb(ONE_CATALOG, { until: new Promise<void>((resolve) => (release = resolve)), times: 1 });
  void load({ scope }, 'more');
  await vi.waitFor(() => expect(sandbox.received(ONE_CATALOG)).toHaveLength(2));
  await load({ scope, filters: { searchText: 'cold brew' } });
  release?.();
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(getItems()).toMatchObject([{ itemName: 'Cold brew for warm days' }]);
});

test('an import changes the card of the provider, not the platform’s own with the same number', async () => {
  const { load, store, getItems } = await open();
  await load({ scope: inWidget(['4', '6'], 'stream') });
  store.dispatch(Actions.updateImportedCourseIdNew('w', '511', '2001'));
  store.dispatch(Actions.updateImportedCourseIdNew('w', '1000101', '2002'));
  expect(getItems().filter(({ itemId }) => /^(511|200\d|1000101)$/.test(itemId))).toMatchObject([
    { itemId: '511' },
    { itemId: '2002', itemImported: true },
  ]);
});

test('categories find their parent at any depth, and outlast a reload', async () => {
  const { load, store, ask } = await open();
  await load();
  for (const nodeId of ['12', undefined, '12', '102'])
    await ask((callbacks) => Actions.fetchCatalogCategoriesFromWidget({ uidWidget: 'w', nodeId }, callbacks));
  await load({ categoryId: '102' });
  const [, coffee, , root] = Selectors.getCategories(store.getState(), 'w')?.items ?? [];
  expect(root).toMatchObject({ isRoot: true });
  expect(coffee?.subCategories[0]).toMatchObject({ title: 'Coffee craft', subCategories: { length: 3 } });
});
