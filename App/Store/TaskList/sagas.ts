import { call, select } from 'typed-redux-saga';

import * as TaskListApi from 'App/Api/TaskListApi';

import { widgetTask } from '../core/widgetTask';
import { SessionReducerSelectors } from '../Session/selectors';
import { taskListActions } from './actions';
import { chooseTabs } from './chooseTabs';

const getTaskListFromWidgetSagas = widgetTask(taskListActions, function* ({ query }, session) {
  const user = yield* select(SessionReducerSelectors.getLoggedUser);
  if (!user) throw new Error('User not found');
  const tabs = chooseTabs(query.tabs, user.userLevel);
  if (Object.values(tabs).every((kinds) => kinds.length === 0)) return { taskItems: [], showWarning: false };
  return yield* call(TaskListApi.getTaskListFromWidget, session, { tabs });
});

export const taskListTaskRows = [getTaskListFromWidgetSagas];
