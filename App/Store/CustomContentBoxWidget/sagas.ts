import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const customContentBoxWidgetTaskRows = [
  taskRow({
    on: Actions.FETCH_IMAGE_FROM_CONTENT_BOX_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getImage>(({ uidPage, uidWidget }) => Actions.getImageFailure(uidPage, uidWidget)),
    mode: 'every',
    needsCdn: true,
  }),
];
