import { expect, test } from 'vitest';

import { getActivityOverviewFromWidget, getActivityOverviewFromWidgetCancel } from '../ActivityOverview/actions';
import type { StoreAction } from '../core/action';
import { getGamificationSummary } from '../Gamification/actions';
import { getMyCoursesAndLPFromWidgetCancel, getMyCoursesAndLPFromWidgetFailure } from '../MyCoursesAndLP/actions';
import { addPage, getDemoData, getDemoDataSuccess, removePage, resetPagesCounter } from './actions';
import { pagesReducer, type PagesState } from './slice';

const run = (actions: StoreAction[], state?: PagesState) =>
  actions.reduce<PagesState | undefined>(pagesReducer, state) ?? { pagesData: {} };

const open = run([addPage('a')]);
const request = (refresh = false) =>
  getActivityOverviewFromWidget({ uidPage: 'a', uidWidget: 'w', refresh, social: false });
const cancel = getActivityOverviewFromWidgetCancel({ uidPage: 'a', uidWidget: 'w' });

test.each([
  [
    'requests and their ends',
    [request(), getGamificationSummary('a', 'w', false), getDemoDataSuccess('a', 'w', false)],
    1,
    0,
  ],
  ['a refresh that ends as an ordinary request', [request(true), getDemoDataSuccess('a', 'w', false)], 0, 1],
  ['a refresh that is cancelled', [request(true), cancel], 0, 1],
  [
    'ends without a request',
    [getDemoDataSuccess('a', 'w', true), getMyCoursesAndLPFromWidgetFailure('a', 'w', true), cancel],
    0,
    0,
  ],
  ['a failed refresh', [request(true), getMyCoursesAndLPFromWidgetFailure('a', 'w', true)], 0, 0],
  ['a cancel of a widget whose request goes on', [request(), getMyCoursesAndLPFromWidgetCancel('a', 'w')], 1, 0],
  ['a page that is opened again', [request(true), addPage('a')], 0, 0],
])('%s', (_case, actions, sendingRequestCounter, refreshCounter) => {
  expect(run(actions, open).pagesData).toEqual({ a: { sendingRequestCounter, refreshCounter } });
});

test('a page counts only while it is open, and a reset keeps the open ones', () => {
  const foreign = getDemoData('never opened', 'w', false, true);
  expect(pagesReducer(open, foreign)).toBe(open);

  const twoPages = run([addPage('b'), request(true), resetPagesCounter()], open);
  expect(twoPages.pagesData).toEqual({
    a: { sendingRequestCounter: 0, refreshCounter: 0 },
    b: { sendingRequestCounter: 0, refreshCounter: 0 },
  });
  expect(Object.keys(run([removePage('a'), getDemoDataSuccess('a', 'w', true)], twoPages).pagesData)).toEqual(['b']);
});
