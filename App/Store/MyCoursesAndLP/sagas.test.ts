import { expect, test, vi } from 'vitest';

import { t } from 'App/I18n/i18n';
import { hiddenItemsRadioFilter } from 'App/Utils/Filters/OptionalFilters';
import { makeGate } from 'sandbox/makeGate';
import { openSignedInStore } from 'sandbox/signedInStore';

import type { WidgetQuestion } from '../core/widgetActions';
import { addPage } from '../Pages/actions';
import { PagesReducerSelectors } from '../Pages/selectors';
import { REFRESH_TOKEN_REQUEST, REFRESH_TOKEN_SUCCESS } from '../Session/actions';
import { type MyCourses, myCoursesActions, type MyCoursesWidgetQuery } from './actions';
import { myCoursesAndLPTaskRows } from './sagas';
import { MyCourseAndLPReducerSelectors } from './selectors';

const COURSES = 'GET /zeph/widget/v1/courses/:userId';
const widget = { uidPage: 'page', uidWidget: 'widget' };
const settings = {
  pageSize: 500,
  excludeLp: false,
  filterLP: 'all',
  courseStatus: 'all',
  initialFilters: {},
  sort: {},
};
const search = (searchText: string): WidgetQuestion<MyCoursesWidgetQuery, MyCourses> => ({
  ...widget,
  query: { ...settings, filter: { searchText } },
  reason: 'load',
});

const start = async () => {
  const opened = await openSignedInStore(myCoursesAndLPTaskRows);
  const { store, actions } = opened;
  store.dispatch(addPage(widget.uidPage));
  return {
    ...opened,
    getEntry: () => MyCourseAndLPReducerSelectors.getEntry(store.getState(), widget.uidWidget),
    getPageCount: () => PagesReducerSelectors.getRequestCount(store.getState(), widget.uidPage),
    waitFor: (awaited: string) => vi.waitUntil(() => actions.some(({ type }) => type === awaited), 10_000),
  };
};

test('an older request that waits for a fresh token never beats a newer one', async () => {
  const { store, sandbox, ask, getEntry, getPageCount, waitFor } = await start();
  const renewal = makeGate();
  sandbox.disturb(COURSES, { status: 401, times: 1 });
  sandbox.disturb('POST /oauth2/token', { until: renewal.isOpen });
  store.dispatch(myCoursesActions.request(search('coffee')));
  await waitFor(REFRESH_TOKEN_REQUEST);
  await ask<MyCourses>((callbacks) => myCoursesActions.request(search('team lead'), callbacks));

  renewal.open();
  await waitFor(REFRESH_TOKEN_SUCCESS);
  expect(getEntry()).toMatchObject({ status: 'ready', query: { filter: { searchText: 'team lead' } } });
  expect(getPageCount()).toBe(0);
  // A repeated request would have been sent before this one.
  await ask<MyCourses>((callbacks) => myCoursesActions.request({ ...search('x'), uidWidget: 'other' }, callbacks));
  expect(sandbox.received(COURSES)).toHaveLength(3);
  expect(getEntry()?.data?.filter.searchText).toBe('team lead');
});

test('the failure of an older request does not end the loading of a newer one', async () => {
  const { store, sandbox, ask, actions, getEntry, getPageCount } = await start();
  const [older, newer] = [makeGate(), makeGate()];
  sandbox.disturb(COURSES, { status: 500, until: older.isOpen, times: 1 });
  store.dispatch(myCoursesActions.request(search('coffee')));
  await vi.waitUntil(() => sandbox.received(COURSES).length === 1, 10_000);
  sandbox.disturb(COURSES, { until: newer.isOpen, times: 1 });
  const answer = ask<MyCourses>((callbacks) => myCoursesActions.request(search('team lead'), callbacks));
  older.open();
  await vi.waitUntil(() => sandbox.received(COURSES).length === 2, 10_000);
  expect([getEntry()?.status, getPageCount()]).toEqual(['loading', 1]);

  newer.open();
  await answer;
  expect([getEntry()?.status, getPageCount()]).toEqual(['ready', 0]);
  expect(actions.map(({ type }) => type)).not.toContain(myCoursesActions.types.failure);
});

test.each([
  ['the same list again leaves the list', 'coffee', true],
  ['another search leaves the search, and no list that is not its answer', 'team lead', false],
])('a failed request for %s', async (_case, searchText, hasList) => {
  const { sandbox, ask, getEntry, getPageCount } = await start();
  await ask<MyCourses>((callbacks) => myCoursesActions.request(search('coffee'), callbacks));
  sandbox.disturb(COURSES, { status: 500 });
  await expect(
    ask<MyCourses>((callbacks) => myCoursesActions.request(search(searchText), callbacks)),
  ).rejects.toMatchObject({ code: 500 });
  expect(getEntry()).toMatchObject({ status: 'failed', query: { filter: { searchText } } });
  expect([getEntry()?.data !== undefined, getPageCount()]).toEqual([hasList, 0]);
});

test('the choices of a link hold until a refresh', async () => {
  const { ask } = await start();
  const query = { ...settings, initialFilters: { se: ['coffee'] } };
  const load = (question: Pick<ReturnType<typeof search>, 'reason' | 'held'>) =>
    ask<MyCourses>((callbacks) => myCoursesActions.request({ ...widget, query, ...question }, callbacks));
  const linked = await load({ reason: 'load' });
  const refreshed = await load({ reason: 'refresh' });
  const again = await load({ reason: 'load', held: refreshed });
  expect([linked, refreshed, again].map(({ filter }) => filter.searchText)).toEqual(['coffee', undefined, undefined]);
  expect(linked.items.length).toBeLessThan(refreshed.items.length);
});

test.each([
  [t('mobile.Do Not Show hidden Items'), [false]],
  [t('standard.Show also Hidden Items'), [false, true]],
  [t('standard.Show Hidden Items Only'), [true]],
])('"%s" lists what it says', async (label, hidden) => {
  const { ask } = await start();
  const choice = hiddenItemsRadioFilter();
  for (const item of choice.items) item.checked = item.name === label;
  const optional = [choice];
  const { items } = await ask<MyCourses>((callbacks) =>
    myCoursesActions.request({ ...widget, query: { ...settings, filter: { optional } }, reason: 'load' }, callbacks),
  );
  expect(new Set(items.map((item) => item.hidden))).toEqual(new Set(hidden));
});
