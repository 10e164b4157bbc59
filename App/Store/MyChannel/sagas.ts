import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const myChannelTaskRows = [
  taskRow({
    on: Actions.FETCH_MY_CHANNEL_FROM_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getMyChannelFromWidget>(({ uidPage, uidWidget, refresh }) =>
      Actions.getMyChannelFromWidgetFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
  taskRow({
    on: Actions.FETCH_USER_ASSETS_REQUEST,
    run: notBuiltYet<typeof Actions.getUserAssets>(({ uidPage, uidWidget, refresh }) =>
      Actions.getUserAssetsFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
];
