import type { RootState } from '../rootReducer';

export const QuestionsAndAnswersReducerSelectors = {
  getSlice: (state: RootState) => state.questionsAndAnswersReducer,
};
