import type { SortValue, WidgetFilter } from 'App/Utils/Filters.types';

import { storeAction } from '../action';
import type { WidgetRequest } from '../widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

export interface CourseAndLPList {
  /** The cards; the mapper of the widget names their fields. */
  items: object[];
  totalCount: number;
  hasMoreData: boolean;
}

interface MyCoursesRequest extends WidgetRequest {
  pageSize: number;
  /** Leave out the courses that belong to a learning plan. */
  excludeLp: boolean;
  filterLP: string;
  courseStatus: string;
  filter: WidgetFilter;
  /** The choices of the link that opened the page. */
  initialFilters: Record<string, string[]>;
  sort: Partial<SortValue>;
}

export const getMyCoursesAndLPFromWidget = (payload: MyCoursesRequest) =>
  storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_REQUEST, payload);
export const getMyCoursesAndLPFromWidgetSuccess = (
  payload: WidgetRequest & { myCoursesAndLP: CourseAndLPList; filter: WidgetFilter; sort: Partial<SortValue> },
) => storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_SUCCESS, payload);
export const getMyCoursesAndLPFromWidgetFailure = (uidPage: string, uidWidget: string, refresh: WidgetRequest['refresh']) =>
  storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getMyCoursesAndLPFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_CANCEL, { uidPage, uidWidget });
