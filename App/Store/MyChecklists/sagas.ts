import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const myChecklistsTaskRows = [
  taskRow({
    on: Actions.FETCH_MY_CHECKLISTS_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getMyChecklistsFromWidget>(Actions.getMyChecklistsFromWidgetFailure),
    mode: 'every',
  }),
];
