import type { CourseAndLPList } from 'App/Mappers/MyCourses/mappers';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../core/featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../core/widgetEntries';
import * as Actions from './actions';

export interface MyCoursesAndLPEntry {
  myCoursesAndLP?: CourseAndLPList;
  /** New with every answer: the key of the list that shows the cards. */
  myCoursesAndLPUUID: string;
  filter?: WidgetFilter;
  sort?: Partial<SortValue>;
  /** The latest request: the answer to an earlier one may come after it, and would undo the learner's last choice. */
  requestId: string;
  sendingRequest: boolean;
}

/** By `uidWidget`. */
export type MyCoursesAndLPState = Record<string, MyCoursesAndLPEntry>;

export const myCoursesAndLPReducer = featureReducer<MyCoursesAndLPState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_MY_COURSE_AND_LP_WIDGET_REQUEST, (state, { payload }) => {
    const entry = state[payload.uidWidget] ?? { myCoursesAndLPUUID: generateUUID() };
    state[payload.uidWidget] = { ...entry, requestId: payload.requestId, sendingRequest: true };
  });
  on(
    Actions.FETCH_MY_COURSE_AND_LP_WIDGET_SUCCESS,
    (state, { payload: { uidWidget, requestId, myCoursesAndLP, filter, sort } }) => {
      if (state[uidWidget]?.requestId !== requestId) return;
      state[uidWidget] = {
        myCoursesAndLP,
        filter,
        sort,
        requestId,
        myCoursesAndLPUUID: generateUUID(),
        sendingRequest: false,
      };
    },
  );
  on(Actions.FETCH_MY_COURSE_AND_LP_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_MY_COURSE_AND_LP_WIDGET_CANCEL, dropWidgetEntry);
  on(CLEAN_UP_REDUCERS, () => ({}));
});
