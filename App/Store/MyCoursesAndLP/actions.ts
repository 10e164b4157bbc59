import type { MyCoursesQuery } from 'App/Api/MyCoursesApi';
import type { CourseAndLPList } from 'App/Mappers/MyCourses/mappers';
import type { LinkFilters } from 'App/Navigation/LinkFilters';
import { generateUUID } from 'App/Utils/Basics/TextHelpers';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { storeAction } from '../core/action';
import type { WidgetRequest } from '../core/widgetActions';
import * as Types from './actionTypes';

export * from './actionTypes';

interface MyCoursesRequest extends WidgetRequest, MyCoursesQuery {
  /** The choices of the link that opened the page. */
  initialFilters: LinkFilters;
}

export const getMyCoursesAndLPFromWidget = (payload: MyCoursesRequest) =>
  storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_REQUEST, { ...payload, requestId: generateUUID() });
export const getMyCoursesAndLPFromWidgetSuccess = (
  payload: WidgetRequest & {
    requestId: string;
    myCoursesAndLP: CourseAndLPList;
    filter: WidgetFilter;
    sort: Partial<SortValue>;
  },
) => storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_SUCCESS, payload);
export const getMyCoursesAndLPFromWidgetFailure = (
  uidPage: string,
  uidWidget: string,
  refresh: WidgetRequest['refresh'],
) => storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_FAILURE, { uidPage, uidWidget, refresh });
export const getMyCoursesAndLPFromWidgetCancel = (uidPage: string, uidWidget: string) =>
  storeAction(Types.FETCH_MY_COURSE_AND_LP_WIDGET_CANCEL, { uidPage, uidWidget });
