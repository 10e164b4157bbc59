import { requestAction, storeAction } from '../core/action';
import type { WithCallbacks } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

/** An assignment or a course; the mapper of the task list names the fields. */
export type TaskListDetailsItem = object;

interface DetailsRequest {
  /** The kind of task. */
  type: string;
  page: number;
  pageSize: number;
}

interface DetailsRefresh {
  type: string;
  /** As many pages as are loaded. */
  currentPage: number;
  pageSize: number;
}

export const getTaskListDetails = ({ callbacks, ...payload }: WithCallbacks<DetailsRequest>) =>
  requestAction(Types.FETCH_TASK_LIST_DETAILS_REQUEST, payload, callbacks);
export const getTaskListDetailsSuccess = (payload: {
  totalCount: number;
  items: TaskListDetailsItem[];
  currentPage: number;
}) => storeAction(Types.FETCH_TASK_LIST_DETAILS_SUCCESS, payload);
export const getTaskListDetailsFailure = () => storeAction(Types.FETCH_TASK_LIST_DETAILS_FAILURE);

export const refreshTaskListDetails = ({ callbacks, ...payload }: WithCallbacks<DetailsRefresh>) =>
  requestAction(Types.REFRESH_TASK_LIST_DETAILS_REQUEST, payload, callbacks);
export const refreshTaskListDetailsSuccess = (payload: { items: TaskListDetailsItem[] }) =>
  storeAction(Types.REFRESH_TASK_LIST_DETAILS_SUCCESS, payload);
export const refreshTaskListDetailsFailure = () => storeAction(Types.REFRESH_TASK_LIST_DETAILS_FAILURE);
export const clearTaskListDetails = () => storeAction(Types.CLEAR_TASK_LIST_DETAILS);
