import type { RootState } from '../rootReducer';

export const AskTheExpertReducerSelectors = {
  getChannelSelectionData: (state: RootState) => state.askTheExpertReducer.channelSelectionData,
};
