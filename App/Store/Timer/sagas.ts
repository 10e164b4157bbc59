import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const timerTaskRows = [
  taskRow({
    on: Actions.TIMER_START_REQUEST,
    run: notBuiltYet<typeof Actions.timerStart>(({ id }, error) => Actions.timerStartFailure(id, error)),
    mode: 'every',
  }),
  taskRow({
    on: Actions.TIMER_RESTORE_SAVEPOINT_REQUEST,
    run: notBuiltYet<typeof Actions.timerRestoreSavepoint>(({ id }, error) =>
      Actions.timerRestoreSavepointFailure(id, error),
    ),
    mode: 'every',
  }),
];
