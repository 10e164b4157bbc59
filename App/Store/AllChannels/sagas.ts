import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const allChannelsTaskRows = [
  taskRow({
    on: Actions.FETCH_ALL_CHANNELS_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getAllChannelsFromWidget>(({ uidPage, uidWidget, refresh }) =>
      Actions.getAllChannelsFromWidgetFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
];
