import type { RootState } from '../rootReducer';

const getSlice = (state: RootState) => state.askTheExpertReducer;

export const AskTheExpertReducerSelectors = {
  getSlice,
  getChannelSelectionData: (state: RootState) => getSlice(state).channelSelectionData,
  isSendingRequest: (state: RootState) => getSlice(state).sendingRequest,
};
