import { call } from 'typed-redux-saga';

import * as ChecklistApi from 'App/Api/ChecklistApi';

import { widgetTask } from '../core/widgetTask';
import { myChecklistsActions } from './actions';

const getMyChecklistsFromWidgetSagas = widgetTask(myChecklistsActions, function* ({ query, reason, held }, session) {
  const page = reason === 'more' && held ? held.currentPage + 1 : 1;
  const list = yield* call(ChecklistApi.getMyChecklistsFromWidget, session, { page, filters: query });
  return { ...list, currentPage: page, hasMore: page * ChecklistApi.PAGE_SIZE < list.totalCount };
});

export const myChecklistsTaskRows = [getMyChecklistsFromWidgetSagas];
