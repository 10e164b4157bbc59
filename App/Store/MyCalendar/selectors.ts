import { createSelector } from '@reduxjs/toolkit';

import type { RootState } from '../rootReducer';

const getMyCalendarWidgetById = (state: RootState, uidWidget: string) => state.myCalendarReducer[uidWidget];

export const MyCalendarWidgetSelectors = {
  getMyCalendarWidgetById,

  // Each of these gives a record that the widget takes in among its properties.
  isLoading: createSelector(
    [(state: RootState, uidWidget: string) => getMyCalendarWidgetById(state, uidWidget)?.sendingRequest ?? false],
    (isLoading) => ({ isLoading }),
  ),
  getEvents: createSelector(
    [(state: RootState, uidWidget: string) => getMyCalendarWidgetById(state, uidWidget)?.events],
    (events) => ({
      events,
    }),
  ),
};
