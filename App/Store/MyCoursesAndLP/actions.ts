import type { MyCoursesQuery } from 'App/Api/MyCoursesApi';
import type { CourseAndLPList } from 'App/Mappers/MyCourses/records';
import type { LinkFilters } from 'App/Navigation/LinkFilters';
import type { WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { widgetActions } from '../core/widgetActions';

export interface MyCoursesWidgetQuery extends Omit<MyCoursesQuery, 'filter'> {
  /** None until the learner has chosen something. */
  filter?: WidgetFilter;
  /** The choices of the link that opened the page. */
  initialFilters: LinkFilters;
}

export interface MyCourses extends CourseAndLPList {
  /** What there is to choose from, with the choices that made this list. */
  filter: WidgetFilter;
}

export const myCoursesActions = widgetActions<MyCoursesWidgetQuery, MyCourses>('FETCH_MY_COURSE_AND_LP_WIDGET');
