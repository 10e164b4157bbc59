import type { TaskListDetails } from 'App/Mappers/TaskList/records';
import type { TaskKind } from 'App/Utils/Constants/taskList';

import { widgetActions } from '../core/widgetActions';

export interface TaskPages extends TaskListDetails {
  /** The last page that is loaded, from 1. */
  currentPage: number;
  hasMore: boolean;
}

/** The screen with the tasks of one kind loads as a widget does. */
export const taskListDetailsActions = widgetActions<{ type: TaskKind }, TaskPages>('FETCH_TASK_LIST_DETAILS');
