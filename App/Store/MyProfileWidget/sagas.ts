import { notBuiltYet } from '../core/notBuiltYet';
import { taskRow } from '../core/taskRow';
import * as Actions from './actions';

export const myProfileWidgetTaskRows = [
  taskRow({
    on: Actions.FETCH_MY_PROFILE_DATA_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getMyProfileData>(({ uidPage, uidWidget }) =>
      Actions.getMyProfileDataFailure(uidPage, uidWidget),
    ),
    mode: 'every',
  }),
];
