import { expect, test } from 'vitest';

import { storeAction, type StoreAction } from '../core/action';
import { widgetActions } from '../core/widgetActions';
import { rootReducer } from '../rootReducer';
import { addPage, removePage } from './actions';
import { PagesReducerSelectors } from './selectors';

const list = widgetActions<object, string>('LIST');
const summary = widgetActions<object, string>('SUMMARY');
const one = { uidPage: 'a', uidWidget: 'one' };
const load = list.request({ ...one, query: {}, reason: 'load' });
const refresh = list.request({ ...one, query: {}, reason: 'refresh' });

test.each<[string, StoreAction[], number, boolean]>([
  ['two widgets', [load, list.request({ ...load.payload, uidWidget: 'two' })], 2, false],
  ['two kinds of request of one widget', [refresh, summary.request(load.payload), summary.success(one, '')], 1, true],
  ['a request that a newer one has replaced', [refresh, load, list.success(one, '')], 0, false],
  ['a failed refresh', [refresh, list.failure(one)], 0, false],
  ['a cancelled refresh', [refresh, list.cancel(one)], 0, false],
  ['the cancel of a widget that asks for nothing', [load, list.cancel({ ...one, uidWidget: 'two' })], 1, false],
  ['a page that is opened again', [refresh, addPage('a')], 0, false],
  ['a page that is closed', [removePage('a'), refresh], 0, false],
])('%s', (_case, actions, count, isRefreshing) => {
  const state = [addPage('a'), ...actions].reduce(rootReducer, rootReducer(undefined, storeAction('START')));
  expect(PagesReducerSelectors.getRequestCount(state, 'a')).toBe(count);
  expect(PagesReducerSelectors.isRefreshing(state, 'a')).toBe(isRefreshing);
});
