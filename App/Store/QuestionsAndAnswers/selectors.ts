import type { RootState } from '../rootReducer';

export const QuestionsAndAnswersReducerSelectors = {
  getEntry: (state: RootState, uidWidget: string) => state.questionsAndAnswersReducer[uidWidget],
};
