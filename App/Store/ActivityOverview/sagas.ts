import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const activityOverviewTaskRows = [
  taskRow({
    on: Actions.FETCH_ACTIVITY_OVERVIEW_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getActivityOverviewFromWidget>(Actions.getActivityOverviewFromWidgetFailure),
    mode: 'every',
  }),
  taskRow({
    on: Actions.GET_INVITATIONS_CHANNEL_STATUS_REQUEST,
    run: notBuiltYet<typeof Actions.getInvitationsChannelStatus>(Actions.getInvitationsChannelStatusFailure),
    mode: 'every',
  }),
];
