import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const imageWidgetTaskRows = [
  taskRow({
    on: Actions.FETCH_IMAGE_FROM_IMAGE_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getImage>(({ uidPage, uidWidget, refresh }) =>
      Actions.getImageFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
];
