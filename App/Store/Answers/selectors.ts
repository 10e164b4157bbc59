import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.answersReducer;

export const AnswersReducerSelectors = {
  getQuestion: (state: RootState) => getSlice(state).question,
  isSendingBestAnswerRequest: (state: RootState) => getSlice(state).sendingRequestMark,
};
