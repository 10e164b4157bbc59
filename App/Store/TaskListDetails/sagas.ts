import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const taskListDetailsTaskRows = [
  taskRow({
    on: Actions.FETCH_TASK_LIST_DETAILS_REQUEST,
    run: notBuiltYet<typeof Actions.getTaskListDetails>(Actions.getTaskListDetailsFailure),
  }),
  taskRow({
    on: Actions.REFRESH_TASK_LIST_DETAILS_REQUEST,
    run: notBuiltYet<typeof Actions.refreshTaskListDetails>(Actions.refreshTaskListDetailsFailure),
  }),
];
