import { notBuiltYet } from '../notBuiltYet';
import { taskRow } from '../taskRow';
import * as Actions from './actions';

export const myCoursesAndLPTaskRows = [
  taskRow({
    on: Actions.FETCH_MY_COURSE_AND_LP_WIDGET_REQUEST,
    run: notBuiltYet<typeof Actions.getMyCoursesAndLPFromWidget>(
      ({ uidPage, uidWidget, refresh }) => Actions.getMyCoursesAndLPFromWidgetFailure(uidPage, uidWidget, refresh),
    ),
    mode: 'every',
  }),
];
