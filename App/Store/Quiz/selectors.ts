import type { RootState } from '../rootReducer';

export const QuizReducerSelectors = {
  getSlice: (state: RootState) => state.quizReducer,
};
