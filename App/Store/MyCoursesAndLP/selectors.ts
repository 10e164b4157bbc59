import { createSelector } from '@reduxjs/toolkit';

import type { CourseAndLP } from 'App/Mappers/MyCourses/mappers';
import type { SortValue, WidgetFilter } from 'App/Utils/Filters/Filters.types';

import { none } from '../core/none';
import type { RootState } from '../rootReducer';

const noFilter: Readonly<WidgetFilter> = Object.freeze({});
const noSort: Readonly<Partial<SortValue>> = Object.freeze({});

const getSlice = (state: RootState) => state.myCoursesAndLPReducer;
const getEntry = (state: RootState, uidWidget: string) => getSlice(state)[uidWidget];
const getFilter = (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.filter ?? noFilter;

export const MyCourseAndLPReducerSelectors = {
  getSlice,
  getMyCourseAndLPItems: (state: RootState, uidWidget: string): readonly CourseAndLP[] =>
    getEntry(state, uidWidget)?.myCoursesAndLP?.items ?? none,
  /** Whether the platform has answered yet, be it with an empty list. */
  hasList: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.myCoursesAndLP !== undefined,
  getMyCourseAndLPItemsUUID: (state: RootState, uidWidget: string) =>
    getEntry(state, uidWidget)?.myCoursesAndLPUUID ?? '',
  getTotalCount: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.myCoursesAndLP?.totalCount ?? 0,
  getFilter,
  /** The choices that narrow the list: the default item of a radio group does not. */
  getOptionalFilterItems: createSelector([getFilter], ({ optional }) =>
    (optional ?? []).flatMap(({ items }) => (items ?? []).filter((item) => item.checked && !item.defaultRadioButtons)),
  ),
  getSort: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sort ?? noSort,
  /** A widget counts as loading until its first request is stored. */
  getSendingRequest: (state: RootState, uidWidget: string) => getEntry(state, uidWidget)?.sendingRequest ?? true,
};
