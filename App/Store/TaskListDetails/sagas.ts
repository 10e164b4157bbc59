import { call } from 'typed-redux-saga';

import * as TaskListApi from 'App/Api/TaskListApi';
import { INITIAL_PAGE_SIZE } from 'App/Utils/Constants/sizes';

import { widgetTask } from '../core/widgetTask';
import { taskListDetailsActions } from './actions';

/** The next page, or all that are loaded at once. */
const getTaskListDetailsSagas = widgetTask(taskListDetailsActions, function* ({ query, reason, held }, session) {
  const loadedPages = held?.currentPage ?? 1;
  const pageSize = INITIAL_PAGE_SIZE();
  const isNextPage = reason === 'more';
  const wanted = isNextPage ? { page: loadedPages + 1, pageSize } : { page: 1, pageSize: pageSize * loadedPages };
  const details = yield* call(TaskListApi.getTaskListDetails, session, { tab: query.type, ...wanted });
  const currentPage = isNextPage ? wanted.page : loadedPages;
  return { ...details, currentPage, hasMore: currentPage * pageSize < details.totalCount };
});

export const taskListDetailsTaskRows = [getTaskListDetailsSagas];
