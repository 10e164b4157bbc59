import type { RootState } from '../rootReducer';

export const AnswersReducerSelectors = {
  getEntry: (state: RootState, screenKey: string) => state.answersReducer[screenKey],
};
