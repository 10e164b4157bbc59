import { expect, test } from 'vitest';

import type { StoreAction } from '../core/action';
import * as Actions from './actions';
import { allChannelsReducer, type AllChannelsState } from './slice';

const widget = { uidPage: 'page', uidWidget: 'w', refresh: false };
const request = (sort?: { attribute: string }) =>
  Actions.getAllChannelsFromWidget({
    ...widget,
    refreshPages: false,
    currentPage: 1,
    pageSize: 16,
    itemsForChannel: 24,
    onlyFollowedChannels: false,
    displayMode: 'stream',
    sort: sort ?? { attribute: 'id', direction: 'desc' },
  });
const answer = (ids: string[], currentPage: number, refreshPages = false) => {
  const items = ids.map((id) => ({ id, subItems: [] }));
  const counts = { totalPageCount: refreshPages ? 1 : 3, totalCount: refreshPages ? 40 : 39 };
  return Actions.getAllChannelsFromWidgetSuccess({
    ...widget,
    refreshPages,
    currentPage,
    ...counts,
    allChannels: { ...counts, items },
  });
};
const run = (...actions: StoreAction[]) =>
  actions.reduce<AllChannelsState | undefined>(allChannelsReducer, undefined)?.w;

test('pages are joined; a refresh replaces them all and keeps the count of pages', () => {
  const loaded = [request(), answer(['1'], 1), answer(['2'], 2)];
  expect(run(...loaded)).toMatchObject({
    channels: [{ id: '1' }, { id: '2' }],
    currentPage: 2,
    totalPageCount: 3,
    totalCount: 39,
  });
  expect(run(...loaded, answer(['3', '4'], 1, true))).toMatchObject({
    channels: [{ id: '3' }, { id: '4' }],
    currentPage: 2,
    totalPageCount: 3,
    totalCount: 40,
  });
});

test('a new sort is laid over the stored one, and a widget that is gone stays gone', () => {
  expect(run(request(), request({ attribute: 'title' }))?.sort).toEqual({ attribute: 'title', direction: 'desc' });
  expect(run(request(), Actions.getAllChannelsFromWidgetCancel('page', 'w'), answer(['1'], 1))).toBeUndefined();
});
