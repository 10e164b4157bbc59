import type { CourseAndLPList } from 'App/Mappers/MyCoursesMappers';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters.types';
import { generateUUID } from 'App/Utils/TextHelpers';

import { CLEAN_UP_REDUCERS } from '../AppConfig/actions';
import { featureReducer, type ActionsOf } from '../featureReducer';
import { dropWidgetEntry, endWidgetRequest } from '../widgetEntries';
import * as Actions from './actions';

export interface MyCoursesAndLPEntry {
  myCoursesAndLP?: CourseAndLPList;
  /** New with every answer: the key of the list that shows the cards. */
  myCoursesAndLPUUID: string;
  filter?: WidgetFilter;
  sort?: Partial<SortValue>;
  sendingRequest: boolean;
}

/** By `uidWidget`. */
export type MyCoursesAndLPState = Record<string, MyCoursesAndLPEntry>;

export const myCoursesAndLPReducer = featureReducer<MyCoursesAndLPState, ActionsOf<typeof Actions>>({}, (on) => {
  on(Actions.FETCH_MY_COURSE_AND_LP_WIDGET_REQUEST, (state, { payload }) => {
    state[payload.uidWidget] = { ...(state[payload.uidWidget] ?? { myCoursesAndLPUUID: generateUUID() }), sendingRequest: true };
  });
  on(Actions.FETCH_MY_COURSE_AND_LP_WIDGET_SUCCESS, (state, { payload: { uidWidget, myCoursesAndLP, filter, sort } }) => {
    if (state[uidWidget]) state[uidWidget] = { myCoursesAndLP, filter, sort, myCoursesAndLPUUID: generateUUID(), sendingRequest: false };
  });
  on(Actions.FETCH_MY_COURSE_AND_LP_WIDGET_FAILURE, endWidgetRequest);
  on(Actions.FETCH_MY_COURSE_AND_LP_WIDGET_CANCEL, dropWidgetEntry);
  on(CLEAN_UP_REDUCERS, () => ({}));
});
