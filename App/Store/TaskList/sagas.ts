import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const taskListTaskRows = [
  taskRow({
    on: Actions.FETCH_TASK_LIST_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getTaskListFromWidget>(Actions.getTaskListFromWidgetFailure),
    mode: 'every',
  }),
];
