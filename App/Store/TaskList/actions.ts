import { widgetActions } from '../core/widgetActions';

/** The names of the wanted kinds of task, by the level that they belong to. */
export type TaskTabs = Record<'learner' | 'admin' | 'expert' | 'instructor' | 'superadmin', string[]>;

export interface TaskList {
  taskItems: { count: number; type: string }[];
  /** There is work that only the desktop version shows. */
  showWarning: boolean;
}

export const taskListActions = widgetActions<{ tabs: TaskTabs }, TaskList>('FETCH_TASK_LIST_FROM_WIDGET');
