import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const customChannelsTaskRows = [
  taskRow({
    on: Actions.FETCH_CUSTOM_CHANNELS_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getCustomChannelsFromWidget>(({ uidPage, uidWidget, refresh }) =>
      Actions.getCustomChannelsFromWidgetFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
];
