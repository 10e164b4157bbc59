import type { RootState } from '../rootReducer';

export const MyCalendarWidgetSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.myCalendarReducer[uidWidget],
};
