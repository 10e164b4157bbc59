import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import { taskListActions } from './actions';

export const taskListTaskRows = [
  taskRow({
    on: taskListActions.types.request,
    run: notBuiltYet<typeof taskListActions.request>(taskListActions.failure),
    mode: 'every',
  }),
];
