import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry } from '../core/widgetEntries';
import * as Actions from './actions';

/** By `uidWidget`. */
export type TaskListState = Record<string, { taskList?: Actions.TaskList; sendingRequest: boolean }>;

export const taskListReducer = featureReducer<TaskListState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_TASK_LIST_FROM_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...state[payload.uidWidget], sendingRequest: true };
  });
  on(Actions.FETCH_TASK_LIST_FROM_WIDGET_SUCCESS, (state, { payload }) => {
    state[payload.uidWidget] = { taskList: payload.taskList, sendingRequest: false };
  });
  on(Actions.FETCH_TASK_LIST_FROM_WIDGET_FAILURE, (state, { payload }) => {
    state[payload.uidWidget] = { ...state[payload.uidWidget], sendingRequest: false };
  });
  on(Actions.FETCH_TASK_LIST_FROM_WIDGET_CANCEL, dropWidgetEntry);
});
