import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const activityStreamTaskRows = [
  taskRow({
    on: Actions.FETCH_ACTIVITY_STREAM_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getActivityStreamFromWidget>(({ uidPage, uidWidget, refresh }) =>
      Actions.getActivityStreamFromWidgetFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
];
