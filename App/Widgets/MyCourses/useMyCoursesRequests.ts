import { useEffect, useRef, useState } from 'react';

import { useAppDispatch, useAppStore } from 'App/Store/hooks';
import { getMyCoursesAndLPFromWidget, getMyCoursesAndLPFromWidgetCancel } from 'App/Store/MyCoursesAndLP/actions';
import { MyCourseAndLPReducerSelectors } from 'App/Store/MyCoursesAndLP/selectors';
import { MY_COURSES_AND_LP_PAGINATION_SIZE, MYCOURSES_FETCH_SIZE } from 'App/Utils/Constants/sizes';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { useWidgetEvents } from '../shared/useWidgetEvents';
import type { WidgetProps } from '../shared/Widget.types';
import { DEFAULT_SORT_KEY } from './sorting';

interface Choices {
  filter: WidgetFilter;
  sort: Partial<SortValue>;
}

const isEmpty = (record: object) => Object.keys(record).length === 0;

/** Asks for the list whenever the page or the learner wants it. What the last answer was made of lies in the store. */
export const useMyCoursesRequests = (props: WidgetProps<'mycoursespage'>) => {
  const { uidPage, uidWidget, defaultSortBy, filterLP, courseStatus, removeCoursesPartOfLearningPlan, initialFilters } =
    props;
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [visibleItems, setVisibleItems] = useState(MY_COURSES_AND_LP_PAGINATION_SIZE);
  const requested = useRef<Choices>(undefined);

  const getChoices = (): Choices => {
    const state = store.getState();
    // While an answer is awaited, the next choice adds to what was asked last.
    if (requested.current && MyCourseAndLPReducerSelectors.getSendingRequest(state, uidWidget))
      return requested.current;
    return {
      filter: MyCourseAndLPReducerSelectors.getFilter(state, uidWidget),
      sort: MyCourseAndLPReducerSelectors.getSort(state, uidWidget),
    };
  };

  const request = ({ filter, sort }: Choices, refresh: boolean) => {
    requested.current = { filter, sort: isEmpty(sort) ? { attribute: defaultSortBy || DEFAULT_SORT_KEY } : sort };
    dispatch(
      getMyCoursesAndLPFromWidget({
        uidPage,
        uidWidget,
        refresh,
        pageSize: MYCOURSES_FETCH_SIZE,
        excludeLp: removeCoursesPartOfLearningPlan ?? false,
        filterLP,
        courseStatus,
        // The choices of a link hold until the first list has come; from then on its filter has them.
        initialFilters: (!refresh && isEmpty(filter) && initialFilters) || {},
        ...requested.current,
      }),
    );
  };

  const fetch = (changes: Partial<Choices> = {}) => request({ ...getChoices(), ...changes }, false);

  useWidgetEvents(uidPage, {
    onFocus: fetch,
    onRefresh: () => {
      setVisibleItems(MY_COURSES_AND_LP_PAGINATION_SIZE);
      request({ filter: {}, sort: {} }, true);
    },
  });
  useEffect(
    () => () => {
      dispatch(getMyCoursesAndLPFromWidgetCancel(uidPage, uidWidget));
    },
    [dispatch, uidPage, uidWidget],
  );

  return { visibleItems, showMore: () => setVisibleItems((count) => count + MY_COURSES_AND_LP_PAGINATION_SIZE), fetch };
};
