import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const embedVideoWidgetTaskRows = [
  taskRow({
    on: Actions.FETCH_DIMENSIONS_FROM_EMBED_VIDEO_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getDimensions>(({ uidPage, uidWidget, idVideo }) =>
      Actions.getDimensionsFailure(uidPage, uidWidget, idVideo),
    ),
    mode: 'every',
  }),
];
