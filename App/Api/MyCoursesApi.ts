import { toCoursesAndLPWidget } from 'App/Mappers/MyCourses/mappers';
import type { CourseAndLPList } from 'App/Mappers/MyCourses/records';
import { getOptionalFilterParams } from 'App/Mappers/OptionalFilters/mappers';
import { TYPE_CLASSROOM, TYPE_ELEARNING, TYPE_LEARNING_PLAN, TYPE_WEBINAR } from 'App/Utils/Constants/content';
import { COURSE_STATUS_FILTER, LP_FILTER } from 'App/Utils/Constants/pages';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { getHttpClient, toPathSegment, type Session } from './HttpClient';

export interface MyCoursesQuery {
  pageSize: number;
  /** Leave out the courses that belong to a learning plan. */
  excludeLp: boolean;
  /** A value of `LP_FILTER`. */
  filterLP: string;
  /** A value of `COURSE_STATUS_FILTER`. */
  courseStatus: string;
  filter: WidgetFilter;
  /** The whole sort key stands in `attribute`. */
  sort: Partial<SortValue>;
}

const typesByFilter: Record<string, readonly string[] | undefined> = {
  [LP_FILTER.NO_LP]: [TYPE_WEBINAR, TYPE_ELEARNING, TYPE_CLASSROOM],
  [LP_FILTER.ONLY_LP]: [TYPE_LEARNING_PLAN],
};

const toParams = ({
  pageSize,
  excludeLp,
  filterLP,
  courseStatus,
  filter,
  sort,
}: MyCoursesQuery): Record<string, unknown> => {
  const choices = getOptionalFilterParams(filter.optional ?? []);
  const types = 'type[0]' in choices ? [] : (typesByFilter[filterLP] ?? []);
  return {
    ...choices,
    page_size: pageSize,
    sort_by: sort.attribute,
    search_text: filter.searchText || undefined,
    with_visibility: choices.with_visibility ?? 'visible',
    exclude_courses_in_lp: excludeLp || undefined,
    ...Object.fromEntries(types.map((type, index) => [`type[${index}]`, type])),
    'status[]': courseStatus === COURSE_STATUS_FILTER.ALL ? undefined : courseStatus,
  };
};

/** The learner's courses and learning plans. */
export const getMyCoursesAndLPFromWidget = async (
  session: Session,
  query: MyCoursesQuery,
): Promise<CourseAndLPList> => {
  const { data } = await getHttpClient(session).get(`/zeph/widget/v1/courses/${toPathSegment(session.userId)}`, {
    params: toParams(query),
  });
  return toCoursesAndLPWidget(data);
};
