import type { RootState } from '../rootReducer';

export const MyCourseAndLPReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.myCoursesAndLPReducer[uidWidget],
};
