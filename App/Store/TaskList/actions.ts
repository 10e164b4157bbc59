import { requestAction, storeAction } from '../core/action';
import type { WidgetReference, WidgetRequest, WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** The names of the wanted kinds of task, by the level that they belong to. */
export type TaskTabs = Record<'learner' | 'admin' | 'expert' | 'instructor' | 'superadmin', string[]>;

export interface TaskList {
  taskItems: { count: number; type: string }[];
  /** There is work that only the desktop version shows. */
  showWarning: boolean;
}

export const getTaskListFromWidget = ({ callbacks, ...payload }: WithCallbacks<WidgetRequest & { tabs: TaskTabs }>) =>
  requestAction(Types.FETCH_TASK_LIST_FROM_WIDGET_REQUEST, payload, callbacks);
export const getTaskListFromWidgetSuccess = (payload: WidgetRequest & { taskList: TaskList }) =>
  storeAction(Types.FETCH_TASK_LIST_FROM_WIDGET_SUCCESS, payload);
export const getTaskListFromWidgetFailure = ({ uidPage, uidWidget, refresh }: WidgetRequest) =>
  storeAction(Types.FETCH_TASK_LIST_FROM_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getTaskListFromWidgetCancel = (payload: WidgetReference) =>
  storeAction(Types.FETCH_TASK_LIST_FROM_WIDGET_CANCEL, payload);
