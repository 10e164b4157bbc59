import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const myCalendarTaskRows = [
  taskRow({
    on: Actions.FETCH_MY_CALENDAR_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.fetchMyCalendarFromWidget>(Actions.fetchMyCalendarFromWidgetFailure),
    mode: 'every',
  }),
];
