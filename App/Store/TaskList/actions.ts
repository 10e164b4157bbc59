import type { TaskListTabs } from 'App/Mappers/Pages/widgetSettings';
import type { TaskList } from 'App/Mappers/TaskList/records';

import { widgetActions } from '../core/widgetActions';

export const taskListActions = widgetActions<{ tabs: TaskListTabs }, TaskList>('FETCH_TASK_LIST_FROM_WIDGET');
