import { expect, test } from 'vitest';

import type { CatalogData } from 'App/Mappers/Catalogs/records';

import type { StoreAction } from '../core/action';
import * as Actions from './actions';
import { catalogsReducer, type CatalogsState } from './slice';

const widget = { uidPage: 'page', uidWidget: 'w', refresh: false };
const request = Actions.fetchCatalogsAndUpdateFiltersFromWidget({
  ...widget,
  type: 'built-in',
  initialFilters: {},
  sort: {},
  widgetStaticFilters: {},
});
const answer = (data: CatalogData, paging: { reload?: boolean } = {}) =>
  Actions.fetchCatalogsAndUpdateFiltersFromWidgetSuccess({
    ...widget,
    ...paging,
    data,
    cursor: 2,
    hasMoreData: true,
    filters: {},
    sort: {},
  });
const categories = (id: string, nodeId?: string) =>
  Actions.fetchCatalogCategoriesFromWidgetSuccess('w', { items: [{ id }] }, nodeId);
const run = (...actions: StoreAction[]) => actions.reduce<CatalogsState | undefined>(catalogsReducer, undefined)?.w;

test('a further page is appended, a reload replaces the content', () => {
  const pages = [
    request,
    answer({ type: 'grid', items: [{ itemId: '1' }] }),
    answer({ type: 'grid', items: [{ itemId: '2' }] }),
  ];
  expect(run(...pages)?.catalogData?.items).toEqual([{ itemId: '1' }, { itemId: '2' }]);
  expect(
    run(...pages, answer({ type: 'grid', items: [{ itemId: '3' }] }, { reload: true }))?.catalogData?.items,
  ).toEqual([{ itemId: '3' }]);
});

test('an imported course replaces the offered one wherever it stands', () => {
  const streams: CatalogData = {
    type: 'stream',
    items: [{ items: [{ itemId: '1' }, { itemId: '2' }] }, { items: [{ itemId: '1' }] }],
  };
  const imported = { itemId: '9', itemImported: true };
  expect(run(request, answer(streams), Actions.updateImportedCourseIdNew('w', '1', '9'))?.catalogData?.items).toEqual([
    { items: [imported, { itemId: '2' }] },
    { items: [imported] },
  ]);
});

test('sub-categories find their category at any depth, but not before the top level is there', () => {
  expect(run(categories('child', 'top'))).toBeUndefined();
  expect(
    run(categories('top'), categories('child', 'top'), categories('grandchild', 'child'))?.categories?.items,
  ).toEqual([{ id: 'top', subCategories: [{ id: 'child', subCategories: [{ id: 'grandchild' }] }] }]);
});
